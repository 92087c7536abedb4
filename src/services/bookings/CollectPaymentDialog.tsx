import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { formatCentsWithCurrency } from '@/core/money/cents'
import { SendButton } from '@/core/money/SendButton'
import { CopyButton } from '@/core/ui/CopyButton'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { BookingLinkFailure, LinkField, LinkTipNote, useBookingLink } from '../payment_links/bookingLink'
import type { CreatedLink } from '../payment_links/manualPayment'
import { AmountFields } from './AmountFields'
import { bookingCurrency, buildAmounts } from './amountBuilder'
import type { BookingDialogProps } from './bookingRows'
import { ClientFacts } from './ClientFacts'
import { collectAddress } from './paymentsAddress'
import { useAmountInput, useAmountsHandover } from './presentAmounts'

/** Takes the money for a finished booking: by a link that the client opens, or from a saved card. */
export function CollectPaymentDialog({ booking, onClose }: BookingDialogProps) {
  const [input, setInput] = useAmountInput(booking)
  const [notes, setNotes] = useState('')
  const amounts = buildAmounts(input)
  const link = useBookingLink(booking, amounts?.total ?? 0, 'Enter a valid amount.')
  const handover = useAmountsHandover(booking)
  const currency = bookingCurrency(booking)

  const actions = (
    <>
      <Button disabled={link.isPending} onClick={onClose}>
        Close
      </Button>
      <SendButton
        variant="outlined"
        action={link}
        busyLabel="Creating link..."
        onSend={() => link.run({ cents: amounts?.total ?? 0, description: notes || 'Service payment' })}
      >
        Pay on client phone
      </SendButton>
      <Button
        variant="contained"
        disabled={!amounts || link.isPending}
        loading={handover.isPending}
        onClick={() => amounts && handover.goTo(collectAddress(booking, amounts, notes))}
      >
        Charge saved card
      </Button>
    </>
  )

  return (
    <DetailDialog
      title="Collect payment"
      isBusy={link.isPending || handover.isPending}
      notice={
        <>
          <BookingLinkFailure action={link} />
          <FailureAlert of={handover} fallback="Failed to check the payments." />
        </>
      }
      {...{ actions, onClose }}
    >
      <div>
        <Muted variant="caption">Client</Muted>
        <Typography sx={{ fontWeight: 600 }}>{booking.client?.full_name || NO_VALUE}</Typography>
        <ClientFacts lines={[booking.client?.email]} videoLink={booking.meeting_link} />
      </div>
      <AmountFields
        baseLabel="Base total"
        isBaseLocked
        currency={currency}
        input={{ ...input, base: input.base ?? 0 }}
        onChange={setInput}
      />
      <TextField
        label="Total"
        value={amounts ? formatCentsWithCurrency(amounts.total, currency) : NO_VALUE}
        slotProps={{ input: { readOnly: true, sx: { fontWeight: 700 } } }}
      />
      <LinkTipNote amounts={amounts} />
      <TextField
        label="Notes"
        helperText="The client reads this."
        multiline
        minRows={2}
        value={notes}
        onChange={({ target }) => setNotes(target.value)}
      />
      {link.data?.url && <ReadyLink {...link.data} />}
    </DetailDialog>
  )
}

function ReadyLink({ url, invoiceId }: CreatedLink) {
  const [showsQrNote, setShowsQrNote] = useState(false)
  return (
    <>
      <Alert severity="success">Payment link ready. Share with the client to pay on their phone.</Alert>
      <LinkField label="Hosted invoice link" url={url} />
      <Row>
        <CopyButton text={url} label="Copy link" copiedText="Link copied." failureText="Could not copy link." />
        {invoiceId && (
          <Button size="small" variant="outlined" {...inNewTab(url)}>
            Open link
          </Button>
        )}
        <Button size="small" onClick={() => setShowsQrNote(!showsQrNote)}>
          {showsQrNote ? 'Hide QR' : 'Show QR'}
        </Button>
      </Row>
      {showsQrNote && <Alert severity="info">QR is optional. Use “Copy link” to share with the client.</Alert>}
    </>
  )
}
