/*
 * Turns the lines of a basket and the client's details into one request body, without sending or
 * storing anything. buildCheckoutPayload passes each line to the builder of its kind, which
 * reduces it to ids and choices and throws if an id is unusable. Then it refuses mixed and empty
 * baskets, and adds delivery fields if something is to be delivered. Blank optional values become
 * undefined throughout, so that they drop out when the request is written as JSON.
 */
import { UserError } from '@/core/http/errorMessage'
import { normalizeCurrencyCode } from '@/core/money/currency'
import {
  type CartLine,
  isDeliveredLine,
  isPackageLine,
  isProductLine,
  type PackageLine,
  type ProductLine,
  type ServiceLine,
} from '../../basket/cartLine'
import { MixedCartError, mixedCartText } from '../../basket/oneKind'
import type { PolicyMode } from '../checkoutSettings'
import {
  type DeliveryDetailsForm,
  type DeliveryMethod,
  normalizeCountryCode,
  type ShippingAddress,
  type ShippingRate,
  shippingCents,
} from '../delivery/delivery'
import { requestedTip } from '../pricing'

interface ServiceItem {
  type: 'service'
  service_id: number
  artist_id: number
  date: string
  start_time: string
  client_package_id?: number
  addon_ids?: number[]
  line_price?: number
  tip_amount: number
  coupon_code?: string
}

/**
 * States no price, and neither does a package item; a service item is the one kind that can.
 */
interface ProductItem {
  type: 'product'
  product_id: number
  quantity: number
}

interface PackageItem {
  type: 'package'
  package_template_id: number
  quantity: number
}

type CheckoutItem = ServiceItem | ProductItem | PackageItem

/**
 * Holds the same charge twice, in cents and in major units; rateSnapshot derives the second from
 * the first.
 */
interface ShippingRateSnapshot {
  rate_id?: string | number
  carrier?: string
  service?: string
  amount_cents: number
  amount: number
  currency?: string
  delivery_days?: number
}

/** What the back end turns into a hosted payment page. */
export interface CheckoutSessionRequest {
  items: CheckoutItem[]
  policy: { mode: PolicyMode }
  currency?: string
  client_name?: string
  client_email?: string
  client_phone?: string
  delivery_method?: DeliveryMethod
  pickup_instructions?: string
  shipping?: Partial<ShippingAddress>
  selected_shipping_rate_snapshot?: ShippingRateSnapshot
  metadata?: Record<string, string>
}

export interface CheckoutOrder {
  lines: CartLine[]
  mode: PolicyMode
  currency: string
  tipsOffered: boolean
  client: { name: string; email: string; phone?: string }
  /** These two count for products only. */
  delivery?: DeliveryDetailsForm | null
  shippingRate?: ShippingRate | null
}

/**
 * Accepts numbers and numeric text, so '12' gives 12. Null, an empty text, 0, negative numbers and
 * words all give undefined, which callers can test or replace with ??.
 */
const usableId = (value: unknown): number | undefined => {
  const id = Number(value ?? 0)
  return Number.isFinite(id) && id > 0 ? id : undefined
}
const filled = (value: unknown) => String(value ?? '').trim() || undefined
/**
 * Rounds to two decimals but stays in major units: 19.999 becomes 20, not 2000.
 */
const cents = (amount: number) => Number(amount.toFixed(2))

/** The chosen add-ons by their ids. */
const lineAddonIds = ({ addon_ids }: ServiceLine): number[] => addon_ids.flatMap((value) => usableId(value) ?? [])

/** The code that a request may name for a line: one that applies, and never beside a package's credit. */
export const lineCouponCode = ({ client_package_id, couponApplied, coupon }: ServiceLine): string | undefined =>
  !client_package_id && couponApplied ? filled(coupon?.code) : undefined

function serviceItem(line: ServiceLine, tipsOffered: boolean): ServiceItem {
  const [service_id, artist_id] = [usableId(line.service_id), usableId(line.artist_id)]
  // Checked before anything is built, so that an incomplete appointment never becomes an item.
  if (!service_id || !artist_id || !line.date || !line.start_time)
    throw new UserError('Service items must include service, provider, date, and start time.')
  const client_package_id = usableId(line.client_package_id)
  const addonIds = lineAddonIds(line)
  // The line price is that of the service alone, without add-ons, coupon or tip. It is 0 under a
  // package's credit, and left out if the price is negative or not a number. The tip is stated
  // even when it is 0.
  return {
    type: 'service',
    service_id,
    artist_id,
    date: line.date,
    start_time: line.start_time,
    client_package_id,
    addon_ids: addonIds.length ? addonIds : undefined,
    line_price: client_package_id ? 0 : line.price >= 0 ? cents(line.price) : undefined,
    tip_amount: requestedTip(line, tipsOffered),
    coupon_code: lineCouponCode(line),
  }
}

function productItem({ product_id, id, quantity }: ProductLine): ProductItem {
  // A line without a usable product id may still have it in its own id: 'product-42' gives 42.
  const product = usableId(product_id) ?? usableId(id?.replace(/^product-/, ''))
  if (!product) throw new UserError('Invalid product entry in cart.')
  return { type: 'product', product_id: product, quantity }
}

function packageItem({ package_template_id, quantity }: PackageLine): PackageItem {
  const template = usableId(package_template_id)
  if (!template) throw new UserError('Invalid package entry in cart.')
  return { type: 'package', package_template_id: template, quantity }
}

function rateSnapshot(rate: ShippingRate | null | undefined): ShippingRateSnapshot | undefined {
  const amount_cents = shippingCents(rate)
  // A rate that costs nothing is left out altogether, just like a missing one.
  if (!rate || !amount_cents) return undefined
  // Number(null) would be 0 and promise delivery in no days. NaN as the fallback keeps an unknown
  // time out of the snapshot.
  const days = Number(rate.delivery_days ?? Number.NaN)
  return {
    rate_id: rate.rate_id ?? rate.id,
    carrier: filled(rate.carrier),
    service: filled(rate.service),
    amount_cents,
    amount: amount_cents / 100,
    currency: normalizeCurrencyCode(rate.currency) || undefined,
    delivery_days: Number.isFinite(days) ? days : undefined,
  }
}

function deliveryFields({ delivery, shippingRate }: CheckoutOrder): Partial<CheckoutSessionRequest> {
  const snapshot = { selected_shipping_rate_snapshot: rateSnapshot(shippingRate) }
  // Without a delivery form the chosen rate is still passed on. Pickup, below, drops both the rate
  // and the address.
  if (!delivery) return snapshot
  const { delivery_method, pickup_instructions } = delivery
  // The form remembers what was typed for the other methods, but shows only what belongs to this one.
  if (delivery_method === 'pickup') return { delivery_method, pickup_instructions: filled(pickup_instructions) }
  const address = { ...delivery.shipping, country: normalizeCountryCode(delivery.shipping.country) }
  // Keeps the address fields that have text, trimmed. If none is left, the address itself is
  // omitted instead of being sent as an empty object.
  const shipping = Object.fromEntries(
    Object.entries(address).flatMap(([key, value]) => (filled(value) ? [[key, filled(value)]] : [])),
  )
  return { delivery_method, shipping: Object.keys(shipping).length ? shipping : undefined, ...snapshot }
}

/** The request for a hosted payment page; throws, in the client's words, for a basket that no single checkout can take. */
export function buildCheckoutPayload(order: CheckoutOrder): CheckoutSessionRequest {
  const { lines, mode, currency, client, tipsOffered } = order
  // Whatever is neither a product nor a package is treated as a service. The items are built
  // before the basket is judged as a whole, so an invalid entry is reported ahead of a mixed
  // basket.
  const items = lines.map((line) => {
    if (isProductLine(line)) return productItem(line)
    return isPackageLine(line) ? packageItem(line) : serviceItem(line, tipsOffered)
  })
  const mixed = mixedCartText(lines)
  if (mixed) throw new MixedCartError(mixed)
  if (!items.length) throw new UserError('Cart is empty.')
  // A basket with nothing to deliver gets no delivery fields, even if the order still holds a form
  // or a rate: spreading false adds nothing.
  return {
    items,
    policy: { mode },
    currency: normalizeCurrencyCode(currency) || undefined,
    client_name: client.name || undefined,
    client_email: client.email || undefined,
    client_phone: client.phone || undefined,
    ...(lines.some(isDeliveredLine) && deliveryFields(order)),
    metadata: { source: 'checkout', flow: mode },
  }
}
