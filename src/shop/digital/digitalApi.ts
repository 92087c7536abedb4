/*
 * Gathers the requests for digital assets and delivery mappings, and wraps the two reads as
 * queries. Mappings pass through `readDeliveryMapping` on the way in and `deliveryMappingBody` on
 * the way out, so callers handle only the complete form.
 */
import { queryOptions } from '@tanstack/react-query'
import { formOf } from '@/core/files/upload'
import { apiClient } from '@/core/http/apiClient'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { productPath } from '../products/productsApi'
import {
  type DigitalDeliveryMapping,
  deliveryMappingBody,
  isDeliverable,
  type MappingAnswer,
  readDeliveryMapping,
} from './deliveryMapping'
import { type DigitalAsset, type DigitalAssetForm, digitalAssetBody } from './digitalAsset'

const ASSETS = '/inventory/digital-assets'
const assetPath = (id: number, step: string) => `${ASSETS}/${pathSegment(id)}/${step}`
const mappingPath = (productId: number) => `${productPath(productId)}/digital-delivery`

export type FileStep = 'upload' | 'replace-file'

export const digitalApi = {
  assets: remembered(async () => listIn<DigitalAsset>(await bodyOf(apiClient.get(`${ASSETS}?include_inactive=1`)))),
  // Recognizes an asset by its trimmed title, because `digitalAssetBody` trims the title before it
  // is sent.
  createAsset: (form: DigitalAssetForm) =>
    createOrFind<DigitalAsset, unknown>(
      () => apiClient.post(ASSETS, digitalAssetBody(form)),
      digitalApi.assets,
      ({ title }) => title === form.title.trim(),
    ),
  archiveAsset: (id: number) => apiClient.post(assetPath(id, 'archive'), {}),
  sendFile: (id: number, step: FileStep, file: File) => apiClient.post(assetPath(id, step), formOf({ file })),
  mapping: (productId: number) =>
    bodyOf(apiClient.get<MappingAnswer | null>(mappingPath(productId))).then(readDeliveryMapping),
  // Needs the library as well as the mapping: a link holds only an asset's id, not whether there
  // is something to open.
  isDeliverable: async (productId: number) =>
    isDeliverable(await digitalApi.mapping(productId), await digitalApi.assets()),
  saveMapping: (productId: number, mapping: DigitalDeliveryMapping) =>
    apiClient.patch(mappingPath(productId), deliveryMappingBody(mapping)),
}

export const digitalAssetsQuery = queryOptions({ queryKey: ['digital-assets'], queryFn: () => digitalApi.assets() })

export const deliveryMappingQuery = (productId: number | null) =>
  queryOptions({
    queryKey: ['digital-delivery', productId],
    // `Number(null)` would ask for product 0, but `enabled` keeps the query from fetching by
    // itself until a product is chosen.
    queryFn: () => digitalApi.mapping(Number(productId)),
    enabled: productId !== null,
  })
