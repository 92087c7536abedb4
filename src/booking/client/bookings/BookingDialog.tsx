/*
 * Fills the frame of one booking with its facts, its links, the company and a note form.
 * BookingFrame loads the details and hands the resulting booking to the render function, from
 * which the parts below get their data. Unsent notes live in a map outside the components, so they
 * outlast the dialog. Cancelling happens in the frame, and here it also closes the dialog.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { formatPortalCurrency } from '@/core/money/formatPortalCurrency'
import { tabMap } from '@/core/tabMap'
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatusChip } from '@/core/ui/StatusChip'
import { moneyWords } from '../../common/visitMoney'
import { useIsTaxAdded } from '../../shared/publicSettings'
import { type BookingDialogProps, BookingFrame } from './BookingFrame'
import { BookingStatusChip } from './BookingStatusChip'
import { CompanyInfo } from './CompanyInfo'
import { type ClientPortalBooking, clientPaymentColor, providerOf, serviceOf, shownTimes } from './clientBooking'
import { clientBookingsApi } from './clientBookingsApi'
import { RescheduleButton } from './RescheduleButton'

/** Everything about one booking, and what its client can do about it. */
export const BookingDialog = ({ onCancelled, ...props }: BookingDialogProps) => (
  <BookingFrame
    {...props}
    onCancelled={(id) => {
      // The list hears of the cancellation first, then the whole dialog closes. HistoryDialog
      // passes its handler on unwrapped and so stays open after a cancellation.
      onCancelled(id)
      props.onClose()
    }}
  >
    {(booking) => (
      <>
        <BookingFacts booking={booking} slug={props.slug} />
        <SelfServiceLinks booking={booking} />
        <CompanyInfo booking={booking} />
        {booking.status !== 'cancelled' && booking.status !== 'unavailable' && (
          <NoteForm slug={props.slug} id={booking.id} />
        )}
      </>
    )}
  </BookingFrame>
)

/**
 * Turns the booking into labelled rows. A value that is missing or does not apply is handed to
 * Fact as empty or false content; the rows are not left out here.
 */
function BookingFacts({ booking, slug }: { booking: ClientPortalBooking; slug: string }) {
  const { payment_status, payment_status_label, service_amount, tip_amount, meeting_link, timezone } = booking
  const { date, range } = shownTimes(booking)
  const money = (amount: unknown) => formatPortalCurrency(amount, booking.currency)
  // useIsTaxAdded is a hook although it stands among the arguments, so this line has to run on
  // every render and must not move behind a condition.
  const { rows, note } = moneyWords(booking, money, useIsTaxAdded(slug), true)
  // An unpaid booking with nothing due gets no payment chip, so that a free visit does not read as
  // a debt. The amount must be exactly the number 0: with null or a missing amount the chip stays.
  const isNothingOwed = payment_status?.toLowerCase() === 'unpaid' && booking.amount_due === 0
  return (
    <>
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
          {!isNothingOwed && (
            <StatusChip
              label={payment_status_label || titleCaseSnake(payment_status)}
              color={clientPaymentColor(payment_status)}
            />
          )}
        </Fact>
        <Fact label="Covered by package:">{payment_status?.toLowerCase() === 'package' && 'Yes'}</Fact>
        {rows.map(({ label, text }) => (
          <Fact key={label} label={`${label}:`}>
            {text}
          </Fact>
        ))}
        <Fact label="Service value:">
          {Number(service_amount) > 0 &&
            `${money(service_amount)}${Number(tip_amount) > 0 ? ` • Tip: ${money(tip_amount)}` : ''}`}
        </Fact>
        <Fact label="Video:">{meeting_link && <Link {...inNewTab(meeting_link)}>Join video</Link>}</Fact>
      </Facts>
      {note && <Typography>{note}</Typography>}
    </>
  )
}

/**
 * The row depends on a reschedule or cancel link; a payment link alone does not bring it up. The
 * cancel link is only tested here, since cancelling is offered by the button in BookingFrame.
 */
function SelfServiceLinks({ booking }: { booking: ClientPortalBooking }) {
  const { reschedule_link, cancel_link, payment_link } = booking
  if (!reschedule_link && !cancel_link) return null
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
      {payment_link && (
        <Button variant="contained" {...inNewTab(payment_link)}>
          Pay now
        </Button>
      )}
      <RescheduleButton booking={booking} />
    </Box>
  )
}

/** What was typed for each booking and not sent yet. */
const notes = tabMap<number, string>('booking_notes')

/**
 * Sends a free text to the provider and keeps it as a draft until it has been sent. The draft is
 * stored under the booking's id, so a note begun for one booking does not turn up in another.
 */
function NoteForm({ slug, id }: { slug: string; id: number }) {
  // The draft is read once, when the form mounts. A form reused for another id would keep the old
  // text; ClientBookingsTab prevents that by giving the dialog the booking's id as its key.
  const [note, setNote] = useState(() => notes.get(id) ?? '')
  // Every change of the text goes through here, so the stored draft and the visible field stay the
  // same. Setting only the state would lose the text when the dialog closes.
  function change(text: string) {
    notes.set(id, text)
    setNote(text)
  }
  // The field is disabled while a note is on its way, so clearing it on success cannot wipe out
  // newer typing. The success message also requires an empty field and goes away once the next
  // note is begun.
  const sending = useAction({
    mutationFn: (text: string) => clientBookingsApi.sendNote(slug, id, text),
    // Clearing through change empties the draft too; otherwise the note just sent would be back in
    // the field when the dialog is next opened.
    onSuccess: () => change(''),
  })
  return (
    <Box
      component="form"
      noValidate
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and reload the page.
        event.preventDefault()
        // A note of blanks only is ignored. Trimming serves the test alone: " hi " is sent with
        // its spaces.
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
        onChange={({ target }) => change(target.value)}
      />
      <Button type="submit" variant="contained" loading={sending.isPending}>
        Send Note
      </Button>
      {sending.isSuccess && !note && <Alert severity="info">Note sent successfully!</Alert>}
      <FailureAlert site={slug} of={sending} fallback="Failed to send note. Please try again." />
    </Box>
  )
}
