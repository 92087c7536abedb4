/*
 * Holds the two read-only tables of the order dialog, one for the items sold and one for the
 * payments. Each tab defines its columns next to the currency they need and hands the rows to the
 * shared DataTable. A missing list is treated as an empty one, so the table shows its empty text.
 */
import Typography from '@mui/material/Typography'
import { formatMoney } from '@/core/money/formatMoney'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { codeToTitle } from '../orders/orderCodes'
import { formatOrderTime } from '../orders/orderTime'
import type { ProductOrderItem, ProductOrderPayment } from '../orders/productOrder'
import type { OrderProps } from './openOrder'

const ItemName = ({ name, sku, description }: Omit<ProductOrderItem, 'id'>) => (
  <>
    <strong>{name}</strong>
    {sku && <Muted>SKU: {sku}</Muted>}
    {description && <Muted>{description}</Muted>}
  </>
)

export function ItemsTab({ order, currency }: OrderProps) {
  const items = order.items ?? []
  // Adds up line totals, not quantity times unit price. Number() keeps the sum numeric even for a
  // price held as text: '12.50' and a missing price give 12.5. This covers the items alone and
  // need not equal the order total.
  const total = items.reduce((sum, { total_price }) => sum + Number(total_price ?? 0), 0)
  const columns: Column<ProductOrderItem>[] = [
    { label: 'Item', cell: (item) => <ItemName {...item} /> },
    { label: 'Quantity', numeric: true, cell: ({ quantity }) => quantity },
    { label: 'Unit', numeric: true, cell: ({ unit_price }) => formatMoney(unit_price, currency) },
    { label: 'Total', numeric: true, cell: ({ total_price }) => formatMoney(total_price, currency) },
  ]
  return (
    <Section title={`Items (${items.length})`}>
      <DataTable label="Items" columns={columns} rows={items} emptyText="No records found." />
      <Typography sx={{ px: 1.5, fontWeight: 700, textAlign: 'end' }}>
        Items total: {formatMoney(total, currency)}
      </Typography>
    </Section>
  )
}

export function PaymentsTab({ order, currency }: OrderProps) {
  // Each payment is shown in its own currency, and the order's is used when the payment names
  // none. Type and status are stored as codes, hence codeToTitle.
  const columns: Column<ProductOrderPayment>[] = [
    { label: 'Date', noWrap: true, cell: ({ created_at }) => formatOrderTime(created_at, order.company?.timezone) },
    { label: 'Type', cell: ({ type }) => codeToTitle(type) },
    { label: 'Status', cell: ({ status }) => codeToTitle(status) },
    { label: 'Provider', cell: ({ provider }) => provider || '-' },
    { label: 'Amount', numeric: true, cell: (payment) => formatMoney(payment.amount, payment.currency || currency) },
  ]
  return (
    <Section title="Payments">
      <DataTable
        label="Payments"
        columns={columns}
        rows={order.payments ?? []}
        emptyText="No payments recorded for this order yet."
      />
    </Section>
  )
}
