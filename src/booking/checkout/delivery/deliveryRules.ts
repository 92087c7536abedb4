/*
 * Holds the delivery rules as plain functions without state or requests. useDelivery first narrows
 * the methods, then checks the form against them, and asks for shipping rates only when no error
 * is left. A remembered form is checked field by field before it replaces present values.
 */
import { isRecord } from '@/core/isRecord'
import type { ProductLine } from '../../basket/cartLine'
import { type DeliveryDetailsForm, type DeliveryMethod, normalizeCountryCode, type ShippingAddress } from './delivery'

/**
 * The order matters: allowedDeliveryMethods keeps it, and the first allowed entry replaces a
 * method that is not allowed.
 */
export const DELIVERY_METHODS: { method: DeliveryMethod; label: string }[] = [
  { method: 'pickup', label: 'Pickup' },
  { method: 'shipping', label: 'Shipping' },
  { method: 'local_delivery', label: 'Local delivery' },
]

export const NO_METHOD = 'No delivery methods are currently available for these products.'

const REQUIRED: [keyof ShippingAddress, string][] = [
  ['name', 'Full name'],
  ['phone', 'Phone'],
  ['address1', 'Address line 1'],
  ['city', 'City'],
  ['region', 'State/Province/Region'],
  ['postal_code', 'Postal/ZIP code'],
  ['country', 'Country'],
]

/**
 * 'K1A 0B1', 'K1A-0B1' and 'k1a0b1' all pass for CA; countries without an entry are not checked.
 */
const POSTAL_CODES: Record<string, [RegExp, string]> = {
  CA: [/^[a-z]\d[a-z][ -]?\d[a-z]\d$/i, 'Enter a valid Canadian postal code.'],
  US: [/^\d{5}(-\d{4})?$/, 'Enter a valid US ZIP code.'],
}

/** How all of these products can reach the client: by what the tenant offers and what each product allows. */
export function allowedDeliveryMethods(offered: DeliveryMethod[], products: ProductLine[]): DeliveryMethod[] {
  // A line without the override follows the tenant alone. With it, a missing flag forbids: if
  // pickup and shipping are offered and one line allows only shipping, ['shipping'] remains.
  const allows = (method: DeliveryMethod) => (line: ProductLine) =>
    !line.delivery_methods_override_enabled || Boolean(line[`delivery_allow_${method}`])
  return DELIVERY_METHODS.map(({ method }) => method).filter(
    (method) => offered.includes(method) && products.every(allows(method)),
  )
}

/** What is still missing or wrong, in the order of the form; nothing for goods that the client picks up. */
export function deliveryErrors(
  { delivery_method, shipping }: DeliveryDetailsForm,
  allowed: DeliveryMethod[],
): string[] {
  // Must precede the pickup check, since the method falls back to 'pickup' when nothing is allowed
  // and would then pass as complete.
  if (!allowed.length) return [NO_METHOD]
  if (delivery_method === 'pickup') return []
  // Blanks alone count as missing. An empty postal code is reported here only, not also as invalid
  // below.
  const missing = REQUIRED.filter(([field]) => !shipping[field].trim())
  const postalCode = shipping.postal_code.trim()
  const [pattern, complaint] = POSTAL_CODES[shipping.country] ?? []
  return [
    ...missing.map(([, label]) => `${label} is required for shipping.`),
    ...(postalCode && pattern && !pattern.test(postalCode) ? [complaint as string] : []),
  ]
}

const isMethod = (value: unknown): value is DeliveryMethod => DELIVERY_METHODS.some(({ method }) => method === value)

/** Lays a remembered form over the present one; whatever it holds, a form comes out. */
export function withRememberedDelivery(form: DeliveryDetailsForm, remembered: unknown): DeliveryDetailsForm {
  if (!isRecord(remembered)) return form
  const { delivery_method, pickup_instructions, shipping, shipping_country, country } = remembered
  const stored = isRecord(shipping) ? shipping : {}
  // Walks the present form's fields, so unknown stored keys are dropped and null or missing ones
  // keep the present value, while a stored empty text does replace it.
  const address = Object.fromEntries(
    Object.entries(form.shipping).map(([field, value]) => [field, String(stored[field] ?? value)]),
  ) as unknown as ShippingAddress
  // The first non-empty country of the three is normalized: 'Canada' gives 'CA', while 'France'
  // gives an empty code and the present country stays.
  return {
    delivery_method: isMethod(delivery_method) ? delivery_method : form.delivery_method,
    pickup_instructions: String(pickup_instructions ?? form.pickup_instructions),
    shipping: {
      ...address,
      country: normalizeCountryCode(stored.country || shipping_country || country) || form.shipping.country,
    },
  }
}
