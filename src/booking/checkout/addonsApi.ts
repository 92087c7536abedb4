/*
 * Loads the add-ons of a service and gives each of their images an address to show.
 */
import { apiBaseUrl, apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { BookingAddon, CatalogImage } from '@/services/shared/catalog'
import { publicPath } from '../shared/publicPath'

function withAddress(image: CatalogImage): CatalogImage {
  // Cuts a slash at the end of the base, so that the path does not get two.
  const own = image.id && `${apiBaseUrl.replace(/\/$/, '')}/public/addon-images/${image.id}`
  return { ...image, url_public: image.url_public || image.external_url || own || null }
}

export async function loadAddons(slug: string, serviceId: number): Promise<BookingAddon[]> {
  const addons = await bodyOf(apiClient.get<BookingAddon[]>(publicPath(slug, 'service', serviceId, 'addons')))
  // An answer that is no list counts as no add-ons.
  return Array.isArray(addons) ? addons.map((addon) => ({ ...addon, images: addon.images?.map(withAddress) })) : []
}
