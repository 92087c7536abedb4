/** Null for a text that is no address. Phones of a few years ago lack `URL.parse`. */
export function parseUrl(text: string | null | undefined, base?: string): URL | null {
  try {
    return text ? new URL(text, base) : null
  } catch {
    return null
  }
}
