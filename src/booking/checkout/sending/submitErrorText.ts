import { errorBody, errorMessage, errorStatus } from '@/core/http/errorMessage'
import { HttpError } from '@/core/http/httpClient'
import { type BookingConflict, conflictText } from './directBooking'
import type { SubmitWay } from './submission'
import { isAnswerLost } from './unansweredSubmit'

export const BOOKING_UNHEARD =
  'We could not hear whether your booking was made. Please try again: it will not be made twice.'
const NOT_STARTED =
  'Unable to start Stripe Checkout. Nothing was charged, and your basket is unchanged. Please try again.'

function bookingErrorText(error: unknown): string {
  if (error instanceof HttpError && errorStatus(error) === 409 && error.response?.data) {
    const conflict: BookingConflict = errorBody(error)
    const isBatch = error.request.url.endsWith('/book-batch')
    return conflictText(isBatch ? { error: conflict.error, conflicts: conflict.conflicts } : conflict)
  }
  if (isAnswerLost(error)) return errorMessage(error, BOOKING_UNHEARD, ['error'])
  return errorMessage(error, 'Booking failed', ['error', 'transport'])
}

function paymentErrorText(error: unknown): string {
  const conflict: BookingConflict = errorBody(error)
  if (conflict.conflicts?.length) return conflictText(conflict)
  // What the HTTP client says of a failure is nothing for clients; what the checkout itself says is.
  return errorMessage(error, NOT_STARTED, error instanceof HttpError ? ['message', 'error'] : ['transport'])
}

/** A failed submit in the client's words. */
export const submitErrorText = (way: SubmitWay, error: unknown): string =>
  way === 'book' ? bookingErrorText(error) : paymentErrorText(error)
