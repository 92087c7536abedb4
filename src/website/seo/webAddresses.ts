import { apiBaseUrl } from '@/core/http/apiClient'
import { absoluteMediaUrl, isMediaPath } from '@/core/http/endpoints/mediaItem'
import { parseUrl } from '@/core/parseUrl'

export const httpUrlOrEmpty = (text: string) => (/^https?:\/\//i.test(text) ? text : '')

export const ensureHttpsScheme = (text: string) => text && (httpUrlOrEmpty(text) || `https://${text}`)

const fromHere = (address: string) => new URL(address, window.location.href)

/** Crawlers know nothing of the back end, so a path of its media library is spelled out. */
export const imageAddress = (text: string) => (isMediaPath(text) ? fromHere(absoluteMediaUrl(text)).href : text)

/** The back end's own files pass too: on a developer's machine it has no certificate. */
export function isHttpsUrl(text: string): boolean {
  const address = imageAddress(text)
  return /^https:\/\//i.test(address) || parseUrl(httpUrlOrEmpty(address))?.origin === fromHere(apiBaseUrl).origin
}

export const isInsecureImage = (text: string) => text !== '' && !isHttpsUrl(text)
