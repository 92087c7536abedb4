/*
 * Shows how the order is to be delivered and what it cost. Amounts in cents from Stripe and the
 * order's own total are formatted side by side, and shipping is split out of the subtotal. Nothing
 * here can be edited.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { formatCents, formatMoney } from '@/core/money/formatMoney'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { isSentOrder } from '../orders/fulfillment'
import { orderLabels } from '../orders/orderCodes'
import { shippingCents } from '../orders/orderPayment'
import { DeliveryDetails } from './DeliveryDetails'
import type { OrderProps } from './openOrder'

/**
 * Takes shipping off the Stripe subtotal so that it is not shown twice: a subtotal of 2500 cents
 * with 500 shipping gives chips of 2000 and 500.
 */
function Sums({ order, currency }: OrderProps) {
  // Null and 0 differ. Unknown shipping shows no shipping chip and leaves the subtotal whole,
  // while exactly 0 on an order that is sent raises the 'Shipping not charged' warning.
  const shipping = shippingCents(order)
  return (
    <Row>
      <StatusChip label={`Subtotal ${formatCents((order.stripe_subtotal_cents ?? 0) - (shipping ?? 0), currency)}`} />
      {Boolean(shipping) && <StatusChip label={`Shipping ${formatCents(shipping, currency)}`} />}
      {shipping === 0 && isSentOrder(order) && <StatusChip label="Shipping not charged" color="warning" />}
      <StatusChip label={`Tax ${formatCents(order.stripe_tax_cents, currency)}`} />
      <StatusChip label={`Total ${formatMoney(order.total_amount, currency)}`} color="primary" />
    </Row>
  )
}

export const SummaryTab = ({ order, currency }: OrderProps) => (
  <Stack spacing={2}>
    <SectionCard title="Delivery Details">
      <AutoGrid min={260}>
        <div>
          <Muted gutterBottom>Delivery method</Muted>
          <Typography sx={{ fontWeight: 600 }}>{orderLabels(order).delivery || '-'}</Typography>
          {order.fulfillment_notes && <Muted sx={{ mt: 1 }}>Fulfillment notes: {order.fulfillment_notes}</Muted>}
        </div>
        <div>
          <Muted gutterBottom>Shipping / pickup information</Muted>
          <DeliveryDetails order={order} />
        </div>
      </AutoGrid>
    </SectionCard>
    <SectionCard title="Financials">
      <Sums order={order} currency={currency} />
      <Muted>{order.notes ? `Customer note: ${order.notes}` : 'No customer notes provided.'}</Muted>
    </SectionCard>
  </Stack>
)
