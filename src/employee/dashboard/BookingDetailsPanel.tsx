/*
 * Shows one overlay of the employee's calendar in a dialog: its time, its people, its money and
 * its meeting link. The overlay alone is enough to draw it, so the dialog has content at once. An
 * appointment is also looked up by its id, and what that query brings is laid over the overlay as
 * soon as it is there. The texts, copy buttons and link below are all taken from that merged
 * booking, so they fill in without further state.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { humanizeCode } from '@/core/format'
import { formatDollars } from '@/core/money/formatMoney'
import { isSafeLink } from '@/core/safety/links'
import { CopyButton } from '@/core/ui/CopyButton'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { appointmentDetailsQuery } from '@/scheduling/shared/slot_calendar/availabilityRequests'
import { KindChip } from '@/scheduling/shared/slot_calendar/SlotChip'
import { joined, shortDay, wallClock } from '@/scheduling/shared/slot_calendar/slotDay'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import { KINDS, type Overlay } from './ownCalendar'

/**
 * Fresh details win, but `||` lets an empty string or null fall back to what the calendar already
 * had: a `full_name` of '' keeps the overlay's name. Without details the result equals the
 * overlay. Only these seven fields can change. The title and the times stay the overlay's, so a
 * service name that arrives here shows under Service and not in the heading.
 */
const withDetails = (overlay: Overlay, details?: Partial<ManagerBooking> | null): Overlay => ({
  ...overlay,
  candidate_name: details?.client?.full_name || overlay.candidate_name,
  candidate_email: details?.client?.email || overlay.candidate_email,
  candidate_phone: details?.client?.phone || overlay.candidate_phone,
  service_name: details?.service?.name || overlay.service_name,
  payment_status: details?.payment_status || overlay.payment_status,
  meeting_link: details?.meeting_link || overlay.meeting_link,
  notes: details?.manager_note || overlay.notes,
})

/**
 * The first ten characters of the wall clock are the day, and those from the twelfth on are the
 * time. The end is read from `endMs` only if the overlay has an `end`, so a booking with an open
 * end is not given a made-up one.
 */
function timeLine({ startMs, endMs, end }: Overlay) {
  const start = wallClock(startMs)
  return `${shortDay(start.slice(0, 10))} • ${joined(' – ', [start.slice(11), end && wallClock(endMs).slice(11)])}`
}

/**
 * Zero is a real amount and is formatted like any other; only null and undefined give the empty
 * text. A plain truth test would blank a price of 0.
 */
const money = (amount?: number | null) => (amount === undefined || amount === null ? '' : formatDollars(amount))

interface Props {
  overlay: Overlay
  /** Cancelled, given to a colleague or over since it was opened. */
  isGone: boolean
  onClose: () => void
}

export function BookingDetailsPanel({ overlay, isGone, onClose }: Props) {
  // A candidate booking or a leave may carry an `appointment_id` by its type, yet only the kind
  // `appointment` passes one on.
  const appointmentId = overlay.kind === 'appointment' ? overlay.appointment_id : undefined
  const details = useQuery(appointmentDetailsQuery(appointmentId, overlay.meeting_link))
  // While the query is loading or after it has failed, `data` is undefined and this is simply the
  // overlay.
  const booking = withDetails(overlay, details.data)
  // Taken from the merged booking and not from `overlay`, so the copy and join buttons also appear
  // when the email or the link comes only with the details.
  const { candidate_email: email, meeting_link: link, payment_status: payment } = booking
  return (
    <DetailDialog title="Booking Details" onClose={onClose} actions={<Button onClick={onClose}>Close</Button>}>
      {isGone && <Alert severity="warning">This is no longer on your calendar.</Alert>}
      <div>
        <Heading variant="subtitle1">{booking.title}</Heading>
        <Muted>{timeLine(booking)}</Muted>
      </div>
      <Row>
        <KindChip {...KINDS[booking.kind]} />
        {payment && <StatusChip label={payment} color={payment.toLowerCase() === 'paid' ? 'success' : 'warning'} />}
      </Row>
      <Facts>
        <Fact label="Client">{booking.candidate_name}</Fact>
        <Fact label="Email">{email}</Fact>
        <Fact label="Phone">{booking.candidate_phone}</Fact>
        <Fact label="Position">{booking.candidate_position}</Fact>
        <Fact label="Service">{booking.service_name}</Fact>
        <Fact label="Duration">{booking.service_duration_minutes && `${booking.service_duration_minutes} min`}</Fact>
        <Fact label="Price">{money(booking.service_price)}</Fact>
        <Fact label="Payment">{humanizeCode(payment)}</Fact>
        <Fact label="Paid">{money(booking.paid_amount)}</Fact>
      </Facts>
      {(email || link) && (
        <Row>
          {email && <CopyButton text={email} label="Copy Email" copiedText="Email copied" failureText="Copy failed" />}
          {link && (
            <CopyButton
              text={link}
              label="Copy Meeting Link"
              copiedText="Meeting link copied"
              failureText="Copy failed"
            />
          )}
          {isSafeLink(link) && (
            <Button size="small" variant="contained" component="a" {...inNewTab(link)}>
              Join Meeting
            </Button>
          )}
        </Row>
      )}
      {booking.notes && (
        <div>
          <Heading variant="subtitle2">Notes</Heading>
          <Muted sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>{booking.notes}</Muted>
        </div>
      )}
    </DetailDialog>
  )
}
