import { apiBaseUrl } from '../apiClient'
import type { CompanyId } from '../requestParts'

interface MediaVariant {
  url?: string
  href?: string
}

export interface MediaItem {
  id?: number | string
  stored_name?: string
  /** The storage path; its last part is the stored name. */
  key?: string
  url?: string
  url_public?: string
  variants?: MediaVariant[]
  variant_urls?: MediaVariant[]
  [field: string]: unknown
}

const MEDIA_PATH = '/api/website/media/'

/** A file of a company's media library, which the back end serves. */
export const isMediaPath = (url: string) => url.startsWith(MEDIA_PATH)

/** The media library lies on the back end; any other root path belongs to the page's own host. */
export function absoluteMediaUrl(url: string): string {
  if (!url.startsWith('/') || url.startsWith('//')) return url
  return `${isMediaPath(url) ? apiBaseUrl.replace(/\/$/, '') : window.location.origin}${url}`
}

/** Where a file of the company's media library is served. */
export function mediaFileUrl(companyId: CompanyId, name?: string | null): string {
  if (!name || /^(https?:\/)?\//i.test(name)) return absoluteMediaUrl(name ?? '')
  const file = name.split('/').map(encodeURIComponent).join('/')
  return absoluteMediaUrl(`${MEDIA_PATH}file/${companyId || 'company'}/${file}`)
}

/** The item with its stored name and an absolute address, wherever the back end put them. */
export function normalizeMediaItem(item: MediaItem | null | undefined, companyId?: CompanyId) {
  if (!item) return null
  const storedName = item.stored_name || item.key?.split('/').pop()
  const variants = [item.variants, item.variant_urls].flatMap((list) => (Array.isArray(list) ? list : []))
  const url =
    item.url ||
    item.url_public ||
    variants.find((variant) => variant?.url)?.url ||
    variants.find((variant) => variant?.href)?.href
  return { ...item, stored_name: storedName, url: url ? absoluteMediaUrl(url) : mediaFileUrl(companyId, storedName) }
}
