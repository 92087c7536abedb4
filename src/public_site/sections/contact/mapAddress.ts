import { safeFrameUrl } from '@/core/safety/frames'

/**
 * The address of another site's map, perhaps still in the code that map services give to be embedded. A mere text, such as
 * a street, would show this site inside itself.
 */
export function mapAddress(stored: unknown): string | null {
  const [, address = String(stored)] = String(stored).match(/<iframe\s[^>]*?\bsrc="([^"]+)"/i) ?? []
  return /^\s*(https:)?\/\//i.test(address) ? safeFrameUrl(address.replaceAll('&amp;', '&')) : null
}
