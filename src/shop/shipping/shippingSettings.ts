/**
 * Describes the shipping settings and converts them between the back end's answer and the body
 * that is posted. Answers may lack fields or hold nulls, and normalizing fills each gap, so the
 * rest of the code works with a complete record. Going back, empty texts become null again and the
 * connection details are left out. A new API key travels beside the record as a KeyChange.
 */
export type DeliveryMethod = 'pickup' | 'shipping' | 'local_delivery'

export const deliveryMethodLabels: Record<DeliveryMethod, string> = {
  pickup: 'Pickup',
  shipping: 'Shipping',
  local_delivery: 'Local delivery',
}
export const DELIVERY_METHODS = ['pickup', 'shipping', 'local_delivery'] as const

/** The methods that the tenant's checkout may offer. */
export type DeliveryPolicy = Record<`allow_${DeliveryMethod}`, boolean>

/**
 * This list drives the ShippingTexts type, the normalizing and the posted body, so a text added
 * here is carried through all three. Without "as const" the names would widen to string and the
 * type would accept any key.
 */
export const SHIPPING_TEXT_FIELDS = [
  'origin_name',
  'origin_phone',
  'origin_address1',
  'origin_address2',
  'origin_city',
  'origin_region',
  'origin_postal_code',
  'origin_country',
  'shipping_label_pickup',
  'shipping_label_shipping',
  'shipping_label_local_delivery',
] as const
export type ShippingTexts = Record<(typeof SHIPPING_TEXT_FIELDS)[number], string>

/** What the back end knows about the link to the carrier service. The key itself never comes back. */
export interface CarrierConnection {
  easypost_has_api_key: boolean
  easypost_api_key_last4: string
  easypost_connected: boolean
  easypost_connected_at: string | null
  easypost_last_tested_at: string | null
  easypost_last_test_status: string
  easypost_last_test_message: string
}

export interface ShippingSettings extends DeliveryPolicy, ShippingTexts, CarrierConnection {
  enabled: boolean
  /** The default shipping mode: automation, else manual. */
  easypost_enabled: boolean
}

export type ShippingSettingsAnswer = { [Field in keyof ShippingSettings]?: ShippingSettings[Field] | null }

/**
 * Picks the connection fields one by one, so nothing else in an answer gets through. It also
 * serves the connection test, where filled-in blanks overwrite older values instead of leaving
 * them.
 */
export const carrierConnectionOf = (answer: ShippingSettingsAnswer): CarrierConnection => ({
  easypost_has_api_key: Boolean(answer.easypost_has_api_key),
  easypost_api_key_last4: answer.easypost_api_key_last4 || '',
  easypost_connected: Boolean(answer.easypost_connected),
  easypost_connected_at: answer.easypost_connected_at || null,
  easypost_last_tested_at: answer.easypost_last_tested_at || null,
  easypost_last_test_status: answer.easypost_last_test_status || '',
  easypost_last_test_message: answer.easypost_last_test_message || '',
})

/**
 * Shipping is the one switch that is on unless the answer says false. For an empty body
 * allow_shipping is true, while allow_pickup, allow_local_delivery and enabled are false.
 */
export function normalizeShippingSettings(body?: ShippingSettingsAnswer | null): ShippingSettings {
  const answer = body || {}
  return {
    ...carrierConnectionOf(answer),
    ...(Object.fromEntries(SHIPPING_TEXT_FIELDS.map((field) => [field, answer[field] || ''])) as ShippingTexts),
    enabled: Boolean(answer.enabled),
    easypost_enabled: Boolean(answer.easypost_enabled),
    allow_pickup: Boolean(answer.allow_pickup),
    allow_shipping: answer.allow_shipping !== false,
    allow_local_delivery: Boolean(answer.allow_local_delivery),
  }
}

/** What is to happen to the stored key. */
export interface KeyChange {
  typed: string
  clearStored: boolean
}
/**
 * One shared object that serves as the starting state and as the value to compare with, so it must
 * not be mutated.
 */
export const NO_KEY_CHANGE: KeyChange = { typed: '', clearStored: false }

/**
 * A blank entry leaves the property out altogether: "  ab " sends "ab", while three spaces send no
 * key field.
 */
export const typedKeyBody = ({ typed }: KeyChange) => (typed.trim() ? { easypost_api_key: typed.trim() } : {})

/**
 * The clear flag is added only when set, since spreading false adds no property.
 */
export function shippingSettingsBody(settings: ShippingSettings, key: KeyChange) {
  const { enabled, easypost_enabled, allow_pickup, allow_shipping, allow_local_delivery } = settings
  return {
    enabled,
    easypost_enabled,
    allow_pickup,
    allow_shipping,
    allow_local_delivery,
    ...Object.fromEntries(SHIPPING_TEXT_FIELDS.map((field) => [field, settings[field] || null])),
    ...typedKeyBody(key),
    ...(key.clearStored && { clear_easypost_api_key: true }),
  }
}
