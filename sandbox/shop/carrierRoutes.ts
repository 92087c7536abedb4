/*
 * Quotes carrier rates for an order and turns one of them into a label. The first route stores the
 * quote as a carrier_shipments row and answers with its token; the second takes that token and a
 * rate id, so a quote has to come before a purchase. Buying fixes the rate on the row, puts the
 * label on the order and passes the tracking on to advance and record. Amounts are stored in cents
 * and divided by 100 only in the answer with the rates.
 */
import { randomUUID } from 'node:crypto'
import type { RatesAnswer } from '@/shop/orders/ordersApi'
import type { StoredOrder } from '../booking/data'
import type { Company } from '../business/companies'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { refuse } from '../core/session'
import { minutes } from '../core/zoneDay'
import type { CarrierRate } from './data'
import { ORDER } from './orderRoutes'
import { advance, record } from './orders'
import { orderView } from './orderView'
import { shippingSettingsOf } from './shippingSettings'

/**
 * Counted from quoted_at. The check is a strict "more than", so a quote of exactly 30 minutes can
 * still be bought.
 */
const QUOTE_MINUTES = 30

const SERVICES: [carrier: string, service: string, baseCents: number, days: number][] = [
  ['Maple Post', 'Ground', 980, 4],
  ['Maple Post', 'Express', 1840, 1],
  ['Northline', 'Economy', 840, 7],
]

/**
 * The price is the base plus 90 cents for each physical piece, times 1.9 when the address is in
 * another country than the company. Two pieces by Ground abroad cost (980 + 180) * 1.9 = 2204
 * cents. Without a postal code there are no rates at all.
 */
function ratesFor({ store }: Backend, { items, shipping }: StoredOrder, company: Company): CarrierRate[] {
  // As at the checkout, nobody drives out to Nunavut.
  if (!shipping?.postal_code || /^X0/i.test(shipping.postal_code)) return []
  // A product that is no longer in the table gives undefined here and so counts as a physical
  // piece.
  const isDigital = (productId: number) => store.table('products').get(productId)?.is_digital
  const pieces = sum(items, ({ product_id, quantity }) => (isDigital(product_id) ? 0 : quantity))
  const distance = shipping.country === company.country_code ? 1 : 1.9
  return SERVICES.map(([carrier, service, base, delivery_days]) => ({
    rate_id: `rate_${randomUUID()}`,
    carrier,
    service,
    delivery_days,
    amount_cents: Math.round((base + pieces * 90) * distance),
  }))
}

/** Rates and labels, as the back end gets them from the carrier service. */
export function carrierRoutes(manager: StaffRoutes, backend: Backend) {
  manager.post(`${ORDER}/shipping/rates`, ({ find, add, params, company, now }): RatesAnswer => {
    const order = find('product_orders', params.id)
    const settings = shippingSettingsOf(backend, company.id)
    if (order.delivery_method !== 'shipping')
      refuse(400, { error: 'not_shipping', message: 'This order is not shipped.' })
    if (!settings.easypost_enabled || !settings.easypost_connected)
      refuse(409, { error: 'easypost_disabled', message: 'Connect EasyPost in Products -> Delivery setup first.' })
    if (!settings.origin_address1 || !settings.origin_postal_code)
      refuse(409, { error: 'origin_missing', message: 'The origin address is incomplete.' })

    const rates = ratesFor(backend, order, company)
    // Each request adds a row of its own, even when no rates were found. Earlier quotes are left
    // as they are and can be bought until their time is up.
    const { token } = add('carrier_shipments', {
      order_id: order.id,
      token: `shp_${randomUUID()}`,
      rates,
      quoted_at: now,
      tracking_code: null,
    })
    // Suggests the service noted on the order, matched by its name alone, and otherwise the first
    // rate. With no rates the id is undefined.
    const paidFor = rates.find(({ service }) => service === order.shipping_service)
    return {
      shipment_id: token,
      default_rate_id: (paidFor ?? rates[0])?.rate_id,
      rates: rates.map(({ amount_cents, ...rate }) => ({
        ...rate,
        amount: amount_cents / 100,
        currency: company.currency,
      })),
    }
  })

  manager.post<{ shipment_id: string; rate_id: string }>(`${ORDER}/shipping/buy`, (request) => {
    const { find, rows, change, params, body, company, me, now } = request
    const order = find('product_orders', params.id)
    // The token has to belong to this very order; the quote of another order counts as not found.
    const [quote] = rows(
      'carrier_shipments',
      ({ order_id, token }) => order_id === order.id && token === body.shipment_id,
    )
    const rate = quote?.rates.find(({ rate_id }) => rate_id === body.rate_id)
    // Asked before the rate is judged: a purchase removes the other rates, so a second attempt
    // with one of them would otherwise be told that the rate is no longer offered.
    if (quote?.tracking_code)
      refuse(409, { error: 'already_purchased', message: 'This label has been bought already.' })
    if (!quote || !rate || Date.parse(now) - Date.parse(quote.quoted_at) > minutes(QUOTE_MINUTES))
      return refuse(409, { error: 'rate_not_available', message: 'The carrier no longer offers this rate.' })

    const { carrier, service, amount_cents } = rate
    // The row's id keeps the codes apart: row 12 with Maple Post for a Canadian company gives
    // MA7300012CA.
    const tracking_code = `${carrier.slice(0, 2).toUpperCase()}${7_300_000 + quote.id}${company.country_code}`
    const tracking_url = `${backend.apiOrigin}/carrier/tracking/${tracking_code}`
    const label_url = `${backend.apiOrigin}/carrier/labels/${quote.token}`
    // From here on the row counts as bought. The label page needs both changes: it asks for a
    // tracking code and prints the first rate.
    change('carrier_shipments', quote.id, { tracking_code, rates: [rate] })
    change('product_orders', order.id, {
      label: { label_url, rate_amount_cents: amount_cents, rate_currency: company.currency },
    })
    const latest_shipment = { carrier, service, tracking_code, tracking_url, status: 'pre_transit', purchased_at: now }
    const tracking = {
      tracking_company: carrier,
      tracking_number: tracking_code,
      tracking_url,
      tracking_url_public: tracking_url,
    }
    // The shipment goes along whole beside the flat tracking fields, because the tracking page
    // searches by the code inside latest_shipment.
    advance(backend, order, { ...tracking, latest_shipment, tracking_status: 'pre_transit' }, 'label_created')
    record(backend, order.id, me, {
      event_type: 'fulfillment_label_purchased',
      data: { carrier, service, amount_cents },
    })
    // The order is looked up again, so the view does not depend on whether the object found at the
    // start shows the changes.
    return { order: orderView(backend, company, find('product_orders', order.id)) }
  })
}
