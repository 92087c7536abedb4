import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import { useQuery } from '@tanstack/react-query'
import { DateTime } from 'luxon'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { isSafeLink } from '@/core/safety/links'
import { CopyButton } from '@/core/ui/CopyButton'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { clockOf, KINDS, type Overlay } from './ownCalendar'

interface Details {
  client?: { full_name?: string; email?: string; phone?: string }
  service?: { name?: string }
  payment_status?: string
  meeting_link?: string
  manager_note?: string
}

const dollars = (amount?: number | null) =>
  amount === undefined || amount === null ? '' : `$${Number(amount).toFixed(2)}`

export function BookingDetailsPanel({ booking, onClose }: { booking: Overlay; onClose: () => void }) {
  const { data } = useQuery({
    queryKey: ['own-appointment-details', booking.appointment_id],
    queryFn: () =>
      bodyOf(apiClient.get<Details | null>(`/api/appointments/${pathSegment(booking.appointment_id)}/details`)),
    enabled: booking.kind === 'appointment' && Boolean(booking.appointment_id) && !booking.meeting_link,
  })
  const email = data?.client?.email || booking.candidate_email
  const link = data?.meeting_link || booking.meeting_link
  const payment = data?.payment_status || booking.payment_status
  const day = DateTime.fromISO(booking.start ?? '').toFormat('ccc, LLL d')
  const times = [booking.start, booking.end].filter(Boolean).map((time) => clockOf(time))
  return (
    <DetailDialog title="Booking Details" onClose={onClose} actions={<Button onClick={onClose}>Close</Button>}>
      <div>
        <strong>{booking.title}</strong>
        <Muted>{`${day} • ${times.join(' – ')}`}</Muted>
      </div>
      <Row>
        <Chip size="small" label={KINDS[booking.kind].label} color={KINDS[booking.kind].tone} />
        {payment && (
          <StatusChip label={payment.toUpperCase()} color={payment.toLowerCase() === 'paid' ? 'success' : 'warning'} />
        )}
      </Row>
      <Facts>
        <Fact label="Client">{data?.client?.full_name || booking.candidate_name}</Fact>
        <Fact label="Email">{email}</Fact>
        <Fact label="Phone">{data?.client?.phone || booking.candidate_phone}</Fact>
        <Fact label="Position">{booking.candidate_position}</Fact>
        <Fact label="Service">{data?.service?.name || booking.service_name}</Fact>
        <Fact label="Duration">{booking.service_duration_minutes && `${booking.service_duration_minutes} min`}</Fact>
        <Fact label="Price">{dollars(booking.service_price)}</Fact>
        <Fact label="Payment">{payment}</Fact>
        <Fact label="Paid">{dollars(booking.paid_amount)}</Fact>
        <Fact label="Notes">{data?.manager_note || booking.notes}</Fact>
      </Facts>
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
    </DetailDialog>
  )
}
