/*
 * Seeds the Sunrise tenant's shop in three parts: shipping settings, orders with their stock
 * history, and the digital library. Orders in special states begin as ordinary paid ones from
 * demoOrder and have single fields overridden. The stock history is worked out from orders already
 * stored. The library likewise builds on what it finds, hanging keys and audit events on existing
 * digital goods, so products and goods have to be in the store before it runs.
 */
import { readDeliveryMapping } from '@/shop/digital/deliveryMapping'
import { emptyDigitalAssetForm } from '@/shop/digital/digitalAsset'
import { normalizeShippingSettings } from '@/shop/shipping/shippingSettings'
import { SUNRISE_ID } from '../../business/companies'
import { seedFile } from '../../business/files'
import { tenantTables } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { sum } from '../../core/lists'
import { iso } from '../../core/zoneDay'
import type { StoredAsset } from '../data'
import { auditAccess } from '../digitalAccess'
import { isCommitted } from '../orders'
import { demoOrder } from './demoOrder'

const company_id = SUNRISE_ID

export function seedShippingSettings({ store }: Backend) {
  const settings = normalizeShippingSettings({
    enabled: true,
    easypost_enabled: true,
    easypost_has_api_key: true,
    easypost_api_key_last4: '7Q2K',
    easypost_connected: true,
    allow_pickup: true,
    allow_local_delivery: true,
    origin_name: 'Sunrise Studio',
    origin_phone: '+1 416 555 0142',
    origin_address1: '48 Harbour Street',
    origin_city: 'Toronto',
    origin_region: 'ON',
    origin_postal_code: 'M5J 2G2',
    origin_country: 'CA',
  })
  // The id stands after the spread, so it is the company's whatever the settings hold.
  store.table('shipping_settings').insert({ ...settings, id: company_id })
}

/** Other buyers than the demo client, with the states that only a manager meets. */
export function seedOrders(backend: Backend) {
  const products = tenantTables(backend, company_id).rows('products')
  // The name has to match exactly. One that fits no product gives an empty list, and the order is
  // then built without that line instead of failing, so renaming a product means changing the
  // names below too.
  const named = (name: string) => products.filter((product) => product.name === name)
  // The 3 extra hours put an order of 0 days ago a little into the past; 16 days become 16 * 24 +
  // 3 = 387 hours.
  const order = (buyer: string, daysAgo: number, wanted: Record<string, number>) =>
    demoOrder(backend, {
      company_id,
      buyer,
      hoursAgo: daysAgo * 24 + 3,
      lines: Object.entries(wanted).flatMap(([name, quantity]) =>
        named(name).map((product) => ({ product, quantity })),
      ),
    })
  const orders = backend.store.table('product_orders')

  orders.insert({
    ...order('Noor Haddad', 0, { 'Everyday shampoo': 2, 'Harbour candle': 1 }),
    notes: 'It is a gift: no prices, please.',
  })
  // demoOrder always sets shipping and an address, so a pickup has to override both.
  orders.insert({ ...order('Jonas Berg', 1, { 'Shoulder oil': 1 }), delivery_method: 'pickup', shipping: null })
  for (const [buyer, daysAgo] of [
    ['Amara Okafor', 1],
    ['Felix Tran', 3],
  ] as const) {
    // The requested 2 repeats the quantity of the order inserted below; the two numbers have to
    // change together.
    const shortfall = named('Night jar').map(({ id, name, sku }) => ({
      product_id: id,
      name,
      sku,
      requested: 2,
      available: 0,
    }))
    orders.insert({ ...order(buyer, daysAgo, { 'Night jar': 2 }), status: 'blocked', shortfall })
  }
  // Held in a variable because the units put back are taken from its own lines: one of the two
  // bought. The refund is dated 9 days ago, after the order of 16 days ago.
  const returned = order('Lucia Romero', 16, { 'Daylight serum': 2 })
  orders.insert({
    ...returned,
    status: 'delivered',
    payment_status: 'partially_refunded',
    refunds: [{ amount_cents: 7006, provider: 'stripe', created_at: iso(backend.now().minus({ days: 9 }).toMillis()) }],
    restocked: Object.fromEntries(returned.items.map(({ product_id }) => [product_id, 1])),
  })
  // Has to come last, as it reads back the orders inserted above.
  seedStockHistory(backend)
}

/** The sales so far, and the opening stock from which they lead to what is on hand. */
function seedStockHistory(backend: Backend) {
  const { rows, add } = tenantTables(backend, company_id)
  const orders = rows('product_orders', isCommitted)
  for (const { id: product_id, qty_on_hand } of rows('products', ({ track_stock }) => track_stock)) {
    // An order gives at most two moves for a product: the sale, and what was put back. An order
    // without the product gives zeros, which the filter drops. Units put back without a recorded
    // refund take the order's own date.
    const moves = orders.flatMap(({ id, items, created_at, restocked, refunds }) => {
      const sold = sum(items, (item) => (item.product_id === product_id ? item.quantity : 0))
      const move = { product_id, note: `Order #${id}` }
      return [
        { ...move, qty_change: -sold, reason: 'sale' as const, created_at },
        {
          ...move,
          qty_change: restocked?.[product_id] ?? 0,
          reason: 'refund_restock' as const,
          created_at: refunds?.[0]?.created_at ?? created_at,
        },
      ].filter(({ qty_change }) => qty_change)
    })
    // Worked out backwards, so that the history always ends at the stock on hand. With 10 on hand,
    // sales of 2 and 1 and one unit put back, the moves add up to -2 and the opening stock is 10 +
    // 2 = 12.
    const qty_change = (qty_on_hand ?? 0) - sum(moves, (move) => move.qty_change)
    // Far enough back to lie before the orders seeded above, the oldest of which is 16 days old.
    const created_at = iso(backend.now().minus({ days: 90 }).toMillis())
    add('stock_movements', { product_id, qty_change, reason: 'manual_adjustment', note: 'Opening stock', created_at })
    for (const move of moves) add('stock_movements', move)
  }
}

export function seedDigitalLibrary(backend: Backend) {
  const { store, apiOrigin } = backend
  const { rows, add } = tenantTables(backend, company_id)
  // The given fields come last and win, so a call names only what differs from an empty, active
  // asset without a file.
  const asset = (title: string, fields: Partial<StoredAsset>) =>
    add('digital_assets', { ...emptyDigitalAssetForm, file_id: null, is_active: true, title, ...fields })

  // Archived, without a file, and left out of the linked assets below, so the mapping does not
  // name it.
  asset('The films, first cut', { storage_mode: 'r2_hosted', is_active: false })
  const booklet = seedFile(backend, company_id, 'stretch-at-your-desk.txt', 'Twelve stretches for long afternoons.\n')
  const linked = [
    asset('The films', {
      external_url: `${apiOrigin}/pictures/treatment-movement-blush.svg`,
      access_code: 'PRIYA-7F2K-99',
      access_code_hint: 'ends in 99',
    }),
    asset('The booklet', { storage_mode: 'r2_hosted', file_id: booklet.id }),
  ]
  // Only the first digital product gets a mapping. If there is none, the assets stay, but no keys
  // or audit events are made.
  const [films] = rows('products', ({ is_digital }) => is_digital)
  if (!films) return
  const mapping = readDeliveryMapping({
    digital_delivery_mode: 'external_link_with_license',
    digital_max_downloads: 5,
    digital_access_policy: { access_code_visibility: 'full', instructions: 'Open the link and enter the code.' },
    links: linked.map(({ id }, position) => ({ id, is_primary: position === 0 })),
  })
  store.table('digital_deliveries').insert({ ...mapping, id: films.id })

  // Passes over goods that already name a product, as those made by releaseDigitalGoods do, and
  // goods that are not paid yet.
  for (const good of store
    .table('digital_goods')
    .list(({ status, product_id }) => status !== 'pending_payment' && !product_id)) {
    const isOver = good.status === 'expired'
    // Expiry outweighs use: an expired good with 3 downloads has an expired key, while an active
    // one with 3 has an activated key and one with 0 an issued key. The good's id goes into the
    // code to tell the keys apart; good 3 gets 4410 + 3 * 37 = 4521.
    add('license_keys', {
      product_id: films.id,
      order_id: good.order_id,
      entitlement_id: good.id,
      status: isOver ? 'expired' : good.download_count ? 'activated' : 'issued',
      license_code: `7F2K-${4410 + good.id * 37}-SUN${good.id}`,
      activation_count: good.download_count,
      max_activations: good.max_downloads,
      issued_to_email: store.table('product_orders').get(good.order_id)?.client_email,
    })
    const browser = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Safari/604.1'
    // One event for each counted download keeps the audit in step with download_count.
    for (let opened = 0; opened < good.download_count; opened++) auditAccess(backend, good, 'download', browser)
    auditAccess(backend, good, isOver ? 'access_denied' : 'refresh_token', browser)
  }
}
