/*
 * English labels for payment states, one flat key per state, handed to section under the name
 * 'manager.bookings.paymentStatus'.
 */
import { section } from '../../section'

/**
 * Keys mix partly_paid with partially_refunded, so a lookup must copy each spelling exactly.
 */
export const paymentStatusTexts = section('manager.bookings.paymentStatus', {
  paid: 'Paid',
  partly_paid: 'Partly paid',
  card_on_file: 'Card on file',
  pending: 'Pending',
  processing: 'Processing',
  partially_refunded: 'Partially refunded',
  refunded: 'Refunded',
  failed: 'Failed',
  requires_payment_method: 'Requires payment method',
  unpaid: 'Unpaid',
  succeeded: 'Succeeded',
  captured: 'Captured',
  complete: 'Complete',
  unknown: 'Unknown',
})
