import { type Booking, type Payment, recordPayment } from '../../business/bookings'
import type { Backend } from '../../core/backend'
import { round } from '../../core/lists'
import { amountDue, statusOfPaid } from './bookingViews'

/**
 * Money that the desk has asked for: what is above the price was sold with the visit, and after less the rest stays owed. A
 * no-show fee settles its booking.
 */
export function recordSale(
  backend: Backend,
  { id }: Booking,
  payment: Pick<Payment, 'type' | 'amount_cents'> & Partial<Payment>,
) {
  const bookings = backend.store.table('bookings')
  const booking = bookings.get(id) as Booking
  const added = payment.type === 'service' ? Math.max(0, payment.amount_cents / 100 - amountDue(booking)) : 0
  bookings.update(id, { price: round(booking.price + added) })
  recordPayment(backend, booking, payment)
  const payment_status = payment.type === 'no_show' ? 'paid' : statusOfPaid(bookings.get(id) as Booking)
  bookings.update(id, { payment_status })
}
