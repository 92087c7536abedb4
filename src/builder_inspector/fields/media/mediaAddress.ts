import { absoluteMediaUrl } from '@/core/http/endpoints/mediaItem'
import { safeMediaUrl } from '@/core/safety/links'
import { buildImageCdnUrl } from '@/public_site/shared/sectionValues'

const hasScheme = (text: string) => /^[a-z][a-z\d+.-]*:/i.test(text)

/** A typed address as it is stored: a path lies on the page's own origin, one of the media library on the back end's. */
export function absoluteMediaAddress(typed: string): string {
  const text = typed.trim()
  return !text || hasScheme(text) ? text : absoluteMediaUrl(text.replace(/^\/*/, '/'))
}

/** Where a stored picture is loaded from; a bare key names a file of the picture service. Empty when it may not be. */
export const storedMediaSource = (stored: string): string =>
  safeMediaUrl(hasScheme(stored) || stored.startsWith('/') ? stored : buildImageCdnUrl(stored))
