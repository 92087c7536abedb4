/*
 * Shows one order in a dialog, from the row of the list and a fuller read of the same order. The
 * row gives the number for the heading at once, and its id starts two separate queries: the
 * order's details here and the digital goods in DigitalAccess. The summary, items, delivery and
 * timeline wait for the details, while the digital goods can appear before them or even when they
 * fail. A cancelled order has no delivery part.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { formatPortalCurrency } from '@/core/money/formatPortalCurrency'
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { StatusChip } from '@/core/ui/StatusChip'
import { clientPaymentColor } from '../bookings/clientBooking'
import { timeText } from '../ui/timeText'
import { type ClientPortalOrder, fulfillmentColor, isPickup, orderNumber } from './clientOrder'
import { clientOrdersApi } from './clientOrdersApi'
import { DigitalAccess } from './DigitalAccess'
import { OrderSection } from './OrderSection'
import { ShipmentDetails } from './ShipmentDetails'

interface Props {
  slug: string
  /** The order as the list has it. */
  row: ClientPortalOrder
  onClose: () => void
}

/** One order: what was bought, where it is, and the digital goods that came with it. */
export function OrderDialog({ slug, row, onClose }: Props) {
  const { id } = row
  // The key holds the slug as well as the id, so the cached orders of different tenants stay
  // apart.
  const details = useQuery({ queryKey: ['client-order', slug, id], queryFn: () => clientOrdersApi.read(slug, id) })
  // Undefined until the details arrive, which is why the heading falls back to the row. A
  // successful answer with nothing in it counts as a failure below, where "true" is passed as the
  // error and the fallback text is shown with a retry.
  const order = details.data
  return (
    <Dialog open onClose={onClose} maxWidth="md" fullWidth aria-labelledby="order-details">
      <DialogTitle id="order-details">Order {orderNumber(order ?? row)}</DialogTitle>
      <DialogContent sx={{ display: 'grid', gap: 3 }}>
        {details.isLoading && <LoadingRows label="Loading the order" rows={6} height={32} />}
        <FailureAlert
          site={slug}
          error={details.error ?? (details.isSuccess && !order)}
          fallback="Could not load order details."
          onRetry={details.refetch}
        />
        {order && <OrderStates order={order} />}
        {order && <OrderItems order={order} />}
        {order && order.fulfillment_status !== 'cancelled' && <Delivery order={order} />}
        <DigitalAccess slug={slug} orderId={id} />
        {order && <Timeline order={order} />}
      </DialogContent>
      <DialogActions>
        <Button onClick={onClose}>Close</Button>
      </DialogActions>
    </Dialog>
  )
}

/**
 * Draws the states as chips. Each uses the label that came with the order and otherwise makes one
 * from the raw value, except the overall status, which has no raw value here and falls back to
 * "Processing". Colours depend on the raw payment and fulfillment values alone.
 */
function OrderStates({ order }: { order: ClientPortalOrder }) {
  const { payment_status, payment_status_label, fulfillment_status, fulfillment_status_label } = order
  const { delivery_method, delivery_method_label, status_label, total_amount, currency, created_at } = order
  return (
    <OrderSection title="Summary">
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        <StatusChip
          label={`Payment: ${payment_status_label || titleCaseSnake(payment_status)}`}
          color={clientPaymentColor(payment_status)}
        />
        <StatusChip
          label={`Fulfillment: ${fulfillment_status_label || titleCaseSnake(fulfillment_status)}`}
          color={fulfillmentColor(fulfillment_status)}
        />
        <StatusChip label={`Delivery: ${delivery_method_label || titleCaseSnake(delivery_method)}`} />
        <StatusChip label={`Status: ${status_label || 'Processing'}`} />
        <StatusChip label={`Total: ${formatPortalCurrency(total_amount, currency)}`} />
      </Box>
      <Typography>Placed {timeText(created_at)}</Typography>
    </OrderSection>
  )
}

function OrderItems({ order: { items, currency } }: { order: ClientPortalOrder }) {
  // Items carry no currency of their own; unit prices and line totals are both shown in the
  // order's.
  const money = (amount: unknown) => formatPortalCurrency(amount, currency)
  // A missing list and an empty one give the same message. An item without an id takes its
  // position as the key, which is enough for rows that keep no state.
  return (
    <OrderSection title="Items">
      {!items?.length && <Typography>No items available.</Typography>}
      {items?.map(({ id, name, quantity, unit_price, total_price }, index) => (
        <Box
          key={id ?? index}
          sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 2 }}
        >
          <div>
            <Typography sx={{ fontWeight: 600 }}>{name || 'Item'}</Typography>
            <Typography variant="body2" sx={{ color: 'text.secondary' }}>
              Qty {quantity ?? 0} • {money(unit_price)} each
            </Typography>
          </div>
          <Typography>Line total: {money(total_price)}</Typography>
        </Box>
      ))}
    </OrderSection>
  )
}

/**
 * Chooses one of three forms: a bare label, a pickup note, or an address with shipment details.
 * The caller leaves it out for cancelled orders.
 */
function Delivery({ order }: { order: ClientPortalOrder }) {
  const { pickup_instructions, shipping, delivery_method, delivery_method_label } = order
  // With a label but no method there is nothing to tell pickup from shipping, so the label is
  // shown alone. This comes first, or such an order could go on to the address below.
  if (!delivery_method && delivery_method_label)
    return (
      <OrderSection title="Delivery">
        <Typography>{delivery_method_label}</Typography>
      </OrderSection>
    )
  if (isPickup(order))
    return (
      <OrderSection title="Delivery">
        <Typography>{['Pickup order.', pickup_instructions].filter(Boolean).join(' ')}</Typography>
      </OrderSection>
    )
  // The empty object lets an order without shipping data through; its address then comes out as a
  // single "-".
  const { name, address1, city, region, postal_code, country } = shipping ?? {}
  // The name keeps its place even when blank, while other empty parts are dropped. A name of
  // spaces, the city "Laval" and the country "Canada" give "- • Laval • Canada".
  const address = [name?.trim() || '-', ...[address1, city, region, postal_code, country].filter(Boolean)]
  return (
    <>
      <OrderSection title="Delivery">
        <Typography>{address.join(' • ')}</Typography>
      </OrderSection>
      <OrderSection title="Shipping">
        <ShipmentDetails order={order} />
      </OrderSection>
    </>
  )
}

/**
 * Draws the events in the order in which they arrive, without sorting them. The message covers a
 * missing list as well as an empty one, and an event without an id takes its position as the key.
 */
function Timeline({ order: { events } }: { order: ClientPortalOrder }) {
  return (
    <OrderSection title="Timeline">
      {!events?.length && <Typography>No timeline events yet.</Typography>}
      <Box component="ol" sx={{ display: 'grid', gap: 1.5, m: 0, p: 0, listStyle: 'none' }}>
        {events?.map(({ id, event_type, created_at, note }, index) => (
          <Box component="li" key={id ?? index} sx={{ pl: 2, borderInlineStart: '3px solid', borderColor: 'divider' }}>
            <Typography sx={{ fontWeight: 600 }}>{titleCaseSnake(event_type)}</Typography>
            <Typography variant="body2" sx={{ color: 'text.secondary' }}>
              {timeText(created_at)}
            </Typography>
            {note && <Typography variant="body2">{note}</Typography>}
          </Box>
        ))}
      </Box>
    </OrderSection>
  )
}
