import { safeFrameUrl } from '@/core/safety/frames'

const MAP_HOST = 'https://maps.google.com'

/**
 * The address of another site's map, perhaps still in the code that map services give to be embedded. A mere text, such as
 * a street, would show this site inside itself.
 */
export function mapAddress(stored: unknown): string | null {
  const [, address = String(stored)] = String(stored).match(/<iframe\s[^>]*?\bsrc="([^"]+)"/i) ?? []
  return /^\s*(https:)?\/\//i.test(address) ? safeFrameUrl(address.replaceAll('&amp;', '&')) : null
}

/** A map of a place that is known by its name or street alone. */
export const mapOfPlace = (place: unknown) =>
  place ? `${MAP_HOST}/maps?q=${encodeURIComponent(String(place))}&t=&z=15&ie=UTF8&iwloc=&output=embed` : null
