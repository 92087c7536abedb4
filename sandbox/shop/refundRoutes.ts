/*
 * Gives money back on product orders and settles orders that are blocked for lack of stock. A
 * refund is checked for its amount and the goods to put back, then moves stock, stores the new
 * payment status and refund entry, notes it on the timeline and mails the buyer. The resolve route
 * either refunds in full and cancels, sets the order to backorder, or tries the stock again.
 */
import type { InventoryResolution, RefundBody } from '@/shop/orders/ordersApi'
import type { StoredOrder } from '../booking/data'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { refuse } from '../core/session'
import { revokeDigitalGoods } from './digitalAccess'
import { ORDER } from './orderRoutes'
import { advance, isCommitted, needsDecision, progressOf, record, refundableCents, refundsOf } from './orders'
import { commitStock, moveStock } from './stock'

export function refundRoutes(manager: StaffRoutes, backend: Backend) {
  const { store, outbox } = backend

  /** The lines to put back; never more of one than this order has taken off the shelf. */
  function checkRestock(order: StoredOrder, wanted: RefundBody['restock_items'] = []) {
    if (wanted.length && !isCommitted(order)) refuse(409, 'The stock of this order was never taken off.')
    // Movements are tied to an order by nothing but this note text. The restocking in `refund`
    // writes the very same text, so earlier restocks are counted; the two must change together.
    const moves = store.table('stock_movements').list(({ note }) => note === `Order #${order.id}`)
    return wanted.map(({ order_item_id, quantity }) => {
      const item = order.items[order_item_id - 1] ?? refuse(400, 'There is no such order item.')
      // Sales count negative and restocks positive, so the sign is turned: 3 sold and 1 put back
      // gives -(-3 + 1) = 2 left.
      const left = -sum(moves, ({ product_id, qty_change }) => (product_id === item.product_id ? qty_change : 0))
      if (!(quantity > 0 && quantity <= left)) refuse(400, `Only ${left} of ${item.name} can be restocked.`)
      return { product_id: item.product_id, quantity }
    })
  }

  /** What is given back: all that is left, unless the request names an amount. */
  function centsOf({ auto, currency, amount_cents }: Partial<RefundBody>, order: StoredOrder) {
    if (auto && !store.table('connect_accounts').get(order.company_id)?.charges_enabled)
      refuse(412, { code: 'STRIPE_ONBOARDING_INCOMPLETE', error: 'Finish the Stripe onboarding first.' })
    if (currency && currency !== order.currency) refuse(400, `This order was paid in ${order.currency}.`)
    const remaining = refundableCents(order)
    // Only an automatic refund falls back to the whole remainder. A manual one without an amount
    // becomes 0 and is refused on the next line.
    const cents = amount_cents ?? (auto ? remaining : 0)
    if (!Number.isInteger(cents) || cents <= 0) refuse(400, 'There is no amount to refund.')
    if (cents > remaining) refuse(400, 'The refund exceeds what is left of the payment.')
    return cents
  }

  function refund({ company, change, me, now }: StaffRequest<unknown>, order: StoredOrder, body: Partial<RefundBody>) {
    // The amount is checked here and the restock list is checked in full before the loop starts,
    // so a refusal by either leaves stock and order untouched.
    const amount_cents = centsOf(body, order)
    const restocked = { ...order.restocked }
    for (const { product_id, quantity } of checkRestock(order, body.restock_items)) {
      moveStock(backend, { product_id, qty_change: quantity, reason: 'refund_restock', note: `Order #${order.id}` })
      restocked[product_id] = (restocked[product_id] ?? 0) + quantity
    }
    const entry = { amount_cents, provider: body.auto ? 'stripe' : (body.provider ?? 'manual'), created_at: now }
    // Compared with what was left before this refund, so it must precede the `change` below. Of
    // 5000 cents with 2000 already returned, giving back 3000 makes the order "refunded", while
    // 1000 makes it "partially_refunded".
    const payment_status = amount_cents === refundableCents(order) ? 'refunded' : 'partially_refunded'
    change('product_orders', order.id, { restocked, payment_status, refunds: [...refundsOf(order), entry] })
    if (payment_status === 'refunded') revokeDigitalGoods(backend, order)

    const amount = `${(amount_cents / 100).toFixed(2)} ${order.currency}`
    // Empty parts drop out, as in "12.50 EUR via stripe - Out of stock".
    const note = [`${amount} via ${entry.provider}`, body.provider_ref, body.reason, body.note]
      .filter(Boolean)
      .join(' - ')
    record(backend, order.id, me, { event_type: 'refund', note })
    outbox.send({
      to: order.client_email,
      subject: `${company.name}: refund for order #${order.id}`,
      text: `We have refunded ${amount}.`,
    })
    return { refund_transaction: { ...entry, currency: order.currency, status: 'succeeded' } }
  }

  manager.post<RefundBody>(`${ORDER}/refund`, (request) =>
    refund(request, request.find('product_orders', request.params.id), request.body),
  )

  manager.post<{ action: InventoryResolution }>(`${ORDER}/resolve-inventory-issue`, (request) => {
    const order = request.find('product_orders', request.params.id)
    // Each resolution that succeeds moves the order out of "blocked", so asking a second time ends
    // here.
    if (!needsDecision(order, progressOf(backend, order))) refuse(409, 'This order has no open inventory issue.')
    const become = (status: string) => {
      advance(backend, order, { fulfillment_status: status }, status)
      return { ok: true }
    }
    switch (request.body.action) {
      case 'refund':
        // The refund comes first: if it is refused, the order is not cancelled. It names no goods
        // to restock, since an order with a shortfall counts as uncommitted and `checkRestock`
        // would refuse them.
        refund(request, order, { auto: true, reason: 'Out of stock' })
        return become('cancelled')
      case 'backorder':
        return become('backorder')
      case 'stock_corrected':
        // A failed retry is answered with `ok: false` instead of an error, and the order stays
        // blocked for another decision.
        return commitStock(backend, order, 'order_capture')
          ? become('processing')
          : { ok: false, message: 'There is still not enough stock.' }
      default:
        return refuse(400, 'There is no such resolution.')
    }
  })
}
