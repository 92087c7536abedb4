import type { Backend } from '../../core/backend'
import { bookingMails } from '../mails'

/** A payment by card for one appointment. The browser completes it with its secret; then it is reported and counts. */
export interface StoredPayment {
  id: number
  payment_id: string
  client_secret: string
  booking_id: number
  kind: 'price' | 'tip'
  amount_cents: number
  status: 'requires_payment_method' | 'requires_action' | 'succeeded'
  is_recorded: boolean
  /** Where the browser goes after it has confirmed the payment on another page. */
  return_url: string
}

/** A payment that was begun on the device at the counter. */
export interface KioskPayment {
  id: number
  token: string
  booking_id: number
  tip_cents: number
  total_cents: number
  /** A slow payment is confirmed at this instant. */
  confirmed_at: string | null
  is_recorded: boolean
  return_to: string
  cancel_to: string
}

declare module '../../core/store' {
  interface Tables {
    card_payments: StoredPayment
    kiosk_payments: KioskPayment
  }
}

/** Mails with links that nobody has used yet, beside those of the demo client. */
export function seedLinks(backend: Backend) {
  const bookings = backend.store.table('bookings')
  const mails = bookingMails(backend)
  const isGuests = (email: string) => email.endsWith('@clients.test')
  const coming = bookings.find(
    ({ client_email, status, payment_status, price }) =>
      isGuests(client_email) && status === 'booked' && payment_status === 'unpaid' && price > 0,
  )
  const past = bookings.find(
    ({ client_email, status, price }) => isGuests(client_email) && status === 'completed' && price > 0,
  )
  if (coming) mails.confirmed([coming])
  if (past) mails.visited(past)
}
