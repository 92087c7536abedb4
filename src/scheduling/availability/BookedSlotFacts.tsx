/*
 * Lists what is known about a booked slot, drawing on the calendar entry and on the booking, which
 * overlap. Each fact sets its own order of sources and its fallback, and a notice is added when
 * the entry has no appointment id. It keeps no state and sends no requests, so it follows its
 * props alone.
 */
import Alert from '@mui/material/Alert'
import { countOf, humanizeCode, NO_VALUE } from '@/core/format'
import { Fact, Facts } from '@/core/ui/Facts'
import { Muted } from '@/core/ui/Muted'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import { joined } from '../shared/slot_calendar/slotDay'
import { countOthers, type DayEntry } from './calendarEntries'
import { paymentsText } from './entryTexts'

interface Props {
  entry: DayEntry
  /**
   * Any field may be absent. Employee and service are therefore looked up in the entry first,
   * while the client's name comes from the booking first.
   */
  booking: Partial<ManagerBooking>
  meetingLink?: string
}

export function BookedSlotFacts({ entry, booking, meetingLink }: Props) {
  // The date and times shown are the entry's own. Without an id no payment status is claimed,
  // whereas with one a missing status reads as unpaid.
  const { primaryAppointmentId: id, startHH, endHH, localDate } = entry
  const { client } = booking
  // With 2 others the fact reads from countOf(2, 'other client'); with 0 its value is false, so no
  // count is shown.
  const others = countOthers(entry)
  return (
    <>
      <Muted>{joined(' • ', [`${startHH}–${endHH} on ${localDate}`, booking.appointment_timezone])}</Muted>
      <Facts>
        <Fact label="Booking ID:">{id}</Fact>
        <Fact label="Employee:">{entry.recruiter_label || entry.recruiter_name || entry.recruiter_id}</Fact>
        <Fact label="Service:">{entry.service_name || booking.service?.name || NO_VALUE}</Fact>
        <Fact label="Client:">{client?.full_name || entry.candidate_name || NO_VALUE}</Fact>
        <Fact label="Email:">{client?.email}</Fact>
        <Fact label="Phone:">{client?.phone}</Fact>
        <Fact label="Also booked:">{others > 0 && countOf(others, 'other client')}</Fact>
        <Fact label="Status:">{humanizeCode(booking.status || 'booked')}</Fact>
        <Fact label="Payment:">{id && humanizeCode(booking.payment_status || 'unpaid')}</Fact>
        <Fact label="Payments:">{paymentsText(booking)}</Fact>
        <Fact label="Manager note:">{booking.manager_note}</Fact>
        <Fact label="Meeting link:">{meetingLink}</Fact>
      </Facts>
      {!id && (
        <Alert severity="info">
          This booked time is preserved by Close day. Availability can be closed around it, but the booking itself must
          be managed separately.
        </Alert>
      )}
    </>
  )
}
