import { type Booking, recordPayment } from '../../business/bookings'
import type { Backend } from '../../core/backend'
import { recordSale } from '../../services/front_desk/sales'
import type { KioskPayment } from './data'

/** The payments made on the device at the counter. */
export function kioskPayments(backend: Backend) {
  const { store, now } = backend
  const payments = store.table('kiosk_payments')

  /** Whether a payment is confirmed; it is counted once. */
  function settled(payment: KioskPayment): boolean {
    const { id, booking_id, total_cents, tip_cents, confirmed_at, is_recorded } = payment
    if (!confirmed_at || Date.parse(confirmed_at) > now().toMillis()) return false
    const booking = store.table('bookings').get(booking_id)
    if (is_recorded || !booking) return true
    payments.update(id, { is_recorded: true })
    const provider_ref = `pi_kiosk_${id}`
    recordSale(backend, booking, { type: 'service', amount_cents: total_cents - tip_cents, provider_ref })
    recordPayment(backend, booking, { type: 'tip', amount_cents: tip_cents, provider_ref })
    return true
  }

  return {
    settled,
    /** Counts what was paid for a booking; false while the bank still works on a payment. */
    settleAll: ({ id }: Booking) =>
      payments.list(({ booking_id, confirmed_at }) => booking_id === id && Boolean(confirmed_at)).every(settled),
  }
}
