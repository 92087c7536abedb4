/*
 * Draws the block that stays above the tabs whichever one is open: who ordered and when, the
 * status and money chips, and the stock and tracking row. Below the card come warnings for
 * conditions that need someone to act. Everything is derived from the order passed in; nothing
 * here holds state or sends requests.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import { trackingLinkOf } from '@/booking/shared/parcel'
import { formatCents, formatMoney } from '@/core/money/formatMoney'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { lacksDownload } from '../orders/fulfillment'
import { orderLabels, statusChipColor, trackingStatusColor, trackingStatusLabel } from '../orders/orderCodes'
import { formatOrderTime } from '../orders/orderTime'
import type { ProductOrder } from '../orders/productOrder'
import type { OrderProps } from './openOrder'
import { TrackingLink } from './TrackingLink'

/**
 * The two warnings are independent and can show together. The stock warning needs both a 'paid'
 * payment status and inventory_action_required, so an order flagged for stock but no longer 'paid'
 * does not show it.
 */
export function OrderHeader({ order, currency }: OrderProps) {
  // Labels are the readable texts; chip colours are worked out separately from the raw fulfillment
  // and payment codes, so a change of wording does not alter a colour.
  const labels = orderLabels(order)
  return (
    <>
      <Card variant="outlined" sx={{ p: 2, display: 'grid', gap: 1.5, flex: 'none' }}>
        <Row justify="between" sx={{ alignItems: 'flex-start', gap: 1.5 }}>
          <Box sx={{ overflowWrap: 'anywhere' }}>
            <Heading>{order.client_name || 'Guest'}</Heading>
            <Muted>{[order.client_email, order.client_phone].filter(Boolean).join(' · ')}</Muted>
            <Muted>Placed {formatOrderTime(order.created_at, order.company?.timezone)}</Muted>
          </Box>
          <Row sx={{ maxWidth: 560, justifyContent: { md: 'end' } }}>
            <StatusChip label={`Delivery: ${labels.delivery || '-'}`} />
            <StatusChip
              label={`Fulfillment: ${labels.fulfillment}`}
              color={statusChipColor(order.fulfillment_status)}
            />
            <StatusChip label={`Payment: ${labels.payment}`} color={statusChipColor(order.payment_status)} />
            <StatusChip label={`Customer status: ${order.status_label || 'Processing'}`} />
            <StatusChip label={`Total ${formatMoney(order.total_amount, currency)}`} color="primary" />
            <StatusChip
              label={`Refunded ${formatCents(order.refunded_cents, currency)}`}
              color={order.refunded_cents ? 'warning' : 'default'}
            />
          </Row>
        </Row>
        <StockAndTracking order={order} />
      </Card>
      {order.payment_status === 'paid' && order.inventory_action_required && (
        <Alert severity="warning">Payment received, but inventory could not be committed. Action required.</Alert>
      )}
      {lacksDownload(order) && (
        <Alert severity="warning">
          The buyer has paid and has nothing to download. Send it to them and mark the order delivered, or refund it.
        </Alert>
      )}
    </>
  )
}

/**
 * Shows whether stock was taken and whether any came back. With 2 units restocked the chip reads
 * 'Restocked 2 unit(s)'; with 0 restocked and 500 cents refunded it reads 'No restock recorded';
 * with neither, no restock chip appears. The Boolean() wrappers matter because React would print a
 * bare 0 on the page.
 */
function StockAndTracking({ order }: { order: ProductOrder }) {
  const { tracking_status, product_order_restock_total_units: restocked } = order
  // Shown in the company's timezone, and only read when the order is marked committed.
  const committedAt = formatOrderTime(order.inventory_committed_at, order.company?.timezone)
  return (
    <Row sx={{ minWidth: 0 }}>
      {order.inventory_committed ? (
        <StatusChip color="success" label={`Inventory committed${committedAt && ` • ${committedAt}`}`} />
      ) : (
        <StatusChip label="Inventory not yet committed" />
      )}
      {Boolean(restocked) && <StatusChip color="info" label={`Restocked ${restocked} unit(s)`} />}
      {!restocked && Boolean(order.refunded_cents) && <StatusChip label="No restock recorded" />}
      {tracking_status && (
        <StatusChip
          color={trackingStatusColor(tracking_status)}
          label={`Tracking: ${trackingStatusLabel(tracking_status)}`}
        />
      )}
      <TrackingLink href={trackingLinkOf(order)} />
    </Row>
  )
}
