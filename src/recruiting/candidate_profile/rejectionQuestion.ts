import type { StepQuestion } from '@/core/ui/ask'
import type { Candidate } from './candidate'
import { comingBookingsOf, formatBookingWhen } from './profileFormats'

/** What to ask before somebody is rejected who is still expected at an interview, maybe for another job. */
export function rejectionQuestion(candidate: Candidate): StepQuestion | null {
  const coming = comingBookingsOf(candidate)
  if (coming.length === 0) return null
  return {
    title: `Reject ${candidate.name || 'this candidate'}?`,
    text: [
      ...coming.map((booking) => `The interview on ${formatBookingWhen(booking)} stays booked.`),
      "To cancel an interview, open its link in the profile's Booking History.",
    ].join('\n'),
    confirmLabel: 'Reject',
  }
}
