/*
 * Chooses the words for a failed submit by the way it was sent. Clashing times are spelled out
 * from the error's body; for the rest, an unknown outcome gets a fixed text, and other errors go
 * through `errorMessage` with that text as fallback.
 */
import { errorBody, errorMessage, errorStatus, isOutcomeUnknown } from '@/core/http/errorMessage'
import { HttpError } from '@/core/http/httpClient'
import { type BookingConflict, conflictText } from './directBooking'
import type { SubmitWay } from './submission'
import { isAnswerLost } from './unansweredSubmit'

export const BOOKING_UNHEARD =
  'We could not hear whether your booking was made. Please try again: it will not be made twice.'
const NOT_STARTED =
  'Unable to start Stripe Checkout. Nothing was charged, and your basket is unchanged. Please try again.'

/** A submit can always be sent again without harm, so a lost answer is nothing to check first. */
const wordsFor = (error: unknown, text: string) => (isOutcomeUnknown(error) ? text : errorMessage(error, text))

function bookingErrorText(error: unknown): string {
  if (error instanceof HttpError && errorStatus(error) === 409 && error.response?.data) {
    const conflict: BookingConflict = errorBody(error)
    // For a batch the requested times and the cooling are left out of the text.
    const isBatch = error.request.url.endsWith('/book-batch')
    return conflictText(isBatch ? { error: conflict.error, conflicts: conflict.conflicts } : conflict)
  }
  // `isAnswerLost` is wider than `isOutcomeUnknown`: a status of 500 or an answer without ids also
  // gets the unheard text, but just as the fallback.
  return wordsFor(error, isAnswerLost(error) ? BOOKING_UNHEARD : 'Booking failed')
}

function paymentErrorText(error: unknown): string {
  const conflict: BookingConflict = errorBody(error)
  // No status is checked here: a body that lists at least one conflict is enough.
  if (conflict.conflicts?.length) return conflictText(conflict)
  return wordsFor(error, NOT_STARTED)
}

/** A failed submit in the client's words. */
export const submitErrorText = (way: SubmitWay, error: unknown): string =>
  way === 'book' ? bookingErrorText(error) : paymentErrorText(error)
