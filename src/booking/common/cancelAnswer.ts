import { formatDollars } from '@/core/money/formatMoney'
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
