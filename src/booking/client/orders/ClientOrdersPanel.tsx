import Button from '@mui/material/Button'
import type { UseQueryResult } from '@tanstack/react-query'
import { lazy, Suspense, useState } from 'react'
import { LoadingRows } from '../../../core/ui/LoadingRows'
import { formatPortalCurrency, titleCaseSnake } from '../../../public_site/shared/portalFormat'
import { clientPaymentColor } from '../bookings/clientBooking'
import { ClientFailure } from '../ui/ClientFailure'
import { type Column, RecordTable } from '../ui/RecordTable'
import { StatusChip } from '../ui/StatusChip'
import { timeText } from '../ui/timeText'
import { type ClientPortalOrder, fulfillmentColor, orderNumber } from './clientOrder'

const OrderDialog = lazy(async () => ({ default: (await import('./OrderDialog')).OrderDialog }))

interface Props {
  slug: string
  orders: UseQueryResult<ClientPortalOrder[]>
}

/** The products that the client has ordered from the tenant. */
export function ClientOrdersPanel({ slug, orders }: Props) {
  const [openId, setOpenId] = useState<number | null>(null)
  const columns: Column<ClientPortalOrder>[] = [
    { label: 'Order', cell: orderNumber },
    { label: 'Created', cell: ({ created_at }) => timeText(created_at) },
    {
      label: 'Payment',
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
      cell: (order) => (
        <Button size="small" onClick={() => setOpenId(order.id)} aria-label={`View order ${orderNumber(order)}`}>
          View
        </Button>
      ),
    },
  ]

  return (
    <>
      <ClientFailure
        slug={slug}
        error={orders.error}
        fallback="Could not load your product orders."
        onRetry={orders.refetch}
      />
      {orders.isLoading && <LoadingRows label="Loading your orders" />}
      {orders.data && (
        <RecordTable
          label="Orders"
          columns={columns}
          rows={orders.data}
          rowKey={({ id }) => id}
          emptyText="No orders found."
          pageSize={5}
        />
      )}
      <Suspense>
        {openId !== null && <OrderDialog key={openId} slug={slug} id={openId} onClose={() => setOpenId(null)} />}
      </Suspense>
    </>
  )
}
