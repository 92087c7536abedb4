/*
 * Registers the endpoints through which employees and managers open, change and close bookable
 * times, along with meetings, one video setting and the token of a public link. Requests reach the
 * handlers through two registrars, one for employees and one for managers, and the slot work
 * itself is done by the helpers of the slots module. Changing or deleting a single slot first
 * passes the check that nothing is reserved in it. The handlers carry on after a failed check
 * without returning, so they rely on refuse not coming back.
 */
import { randomUUID } from 'node:crypto'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import { refuse } from '../core/session'
import { saveProfile } from '../manager/employeeProfile'
import { settingsOf } from '../settings/data'
import { addSlots, closeSlots, holdsBooking, windowOf } from './slots'

/**
 * These fields are optional because only slots made from a meeting fill them.
 */
declare module '../business/schedule' {
  interface AvailabilitySlot {
    location?: string
    attendees?: { name?: string; email?: string }[]
  }
}

declare module '../business/staff' {
  interface StaffMember {
    public_meet_include_video?: boolean
  }
}

type MeetingBody = Record<'title' | 'description' | 'date' | 'start' | 'end' | 'location' | 'invite_link', string> & {
  recruiter_ids: number[]
  attendees: { name?: string; email?: string }[]
}

/**
 * Kept as literals so that each mode fits the type that closeSlots expects; both loops below build
 * one path per entry.
 */
const DAY_ACTIONS = ['close-day', 'close-before', 'close-after', 'keep-range'] as const

/**
 * Two things reserve a slot: its own booked flag, which meetings set, and a client's booking that
 * overlaps it. Returning the id lets callers put this check straight into change or remove.
 */
function freeSlotId(request: StaffRequest) {
  const slot = request.find('availability_slots', request.params.id)
  return slot.booked || holdsBooking(request, slot) ? refuse(409, 'This time is reserved.') : slot.id
}

const notAllowed = () => refuse(403, 'You are not allowed to do this.')
/**
 * Managers pass for any id, others only for their own. The path parameter is text, hence the
 * conversion before comparing.
 */
const ownId = ({ me, params }: StaffRequest) =>
  me.is_manager || me.id === Number(params.id) ? params.id : notAllowed()

export const availability: SandboxArea = {
  routes(app, backend) {
    const employee = staffRoutes(app, backend, 'employee')
    const manager = staffRoutes(app, backend)
    // Settings are read on each request, so a changed permission counts from the next call.
    const mayClose = ({ me }: StaffRequest) =>
      me.is_manager || Boolean(settingsOf(backend, me.company_id).availability.can_close_slots)

    employee.get('/api/employee/permissions', (request) => ({
      can_close_slots: mayClose(request),
      can_edit_availability: request.me.is_manager,
    }))
    // Adding nothing is a refusal here, while the recurring route below answers with a count of 0.
    employee.post(['/set-availability', '/set-daily-availability'], (request) => {
      const count = addSlots(request)
      return count ? { message: `${count} slot(s) added.` } : refuse(409, 'No new slot fits into this time.')
    })
    employee.post('/api/set-recurring-availability', (request) => ({ created: addSlots(request) }))
    for (const mode of DAY_ACTIONS)
      employee.post(`/employee/availability/${mode}`, (request) =>
        mayClose(request) ? closeSlots(request, mode, request.me.id) : notAllowed(),
      )
    employee.delete('/employee/availability/:id', (request) => {
      const slot = request.find('availability_slots', request.params.id)
      // Permission and ownership come before the reservation check, so somebody else's slot
      // answers 403 whether or not it is reserved.
      if (!mayClose(request) || slot.recruiter_id !== request.me.id) notAllowed()
      request.remove('availability_slots', freeSlotId(request))
    })

    // Managers name the employee in the body and need no can_close_slots setting.
    for (const mode of DAY_ACTIONS)
      manager.post(`/manager/availability/${mode}`, (request) =>
        closeSlots(request, mode, request.find('staff', request.body.recruiter_id).id),
      )
    manager.put('/manager/availability/:id', (request) => {
      const { date, start_time, end_time } = request.body
      return request.change('availability_slots', freeSlotId(request), windowOf(date, start_time, end_time))
    })
    manager.delete(
      '/manager/availability/:id',
      (request) => void request.remove('availability_slots', freeSlotId(request)),
    )

    employee.put('/api/recruiters/:id', (request) => {
      const { public_meet_include_video } = request.body
      // The profile editor sends the whole record; employees themselves send this one setting.
      if (request.body.email !== undefined) return saveProfile(backend, request)
      // Only a real boolean passes; the text "true" is refused like a missing value.
      if (typeof public_meet_include_video !== 'boolean') return refuse(400, 'The video setting is missing.')
      return void request.change('staff', ownId(request), { public_meet_include_video })
    })
    employee.post('/api/recruiters/:id/public-link/rotate', (request) => {
      // Visitors are matched by this token, so the previous link finds nobody once it is replaced.
      const { public_meet_token } = request.change('staff', ownId(request), { public_meet_token: randomUUID() })
      return { public_meet_token }
    })

    employee.get('/utils/generate-jitsi', () => ({ link: `https://meet.example.test/${randomUUID()}` }))
    manager.post<MeetingBody>('/manager/add-meeting', ({ body, find, add }) => {
      const times = windowOf(body.date, body.start, body.end)
      // Everyone is looked up before the first slot is added.
      const invited = (body.recruiter_ids ?? []).map((id) => find('staff', id))
      if (!invited.length) refuse(400, 'A meeting needs an employee.')
      const meeting = {
        meeting_title: body.title || body.description,
        meeting_link: body.invite_link,
        location: body.location,
        attendees: body.attendees,
      }
      // Each invited employee gets a separate row, so ids 3 and 5 make two. The booked flag keeps
      // closeSlots and freeSlotId from removing it, and created_by_manager is what the meeting
      // deletion below asks for.
      for (const { id } of invited)
        add('availability_slots', { ...times, ...meeting, recruiter_id: id, booked: true, created_by_manager: true })
    })
    manager.delete('/api/meetings/:id', ({ find, remove, params }) => {
      const slot = find('availability_slots', params.id)
      // Ordinary slots answer as if they did not exist, so this path cannot delete them.
      if (!slot.booked || !slot.created_by_manager) refuse(404, 'Not found.')
      remove('availability_slots', slot.id)
    })
  },
}
