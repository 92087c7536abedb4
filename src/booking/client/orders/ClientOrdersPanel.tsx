/*
 * Lists the client's orders as a table and opens one of them in a dialog. The query comes from the
 * parent, and RecordList receives it whole along with the texts for loading, failure and an empty
 * list. The View button stores its row in state, and that row mounts the dialog, which then reads
 * the full order itself.
 */
import Button from '@mui/material/Button'
import type { UseQueryResult } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { formatPortalCurrency } from '@/core/money/formatPortalCurrency'
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { clientPaymentColor } from '../bookings/clientBooking'
import { RecordList } from '../ui/RecordList'
import { timeText } from '../ui/timeText'
import { type ClientPortalOrder, fulfillmentColor, orderNumber } from './clientOrder'

/**
 * The dialog's module is imported inside the function, which keeps it out of this module's own
 * imports; the Suspense below covers the wait.
 */
const OrderDialog = lazyDialog(async () => (await import('./OrderDialog')).OrderDialog)

interface Props {
  slug: string
  orders: UseQueryResult<ClientPortalOrder[]>
}

/** The products that the client has ordered from the tenant. */
export function ClientOrdersPanel({ slug, orders }: Props) {
  // The row whose dialog is open, or null when none is. It is the row as it was when clicked, so a
  // later refetch of the list does not alter it.
  const [open, setOpen] = useState<ClientPortalOrder | null>(null)
  const columns: Column<ClientPortalOrder>[] = [
    { label: 'Order', cell: orderNumber },
    { label: 'Created', cell: ({ created_at }) => timeText(created_at) },
    {
      label: 'Payment',
      // An empty label falls back to the readable form of the status too, because of "||". The
      // colour always follows the raw status, not the label.
      cell: ({ payment_status, payment_status_label }) => (
        <StatusChip
          label={payment_status_label || titleCaseSnake(payment_status)}
          color={clientPaymentColor(payment_status)}
        />
      ),
    },
    {
      label: 'Fulfillment',
      cell: ({ fulfillment_status, fulfillment_status_label }) => (
        <StatusChip
          label={fulfillment_status_label || titleCaseSnake(fulfillment_status)}
          color={fulfillmentColor(fulfillment_status)}
        />
      ),
    },
    {
      label: 'Delivery',
      cell: ({ delivery_method, delivery_method_label }) => delivery_method_label || titleCaseSnake(delivery_method),
    },
    { label: 'Total', cell: ({ total_amount, currency }) => formatPortalCurrency(total_amount, currency) },
    {
      label: 'Actions',
      isAction: true,
      // The order number in the label tells apart buttons that all read "View".
      cell: (order) => (
        <Button size="small" onClick={() => setOpen(order)} aria-label={`View order ${orderNumber(order)}`}>
          View
        </Button>
      ),
    },
  ]

  return (
    <>
      <RecordList
        slug={slug}
        load={orders}
        loadingText="Loading your orders"
        failureText="Could not load your product orders."
        label="Orders"
        columns={columns}
        emptyText="No orders found."
        pageSize={5}
      />
      <Suspense>{open && <OrderDialog slug={slug} row={open} onClose={() => setOpen(null)} />}</Suspense>
    </>
  )
}
