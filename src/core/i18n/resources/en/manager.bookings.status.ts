/*
 * English labels for booking states, kept apart from the payment labels although pending,
 * processing, refunded and unknown occur in both.
 */
import { section } from '../../section'

export const bookingStatusTexts = section('manager.bookings.status', {
  booked: 'Booked',
  confirmed: 'Confirmed',
  pending: 'Pending',
  in_progress: 'In progress',
  completed: 'Completed',
  cancelled: 'Cancelled',
  no_show: 'No-show',
  refunded: 'Refunded',
  processing: 'Processing',
  draft: 'Draft',
  unknown: 'Unknown',
})
