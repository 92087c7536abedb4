/*
 * Reads, saves and tests a company's shipping settings, which are spread over two tables. Texts,
 * switches and the state of the carrier key are in `shipping_settings`, while the delivery methods
 * on offer come from `checkout_rules`. `view` merges both into one record for the answers, and
 * saving splits that record up again. Both tables are keyed by company id, with defaults standing
 * in for a missing row.
 */
import {
  DELIVERY_METHODS,
  normalizeShippingSettings,
  SHIPPING_TEXT_FIELDS,
  type ShippingSettings,
} from '@/shop/shipping/shippingSettings'
import type { ConnectionTestAnswer } from '@/shop/shipping/shippingSettingsApi'
import { defaultRules } from '../booking/data'
import type { StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'
import type { StoredShippingSettings } from './data'

const PATH = '/inventory/shipping-settings'

interface Body extends ShippingSettings {
  easypost_api_key: string
  clear_easypost_api_key: boolean
}

export const shippingSettingsOf = ({ store }: Backend, id: number): StoredShippingSettings =>
  store.table('shipping_settings').get(id) ?? { ...normalizeShippingSettings(), id }

/** The carrier's whole check of a key. Only its last characters are kept. */
const isAccepted = (key: string) => key.length >= 8 && !/bad|wrong/i.test(key)

export function shippingSettingsRoutes(manager: StaffRoutes, backend: Backend) {
  const settings = backend.store.table('shipping_settings')
  const rules = backend.store.table('checkout_rules')
  const rulesOf = (id: number) => rules.get(id) ?? defaultRules(id)

  function view(companyId: number) {
    const { delivery_methods } = rulesOf(companyId)
    // Yields pairs such as `allow_pickup` and true. Being spread last, they override flags in the
    // settings row, so the checkout rules decide.
    const policy = DELIVERY_METHODS.map((method) => [`allow_${method}`, delivery_methods.includes(method)])
    return normalizeShippingSettings({ ...shippingSettingsOf(backend, companyId), ...Object.fromEntries(policy) })
  }

  manager.get(PATH, ({ company }) => view(company.id))

  manager.post<Body>(PATH, ({ company: { id }, body, now }) => {
    if (body.origin_country && !/^[a-z]{2}$/i.test(body.origin_country))
      refuse(400, 'The origin country must be a 2-letter code.')
    const key = body.easypost_api_key ?? ''
    // With neither a new key nor a request to clear it, this is falsy and the stored connection
    // stays. Clearing resets all four fields, and if both are sent, the new key wins. A key that
    // is not accepted is still noted, but as not connected.
    const connection = (key || body.clear_easypost_api_key) && {
      easypost_has_api_key: Boolean(key),
      easypost_api_key_last4: key.slice(-4),
      easypost_connected: isAccepted(key),
      easypost_connected_at: isAccepted(key) ? now : null,
    }
    // Later spreads win: the present view, then the fields the body may set, then the connection.
    // The full key is in none of them.
    const saved = normalizeShippingSettings({
      ...view(id),
      ...only(body, ['enabled', 'easypost_enabled', 'allow_pickup', 'allow_shipping', 'allow_local_delivery']),
      ...only(body, SHIPPING_TEXT_FIELDS),
      ...connection,
    })
    settings.insert({ ...saved, id })
    // Turns the flags back into the list that `view` reads, and keeps the other checkout rules as
    // they were.
    rules.insert({ ...rulesOf(id), delivery_methods: DELIVERY_METHODS.filter((method) => saved[`allow_${method}`]) })
    return view(id)
  })

  manager.post<Body>(`${PATH}/test-connection`, ({ company: { id }, body, now }): ConnectionTestAnswer => {
    const stored = shippingSettingsOf(backend, id)
    const key = body.easypost_api_key
    if (!key && !stored.easypost_has_api_key) refuse(400, 'Enter an EasyPost API key first.')
    // A key in the request is tested itself, without being saved. For a stored one the earlier
    // verdict has to do, because its full text is not kept.
    if (key ? !isAccepted(key) : !stored.easypost_connected) refuse(400, 'EasyPost did not accept this API key.')
    const message = 'EasyPost accepted the API key.'
    // Reached only after a passed test, so a failed one leaves the previous result in place.
    settings.insert({
      ...stored,
      easypost_last_tested_at: now,
      easypost_last_test_status: 'ok',
      easypost_last_test_message: message,
    })
    return { message, settings: view(id) }
  })
}
