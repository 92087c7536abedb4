import { absoluteMediaUrl } from '@/core/http/endpoints/mediaItem'
import { buildSettings } from '@/core/settings'

const defaultImageCdnParams = { auto: 'format,compress', fit: 'crop' }

type CdnParams = Record<string, string | number | (string | number)[] | null | undefined>

function absoluteAddress(text: string): string {
  if (/^(https?:)?\/\//i.test(text)) return text
  return text.startsWith('/') ? absoluteMediaUrl(text) : `${buildSettings.imageCdnUrl.replace(/\/+$/, '')}/${text}`
}

/** The address of a picture in the size and crop that the page shows. The picture may be an address, a path or a key. */
export function buildImageCdnUrl(picture: unknown, params: CdnParams = {}): string {
  const text = typeof picture === 'string' ? picture.trim() : ''
  if (!text) return ''
  try {
    const url = new URL(absoluteAddress(text), window.location.href)
    for (const [name, value] of Object.entries({ ...defaultImageCdnParams, ...params }))
      if (value !== null && value !== undefined && value !== '') url.searchParams.set(name, String(value))
    return url.href
  } catch {
    return text
  }
}
