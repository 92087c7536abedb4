/*
 * Creates a meeting and can find out afterwards whether it exists. addMeeting checks the fields,
 * settles the link and posts the meeting; findMeeting looks for its traces in an invited
 * employee's availability; meetingCreated words the success.
 */
import { formatDate, formatTime } from '@/core/dates/formatDate'
import { shortList } from '@/core/format'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { withScheme } from '@/core/safety/links'
import { listEmployeeAvailability } from '../shared/availabilitySlots'
import { timeOfDay } from '../shared/shiftTimes'

interface NewMeeting {
  date: string
  start: string
  end: string
  recruiter_ids: number[]
  invite_link: string
}

/** An online meeting without a link of its own gets a generated one. */
export async function addMeeting<Meeting extends NewMeeting>(meeting: Meeting, isOnline: boolean) {
  if (!meeting.date || !meeting.start || !meeting.end) throw new UserError('Please fill date, start & end')
  if (!meeting.recruiter_ids.length) throw new UserError('Please select at least one employee')
  // Trimming first makes a link of mere spaces count as none. If the generator returns no link,
  // the meeting is posted with an empty one.
  let link = withScheme(meeting.invite_link.trim())
  if (isOnline && !link)
    link = (await apiClient.get<{ link?: string } | null>('/utils/generate-jitsi')).data?.link ?? ''
  await apiClient.post('/manager/add-meeting', { ...meeting, invite_link: link })
}

interface Planned {
  title: string
  date: string
  start_time: string
  recruiter_ids: number[]
}

/** Whether a meeting whose answer was lost stands in the invited employees' time. */
export async function findMeeting({ title, date, start_time, recruiter_ids: [id = 0] }: Planned) {
  // Only the first invited employee is looked up, on the meeting's day alone. A booked slot
  // matches by title and start time; the end is not compared.
  const slots = await listEmployeeAvailability(id, { start_date: date, end_date: date })
  return slots.some(
    (slot) => slot.booked && (slot.meeting_title ?? '') === title && timeOfDay(slot.start_time) === start_time,
  )
}

export const meetingCreated = ({ date, start_time }: Pick<Planned, 'date' | 'start_time'>, invited: string[]) =>
  `${formatDate(date)}, ${formatTime(start_time)}: meeting created for ${shortList(invited)}.`
