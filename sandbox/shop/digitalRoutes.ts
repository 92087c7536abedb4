/*
 * Registers the managers' routes for digital assets, for each product's delivery mapping and for
 * the logs of license keys and accesses. An asset is created first, gets its file by a separate
 * upload if it is hosted, and can then be linked from a product's mapping, which looks up each
 * linked asset before it is saved. Archiving only clears a flag, so the row remains. Both logs go
 * through one function that filters and pages them.
 */
import { type DigitalDeliveryMapping, readDeliveryMapping } from '@/shop/digital/deliveryMapping'
import {
  type DigitalAsset,
  type DigitalAssetForm,
  emptyDigitalAssetForm,
  storageModeLabels,
} from '@/shop/digital/digitalAsset'
import type { DigitalLogRow } from '@/shop/digital/digitalLogs'
import { storeUpload, uploadedFile } from '../business/files'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { isOn, only, pageOf } from '../core/lists'
import { refuse } from '../core/session'
import type { StoredAsset } from './data'
import { PRODUCT } from './productRoutes'

const ASSETS = '/inventory/digital-assets'
/**
 * The keys of the empty form decide which fields are taken from a request, so a new form field is
 * accepted once it has an empty value there.
 */
const ASSET_FIELDS = Object.keys(emptyDigitalAssetForm) as (keyof DigitalAssetForm)[]

/**
 * The access code and the file's id are left out; the view tells only whether there is a file.
 */
const assetView = (asset: StoredAsset): DigitalAsset => ({
  ...only(asset, ['id', 'title', 'storage_mode', 'external_url', 'is_active']),
  has_hosted_file: asset.file_id !== null,
})

export function digitalRoutes(manager: StaffRoutes, backend: Backend) {
  const { store } = backend
  const mappings = store.table('digital_deliveries')

  manager.get(ASSETS, ({ rows, query }) =>
    rows('digital_assets', ({ is_active }) => is_active || isOn(query.include_inactive))
      .reverse()
      .map(assetView),
  )
  manager.post<DigitalAssetForm>(ASSETS, ({ add, body }) => {
    const asset = { ...emptyDigitalAssetForm, ...only(body, ASSET_FIELDS) } as DigitalAssetForm
    // Object.hasOwn looks at the labels' own keys, so an inherited name such as toString does not
    // pass as a storage mode.
    if (!asset.title || !Object.hasOwn(storageModeLabels, asset.storage_mode))
      refuse(400, 'Title and storage mode are required.')
    if (asset.storage_mode === 'external_link' && !/^https?:\/\/\S+$/i.test(asset.external_url))
      refuse(400, 'The external URL must begin with http:// or https://.')
    // file_id and is_active stand after the spread, so the request cannot set them. A hosted asset
    // therefore begins without a file.
    return Response.json(assetView(add('digital_assets', { ...asset, file_id: null, is_active: true })), {
      status: 201,
    })
  })
  manager.post(`${ASSETS}/:id/archive`, ({ change, params }) =>
    assetView(change('digital_assets', params.id, { is_active: false })),
  )
  // Both addresses do the same: store the upload and point the asset at it. The row of the earlier
  // file is not touched here.
  manager.post(
    [`${ASSETS}/:id/upload`, `${ASSETS}/:id/replace-file`],
    async ({ find, change, params, company, context }) => {
      const asset = find('digital_assets', params.id)
      // Both checks come before storeUpload, so a refused request leaves no stored file behind.
      if (!asset.is_active) refuse(409, 'This asset is archived.')
      if (asset.storage_mode !== 'r2_hosted') refuse(409, 'Only a hosted asset takes a file.')
      const file = await storeUpload(backend, company.id, await uploadedFile(context), 0)
      return assetView(change('digital_assets', asset.id, { file_id: file.id }))
    },
  )

  manager.get(`${PRODUCT}/digital-delivery`, ({ find, params }) =>
    readDeliveryMapping(mappings.get(find('products', params.id).id) ?? null),
  )
  manager.patch<DigitalDeliveryMapping>(`${PRODUCT}/digital-delivery`, ({ find, params, body }) => {
    const { id } = find('products', params.id)
    // The request is laid over the stored mapping one top-level field at a time, so links sent
    // along replace the whole list. A product without a mapping starts from the request alone.
    const mapping = readDeliveryMapping({ ...mappings.get(id), ...body })
    for (const { digital_asset_id } of mapping.links) find('digital_assets', digital_asset_id)
    // null stands for no limit and passes. The negated comparison also catches NaN, which "limit
    // <= 0" would let through.
    if ([mapping.digital_access_days, mapping.digital_max_downloads].some((limit) => limit !== null && !(limit > 0)))
      refuse(400, 'Access days and max downloads must be above 0.')
    // The id comes last, so the row belongs to the product in the address whatever the mapping
    // holds.
    return mappings.insert({ ...mapping, id })
  })

  /** Newest first. Every filter is named like the field that it asks about. */
  function logPage<Row extends DigitalLogRow>(rows: Row[], { query }: StaffRequest) {
    // Other parameters, such as those for paging, are not taken for filters. Query values are
    // text, so fields are compared as text: product_id=7 finds the number 7. With no filters every
    // row matches.
    const filters = Object.entries(only(query, ['product_id', 'order_id', 'entitlement_id', 'status', 'event_type']))
    const found = rows.filter((row) => filters.every(([field, value]) => String(row[field as keyof Row]) === value))
    // The reversal is done on the filtered copy, which leaves the caller's rows in their order.
    const { items, pagination } = pageOf(found.reverse(), query, 10)
    return {
      items: items.map((row) => ({ ...row, product_name: store.table('products').get(row.product_id)?.name })),
      pagination,
    }
  }
  manager.get('/inventory/digital-license-keys', (request) => logPage(request.rows('license_keys'), request))
  manager.get('/inventory/digital-access-audit', (request) => {
    // The status joined in is the one the good has now, not the one it had at the event, and it is
    // added before logPage so that the status filter can ask about it.
    const events = request.rows('digital_access_events')
    return logPage(
      events.map((event) => ({ ...event, status: store.table('digital_goods').get(event.entitlement_id)?.status })),
      request,
    )
  })
}
