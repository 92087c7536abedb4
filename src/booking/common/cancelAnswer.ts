import { startMillis } from '@/core/dates/startMillis'
import { formatDollars } from '@/core/money/formatMoney'
import type { PublicBookingConfirmation } from '../confirmation/bookingRecords'
import { linkedVisit } from '../confirmation/linkedVisit'

/** The answer to a cancellation. */
export type CancelAnswer = { message?: unknown } | null

/** What the back end says of it, such as what becomes of the money; empty when it says nothing. */
export const cancelWords = (answer: CancelAnswer | undefined): string =>
  typeof answer?.message === 'string' ? answer.message : ''

const HOUR = 3_600_000

/** What a cancellation may cost by now; empty while it is free. */
export function cancellationFee(booking: PublicBookingConfirmation, bookingId: string): string {
  const { cancellation_fee: fee, cancellation_window_hours: window, company } = booking
  const { date, time, shown } = linkedVisit(booking, bookingId)
  const isFree = window != null && startMillis(date, time, shown.zone) - window * HOUR > Date.now()
  return fee && !isFree ? formatDollars(fee, company?.currency) : ''
}

export const feeQuestion = (fee: string) => `A fee of ${fee} may apply. Continue to cancel?`
