import type { StoredOrder } from '../booking/data'
import type { Backend } from '../core/backend'
import { sum, toCents } from '../core/lists'
import { iso } from '../core/zoneDay'
import type { StoredMovement } from './data'

type Move = Pick<StoredMovement, 'product_id' | 'qty_change' | 'reason' | 'note'>

/** The one way in which stock changes, so that its history always adds up. */
export function moveStock({ store, now }: Backend, move: Move) {
  const product = store.table('products').get(move.product_id)
  if (!product || !move.qty_change) return
  store.table('products').update(product.id, { qty_on_hand: (product.qty_on_hand ?? 0) + move.qty_change })
  store.table('stock_movements').insert({ ...move, company_id: product.company_id, created_at: iso(now().toMillis()) })
}

/**
 * Takes an order's stock off: all of it, or none when a line is short. Tells whether it did. Once the price of what is missing
 * was paid back, the rest may go.
 */
export function commitStock(backend: Backend, order: StoredOrder, reason: Move['reason']): boolean {
  const { store, now } = backend
  const lines = order.items.flatMap(({ product_id, name, quantity, unit_price }) => {
    const { track_stock, sku, qty_on_hand } = store.table('products').get(product_id) ?? {}
    return track_stock ? [{ product_id, name, sku, unit_price, requested: quantity, available: qty_on_hand ?? 0 }] : []
  })
  const missing = lines.filter(({ requested, available }) => requested > available)
  const owed = sum(missing, ({ unit_price, requested, available }) => toCents(unit_price) * (requested - available))
  const shortfall = sum(order.refunds ?? [], ({ amount_cents }) => amount_cents) < owed ? missing : []
  store.table('product_orders').update(order.id, { shortfall })
  if (shortfall.length) return false
  for (const { product_id, requested, available } of lines) {
    const qty_change = -Math.min(requested, available)
    moveStock(backend, { product_id, qty_change, reason, note: `Order #${order.id}` })
  }
  store.table('product_orders').update(order.id, { inventory_committed_at: iso(now().toMillis()) })
  return true
}
