import { getBrowserTimezone } from '@/core/dates/zones'
import { currentLanguage } from '@/core/i18n/currentLanguage'
import { listed } from '@/core/i18n/listed'
import { localizedMoney } from '@/core/i18n/localizedMoney'

/** "group" lets several clients share a time up to its capacity. */
type BookingMode = 'one_to_one' | 'group'

export interface CatalogImage {
  id?: number
  filename?: string | null
  url?: string | null
  url_public?: string | null
  source?: string | null
  external_url?: string | null
}

/** Bookable work. Prices are in major units of the tenant's currency, lengths of time in minutes. */
export interface Service {
  id?: number
  name: string
  category: string
  duration: number
  base_price: number
  description: string
  booking_mode: BookingMode
  default_capacity: number
  allow_packages: boolean
  cooling_time?: number | null
  is_active?: boolean
  images?: CatalogImage[]
}

const MINUTES = { style: 'unit', unit: 'minute', unitDisplay: 'short', useGrouping: false } as const
// Making a formatter costs far more than using one.
const minuteFormats = new Map<string, Intl.NumberFormat>()

/** "60 min", in the language of the screen. */
function minutesText(minutes: number): string {
  const language = currentLanguage()
  const format = minuteFormats.get(language) ?? new Intl.NumberFormat(language, MINUTES)
  minuteFormats.set(language, format)
  return format.format(minutes)
}

/** For a picker; services of one name differ in length or price. */
export const serviceOption = ({ id, name, duration, base_price }: Service) => ({
  value: Number(id),
  label: name,
  detail: `${minutesText(duration)} • ${localizedMoney(base_price)}`,
})

/** The name under which the back end finds services and products without a category. */
export const UNCATEGORIZED = '__uncategorized__'

export const newService: Service = {
  name: '',
  category: '',
  duration: 60,
  base_price: 0,
  description: '',
  booking_mode: 'one_to_one',
  default_capacity: 1,
  allow_packages: false,
}

/** A prepaid package of one service: `price` buys all of its `session_qty` credits. */
export interface ServicePackage {
  id?: number
  name: string
  service_id: number | null
  service?: { id: number; name: string } | null
  session_qty: number
  price: number
  /** Days from the purchase; null for credits that never expire. */
  expires_in: number | null
  /** The appointment times for which credits may be used. */
  booking_window_start?: string | null
  booking_window_end?: string | null
  booking_window_timezone?: string
}

export const newPackage = (): ServicePackage => ({
  name: '',
  service_id: null,
  session_qty: 5,
  price: 0,
  expires_in: null,
  booking_window_start: null,
  booking_window_end: null,
  booking_window_timezone: getBrowserTimezone() || undefined,
})

export interface Coupon {
  id?: number
  code: string
  /** One of the two discounts is 0. */
  discount_percent: number
  discount_fixed: number
  min_order_value: number
  /** 0 for any number of uses. */
  max_uses: number
  used_count: number
  valid_to: string | null
  is_active: boolean
  description: string
  /** Empty for all services. */
  applicable_service_ids: number[]
}

export const newCoupon: Coupon = {
  code: '',
  discount_percent: 0,
  discount_fixed: 0,
  min_order_value: 0,
  max_uses: 0,
  used_count: 0,
  valid_to: null,
  is_active: true,
  description: '',
  applicable_service_ids: [],
}

/** An extra that a client adds to a booked service; its price and length are added to the appointment's. */
export interface BookingAddon {
  id?: number
  name: string
  description: string
  base_price: number
  duration: number
  service_id: number | null
  service_name?: string
  images?: CatalogImage[]
}

export const newAddon: BookingAddon = { name: '', description: '', base_price: 0, duration: 15, service_id: null }

export interface BookableResource {
  id?: number
  name: string
  description: string
  capacity: number
}

export const newResource: BookableResource = { name: '', description: '', capacity: 1 }

type RawCoupon = Record<string, unknown>

function couponServiceIds(raw: RawCoupon): number[] {
  const lists = ['applicable_service_ids', 'applies_to_services', 'services', 'service_ids'].map((field) => raw[field])
  const services = lists.find(Array.isArray) ?? []
  return services.map((service) => (service && typeof service === 'object' ? service.id : service))
}

/** A coupon under one set of names, whichever the back end used; what else it sent stays beside them. */
export function normalizeCoupon(raw: RawCoupon): Coupon & RawCoupon {
  const number = (value: unknown) => Number(value ?? 0)
  return {
    ...raw,
    id: raw.id as number,
    code: String(raw.code ?? ''),
    discount_percent: number(raw.discount_percent),
    discount_fixed: number(raw.discount_fixed),
    min_order_value: number(raw.min_order_value),
    max_uses: number(raw.max_uses),
    used_count: number(raw.used_count ?? raw.usage_count),
    valid_to: (raw.valid_to ?? raw.expires ?? null) as string | null,
    is_active: typeof raw.is_active === 'boolean' ? raw.is_active : Boolean(raw.active),
    description: String(raw.description ?? ''),
    applicable_service_ids: couponServiceIds(raw),
  }
}

type Ids = (number | string)[] | null | undefined
type Named = Pick<Service, 'id' | 'name'>[]

/** Which services a coupon applies to; none where it is for all. */
export const couponServiceNames = (ids: Ids, services: Named): string[] =>
  (ids ?? []).map((id) => services.find((service) => String(service.id) === String(id))?.name ?? `#${id}`)

export const describeCouponServices = (ids: Ids, services: Named, allServices = 'All Services'): string =>
  listed(couponServiceNames(ids, services)) || allServices
