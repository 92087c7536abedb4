/*
 * Builds an order row without storing it. The caller inserts it, which is when it gets an id, and
 * may first override fields to reach another state. The amounts are worked out in cents from the
 * products' current prices, with a fixed shipping fee and tax.
 */
import type { StoredOrder, StoredProduct } from '../../booking/data'
import type { Backend } from '../../core/backend'
import { sum, toCents } from '../../core/lists'
import { iso, minutes } from '../../core/zoneDay'

interface Purchase {
  company_id: number
  buyer: string
  hoursAgo: number
  lines: { product: StoredProduct; quantity: number }[]
}

const ADDRESS = { address1: '210 Queen Street', city: 'Ottawa', region: 'ON', postal_code: 'K1P 5E4', country: 'CA' }
const SHIPPING_CENTS = 980
const TAX = 0.13

/** A guest's paid order that is still to be shipped. */
export function demoOrder({ now }: Backend, { company_id, buyer, hoursAgo, lines }: Purchase): Omit<StoredOrder, 'id'> {
  // A product without a price goes in at 0.
  const items = lines.map(({ product: { id, name, price }, quantity }) => ({
    product_id: id,
    name,
    quantity,
    unit_price: price ?? 0,
  }))
  // Shipping is taxed as well. Two items at 20.00 make 4000 + 980 = 4980; the tax is 647.4,
  // rounded to 647, and the total 5627.
  const untaxed = sum(items, ({ unit_price, quantity }) => toCents(unit_price) * quantity) + SHIPPING_CENTS
  const tax_cents = Math.round(untaxed * TAX)
  return {
    company_id,
    account_id: null,
    client_name: buyer,
    client_email: `${buyer.toLowerCase().replace(' ', '.')}@example.test`,
    client_phone: '+1 613 555 0188',
    status: 'processing',
    payment_status: 'paid',
    session_id: `demo-order-${company_id}-${hoursAgo}`,
    items,
    shipping_cents: SHIPPING_CENTS,
    tax_cents,
    total_cents: untaxed + tax_cents,
    currency: 'CAD',
    delivery_method: 'shipping',
    shipping: { name: buyer, ...ADDRESS },
    created_at: iso(now().toMillis() - minutes(hoursAgo * 60)),
  }
}
