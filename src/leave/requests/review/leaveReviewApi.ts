// Deciding and cancelling a request, and what the back end says back.
import { apiClient } from '@/core/http/apiClient'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { TimeOffAnswer } from '@/scheduling/shared/timeOffApi'
import type { ManagedLeave } from '../managedLeave'
import type { LeaveCancelPayload, LeaveReviewPayload } from './leaveReviewPayload'

/**
 * Shared by booked appointments and availability slots. Each field may be missing or null, so
 * whoever prints one needs a fallback for it.
 */
interface TimeOfDay {
  date?: string | null
  start_time?: string | null
  end_time?: string | null
  service?: string | null
}

export interface ConflictingBooking extends TimeOfDay {
  booking_id?: number
  appointment_id?: number
  client_name?: string | null
  service_name?: string | null
  status?: string | null
}

/** The body of an approval that was refused for booked appointments. */
export interface LeaveBookingConflict {
  message?: string | null
  overlapping_booking_count?: number | null
  bookings?: ConflictingBooking[]
}

/**
 * The general time-off answer without its preview. An empty answer is turned into {}, so even the
 * decided request may be absent after a success.
 */
export interface LeaveReviewAnswer extends Omit<TimeOffAnswer, 'preview'> {
  request?: ManagedLeave | null
  availability_slots?: (TimeOfDay & { availability_id?: number })[]
}

/**
 * Decisions and cancellations go to the same address, and the action in the body tells them apart.
 * A booking conflict is thrown on as a UserError with readable text, and its cause keeps the
 * original failure.
 */
export async function postLeaveReview(payload: LeaveReviewPayload | LeaveCancelPayload): Promise<LeaveReviewAnswer> {
  try {
    return (await bodyOf(apiClient.post<LeaveReviewAnswer | null>('/manager/leave-review', payload))) ?? {}
  } catch (cause) {
    // Other failures pass through untouched, so callers can still read their bodies.
    if (!bookingConflictOf(cause)) throw cause
    const text = 'Booked appointment conflict. Resolve these bookings first, then try approval again.'
    throw new UserError(text, { cause })
  }
}

export const leaveAttachmentPath = (id: number | undefined) => `/manager/leave-requests/${pathSegment(id)}/attachment`

/** The conflict for which a decision was refused; nothing for any other failure. */
export function bookingConflictOf(failure: unknown): LeaveBookingConflict | undefined {
  // The code may stand in one of three fields, and one exact match is enough: { error:
  // 'booking_conflict' } counts just as { code: 'booking_conflict' } does.
  const body = errorBody(failure)
  return [body.error_code, body.code, body.error].includes('booking_conflict')
    ? (body as LeaveBookingConflict)
    : undefined
}
