export type DeliveryMethod = 'pickup' | 'shipping' | 'local_delivery'

export interface ShippingAddress {
  name: string
  phone: string
  address1: string
  address2: string
  city: string
  region: string
  postal_code: string
  /** As `normalizeCountryCode` gives it. */
  country: string
  instructions: string
}

export interface DeliveryDetailsForm {
  delivery_method: DeliveryMethod
  pickup_instructions: string
  shipping: ShippingAddress
}

export const newDeliveryForm: DeliveryDetailsForm = {
  delivery_method: 'pickup',
  pickup_instructions: '',
  shipping: {
    name: '',
    phone: '',
    address1: '',
    address2: '',
    city: '',
    region: '',
    postal_code: '',
    country: '',
    instructions: '',
  },
}

/** The answer to the tenant's delivery methods. */
export interface DeliveryMethodsAnswer {
  allowed_methods?: DeliveryMethod[]
}

export interface ShippingRate {
  rate_id?: string | number
  id?: string | number
  carrier?: string | null
  service?: string | null
  /** Major units; `amount_cents` wins when both are there. */
  amount?: number | null
  amount_cents?: number | null
  currency?: string | null
  delivery_days?: number | string | null
}

/** The answer to live shipping rates for an address. */
export interface ShippingRatesAnswer {
  available?: boolean
  fallback_manual?: boolean
  message?: string | null
  rates?: ShippingRate[]
  default_rate_id?: string | number | null
}

export const SHIPPING_OPEN = 'Shipping is not included. The business will tell you whether there is more to pay.'

export const shippingRateKey = ({ rate_id, id }: ShippingRate): string => String(rate_id ?? id ?? '')

/** What a rate adds to the order, in cents: the total and the request both count with this. */
export function shippingCents(rate: ShippingRate | null | undefined): number {
  const cents = Math.round(Number(rate?.amount_cents ?? Number(rate?.amount ?? 0) * 100))
  return Math.max(0, cents || 0)
}

const COUNTRIES: Record<string, string> = {
  CANADA: 'CA',
  USA: 'US',
  'UNITED STATES': 'US',
  'UNITED STATES OF AMERICA': 'US',
}

/** A country's two-letter code; empty for a text that names none. */
export function normalizeCountryCode(country: unknown): string {
  const text = String(country ?? '')
    .trim()
    .toUpperCase()
  return COUNTRIES[text] ?? (/^[A-Z]{2}$/.test(text) ? text : '')
}

export const shippingCountryOptions = [
  { code: 'CA', label: 'Canada' },
  { code: 'US', label: 'United States' },
] as const
