import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import Link from '@mui/material/Link'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useAction } from '@/core/http/useAction'
import { formatPortalCurrency } from '@/core/money/formatPortalCurrency'
import { safeHref } from '@/core/safety/links'
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { StatusChip } from '@/core/ui/StatusChip'
import { canChange } from '../../common/canChange'
import { DangerButton } from '../ui/DangerButton'
import { BookingStatusChip } from './BookingStatusChip'
import { CompanyInfo } from './CompanyInfo'
import { type ClientPortalBooking, clientPaymentColor, providerOf, serviceOf, shownTimes } from './clientBooking'
import { clientBookingsApi } from './clientBookingsApi'
import { useBookingDetails } from './useClientBookings'

interface NoteDraft {
  /** What the client has typed for this booking and not sent yet. */
  note: string
  onNote: (note: string) => void
}

interface Props extends NoteDraft {
  slug: string
  /** The booking as the list has it; its details are laid over it. */
  row: ClientPortalBooking
  onCancel: () => void
  onClose: () => void
}

/** Everything about one booking, and what its client can do about it. */
export function BookingDialog({ slug, row, note, onNote, onCancel, onClose }: Props) {
  const { details, booking } = useBookingDetails(slug, row)
  return (
    <Dialog open onClose={onClose} maxWidth="sm" fullWidth aria-labelledby="booking-details">
      <DialogTitle id="booking-details">Booking Details</DialogTitle>
      <DialogContent sx={{ display: 'grid', gap: 2.5 }}>
        {details.isLoading ? (
          <LoadingRows label="Loading details" rows={6} height={28} />
        ) : (
          <>
            <FailureAlert
              site={slug}
              of={details}
              fallback="Could not load all details of this booking."
              onRetry={details.refetch}
            />
            <BookingFacts booking={booking} />
            <CompanyInfo booking={booking} />
            <SelfServiceLinks booking={booking} />
            {booking.status !== 'cancelled' && booking.status !== 'unavailable' && (
              <NoteForm slug={slug} id={booking.id} note={note} onNote={onNote} />
            )}
          </>
        )}
      </DialogContent>
      <DialogActions>
        {canChange(booking) && !details.isLoading && <DangerButton onClick={onCancel}>Cancel Booking</DangerButton>}
        <Button onClick={onClose}>Close</Button>
      </DialogActions>
    </Dialog>
  )
}

function BookingFacts({ booking }: { booking: ClientPortalBooking }) {
  const { payment_status, payment_status_label, service_amount, tip_amount, meeting_link, timezone } = booking
  const { date, range } = shownTimes(booking)
  const money = (amount: unknown) => formatPortalCurrency(amount, booking.currency)
  const isCovered = payment_status?.toLowerCase() === 'package'
  return (
    <Facts>
      <Fact label="Date:">{date}</Fact>
      <Fact label="Start Time:">
        {range}
        {timezone && !range.includes(timezone) && <Typography variant="body2">({timezone})</Typography>}
      </Fact>
      <Fact label="Service:">{serviceOf(booking)}</Fact>
      <Fact label="Provider:">{providerOf(booking)}</Fact>
      <Fact label="Status:">
        <BookingStatusChip status={booking.status} />
      </Fact>
      <Fact label="Payment:">
        <StatusChip
          label={payment_status_label || titleCaseSnake(payment_status)}
          color={clientPaymentColor(payment_status)}
        />
      </Fact>
      {isCovered ? (
        <Fact label="Covered by package:">Yes</Fact>
      ) : (
        <Fact label="Amount paid:">{money(booking.amount_paid)}</Fact>
      )}
      <Fact label="Amount due:">{money(booking.amount_due)}</Fact>
      <Fact label="Service value:">
        {Number(service_amount) > 0 &&
          `${money(service_amount)}${Number(tip_amount) > 0 ? ` • Tip: ${money(tip_amount)}` : ''}`}
      </Fact>
      <Fact label="Video:">
        {meeting_link && (
          <Link href={safeHref(meeting_link)} target="_blank" rel="noopener noreferrer">
            Join video
          </Link>
        )}
      </Fact>
    </Facts>
  )
}

function SelfServiceLinks({ booking: { reschedule_link, cancel_link } }: { booking: ClientPortalBooking }) {
  const inNewTab = { target: '_blank', rel: 'noopener noreferrer' }
  if (!reschedule_link && !cancel_link) return null
  return (
    <Box sx={{ display: 'flex', gap: 1.5 }}>
      {reschedule_link && (
        <Button variant="outlined" {...inNewTab} href={safeHref(reschedule_link)}>
          Reschedule
        </Button>
      )}
      {cancel_link && (
        <DangerButton {...inNewTab} href={safeHref(cancel_link)}>
          Cancel
        </DangerButton>
      )}
    </Box>
  )
}

function NoteForm({ slug, id, note, onNote }: NoteDraft & { slug: string; id: number }) {
  const sending = useAction({
    mutationFn: (text: string) => clientBookingsApi.sendNote(slug, id, text),
    onSuccess: () => onNote(''),
  })
  return (
    <Box
      component="form"
      noValidate
      onSubmit={(event) => {
        event.preventDefault()
        if (note.trim()) sending.run(note)
      }}
      sx={{ display: 'grid', justifyItems: 'start', gap: 1.5 }}
    >
      <TextField
        label="Send a note to your provider"
        multiline
        minRows={2}
        fullWidth
        value={note}
        disabled={sending.isPending}
        onChange={({ target }) => onNote(target.value)}
      />
      <Button type="submit" variant="contained" loading={sending.isPending}>
        Send Note
      </Button>
      {sending.isSuccess && !note && <Alert severity="info">Note sent successfully!</Alert>}
      <FailureAlert site={slug} of={sending} fallback="Failed to send note. Please try again." />
    </Box>
  )
}
