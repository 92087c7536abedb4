/*
 * Reads and corrects interview bookings, and reads and adds interview stages. A correction is
 * never written straight from the form: the list is read again, the edits are joined with the
 * booking as it stands now, and the result is sent.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { joinEdits } from '@/core/merge/joinEdits'
import { withScheme } from '@/core/safety/links'

/**
 * This list gives the edit type its keys and `editOf` its fields, so a name added here also
 * reaches the form's defaults and the merge.
 */
const BOOKING_FIELDS = [
  'candidate_name',
  'candidate_email',
  'candidate_position',
  'date',
  'start_time',
  'end_time',
  'meeting_link',
] as const

export type BookingEdit = Record<(typeof BOOKING_FIELDS)[number], string>

export interface InterviewBooking extends Partial<BookingEdit> {
  id: number
  /** The interviewer's name. */
  recruiter?: string
}

export interface InterviewStage {
  id: number
  name: string
  description?: string
}

/**
 * Missing values become empty strings, so the form and the merge have a string for each field.
 */
export const editOf = (booking: InterviewBooking) =>
  Object.fromEntries(BOOKING_FIELDS.map((field) => [field, booking[field] ?? ''])) as BookingEdit

const readBookings = async () =>
  listIn<InterviewBooking>(await bodyOf(apiClient.get('/api/candidate/get-bookings')), 'bookings')

export const interviewBookingsQuery = queryOptions({ queryKey: ['interview-bookings'], queryFn: readBookings })

/** The back end gives bookings in one list only, and a cancelled one is no longer in it. */
async function latestBooking(id: number): Promise<BookingEdit> {
  const latest = (await readBookings()).find((booking) => booking.id === id)
  if (!latest) throw new UserError('This interview has been cancelled meanwhile.')
  return editOf(latest)
}

/** A day and its hours are one choice. */
const TIMES = { together: [['date', 'start_time', 'end_time']] } as const

/** Changes only what was edited. */
export async function updateBooking(id: number, shown: BookingEdit, edit: BookingEdit) {
  // If the form showed 10:00 and the stored start is now 19:00, an untouched start time stays
  // 19:00. Date, start and end are joined as one group, so a day from one person is not paired
  // with hours from another.
  const booking = await joinEdits(shown, edit, latestBooking(id), TIMES)
  const meeting_link = withScheme(booking.meeting_link.trim())
  await apiClient.put(`/api/candidate/bookings/${pathSegment(id)}`, { ...booking, meeting_link })
}

const STAGES = '/api/manager/interview-stages'

export const interviewStagesQuery = queryOptions({
  queryKey: ['interview-stages'],
  queryFn: async () => listIn<InterviewStage>(await bodyOf(apiClient.get(STAGES))),
})

export const addInterviewStage = (name: string) => apiClient.post(STAGES, { name })
