/*
 * Turns a stored order into the record that managers see. `orderView` joins the order with its
 * progress record, the products of its lines and the shared labels, and gets its money fields and
 * its timeline from two helpers. Nothing is written here: ids of payments, lines and events are
 * numbered from 1 on each call, and amounts are derived from the stored cents.
 */
import { humanizeCode } from '@/core/format'
import type { ProductOrder, ProductOrderEvent } from '@/shop/orders/productOrder'
import type { OrderProgress } from '../booking/client_portal/data'
import type { StoredOrder } from '../booking/data'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'
import { only, sum } from '../core/lists'
import {
  fulfillmentOf,
  isCommitted,
  needsDecision,
  progressOf,
  refundableCents,
  refundedCents,
  refundsOf,
  sharedLabels,
  wasPaid,
} from './orders'

export const companyBlock = (company: Company) => only(company, ['timezone', 'country_code', 'currency'])

function timeline(order: StoredOrder, progress: OrderProgress): ProductOrderEvent[] {
  const { created_at } = order
  // Placement and payment carry the same time. The sort is stable, so listing placement first
  // keeps it ahead of the payment. The prefix sets the buyer's progress lines apart from the
  // managers' own: "delivered" becomes "fulfillment_delivered".
  const events: ProductOrderEvent[] = [
    { event_type: 'order_placed', created_at },
    ...(wasPaid(order) ? [{ event_type: 'payment_captured', created_at }] : []),
    ...(progress.events ?? []).map((event) => ({ ...event, event_type: `fulfillment_${event.event_type}` })),
    ...(order.internal_events ?? []),
  ]
  // Ids are given after sorting and replace those of the stored events, so they tell a position
  // and can shift when an earlier event turns up.
  return events
    .sort((a, b) => Date.parse(a.created_at ?? '') - Date.parse(b.created_at ?? ''))
    .map((event, index) => ({ ...event, id: index + 1 }))
}

function paymentFields(order: StoredOrder, { prices_include_tax }: Company) {
  const { id, created_at, total_cents, tax_cents, currency } = order
  const sale = { created_at, type: 'sale', status: 'captured', provider: 'stripe', amount: total_cents / 100 }
  // Stored refunds are in cents, the payment list is in whole currency units: 1250 becomes 12.5.
  const refunds = refundsOf(order).map(({ amount_cents, ...refund }) => ({
    ...refund,
    type: 'refund',
    status: 'refunded',
    amount: amount_cents / 100,
  }))
  // `outstanding_amount` is what can still be refunded, not what the buyer owes. With a total of
  // 10800 cents and 800 of tax, the subtotal is 10800 if prices include tax and 10000 if not.
  return {
    payment_status: order.payment_status,
    payment_status_label: humanizeCode(order.payment_status),
    payment_intent_id: wasPaid(order) ? `pi_sandbox_order_${id}` : null,
    payments: wasPaid(order)
      ? [sale, ...refunds].map((payment, index) => ({ ...payment, id: index + 1, currency }))
      : [],
    currency,
    total_amount: total_cents / 100,
    total_cents,
    refunded_cents: refundedCents(order),
    outstanding_amount: refundableCents(order) / 100,
    stripe_subtotal_cents: prices_include_tax ? total_cents : total_cents - tax_cents,
    stripe_tax_cents: tax_cents,
  }
}

/** An order as its tenant's managers see it. */
export function orderView(backend: Backend, company: Company, order: StoredOrder): ProductOrder {
  const { store } = backend
  const progress = progressOf(backend, order)
  const { delivery_method, shortfall = [] } = order
  const shipment = progress.latest_shipment
  // Tracking details typed in by a manager win over those of the latest shipment. With `||`, an
  // empty number, carrier or public link falls back to the shipment too.
  return {
    ...only(order, ['id', 'created_at', 'client_name', 'client_email', 'client_phone', 'notes']),
    ...only(order, ['shipping', 'shipping_instructions', 'fulfillment_notes']),
    ...only(progress, ['pickup_instructions', 'tracking_url']),
    ...paymentFields(order, company),
    ...sharedLabels(backend, order),
    fulfillment_status: fulfillmentOf(progress),
    fulfillment_status_label: humanizeCode(fulfillmentOf(progress)),
    delivery_method,
    tracking_company: progress.tracking_company || shipment?.carrier,
    tracking_number: progress.tracking_number || shipment?.tracking_code,
    tracking_status: progress.tracking_status ?? shipment?.status,
    tracking_url_public: progress.tracking_url_public || shipment?.tracking_url,
    latest_shipment: shipment && { ...shipment, ...order.label },
    items: order.items.map((item, index) => {
      // The product may be gone by now; the line then keeps its own data, shows stock as untracked
      // and has no SKU.
      const { sku, track_stock, qty_on_hand } = store.table('products').get(item.product_id) ?? {}
      const stock = { product_track_stock: Boolean(track_stock), product_qty_on_hand: qty_on_hand }
      // The line id is its position plus one, and the refund route finds the line again by
      // subtracting one. The order of `items` must therefore stay as it is.
      return { ...item, ...stock, id: index + 1, sku, total_price: item.unit_price * item.quantity }
    }),
    events: timeline(order, progress),
    inventory_committed: isCommitted(order),
    inventory_committed_at: isCommitted(order) ? (order.inventory_committed_at ?? order.created_at) : null,
    inventory_action_required: needsDecision(order, progress),
    inventory_commit_failed_reason: shortfall.length ? 'insufficient_stock' : null,
    inventory_commit_failed_items: shortfall,
    product_order_restock_total_units: sum(Object.values(order.restocked ?? {}), Number),
    company: companyBlock(company),
  }
}
