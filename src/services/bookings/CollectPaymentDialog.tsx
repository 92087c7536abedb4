/*
 * Collects the amount for one booking in a dialog and offers two ways to take it. The typed input
 * goes through buildAmounts, and the resulting total feeds the read-only total field, the tip note
 * and both buttons. The link button creates a payment link that ReadyLink then shows inside the
 * same dialog; the card button hands the amounts and notes over to another address. While either
 * way is pending, the dialog counts as busy.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { localizedCentsWithCurrency } from '@/core/i18n/localizedMoney'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { useTexts } from '@/core/i18n/useTexts'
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
  const texts = useTexts(collectTexts)
  const { close } = useReadyTexts(kitTexts)
  const [input, setInput] = useAmountInput(booking)
  // The notes serve both ways of paying: they become the link's description, with a fixed text
  // when empty, and they go into the address for paying by card.
  const [notes, setNotes] = useState('')
  // Falsy when the input gives no valid amounts, so each use below needs a fallback. For a price
  // of 80.00 with a discount of 10.00, an extra 30.00 makes 100.00, and a tip of 15% brings the
  // total to 115.00, which is 11_500 cents.
  const amounts = buildAmounts(input)
  const link = useBookingLink(booking, amounts?.total ?? 0)
  const handover = useAmountsHandover(booking)
  const currency = bookingCurrency(booking)

  // The two buttons treat invalid amounts differently. The card button is disabled without
  // amounts. The link button can still be pressed and then runs with 0 cents; the test with a
  // mistyped amount expects a message and no request. The card button also waits for a pending
  // link, so that the two ways do not run side by side.
  const actions = (
    <>
      <Button disabled={link.isPending} onClick={onClose}>
        {close}
      </Button>
      <SendButton
        variant="outlined"
        action={link}
        busyLabel={texts.creating}
        onSend={() => link.run({ cents: amounts?.total ?? 0, description: notes || 'Service payment' })}
      >
        {texts.byPhone}
      </SendButton>
      <Button
        variant="contained"
        disabled={!amounts || link.isPending}
        loading={handover.isPending}
        onClick={() => amounts && handover.goTo(collectAddress(booking, amounts, notes))}
      >
        {texts.byCard}
      </Button>
    </>
  )

  // The base price is locked here, and a missing one is shown as 0. The other amounts stay
  // editable and flow back through setInput, which recomputes the total on the next render.
  return (
    <DetailDialog
      title={texts.title}
      isBusy={link.isPending || handover.isPending}
      notice={
        <>
          <BookingLinkFailure action={link} />
          <FailureAlert of={handover} fallback={texts.checkFailed} />
        </>
      }
      {...{ actions, onClose }}
    >
      <div>
        <Muted variant="caption">{texts.client}</Muted>
        <Typography sx={{ fontWeight: 600 }}>{booking.client?.full_name || NO_VALUE}</Typography>
        <ClientFacts lines={[booking.client?.email]} videoLink={booking.meeting_link} />
      </div>
      <AmountFields
        baseLabel={texts.base}
        isBaseLocked
        currency={currency}
        input={{ ...input, base: input.base ?? 0 }}
        onChange={setInput}
      />
      <TextField
        label={texts.total}
        value={amounts ? localizedCentsWithCurrency(amounts.total, currency) : NO_VALUE}
        slotProps={{ input: { readOnly: true, sx: { fontWeight: 700 } } }}
      />
      <LinkTipNote amounts={amounts} />
      <TextField
        label={texts.notes}
        helperText={texts.notesHint}
        multiline
        minRows={2}
        value={notes}
        onChange={({ target }) => setNotes(target.value)}
      />
      {link.data?.url && <ReadyLink {...link.data} />}
    </DetailDialog>
  )
}

/**
 * Shown once the link action has returned a URL. The button that opens the link in a new tab needs
 * an invoiceId as well; without one, the link can still be copied from here.
 */
function ReadyLink({ url, invoiceId }: CreatedLink) {
  const { ready: texts } = useTexts(collectTexts)
  const [showsQrNote, setShowsQrNote] = useState(false)
  return (
    <>
      <Alert severity="success">{texts.text}</Alert>
      <LinkField label={texts.link} url={url} />
      <Row>
        <CopyButton text={url} label={texts.copy} copiedText={texts.copied} failureText={texts.copyFailed} />
        {invoiceId && (
          <Button size="small" variant="outlined" {...inNewTab(url)}>
            {texts.open}
          </Button>
        )}
        <Button size="small" onClick={() => setShowsQrNote(!showsQrNote)}>
          {showsQrNote ? texts.hideQr : texts.showQr}
        </Button>
      </Row>
      {showsQrNote && <Alert severity="info">{texts.qrNote}</Alert>}
    </>
  )
}
