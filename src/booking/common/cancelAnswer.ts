import { formatDollars } from '@/core/money/formatMoney'
import type { Change } from '@/core/ui/ask'
import type { PublicBookingConfirmation } from '../confirmation/bookingRecords'

/** The answer to a cancellation. */
export type CancelAnswer = { message?: unknown } | null

/** What the back end says of it, such as what becomes of the money; empty when it says nothing. */
export const cancelWords = (answer: CancelAnswer | undefined): string =>
  typeof answer?.message === 'string' ? answer.message : ''

/** What a cancellation may cost; empty when it is free. */
export const cancellationFee = ({ cancellation_fee: fee, company }: PublicBookingConfirmation): string =>
  fee ? formatDollars(fee, company?.currency) : ''

export const feeQuestion = (fee: string) => `A fee of ${fee} may apply. Continue to cancel?`

/** For `changedMeanwhile`: asks about a fee that the client has not been shown, with whatever else has changed. */
export function withNewFee(moved: Change | null, shownFee: string, fee: string): Change | null {
  if (!fee || fee === shownFee) return moved
  const text = [moved?.text, feeQuestion(fee)].filter(Boolean).join('\n')
  return { confirmLabel: 'Cancel Booking', cancelLabel: 'Keep booking', ...moved, text }
}
