import { withScheme } from '@/core/safety/links'
import { parseJsonArray } from '../kit/lists'

interface PageSummary {
  slug?: string | null
}

const OWN_PATHS = /^\/(services|book|tip|products\/\d+)(?=[/?#]|$)/
const REVIEWS = /^\/(reviews(\/|$)|review$)/

/** Another website's name, an e-mail address or a telephone number typed without a scheme is no page of this site. */
export const readWebsite = (link: string, pages: readonly PageSummary[]) =>
  pages.some(({ slug }) => slug === link) ? link : withScheme(link)

/** Where a link that was written in the website builder leads on the tenant's public site. */
export function resolvePublicHref<T>(siteSlug: string, link: T, pages: readonly PageSummary[] = []): T | string {
  if (typeof link !== 'string' || !link || /^(https?:\/\/|\/\/|mailto:|tel:|#)/i.test(link)) return link
  const website = readWebsite(link.trim(), pages)
  if (/^(https|mailto|tel):/.test(website)) return website
  const slug = siteSlug.trim()
  const base = slug && `/${encodeURIComponent(slug)}`
  // A query of the link's own goes on behind the page's name.
  const page = (name: string) => `${base || '/'}?page=${name.replace('?', '&')}`
  const path = `${link.startsWith('/') ? '' : '/'}${link}`.replace(/\/+$/, '')

  if (path.startsWith('/?page=')) {
    const name = path.slice('/?page='.length)
    if (!name || name.toLowerCase() === 'home') return base || '/'
    return page(slug && name.toLowerCase() === 'services' ? 'services-classic' : name)
  }
  if (REVIEWS.test(path)) return slug ? page('reviews') : '/reviews'
  if (OWN_PATHS.test(path)) return `${base}${path}`

  const name = path.slice(1)
  const isHome = !name || (name.toLowerCase() === 'home' && pages.some((known) => known.slug === name))
  return !slug && isHome ? '/' : page(name)
}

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
