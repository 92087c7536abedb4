// Bookings as the checkout calendar shows them.
import { addDays } from '@/core/dates/formatDate'
import type { ShownRange } from '@/core/ui/calendar/EventCalendar'
import { amountLeft } from '../common/bookingPayment'
import { bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'

export const serviceName = ({ service }: ManagerBooking) => service?.name || 'Service'

export const clientName = ({ client }: ManagerBooking) => client?.full_name || client?.email || 'Client'

/** Only with nothing left to pay, so that whatever is owed can be collected. */
export const isPaid = (booking: ManagerBooking) =>
  ['paid', 'covered_by_package'].includes(booking.payment_status?.toLowerCase() ?? '') && amountLeft(booking) === null

const TONES = { completed: 'success', no_show: 'error', cancelled: 'default' } as const

export const statusTone = ({ status }: ManagerBooking) =>
  TONES[bookingStatusCode(status) as keyof typeof TONES] ?? ('info' as const)

const wallClock = (date?: string, time?: string) => (date && time ? `${date}T${time}` : '')

/** On the business's clock; empty for a booking without a start, which the calendar leaves out. */
export const eventStart = (booking: ManagerBooking) =>
  booking.start_iso_local?.slice(0, 16) || wallClock(booking.local_date, booking.local_start_time)

export const eventEnd = (booking: ManagerBooking) =>
  booking.end_iso_local?.slice(0, 16) || wallClock(booking.local_date, booking.local_end_time) || eventStart(booking)

/** The calendar gets only what it shows of thousands, and what runs into it from the day before. */
export function bookingsIn(bookings: readonly ManagerBooking[], { from, to }: ShownRange) {
  const [first, afterLast] = [addDays(from, -1), addDays(to, 1)]
  return bookings.filter((booking) => eventStart(booking) >= first && eventStart(booking) < afterLast)
}

export function eventText(booking: ManagerBooking, timeText: string, isMonth: boolean, groupText: string): string {
  const { local_start_time, service, booking_mode } = booking
  const parts = [
    // With a Farsi word in its time, a line of English names would run from the right, and be cut where they begin.
    timeText.replace(' تا ', '–') || local_start_time,
    serviceName(booking),
    !isMonth && clientName(booking),
    (service?.booking_mode || booking_mode) === 'group' && groupText,
  ]
  return parts.filter(Boolean).join(' • ')
}
