/*
 * Cuts a booking down to what one viewer may know of it. The tenant's settings are found through
 * the viewer's company, and each value passes one shared gate. A refused value becomes undefined
 * while its key stays, so the object has the same fields for everyone.
 */
import type { VisibilityFlag } from '@/settings/visibility/bookingVisibility'
import type { Booking } from '../business/bookings'
import type { StaffMember } from '../business/staff'
import type { Backend } from '../core/backend'
import { minutes } from '../core/zoneDay'
import { clientMeetingLink, settingsOf } from './data'

/** What a member of staff is told of a booking beside its time: a manager everything, others what the tenant allows. */
export function visibleDetails(backend: Backend, viewer: StaffMember, booking: Booking) {
  const { visibility } = settingsOf(backend, viewer.company_id)
  // The value is worked out before the gate is asked, so a flag hides the result but does not
  // spare the work, such as building the meeting link.
  const shown = <Value>(flag: VisibilityFlag, value: Value) =>
    viewer.is_manager || visibility[flag] ? value : undefined
  const service = backend.store.table('services').get(booking.service_id)
  // Both sides are in milliseconds: 10:00 to 10:45 gives 2,700,000 / 60,000 = 45.
  const duration = (Date.parse(booking.end) - Date.parse(booking.start)) / minutes(1)
  return {
    candidate_name: shown('show_client_name', booking.client_name),
    candidate_email: shown('show_client_email', booking.client_email),
    service_name: shown('show_service_name', service?.name),
    service_duration_minutes: shown('show_service_duration', duration),
    service_price: shown('show_service_price', booking.service_price ?? service?.base_price),
    payment_status: shown('show_payment_status', booking.payment_status),
    paid_amount: shown('show_paid_amount', booking.paid),
    notes: shown('show_booking_notes', booking.manager_note),
    meeting_link: shown('show_meeting_link', clientMeetingLink(backend, booking)),
  }
}
