/*
 * Shows what was bought through Stripe Checkout and how far its confirmation has come. readReceipt
 * makes one receipt from the order or the session, and checkout.state decides what surrounds it: a
 * waiting line, a notice with a retry button, or just the amounts. The notice is also exported for
 * use by itself.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { errorMessage } from '@/core/http/errorMessage'
import { formatMoney } from '@/core/money/formatMoney'
import type { PublicProductOrder } from '../checkout/sending/checkoutSession'
import { paymentClass } from '../common/paymentStatus'
import { Amounts } from './Amounts'
import { type Receipt, type ReceiptLine, readReceipt } from './receipt'
import type { CheckoutReturn } from './useCheckoutReturn'

/**
 * Shared with the booking outcomes, so that the same wait reads the same everywhere.
 */
export const CONFIRMING = "We're confirming your payment with Stripe. This usually takes just a moment."
const RECEIVED =
  'Payment received successfully. Your order has been received and is now being confirmed. Please do not place another ' +
  'order. We will update you shortly.'
const ON_ITS_WAY =
  'Your payment is still on its way. Please do not pay again. You can check once more in a moment, and we will e-mail ' +
  'you as soon as it is confirmed.'
const NOT_FOUND =
  'We could not confirm a payment for this session yet. If you cancelled at Stripe, you can return to your basket and ' +
  'try again.'

interface Props {
  checkout: CheckoutReturn
  /**
   * Null and undefined both mean no order at hand; the session's product order then takes its
   * place.
   */
  order: PublicProductOrder | null | undefined
}

/** Why the purchase is not confirmed after all the asking, and how to ask again. */
export function NotConfirmedNotice({ checkout, order }: Props) {
  const { session, error, isSent, retry } = checkout
  // Either sign is enough: the session's flag, or a status that paymentClass counts as paid. The
  // order's status is consulted only when the session has none.
  const isReceived =
    session?.payment_received || paymentClass(session?.payment_status ?? order?.payment_status) === 'paid'
  // Used last. A received payment outranks one that was sent, and both outrank this text, so a
  // failed request does not hide the advice against paying twice.
  const unsent = error ? errorMessage(error, 'Unable to load Stripe session totals') : NOT_FOUND
  return (
    <Alert severity={isReceived || isSent ? 'info' : 'warning'}>
      {isReceived ? RECEIVED : isSent ? ON_ITS_WAY : unsent}
      <Button variant="outlined" color="inherit" size="small" onClick={retry} sx={{ display: 'block', mt: 1 }}>
        Check again
      </Button>
    </Alert>
  )
}

/** What was bought together with a booking, or on the payment page; nothing when nothing was. */
export function ReceiptSection({ checkout, order }: Props) {
  // The session is passed along even when an order is given, so readReceipt can draw on both.
  const receipt = readReceipt(order ?? checkout.session?.product_order, checkout.session)
  // A checkout in any other state keeps the section even without a receipt, because the waiting
  // line or the notice still has to appear. While waiting, a receipt that is already there is held
  // back.
  if (checkout.state === 'none' && !receipt) return null
  return (
    <Box component="section" sx={{ display: 'grid', gap: 1.5 }}>
      <Typography component="h2" variant="h6">
        {order || checkout.session?.product_order ? 'Products' : 'Summary'}
      </Typography>
      {checkout.state === 'waiting' && <Typography>{CONFIRMING}</Typography>}
      {checkout.state === 'unconfirmed' && <NotConfirmedNotice checkout={checkout} order={order} />}
      {receipt && checkout.state !== 'waiting' && (
        <ReceiptLines receipt={receipt} totalLabel={order ? 'Products total' : 'Total'} />
      )}
    </Box>
  )
}

/**
 * The rows treat zero differently. A subtotal of 0 is shown and only null hides it, whereas a tax
 * of 0 or null gives no row. An extra without a total is written as 0. Missing product lines bring
 * a notice, but the totals still follow.
 */
function ReceiptLines({ receipt, totalLabel }: { receipt: Receipt; totalLabel: string }) {
  const { currency, lines, extras, subtotal, tax, total, isFromStripe } = receipt
  const money = (amount: number) => formatMoney(amount, currency)
  return (
    <>
      {!lines.length && <Typography>No product line items recorded.</Typography>}
      <Box component="ul" sx={{ m: 0, p: 0, listStyle: 'none' }}>
        {lines.map((line) => (
          <Line key={line.id} line={line} money={money} />
        ))}
      </Box>
      <Amounts
        rows={[
          ...extras.map((line) => ({ label: line.name, text: money(line.total ?? 0) })),
          subtotal !== null && { label: 'Subtotal', text: money(subtotal) },
          tax && { label: 'Tax', text: money(tax) },
          { label: totalLabel, text: money(total), isStrong: true },
        ]}
      />
      {isFromStripe && <Typography variant="caption">Totals reflect Stripe Checkout.</Typography>}
    </>
  )
}

/**
 * The description takes the second line; the unit price stands in when there is none, and with
 * neither the line is empty. An unknown total is a dash, so that it is not mistaken for 0, which
 * is formatted as money.
 */
function Line({ line, money }: { line: ReceiptLine; money: (amount: number) => string }) {
  const { name, quantity, description, unit, total } = line
  return (
    <Box
      component="li"
      sx={{ display: 'flex', justifyContent: 'space-between', gap: 2, py: 1, borderBottom: 1, borderColor: 'divider' }}
    >
      <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 600 }}>
          {name} x{quantity}
        </Typography>
        <Typography variant="body2">{description || (unit !== null && `Unit: ${money(unit)}`)}</Typography>
      </Box>
      <Typography>{total === null ? '—' : money(total)}</Typography>
    </Box>
  )
}
