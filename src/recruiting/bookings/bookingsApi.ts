import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'

export const BOOKING_FIELDS = [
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

export const editOf = (booking: InterviewBooking) =>
  Object.fromEntries(BOOKING_FIELDS.map((field) => [field, booking[field] ?? ''])) as BookingEdit

export const interviewBookingsQuery = queryOptions({
  queryKey: ['interview-bookings'],
  queryFn: async () => listIn<InterviewBooking>(await bodyOf(apiClient.get('/api/candidate/get-bookings')), 'bookings'),
})

export const updateBooking = (id: number, edit: BookingEdit) =>
  apiClient.put(`/api/candidate/bookings/${pathSegment(id)}`, edit)

const STAGES = '/api/manager/interview-stages'

export const interviewStagesQuery = queryOptions({
  queryKey: ['interview-stages'],
  queryFn: async () => listIn<InterviewStage>(await bodyOf(apiClient.get(STAGES))),
})

export const addInterviewStage = (name: string) => apiClient.post(STAGES, { name })
