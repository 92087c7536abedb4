/*
 * Drives the sandbox's shop from checkout to refund through sandbox.fetch. Every test opens a
 * fresh sandbox, so stock and orders do not leak from one into the next. Checkout comes first and
 * gives the address of a payment page; posting to it pays, and the order's id is read after that
 * for the requests of manager and client. Results are read from the answers, the store or the
 * outbox.
 */
import { expect, test } from 'vitest'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'

/**
 * The first test counts on 2 of these being on hand at the start: the first buyer takes 2, and the
 * second finds 0.
 */
const BRUSH = 3
const CANDLE = 8
const JSON_BODY = { 'Content-Type': 'application/json' }

function open() {
  const sandbox = createSandbox({})
  // The account is looked up and its token issued anew at each call. The route is split at its
  // space, so 'PATCH /a/b' gives the method PATCH and the path /a/b.
  const as = (name: string) => async (route: string, body?: unknown) => {
    const [method, path] = route.split(' ')
    const account = sandbox.store.table('accounts').find(({ email }) => email === `${name}@demo.test`)
    // Without a body, JSON.stringify gives undefined and no content type is set. A GET needs this,
    // since Request throws when a GET has a body.
    const headers = {
      Authorization: `Bearer ${issueToken(account as never, sandbox)}`,
      ...(body !== undefined && { 'Content-Type': 'application/json' }),
    }
    // The status is dropped: a refusal comes back as a parsed body too, and the tests read its
    // error field.
    return (
      await sandbox.fetch(new Request(`http://sandbox${path}`, { method, headers, body: JSON.stringify(body) }))
    ).json()
  }
  const client = as('client')
  /** Opens the payment page; what it returns pays, and tells the order's id. */
  async function checkOut(product_id: number, quantity: number, delivery = {}) {
    const items = [{ type: 'product', product_id, quantity }]
    const buyer = { client_name: 'Clara Novak', client_email: 'client@demo.test' }
    const { url } = await client('POST /public/sunrise-studio/checkout/session', { ...buyer, items, ...delivery })
    // Payment waits for a separate call, so that two buyers can both be at the payment page before
    // one of them pays. The id is that of the newest order, so it must be read straight after its
    // own payment.
    return async () => {
      await sandbox.fetch(new Request(url, { method: 'POST', body: new URLSearchParams({ action: 'pay' }) }))
      return sandbox.store.table('product_orders').list().at(-1)?.id
    }
  }
  return { sandbox, manager: as('manager'), client, checkOut }
}

test('of two who pay for the last units, the second is an inventory issue, and as a backorder waits for stock', async () => {
  const { manager, checkOut } = open()
  // Both sessions open while 2 brushes are there; the shortage shows only at the second payment.
  const [payFirst, paySecond] = [await checkOut(BRUSH, 2), await checkOut(BRUSH, 1)]
  await payFirst()
  const order = `/inventory/product-orders/${await paySecond()}`
  expect(await manager(`GET ${order}`)).toMatchObject({
    inventory_action_required: true,
    inventory_commit_failed_items: [{ requested: 1, available: 0 }],
  })

  const pack = () => manager(`PATCH ${order}/fulfillment`, { action: 'pack' })
  await manager(`POST ${order}/resolve-inventory-issue`, { action: 'backorder' })
  expect((await pack()).error).toMatch(/not enough stock/)
  // Of the 4 now on hand, packing takes the 1 that was waiting, which leaves 3.
  await manager(`PATCH /inventory/products/${BRUSH}`, { qty_on_hand: 4 })
  expect((await pack()).order).toMatchObject({ inventory_committed: true, items: [{ product_qty_on_hand: 3 }] })
})

test('what was sold out is paid back, and the rest is sent', async () => {
  const { sandbox, manager, checkOut } = open()
  const pay = await checkOut(BRUSH, 2)
  await manager(`PATCH /inventory/products/${BRUSH}`, { qty_on_hand: 1 })
  const order = `/inventory/product-orders/${await pay()}`
  await manager(`POST ${order}/resolve-inventory-issue`, { action: 'backorder' })

  const pack = () => manager(`PATCH ${order}/fulfillment`, { action: 'pack' })
  // By the rule in commitStock the order stays short until the refunds reach the price of the
  // missing brush: 4799 cents fall short of it, 4799 + 625 = 5424 cover it.
  await manager(`POST ${order}/refund`, { auto: true, amount_cents: 4799 })
  expect((await pack()).error).toMatch(/not enough stock/)
  await manager(`POST ${order}/refund`, { auto: true, amount_cents: 625 })
  expect((await pack()).order).toMatchObject({ inventory_committed: true })
  expect(sandbox.store.table('products').get(BRUSH)?.qty_on_hand).toBe(0)
  // Only the 1 brush that left the shelf can come back, although the order was for 2.
  const restock = { auto: true, restock_items: [{ order_item_id: 1, quantity: 2 }] }
  expect((await manager(`POST ${order}/refund`, restock)).error).toMatch(/^Only 1 of/)
})

test('the first label on offer is of the service that the buyer has paid for', async () => {
  const { manager, checkOut } = open()
  const pay = await checkOut(CANDLE, 1, {
    delivery_method: 'shipping',
    shipping: { postal_code: 'M5V 1A1', country: 'CA' },
    selected_shipping_rate_snapshot: { service: 'Express', amount_cents: 1930 },
  })
  const { rates, default_rate_id } = await manager(`POST /inventory/product-orders/${await pay()}/shipping/rates`, {})
  expect(rates).toContainEqual(expect.objectContaining({ rate_id: default_rate_id, service: 'Express' }))
})

test('the buyer reads the status that the manager is told they read', async () => {
  const { manager, client, checkOut } = open()
  const id = await (await checkOut(CANDLE, 1))()
  await manager(`POST /inventory/product-orders/${id}/fulfill`, { status: 'delivered' })
  const { status_label, display_number } = await client(`GET /api/client/product-orders/${id}`)
  const { orders } = await manager(`GET /inventory/product-orders?search=${display_number}`)
  expect(status_label).toBe('Delivered')
  // An array in toMatchObject must match in length too, so the search has to find this one order
  // and nothing else.
  expect(orders).toMatchObject([{ id, status_label }])
})

test('a mapped asset is bought and opened, shows in both lists, and goes with the refund', async () => {
  const { sandbox, manager, client, checkOut } = open()
  const booklet = sandbox.store.table('digital_assets').find(({ file_id }) => file_id)
  await manager(`PATCH /inventory/products/${CANDLE}/digital-delivery`, {
    digital_delivery_mode: 'r2_hosted_with_license',
    links: [{ digital_asset_id: booklet?.id, is_primary: true }],
  })
  const id = await (await checkOut(CANDLE, 1))()
  const { entitlements } = await client(`GET /api/client/product-orders/${id}/digital-access`)
  const download = () => sandbox.fetch(new Request(entitlements[0].public_access_url))
  const listed = async (list: string) => (await manager(`GET /inventory/${list}?order_id=${id}`)).items

  expect(await (await download()).text()).toMatch(/^Twelve stretches/)
  // One download has been made so far, so exactly one entry is expected; the list is read before
  // the link is tried again.
  expect(await listed('digital-access-audit')).toMatchObject([
    { event_type: 'download', product_name: 'Harbour candle' },
  ])
  expect(await listed('digital-license-keys')).toMatchObject([{ status: 'issued' }])

  await manager(`POST /inventory/product-orders/${id}/refund`, { auto: true })
  expect((await download()).status).toBe(410)
  expect(await listed('digital-license-keys')).toMatchObject([{ status: 'revoked' }])
})

test("a guest's e-mail holds the codes of a download, and opens it on the next day, too", async () => {
  // The time sits in an object so that the sandbox's now function sees the later change.
  const clock = { now: Date.parse('2026-12-26T17:00:00Z') }
  const sandbox = createSandbox({ now: () => clock.now })
  // A guest sends no token. For a form body Request sets the content type by itself, so only JSON
  // needs a header.
  const post = (url: string, body: string | URLSearchParams) =>
    sandbox.fetch(new Request(url, { method: 'POST', body, headers: typeof body === 'string' ? JSON_BODY : {} }))
  const film = sandbox.store.table('products').find(({ is_digital }) => Boolean(is_digital))
  const items = [{ type: 'product', product_id: film?.id, quantity: 1 }]
  const order = { client_name: 'Greta Guest', client_email: 'greta@example.test', items }
  const session = await post('http://sandbox/public/sunrise-studio/checkout/session', JSON.stringify(order))
  await post((await session.json()).url, new URLSearchParams({ action: 'pay' }))

  const [mail] = sandbox.outbox.to(order.client_email)
  expect(mail?.text).toMatch(/License key: .* Access code: PRIYA/)
  // Moves on by 24 hours in milliseconds; the mailed link must outlast that and still redirect.
  clock.now += 86_400_000
  expect((await sandbox.fetch(new Request(mail?.links[0]?.href ?? ''))).status).toBe(302)
})
