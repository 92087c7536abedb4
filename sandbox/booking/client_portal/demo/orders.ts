/*
 * Seeds the demo client's shop orders, from just placed to delivered, returned, cancelled or
 * blocked, and the digital goods bought with some of them. The inner order function writes an
 * order and its progress row and returns the id, to which good then attaches digital goods. The
 * products must already be in the store, since names and prices are matched against a list read
 * once at the start. All dates count back from the backend's clock.
 */
import { type Account, SUNRISE_ID } from '../../../business/companies'
import type { Backend } from '../../../core/backend'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../../../core/zoneDay'
import type { StoredOrder } from '../../data'
import type { DigitalGood, OrderProgress } from '../data'

const home = {
  address1: '12 Maple Street',
  city: 'Toronto',
  region: 'ON',
  postal_code: 'M5V 2T6',
  country: 'CA',
}

/** Orders in every state of delivery, and digital goods in every state of access. */
export function seedOrders({ store, now, apiOrigin }: Backend, client: Account) {
  const today = dayOf(now().toMillis(), 'America/Toronto')
  // Gives a time of day in Toronto some days back, but never later than twenty minutes before now.
  // Seeded at nine in the morning, ago(0) would be noon, still to come, and becomes 8:40 instead.
  const ago = (days: number, time = '12:00') =>
    iso(Math.min(zoneDay(daysLater(today.date, -days), today.zone).at(time), now().toMillis() - minutes(20)))
  const name = `${client.first_name} ${client.last_name}`
  const products = store.table('products').list(({ company_id }) => company_id === SUNRISE_ID)

  type Want = [productName: string, quantity: number]
  // The number of days dates the order and also forms its session_id, so each call below uses a
  // different one.
  function order(
    days: number,
    wanted: Want[],
    delivery_method: StoredOrder['delivery_method'],
    progress: Partial<OrderProgress> = {},
    payment_status = 'paid',
  ): number {
    const items = wanted.map(([title, quantity]) => {
      const product = products.find((row) => row.name === title)
      // A title that matches no product does not stop the seeding: the item gets product id 0 and
      // a price of 0.
      return { product_id: product?.id ?? 0, name: title, quantity, unit_price: Number(product?.price ?? 0) }
    })
    const shipping_cents = delivery_method === 'shipping' ? 980 : 0
    // The sum starts from the shipping, so the tax covers it as well. One item at 20 sent by post
    // makes 2000 + 980 = 2980 cents, the tax is 387 and the total 3367.
    const goods = items.reduce((sum, { unit_price, quantity }) => sum + unit_price * quantity * 100, shipping_cents)
    const tax_cents = Math.round(goods * 0.13)
    const { id } = store.table('product_orders').insert({
      company_id: SUNRISE_ID,
      account_id: client.id,
      client_name: name,
      client_email: client.email,
      status: progress.fulfillment_status ?? 'processing',
      payment_status,
      session_id: `demo-order-${days}`,
      items,
      shipping_cents,
      tax_cents,
      total_cents: goods + tax_cents,
      currency: 'CAD',
      delivery_method,
      shipping: delivery_method === 'pickup' ? null : { name, ...home },
      created_at: ago(days),
    })
    // Shares the order's id, which is how the two rows are joined. The default status gives way to
    // one in progress, just as in the order's own status above, so both rows agree.
    store.table('order_progress').insert({ id, fulfillment_status: 'processing', ...progress })
    return id
  }
  // Events fall at three in the afternoon, so one on the day of the order still comes after its
  // noon.
  const event = (id: number, event_type: string, days: number, note?: string) => ({
    id,
    event_type,
    created_at: ago(days, '15:00'),
    note,
  })
  // The last update is a day after the purchase, and the lower bound of 0 keeps it from landing
  // tomorrow. The code and the link share one number: 3 days gives MP4000003CA in both.
  const parcel = (status: string, days: number) => ({
    carrier: 'Maple Post',
    service: 'Ground',
    tracking_code: `MP${4_000_000 + days}CA`,
    tracking_url: `${apiOrigin}/carrier/tracking/MP${4_000_000 + days}CA`,
    status,
    purchased_at: ago(days),
    updated_at: ago(Math.max(0, days - 1)),
  })

  order(0, [['Boar brush', 1]], 'shipping')
  order(2, [['Shoulder oil', 1]], 'shipping', { fulfillment_status: 'packed', events: [event(2, 'packed', 1)] })
  order(4, [['Daylight serum', 1]], 'shipping', {
    fulfillment_status: 'in_transit',
    latest_shipment: parcel('in_transit', 3),
    events: [event(2, 'packed', 3), event(3, 'in_transit', 2, 'Left the sorting centre in Mississauga.')],
  })
  order(5, [['Studio mat', 1]], 'local_delivery', {
    fulfillment_status: 'in_transit',
    tracking_status: 'out_for_delivery',
    events: [event(2, 'out_for_delivery', 0, 'By bicycle, before six.')],
  })
  order(7, [['Harbour candle', 2]], 'pickup', {
    fulfillment_status: 'ready_for_pickup',
    pickup_instructions: 'It waits for you at the front desk, until seven in the evening.',
    events: [event(2, 'ready_for_pickup', 6)],
  })
  order(31, [['Night jar', 1]], 'shipping', {
    fulfillment_status: 'delivered',
    latest_shipment: parcel('delivered', 29),
    events: [event(2, 'delivered', 27)],
  })
  // The order stays delivered while its parcel is on the way back: the two statuses are set
  // separately, and the return shows only in the shipment and the event.
  order(44, [['Everyday conditioner', 3]], 'shipping', {
    fulfillment_status: 'delivered',
    latest_shipment: parcel('return_to_sender', 41),
    events: [event(2, 'returning', 36, 'Nobody was at home.')],
  })
  order(58, [['Boar brush', 1]], 'shipping', { fulfillment_status: 'cancelled' }, 'refunded')
  order(59, [['Boar brush', 1]], 'shipping', { fulfillment_status: 'blocked' }, 'failed')

  const films: Want[] = [['Stretch at your desk', 1]]
  // The defaults describe an active good whose link ran out yesterday. Whatever is passed in more
  // comes last and overrides them.
  const good = (order_id: number, title: string, more: Partial<DigitalGood>) =>
    store.table('digital_goods').insert({
      order_id,
      title,
      status: 'active',
      access_instructions: 'Open the link and enter the code when you are asked for it.',
      access_code: null,
      access_code_hint: null,
      download_count: 0,
      max_downloads: null,
      expires_at: null,
      link: `${apiOrigin}/downloads/expired`,
      link_expires_at: ago(1),
      ...more,
    })
  const digital = order(12, films, null, { fulfillment_status: 'fulfilled' })
  good(digital, 'Stretch at your desk: the films', {
    access_code: 'PRIYA-7F2K-99',
    download_count: 2,
    max_downloads: 5,
  })
  // All three downloads are used up here, though the status is still active.
  good(digital, 'The booklet', { download_count: 3, max_downloads: 3, access_code_hint: 'ends in 41' })
  good(digital, 'Live questions with Priya', { status: 'expired', expires_at: ago(3), link: null })
  const unpaid = order(1, films, null, {}, 'pending')
  good(unpaid, 'Stretch at your desk: the films', { status: 'pending_payment', link: null })
  // A link that still works.
  const { id } = good(digital, 'A playlist for long afternoons', { link_expires_at: null })
  // The link contains the good's own id, which is known only after the insert, hence the second
  // step. It lasts for an hour from seeding.
  store.table('digital_goods').update(id, {
    link: `${apiOrigin}/downloads/${id}?key=demo`,
    link_expires_at: iso(now().toMillis() + minutes(60)),
  })
}
