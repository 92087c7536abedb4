/*
 * Follows a bought digital good from release to delivery or revocation. Releasing turns the lines
 * of an order into digital_goods rows, and a license key where the mapping asks for one;
 * delivering leads from a good back to its asset and answers with the file or a redirect; revoking
 * blanks what release had handed out. The parts meet only in the store: goods and keys carry the
 * order's id, and keys and audit events name the good as entitlement_id.
 */
import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import { needsLicense } from '@/shop/digital/deliveryMapping'
import type { DigitalAccessEventType } from '@/shop/digital/digitalLogs'
import type { DigitalGood } from '../booking/client_portal/data'
import type { StoredOrder } from '../booking/data'
import { storedFileAnswer } from '../business/files'
import type { Backend } from '../core/backend'
import { iso, minutes } from '../core/zoneDay'

/**
 * Counted from the call of freshLink. That function stores nothing, so its caller has to write
 * both the link and its expiry to the good.
 */
const LINK_MINUTES = 30

/** A short-lived address of a bought good. */
export const freshLink = ({ apiOrigin, now }: Backend, goodId: number) => ({
  link: `${apiOrigin}/downloads/${goodId}?key=${randomUUID()}`,
  link_expires_at: iso(now().toMillis() + minutes(LINK_MINUTES)),
})

/** Gives the buyer of a paid order what each product's mapping names: its assets, and a key where it is licensed. */
export function releaseDigitalGoods(backend: Backend, order: StoredOrder) {
  // Nothing here looks for goods released earlier, so this should run once for an order: a second
  // call adds a second set of goods and keys.
  const { store, now } = backend
  const goods = store.table('digital_goods')
  for (const { product_id, name } of order.items) {
    const mapping = store.table('digital_deliveries').get(product_id)
    if (!mapping || mapping.digital_delivery_mode === 'none') continue
    const { access_code_visibility: visibility, instructions } = mapping.digital_access_policy
    // Stays falsy when expiry is switched off or no number of days is set, and the goods then get
    // no end date.
    const days = mapping.digital_access_expires_enabled && mapping.digital_access_days
    // The primary link comes first, then the others by sort_order. Assets that are gone, or have
    // neither a link nor a file to hand over, drop out; a license_only asset needs neither and
    // stays. If the primary one drops out, the next takes its place at position 0.
    const assets = mapping.links
      .sort((a, b) => Number(b.is_primary) - Number(a.is_primary) || a.sort_order - b.sort_order)
      .map(({ digital_asset_id }) => store.table('digital_assets').get(digital_asset_id))
      .filter((asset) => asset && (asset.storage_mode === 'license_only' || asset.external_url || asset.file_id))
    // Cutting the UUID from 4 to 23 leaves four groups of four characters with hyphens between
    // them, 19 characters in all.
    const license = needsLicense(mapping.digital_delivery_mode) ? randomUUID().slice(4, 23).toUpperCase() : null

    if (!assets.length && !license) continue

    // Makes one good for each asset. A license without assets still gets one good, through the
    // undefined entry, so that the key has something to belong to. Two assets and a license give
    // two goods but one key: it is tied to the first good, and only that good's instructions spell
    // it out.
    const [entitlement_id] = (assets.length ? assets : [undefined]).map((asset, position) => {
      const words = [instructions, asset?.access_instructions, position === 0 && license && `License key: ${license}`]
      const { id } = goods.insert({
        order_id: order.id,
        product_id,
        asset_id: asset?.id,
        title: assets.length > 1 ? `${name}: ${asset?.title}` : name,
        status: 'active',
        access_instructions: words.filter(Boolean).join(' '),
        access_code: (visibility === 'full' && asset?.access_code) || null,
        access_code_hint: (visibility === 'hint' && asset?.access_code_hint) || null,
        download_count: 0,
        max_downloads: mapping.digital_max_downloads,
        expires_at: days ? iso(now().plus({ days }).toMillis()) : null,
        link: null,
        link_expires_at: null,
      })
      // The link contains the good's id, so it can be made only after the insert. A license_only
      // asset has nothing to open and keeps its null link.
      if (asset && asset.storage_mode !== 'license_only') {
        const { link, link_expires_at } = freshLink(backend, id)
        // Guests have it from their e-mail only, and nowhere to get another.
        goods.update(id, { link, link_expires_at: order.account_id ? link_expires_at : null })
      }
      return id
    })
    if (license)
      store.table('license_keys').insert({
        company_id: order.company_id,
        product_id,
        order_id: order.id,
        entitlement_id,
        status: 'issued',
        license_code: license,
        activation_count: 0,
        max_activations: null,
        issued_to_email: order.client_email,
      })
  }
}

/**
 * The rows stay and only their contents go, so audit events still find their good. The
 * instructions have to be emptied along with the access code, because release writes the license
 * key into them.
 */
export function revokeDigitalGoods({ store }: Backend, order: StoredOrder) {
  const [goods, keys] = [store.table('digital_goods'), store.table('license_keys')]
  for (const { id } of goods.list(({ order_id }) => order_id === order.id))
    goods.update(id, {
      status: 'revoked',
      link: null,
      access_instructions: '',
      access_code: null,
      access_code_hint: null,
    })
  for (const { id } of keys.list(({ order_id }) => order_id === order.id)) keys.update(id, { status: 'revoked' })
}

export function auditAccess(
  { store }: Backend,
  good: DigitalGood,
  event_type: DigitalAccessEventType,
  user_agent?: string,
) {
  // The company and the buyer's e-mail are known only through the order, so without one nothing is
  // logged.
  const order = store.table('product_orders').get(good.order_id)
  if (!order) return
  // A good that names no product is logged under the product of the order's first line.
  store.table('digital_access_events').insert({
    company_id: order.company_id,
    product_id: good.product_id ?? order.items[0]?.product_id,
    order_id: order.id,
    entitlement_id: good.id,
    event_type,
    client_email: order.client_email,
    ip_address_masked: '127.0.0.x',
    user_agent,
  })
}

/** The asset behind a good, noted in the audit; undefined for a demo good that has none. */
export function deliverAsset(backend: Backend, good: DigitalGood, context: Context): Response | undefined {
  const asset = backend.store.table('digital_assets').get(good.asset_id)
  // False for an asset that is not hosted and undefined when the file's row is missing; either way
  // the code below goes on to the external link.
  const file = asset?.storage_mode === 'r2_hosted' && backend.store.table('stored_files').get(asset.file_id)
  const audit = (type: DigitalAccessEventType) => auditAccess(backend, good, type, context.req.header('User-Agent'))
  if (file) {
    // The answer is built before the audit, so if building it throws, no download is logged.
    const answer = storedFileAnswer(backend, file)
    audit('download')
    return answer
  }
  // With neither a file nor an external URL the visit is still logged, as open_link, and the
  // caller has to give an answer of its own.
  audit(asset?.external_url ? 'redirect_external' : 'open_link')
  return asset?.external_url ? context.redirect(asset.external_url) : undefined
}
