import { expect, test } from 'vitest'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'

const BRUSH = 3
const CANDLE = 8

function open() {
  const sandbox = createSandbox({})
  const as = (name: string) => async (route: string, body?: unknown) => {
    const [method, path] = route.split(' ')
    const account = sandbox.store.table('accounts').find(({ email }) => email === `${name}@demo.test`)
    const headers = {
      Authorization: `Bearer ${issueToken(account as never, sandbox)}`,
      ...(body !== undefined && { 'Content-Type': 'application/json' }),
    }
    return (
      await sandbox.fetch(new Request(`http://sandbox${path}`, { method, headers, body: JSON.stringify(body) }))
    ).json()
  }
  const client = as('client')
  /** Opens the payment page; what it returns pays, and tells the order's id. */
  async function checkOut(product_id: number, quantity: number) {
    const items = [{ type: 'product', product_id, quantity }]
    const buyer = { client_name: 'Clara Novak', client_email: 'client@demo.test' }
    const { url } = await client('POST /public/sunrise-studio/checkout/session', { ...buyer, items })
    return async () => {
      await sandbox.fetch(new Request(url, { method: 'POST', body: new URLSearchParams({ action: 'pay' }) }))
      return sandbox.store.table('product_orders').list().at(-1)?.id
    }
  }
  return { sandbox, manager: as('manager'), client, checkOut }
}

test('of two who pay for the last units, the second is an inventory issue, and as a backorder waits for stock', async () => {
  const { manager, checkOut } = open()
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
  await manager(`PATCH /inventory/products/${BRUSH}`, { qty_on_hand: 4 })
  expect((await pack()).order).toMatchObject({ inventory_committed: true, items: [{ product_qty_on_hand: 3 }] })
})

test('the buyer reads the status that the manager is told they read', async () => {
  const { manager, client, checkOut } = open()
  const id = await (await checkOut(CANDLE, 1))()
  await manager(`POST /inventory/product-orders/${id}/fulfill`, { status: 'delivered' })
  const { status_label, display_number } = await client(`GET /api/client/product-orders/${id}`)
  const { orders } = await manager(`GET /inventory/product-orders?search=${display_number}`)
  expect(status_label).toBe('Delivered')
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
  expect(await listed('digital-access-audit')).toMatchObject([
    { event_type: 'download', product_name: 'Harbour candle' },
  ])
  expect(await listed('digital-license-keys')).toMatchObject([{ status: 'issued' }])

  await manager(`POST /inventory/product-orders/${id}/refund`, { auto: true })
  expect((await download()).status).toBe(410)
  expect(await listed('digital-license-keys')).toMatchObject([{ status: 'revoked' }])
})
