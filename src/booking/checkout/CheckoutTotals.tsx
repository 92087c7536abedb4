/*
 * Lists the amounts that checkoutTotals worked out and lets the client enter a coupon. Nothing is
 * calculated here: the totals come in ready from the page, and the coupon's state and actions live
 * in the entry passed down, so an applied code shows up through new props.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { formatDollars, formatMoney } from '@/core/money/formatMoney'
import { Amount } from './Amount'
import type { CheckoutSettings } from './checkoutSettings'
import type { CouponEntry } from './coupons'
import { SHIPPING_OPEN } from './delivery/delivery'
import type { CheckoutTotals as Totals } from './pricing'

interface CouponProps {
  coupon: CouponEntry
  isSubmitting: boolean
}

/**
 * Typing only stores the code; it is checked on Apply, or by the page when the client submits with
 * a code still unapplied. An error takes the place of the applied note, and the alert role has
 * screen readers announce the text as it changes.
 */
const CouponField = ({ coupon, isSubmitting }: CouponProps) => (
  <Stack direction="row" spacing={1} sx={{ alignItems: 'start' }}>
    <TextField
      size="small"
      label="Coupon code"
      value={coupon.code}
      error={Boolean(coupon.error)}
      helperText={coupon.error || (coupon.applied && `Coupon ${coupon.applied} is applied`)}
      slotProps={{ formHelperText: { role: 'alert' } }}
      onChange={({ target }) => coupon.setCode(target.value)}
    />
    <Button variant="outlined" disabled={isSubmitting || coupon.isChecking} onClick={() => coupon.apply()}>
      Apply
    </Button>
  </Stack>
)

interface Props extends CouponProps {
  totals: Totals
  settings: Pick<CheckoutSettings, 'currency' | 'paymentsEnabled' | 'isTaxOpen'>
  isShippingOpen?: boolean
}

/** What the basket comes to, with the field for a coupon. */
export function CheckoutTotals({ totals, settings, isShippingOpen, ...entry }: Props) {
  // The two flags work separately: paymentsEnabled brings the note about tax, while isTaxOpen only
  // changes the label of the total.
  const { currency, paymentsEnabled, isTaxOpen } = settings
  // Discount, tip and shipping get a row only above zero. A basket with a tip but no coupon or
  // shipping shows just subtotal, tip and total.
  const { subtotal, discount, tips, shipping, total } = totals
  return (
    <Stack spacing={1.5}>
      <Amount label="Subtotal: ">{formatMoney(subtotal, currency)}</Amount>
      {entry.coupon.isOffered && <CouponField {...entry} />}
      {!entry.coupon.isOffered && entry.coupon.code && (
        <Typography variant="body2">Coupon {entry.coupon.code} counts only for services paid at checkout.</Typography>
      )}
      {discount > 0 && <Amount label="Discount: ">-{formatDollars(discount, currency)}</Amount>}
      {tips > 0 && <Amount label="Tip: ">+{formatMoney(tips, currency)}</Amount>}
      {shipping > 0 && <Amount label="Shipping: ">{formatMoney(shipping, currency)}</Amount>}
      {isShippingOpen && <Typography variant="body2">{SHIPPING_OPEN}</Typography>}
      {paymentsEnabled && (
        <Typography variant="body2">Tax is calculated during Stripe checkout and itemized on your receipt.</Typography>
      )}
      <Divider />
      <Amount label={isTaxOpen ? 'Total before tax: ' : 'Total: '} sx={{ fontSize: '1.3rem', fontWeight: 700 }}>
        {formatMoney(total, currency)}
      </Amount>
    </Stack>
  )
}
