import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { addMeeting } from '../common/meetingsApi'
import type { AvailabilitySlot } from '../shared/availabilitySlots'

/** A booked slot that a manager placed in an employee's time. */
export interface TeamMeeting extends AvailabilitySlot {
  location?: string
  meeting_link?: string
  attendees?: { name?: string; email?: string }[]
}

/** For `invalidates`: every employee's slots, since a meeting may stand on several calendars. */
export const allAvailabilityQueries = { queryKey: ['employee-availability'] }

export const emptyMeeting = {
  title: '',
  description: '',
  date: '',
  start_time: '',
  end_time: '',
  location: '',
  invite_link: '',
  attendees: [{ name: '', email: '' }],
  recruiter_ids: [] as number[],
  is_online: false,
}

export type TeamMeetingForm = typeof emptyMeeting

export function saveTeamMeeting(form: TeamMeetingForm) {
  const attendees = form.attendees.filter(({ email }) => email)
  return addMeeting({ ...form, start: form.start_time, end: form.end_time, attendees }, form.is_online)
}

export const deleteTeamMeeting = (id: number) => apiClient.delete(`/api/meetings/${pathSegment(id)}`)
