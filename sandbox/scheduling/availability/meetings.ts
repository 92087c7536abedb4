/*
 * Stores a meeting as one booked slot for each invited employee, tied together by a shared
 * `meeting_key`. Because the slots are booked, `fragments` counts them as held and takes their
 * time out of what is free. Adding checks everybody first, then stores the slots and last sends
 * the invitations; deleting starts from any one slot and removes the whole group.
 */
import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { fragmentsOfDay, overlaps } from './fragments'
import { windowOf } from './slots'

interface Attendee {
  name?: string
  email?: string
}

declare module '../../business/schedule' {
  interface AvailabilitySlot {
    /** The same for all slots of one meeting: each of its employees has their own. */
    meeting_key?: string
    description?: string
    location?: string
    attendees?: Attendee[]
  }
}

type MeetingBody = Record<'title' | 'description' | 'date' | 'start' | 'end' | 'location' | 'invite_link', string> & {
  recruiter_ids: number[]
  attendees: Attendee[]
}

function addMeeting({ outbox }: Backend, request: StaffRequest<MeetingBody>) {
  const { body, find, add, company } = request
  const { title, description, location, invite_link: meeting_link, attendees = [] } = body
  const times = windowOf(body.date, body.start, body.end)
  // Without the set, an id named twice would give that employee two slots for the same meeting.
  const invited = [...new Set(body.recruiter_ids)].map((id) => find('staff', id))
  if (!invited.length) refuse(400, 'A meeting needs an employee.')
  // Everybody is checked before the first slot is added, so a refusal leaves no meeting with only
  // some of its people.
  for (const { id, full_name } of invited) {
    const { reserved, held } = fragmentsOfDay(request, id, times.date)
    // Times that merely touch do not clash: a meeting at 10:00 may follow a booking that ends at
    // 10:00. Free slots do not matter here, only reserved and held time.
    const isBusy = [...reserved, ...held].some((taken) => overlaps(taken, { ...times, recruiter_id: id }))
    if (isBusy) refuse(409, `${full_name} is already booked at this time.`)
  }

  const meeting = { meeting_key: randomUUID(), meeting_title: title, description, meeting_link, location, attendees }
  for (const { id } of invited)
    add('availability_slots', { ...times, ...meeting, recruiter_id: id, booked: true, created_by_manager: true })
  // The empty array makes `flatMap` drop people without an address.
  for (const to of [...invited, ...attendees].flatMap(({ email }) => email || []))
    outbox.send({
      to,
      subject: `${company.name}: ${title || 'Meeting'}`,
      text: `${times.date}, ${times.start_time}–${times.end_time} (${company.timezone})`,
      links: meeting_link ? [{ label: 'Join meeting', href: meeting_link }] : [],
    })
}

export function meetingRoutes(app: Hono, backend: Backend) {
  const scheduler = staffRoutes(app, backend, 'can_manage_shifts')
  staffRoutes(app, backend, 'employee').get('/utils/generate-jitsi', () => ({
    link: `https://meet.example.test/${randomUUID()}`,
  }))
  scheduler.post<MeetingBody>('/manager/add-meeting', (request) => addMeeting(backend, request))
  scheduler.delete('/api/meetings/:id', ({ find, rows, remove, params }) => {
    // The id is that of any one slot of the meeting. A slot without a key is no meeting and gets a
    // 404, so ordinary availability cannot be deleted this way.
    const key = find('availability_slots', params.id).meeting_key ?? refuse(404, 'Not found.')
    for (const { id } of rows('availability_slots', ({ meeting_key }) => meeting_key === key))
      remove('availability_slots', id)
  })
}
