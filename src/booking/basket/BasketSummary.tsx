/*
 * Adds up the basket and offers the checkout beside the lines. Every amount comes from
 * `cartLineTotal`, so a service counts with its add-ons but without coupon, package credit or tip,
 * and a note says so once a service line has one of these. The button only reports the click; the
 * parent decides what opens.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { formatDollars } from '@/core/money/formatMoney'
import { type CartLine, cartLineTotal, isProductLine, isServiceLine, type ServiceLine } from './cartLine'

interface Props {
  lines: CartLine[]
  currency: string | null
  isBlocked: boolean
  onCheckout: () => void
}

const changesAtCheckout = ({ client_package_id, couponApplied, tip_amount }: ServiceLine) =>
  Boolean(client_package_id) || couponApplied || tip_amount > 0

export function BasketSummary({ lines, currency, isBlocked, onCheckout }: Props) {
  // Gives 0 for an empty list, so a row without lines still shows an amount. Packages count in the
  // Services row, which takes whatever is no product.
  const sum = (some: CartLine[]) => some.reduce((total, line) => total + cartLineTotal(line), 0)
  // Until the currency is known, a non-breaking space holds the place of the amount and keeps the
  // row's height.
  const row = (label: string, amount: number) => (
    <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: 2 }}>
      <span>{label}</span>
      <span>{currency ? formatDollars(amount, currency) : '\u00a0'}</span>
    </Box>
  )
  return (
    <Card component="section" aria-labelledby="order-summary" sx={{ position: { md: 'sticky' }, top: 96, p: 2.5 }}>
      <Typography id="order-summary" component="h2" sx={{ mb: 2, fontSize: '1.25rem', fontWeight: 700 }}>
        Order summary
      </Typography>
      {row('Services', sum(lines.filter((line) => !isProductLine(line))))}
      {row('Products', sum(lines.filter(isProductLine)))}
      <Divider sx={{ my: 1.5 }} />
      <Box sx={{ fontSize: '1.15rem', fontWeight: 700 }}>{row('Total', sum(lines))}</Box>
      {lines.filter(isServiceLine).some(changesAtCheckout) && (
        <Typography variant="body2">Before package credits, coupons and tips, which the checkout counts.</Typography>
      )}
      <Button fullWidth variant="contained" size="large" disabled={isBlocked} onClick={onCheckout} sx={{ mt: 2.5 }}>
        Checkout
      </Button>
    </Card>
  )
}
