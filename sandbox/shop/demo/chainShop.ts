/*
 * Fills the chain's tenant with a large shop: 2000 products with tracked stock, then 1200 orders
 * of one line, each with its sale among the stock movements. The products come first because the
 * orders pick from them. Each varied field asks chance with the row's index and a number of its
 * own, 1 to 9, so a new field should take an unused number.
 */
import { CHAIN_ID } from '../../business/companies'
import { tenantTables } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { chance, pick } from '../../core/chance'
import { demoOrder } from './demoOrder'

const PRODUCTS = 2000
const ORDERS = 1200

const SCENTS = ['Cedar', 'Sea salt', 'Fig', 'Birch', 'Amber', 'Mint', 'Oat', 'Rose']
const KINDS = ['shampoo', 'conditioner', 'serum', 'balm', 'oil', 'candle', 'scrub']
const CATEGORIES = ['Hair', 'Skin', 'Body', 'Home', 'Gifts', '']
const FIRST_NAMES = ['Ada', 'Ben', 'Chloe', 'Dev', 'Emma', 'Farid', 'Gia', 'Hugo']
const LAST_NAMES = ['Adams', 'Brandt', 'Chen', 'Dias', 'Evans', 'Mason', 'Novak']
/**
 * Repeated on purpose as a weight: three of the six entries are "delivered".
 */
const STATUSES = ['processing', 'packed', 'in_transit', 'delivered', 'delivered', 'delivered']

export function seedChainShop(backend: Backend) {
  const { add } = tenantTables(backend, CHAIN_ID)
  const products = Array.from({ length: PRODUCTS }, (_, index) =>
    add('products', {
      sku: `HAR-${String(index + 1).padStart(4, '0')}`,
      name: `${pick(SCENTS, chance(index, 1))} ${pick(KINDS, chance(index, 2))} no. ${index + 1}`,
      category: pick(CATEGORIES, chance(index, 3)),
      price: 12 + Math.floor(chance(index, 4) * 70),
      track_stock: true,
      qty_on_hand: Math.floor(chance(index, 5) * 80),
      low_stock_threshold: 5,
    }),
  )
  for (let index = 0; index < ORDERS; index++) {
    const buyer = `${pick(FIRST_NAMES, chance(index, 6))} ${pick(LAST_NAMES, chance(index, 7))}`
    const product = pick(products, chance(index, 8))
    const quantity = 1 + (index % 3)
    // Orders are added from the oldest to the newest, 5 hours apart: the first lies 1200 * 5 =
    // 6000 hours back, the last 5 hours.
    const placed = demoOrder(backend, {
      company_id: CHAIN_ID,
      buyer,
      hoursAgo: (ORDERS - index) * 5,
      lines: [{ product, quantity }],
    })
    const { id, created_at } = add('product_orders', { ...placed, status: pick(STATUSES, chance(index, 9)) })
    // Added after the order, whose id exists only once it is stored.
    add('stock_movements', {
      product_id: product.id,
      qty_change: -quantity,
      reason: 'sale',
      note: `Order #${id}`,
      created_at,
    })
  }
}
