import { parseJsonArray } from '../kit/lists'

const isLinkName = (name: string) => /^(href|linkedin|website)$|link$/i.test(name)

/** A copy of a section's settings in which every link, at any depth, is what the mapping makes of it. */
export function rewriteLinksDeep<T>(settings: T, mapLink: (link: string) => unknown): T {
  if (Array.isArray(settings)) return settings.map((entry) => rewriteLinksDeep(entry, mapLink)) as T
  if (!settings || typeof settings !== 'object') return settings
  const members = Object.entries(settings).map(([name, value]) => {
    if (typeof value !== 'string') return [name, rewriteLinksDeep(value, mapLink)]
    return [name, isLinkName(name) ? mapLink(value) : rewriteText(value, mapLink)]
  })
  return Object.fromEntries(members) as T
}

/** A link in running text that names a page of the site: the browser would look for it beside the site, not in it. */
const PAGE_LINK =
  /(<a\b[^>]*\shref=")(\/(?:\?page=[^"&]*)?|\/?[^"/?#:&{%]+(?:\/|[?#][^"&]*)?|\/(?:services|products)\/\d+)(?=")/gi

/** Lists may be stored as their JSON text, and stay that. */
function rewriteText(text: string, mapLink: (link: string) => unknown): string {
  const list = text.startsWith('[') ? parseJsonArray(text) : []
  if (list.length) return JSON.stringify(rewriteLinksDeep(list, mapLink))
  return text.replace(PAGE_LINK, (_, before: string, link: string) => before + mapLink(link))
}
