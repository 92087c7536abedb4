/*
 * Derives a booking's list of payments from its amounts and payment status at each call, without
 * stored transactions.
 */
import type { Booking } from '../booking/data'
import type { Backend } from '../core/backend'

/** The money movements of one booking, as far as its own record tells them. */
export function paymentsOf(booking: Booking, { store }: Backend) {
  const company = store.table('companies').get(booking.company_id)
  const { id, price, discount, tip, paid, payment_status, created_at } = booking
  const movement = { currency: company?.currency, timestamp: created_at, created_at, method: 'Visa •••• 4242' }
  // A tip counts only as far as money came in, and a deposit contains none: 60 paid with a tip of
  // 10 gives 50 for the service and 10 as tip.
  const paidTip = payment_status === 'deposit_paid' ? 0 : Math.min(tip, paid)
  const amounts = [
    { type: payment_status === 'deposit_paid' ? 'deposit' : 'service', amount: paid - paidTip, status: 'paid' },
    { type: 'tip', amount: paidTip, status: 'paid' },
    { type: 'refund', amount: payment_status === 'refunded' ? price - discount : 0, status: 'refunded' },
  ]
  // Numbering follows the filter, so booking 7 gets 70, 71 without gaps.
  return {
    transactions: amounts
      .filter(({ amount }) => amount > 0)
      .map((one, index) => ({ id: id * 10 + index, ...one, ...movement })),
    appointment_timezone: company?.timezone,
    payment_status,
  }
}
