import type { BookingAddon, Coupon, ServicePackage } from '@/services/shared/catalog'
import type { BookingWindow } from '../common/creditTerms'
import type { PublicProduct } from '../shared/publicProduct'
import { type PublicProvider, type PublicService, providerName } from '../shared/publicService'

export type CartKind = 'service' | 'product' | 'package'

interface AnyLine {
  /** Unique among the lines of one tenant. */
  id: string
  /** The slug of the site on which the line was added; the basket's storage is shared by all sites of the tab. */
  tenant?: string
  /** When the line came into a basket; a copy of the tab has the same line with the same moment. */
  added_at?: string
  /** The hosted checkout in which the line was last taken along. */
  checkout_session?: string
  /** There only a part of its price was asked for. */
  is_deposit?: boolean
  /** It is sent, and nobody could say there what that costs. */
  is_shipping_open?: boolean
  /** Of one unit, in major units of the tenant's currency. */
  price: number
  /** A whole number of at least 1. */
  quantity: number
}

/** What the basket needs of an add-on; lines hold the whole record. */
export type LineAddon = Pick<BookingAddon, 'id' | 'name'> & Partial<BookingAddon>
export type LineCoupon = Pick<Coupon, 'code'> & Partial<Coupon>

/** One start time of one service with one provider. */
export interface ServiceLine extends AnyLine {
  type: 'service'
  service_id: number
  service_name: string
  /** A prepaid package's credit may pay for the line. */
  allow_packages: boolean
  artist_id: number | string
  artist_name: string
  /** Date and times of day are wall-clock time in `timezone`, which older lines lack. */
  date: string
  start_time: string
  timezone?: string | null
  /** Minutes of the service itself, which older lines lack. */
  duration?: number | null
  addon_ids: number[]
  addons: LineAddon[]
  couponApplied: boolean
  coupon: LineCoupon | null
  tip_mode: 'percent' | 'amount'
  /** The percentage, while `tip_mode` is "percent". */
  tip_value: number
  tip_amount: number
  /** The choice in the booking wizard that the line comes from; the wizard's entries in the history name it too. */
  choice_id?: string
  /** The client went on from it to add another service: its time is not free for that one. */
  is_kept?: boolean
  /** When the time began to be held for the client. */
  hold_started_at?: string
  /** The client's package whose credit pays for the line. */
  client_package_id?: number | null
  /** The client chose to pay although credits are there. */
  package_auto_opt_out?: boolean
}

export interface ProductLine extends AnyLine {
  type: 'product'
  product_id: number
  sku?: string | null
  name: string
  description?: string | null
  image: string | null
  /** Nothing of it is sent or picked up. */
  is_digital?: boolean
  delivery_methods_override_enabled: boolean
  delivery_allow_pickup: boolean | null
  delivery_allow_shipping: boolean | null
  delivery_allow_local_delivery: boolean | null
}

/** A prepaid package of sessions of one service. */
export interface PackageLine extends AnyLine, BookingWindow {
  type: 'package'
  package_template_id: number
  package_name: string
  service_id: number | null
  service_name: string | null
  session_qty: number
  expires_in: number | null
}

export type CartLine = ServiceLine | ProductLine | PackageLine

export const isServiceLine = (line: CartLine): line is ServiceLine => line.type === 'service'
export const isProductLine = (line: CartLine): line is ProductLine => line.type === 'product'
/** Something that is picked up or sent. */
export const isDeliveredLine = (line: CartLine): line is ProductLine => isProductLine(line) && !line.is_digital
export const isPackageLine = (line: CartLine): line is PackageLine => line.type === 'package'

/** A whole number of at least 1, whatever was typed or stored. */
export function wholeQuantity(value: unknown): number {
  const quantity = Math.trunc(Number(value))
  return Number.isFinite(quantity) ? Math.max(1, quantity) : 1
}

export interface ChosenTime {
  date: string
  start_time: string
  timezone?: string | null
}

export const serviceCartLine = (
  service: PublicService,
  provider: PublicProvider | null | undefined,
  time: ChosenTime,
): ServiceLine => ({
  id: `${service.id}-${time.date}-${time.start_time}`,
  type: 'service',
  service_id: service.id,
  service_name: service.name,
  price: Number(service.base_price ?? 0),
  duration: service.duration,
  allow_packages: Boolean(service.allow_packages),
  artist_id: provider?.id ?? '',
  artist_name: providerName(provider),
  date: time.date,
  start_time: time.start_time,
  timezone: time.timezone,
  addon_ids: [],
  addons: [],
  couponApplied: false,
  coupon: null,
  tip_mode: 'percent',
  tip_value: 0,
  tip_amount: 0,
  quantity: 1,
  hold_started_at: new Date().toISOString(),
})

/** Two people may want the same time, of two providers or in one class: each has a line of their own. */
export const withFreeId = (line: ServiceLine, others: CartLine[]): ServiceLine =>
  others.some(({ id }) => id === line.id) ? { ...line, id: `${line.id}-${line.choice_id}` } : line

export const productCartLine = (product: PublicProduct, quantity: unknown = 1): ProductLine => ({
  id: `product-${product.id}`,
  type: 'product',
  product_id: product.id,
  sku: product.sku,
  name: product.name,
  description: product.description,
  price: Number(product.price ?? 0),
  quantity: wholeQuantity(quantity),
  image: product.images?.[0]?.url ?? null,
  is_digital: Boolean(product.is_digital),
  delivery_methods_override_enabled: Boolean(product.delivery_methods_override_enabled),
  delivery_allow_pickup: product.delivery_allow_pickup ?? null,
  delivery_allow_shipping: product.delivery_allow_shipping ?? null,
  delivery_allow_local_delivery: product.delivery_allow_local_delivery ?? null,
})

export const packageCartLine = (bought: ServicePackage & { id: number }): PackageLine => ({
  id: `package-${bought.id}`,
  type: 'package',
  package_template_id: bought.id,
  package_name: bought.name,
  service_id: bought.service_id ?? bought.service?.id ?? null,
  service_name: bought.service?.name ?? null,
  session_qty: bought.session_qty,
  price: Number(bought.price ?? 0),
  expires_in: bought.expires_in ?? null,
  booking_window_start: bought.booking_window_start,
  booking_window_end: bought.booking_window_end,
  booking_window_timezone: bought.booking_window_timezone,
  quantity: 1,
})

/** The basket's figure for a line: before coupon, package credit and tip. */
export function cartLineTotal(line: CartLine): number {
  if (!isServiceLine(line)) return line.price * line.quantity
  return line.addons.reduce((total, { base_price }) => total + Number(base_price ?? 0), line.price)
}
