import type { QueryClient } from '@tanstack/react-query'
import type { Change } from '@/core/ui/ask'
import { interviewBookingsQuery } from '../bookings/bookingsApi'
import type { Candidate } from './candidate'
import { comingBookingsOf, formatBookingWhen } from './profileFormats'

/**
 * What to ask before somebody is rejected who is still expected at an interview, maybe for another job, or whose stage
 * others have changed meanwhile.
 */
export async function rejectionQuestion(
  queryClient: QueryClient,
  candidate: Candidate,
  stageChange?: Change | null,
): Promise<Change | null | undefined> {
  const coming = comingBookingsOf(candidate)
  if (coming.length === 0) return stageChange
  // Only the list of all interviews says what each is for.
  const listed = await queryClient.fetchQuery(interviewBookingsQuery).catch(() => [])
  const standing = coming.map((booking) => {
    const position = listed.find(({ id }) => id === booking.id)?.candidate_position
    return `The interview on ${formatBookingWhen(booking)}${position ? ` for “${position}”` : ''} stays booked.`
  })
  return {
    title: `Reject ${candidate.name || 'this candidate'}?`,
    text: [stageChange?.text, ...standing, "To cancel an interview, open its link in the profile's Booking History."]
      .filter(Boolean)
      .join('\n'),
    confirmLabel: 'Reject',
  }
}
