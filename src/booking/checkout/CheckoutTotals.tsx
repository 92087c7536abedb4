import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useAction } from '@/core/http/useAction'
import { formatDollars, formatMoney } from '@/core/money/formatMoney'
import { persistCart, readCart } from '../basket/cartStore'
import { Amount } from './Amount'
import { checkCoupon, useCouponCode, withCouponChecks } from './coupons'
import type { CheckoutTotals as Totals } from './pricing'

interface CouponProps {
  slug: string
  isSubmitting: boolean
}

function CouponField({ slug, isSubmitting }: CouponProps) {
  const [code, setCode] = useCouponCode()
  const check = useAction({
    async mutationFn() {
      const checks = await checkCoupon(code.trim(), readCart(slug))
      const { lines, error } = withCouponChecks(readCart(slug), checks)
      persistCart(slug, lines)
      if (!error) setCode('')
      return error
    },
    isRepeatable: true,
  })
  const error = check.data

  return (
    <Stack direction="row" spacing={1} sx={{ alignItems: 'start' }}>
      <TextField
        size="small"
        label="Coupon code"
        value={code}
        error={Boolean(error)}
        helperText={error}
        onChange={({ target }) => setCode(target.value)}
      />
      <Button variant="outlined" disabled={isSubmitting || check.isPending || !code.trim()} onClick={() => check.run()}>
        Apply
      </Button>
    </Stack>
  )
}

interface Props extends CouponProps {
  totals: Totals
  currency: string
  paymentsEnabled: boolean
}

/** What the basket comes to, with the field for a coupon. */
export function CheckoutTotals({ totals, currency, paymentsEnabled, ...coupon }: Props) {
  const { subtotal, discount, tips, shipping, total } = totals
  return (
    <Stack spacing={1.5}>
      <Amount label="Subtotal: ">{formatMoney(subtotal, currency)}</Amount>
      <CouponField {...coupon} />
      {discount > 0 && <Amount label="Discount: ">-{formatDollars(discount, currency)}</Amount>}
      {tips > 0 && <Amount label="Tip: ">+{formatMoney(tips, currency)}</Amount>}
      {shipping > 0 && <Amount label="Shipping: ">{formatMoney(shipping, currency)}</Amount>}
      {paymentsEnabled && (
        <Typography variant="body2">Tax is calculated during Stripe checkout and itemized on your receipt.</Typography>
      )}
      <Divider />
      <Amount label="Total: " sx={{ fontSize: '1.3rem', fontWeight: 700 }}>
        {formatMoney(total, currency)}
      </Amount>
    </Stack>
  )
}
