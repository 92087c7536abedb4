/*
 * Defines the columns of the order table: how each cell is drawn and, where a column can be
 * sorted, which value it sorts by. Cells turn codes, cents and timestamps into text through the
 * sibling modules, while sorting mostly uses the raw value behind the text. Both the order number
 * and the View button pass the row's id to the same callback.
 */
import Storefront from '@mui/icons-material/StorefrontOutlined'
import Button from '@mui/material/Button'
import { formatCents, formatMoney } from '@/core/money/formatMoney'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { PersonName } from '@/core/ui/PersonName'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { lacksDownload } from './fulfillment'
import { orderLabels, statusChipColor } from './orderCodes'
import { rowCurrency } from './orderPayment'
import { formatOrderTime, readOrderTime } from './orderTime'
import type { ProductOrder } from './productOrder'

/**
 * Builds a column whose chip text comes from orderLabels and whose color comes from the raw status
 * code. Without a status field, as for Delivery, the color lookup gets undefined and the chip
 * takes the default color.
 */
function chipColumn(
  label: string,
  kind: keyof ReturnType<typeof orderLabels>,
  status?: 'fulfillment_status' | 'payment_status',
): Column<ProductOrder> {
  // The same text is shown and sorted by, so rows follow the alphabet of the labels, not the
  // progress of an order. An empty text draws no chip.
  const textOf = (order: ProductOrder) => orderLabels(order)[kind]
  return {
    label,
    cell: (order) =>
      textOf(order) && <StatusChip label={textOf(order)} color={statusChipColor(status && order[status])} />,
    sortBy: textOf,
  }
}

/**
 * The currency is a fallback for rows that name none; rowCurrency prefers the order's own.
 */
export const orderColumns = (currency: string, onOpen: (id: number) => void): Column<ProductOrder>[] => [
  {
    label: 'Order',
    noWrap: true,
    cell: ({ id }) => (
      <Button size="small" startIcon={<Storefront />} sx={{ minWidth: 0 }} onClick={() => onOpen(id)}>
        #{id}
      </Button>
    ),
    sortBy: ({ id }) => id,
  },
  {
    label: 'Created',
    noWrap: true,
    cell: ({ created_at, company }) => formatOrderTime(created_at, company?.timezone),
    // Sorts by the instant in milliseconds, since the shown text would put "Apr" before "Mar". A
    // time that cannot be read gives undefined.
    sortBy: ({ created_at, company }) => readOrderTime(created_at, company?.timezone)?.toMillis(),
  },
  {
    label: 'Customer',
    isHeadline: true,
    cell: (order) => (
      <>
        <strong>
          <PersonName>{order.client_name || 'Guest'}</PersonName>
        </strong>
        <Muted variant="caption" component="div">
          {order.client_email}
        </Muted>
        {(order.inventory_action_required || lacksDownload(order)) && (
          <StatusChip color="warning" label="Needs attention" />
        )}
      </>
    ),
  },
  chipColumn('Delivery', 'delivery'),
  chipColumn('Fulfillment', 'fulfillment', 'fulfillment_status'),
  chipColumn('Payment', 'payment', 'payment_status'),
  {
    label: 'Total',
    numeric: true,
    // Compares with undefined so that a total of 0 is still shown as money; a false result renders
    // nothing in React.
    cell: (order) => order.total_amount !== undefined && formatMoney(order.total_amount, rowCurrency(order, currency)),
    sortBy: ({ total_amount }) => total_amount,
  },
  {
    label: 'Refunded',
    numeric: true,
    // The amount is in cents here, unlike the total, hence formatCents. The type check leaves the
    // cell blank for null as well as undefined, while 0 is shown.
    cell: (order) =>
      typeof order.refunded_cents === 'number' && formatCents(order.refunded_cents, rowCurrency(order, currency)),
    sortBy: ({ refunded_cents }) => refunded_cents,
  },
  {
    label: 'Actions',
    isAction: true,
    cell: ({ id }) => (
      <Row>
        <Button size="small" variant="outlined" aria-label={`View order ${id}`} onClick={() => onOpen(id)}>
          View
        </Button>
      </Row>
    ),
  },
]
