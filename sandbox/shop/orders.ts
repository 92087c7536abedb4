import { humanizeCode } from '@/core/format'
import type { ProductOrderEvent } from '@/shop/orders/productOrder'
import type { OrderProgress } from '../booking/client_portal/data'
import type { StoredOrder } from '../booking/data'
import type { StaffMember } from '../business/staff'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { iso } from '../core/zoneDay'
import { releaseDigitalGoods } from './digitalAccess'
import { commitStock } from './stock'

export const progressOf = ({ store }: Backend, order: StoredOrder): OrderProgress =>
  store.table('order_progress').get(order.id) ?? { id: order.id, fulfillment_status: order.status }

/** What the buyer knows as "processing" is "pending" to those who have to do it. */
export const fulfillmentOf = ({ fulfillment_status }: OrderProgress) =>
  fulfillment_status === 'processing' ? 'pending' : fulfillment_status

export const displayNumber = ({ id }: StoredOrder) => `SUN-${1000 + id}`

/** The words that the buyer and the managers both read. */
export function sharedLabels(backend: Backend, order: StoredOrder) {
  const { company_id, delivery_method: method } = order
  const ownLabel = method && backend.store.table('shipping_settings').get(company_id)?.[`shipping_label_${method}`]
  const progress = progressOf(backend, order)
  return {
    status_label: needsDecision(order, progress) ? 'Under review' : humanizeCode(progress.fulfillment_status),
    delivery_method_label: ownLabel || humanizeCode(method ?? 'digital'),
  }
}

export const wasPaid = ({ payment_status }: StoredOrder) =>
  ['paid', 'partially_refunded', 'refunded'].includes(payment_status)

export const isCommitted = (order: StoredOrder) => wasPaid(order) && !order.shortfall?.length

export const needsDecision = (order: StoredOrder, progress: OrderProgress) =>
  Boolean(order.shortfall?.length) && fulfillmentOf(progress) === 'blocked'

/** Demo orders that were refunded before the books began have one refund of everything. */
export function refundsOf({ refunds, payment_status, total_cents, created_at }: StoredOrder) {
  return (
    refunds ?? (payment_status === 'refunded' ? [{ amount_cents: total_cents, provider: 'stripe', created_at }] : [])
  )
}

export const refundedCents = (order: StoredOrder) => sum(refundsOf(order), ({ amount_cents }) => amount_cents)
export const refundableCents = (order: StoredOrder) => (wasPaid(order) ? order.total_cents - refundedCents(order) : 0)

/** Changes what the buyer follows in the portal; with `told`, their timeline gets a line of that type. */
export function advance(backend: Backend, order: StoredOrder, changes: Partial<OrderProgress>, told?: string) {
  const { store, now } = backend
  const progress = progressOf(backend, order)
  const events = progress.events ?? []
  // The first id is that of the order's own "placed".
  if (told) events.push({ id: events.length + 2, event_type: told, created_at: iso(now().toMillis()) })
  const { fulfillment_status } = store.table('order_progress').insert({ ...progress, ...changes, events })
  store.table('product_orders').update(order.id, { status: fulfillment_status })
}

/** Adds a line to the part of the timeline that only managers see. */
export function record({ store, now }: Backend, id: number, by: StaffMember, event: ProductOrderEvent) {
  const orders = store.table('product_orders')
  const entry = { ...event, created_at: iso(now().toMillis()), actor_name: by.full_name, actor_email: by.email }
  orders.update(id, { internal_events: [...(orders.get(id)?.internal_events ?? []), entry] })
}

/** What follows the payment of an order: its stock is taken off, and its digital goods are released. */
export function orderPaid(backend: Backend, order: StoredOrder) {
  const { store } = backend
  releaseDigitalGoods(backend, order)
  const goods = store.table('digital_goods').list(({ order_id }) => order_id === order.id)
  const isDelivered = order.items.every(({ product_id }) => goods.some((good) => good.product_id === product_id))
  if (!commitStock(backend, order, 'sale')) advance(backend, order, { fulfillment_status: 'blocked' })
  else if (isDelivered) advance(backend, order, { fulfillment_status: 'fulfilled' })
}
