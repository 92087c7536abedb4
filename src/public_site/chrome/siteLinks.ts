import { safeHref, withScheme } from '@/core/safety/links'
import type { SiteAddress } from '../shared/siteAddress'
import type { SitePage } from '../shared/siteRecords'
import { hasPage } from '../site/pageSelection'

/** Whether a link leaves the site. */
const isExternalHref = (href: string): boolean => /^(https?:|mailto:|tel:|\/\/)/i.test(href)

/** A link to another website opens beside the page; one for the mail or telephone program must not leave an empty tab. */
export const opensNewTab = (href: string): boolean => /^(https?:)?\/\//i.test(href)

const ofSite = (path: string, { siteSlug }: SiteAddress) => `${path}?site=${encodeURIComponent(siteSlug)}`

export const loginHref = (address: SiteAddress) => ofSite('/login', address)

/** The client's own pages: part of the site on its own domain, of the application elsewhere. */
export const portalHref = (address: SiteAddress) =>
  address.isCustomDomain ? '/?page=my-bookings' : ofSite('/dashboard', address)

/** Paths of the site's own screens. */
const OWN_PATHS = /^\/(services|book|tip|products\/\d+)(?=[/?#]|$)/
const REVIEWS = /^\/(reviews(\/|$)|review$)/

/** A link without a slash in front is a page's name, unless it goes on as a path; its query and fragment stay its own. */
const bareLink = (text: string) =>
  /^[^?#]*\//.test(text) ? `/${text}` : `?page=${text.replace(/^[^?#]+/, (name) => encodeURIComponent(name))}`

/** Where a path or query leads that says nothing of the site on which it stands. */
function resolvePublicHref(link: string, { basePath, homeHref }: SiteAddress): string {
  const path = link.replace(/\/+$/, '')
  if (REVIEWS.test(path)) return basePath ? `${homeHref}?page=reviews` : '/reviews'
  if (OWN_PATHS.test(path)) return `${basePath}${path}`
  const name = path.replace(/^\/?(\?page=)?/, '')
  if (basePath && name.toLowerCase() === 'services') return `${homeHref}?page=services-classic`
  // A query of the link's own goes on behind the page's name.
  return `${homeHref}?page=${name.replace('?', '&')}`
}

/** Where a link leads that the site's owner typed: a page's slug, a path, a query or a whole address. */
export function resolveNavHref(link: unknown, address: SiteAddress, pages: SitePage[]): string {
  const typed = typeof link === 'string' ? link.trim() : ''
  // Another website's name, an e-mail address or a telephone number without a scheme is no page of this site.
  const text = pages.some(({ slug }) => slug === typed) ? typed : withScheme(typed)
  if (text.startsWith('#') || isExternalHref(text)) return safeHref(text)
  if (/^[a-z][a-z\d+.-]*:/i.test(text)) return '#'

  const name = text.toLowerCase().replace(/^\/?(\?page=)?|\/+$/g, '')
  if (!name || name === 'home') return address.homeHref
  if (name === 'login') return loginHref(address)
  if (name === 'dashboard') return ofSite('/dashboard', address)

  const [, slug, rest = ''] = text.match(/^\/([^/?#]+)(.*)$/) ?? []
  if (slug && slug.toLowerCase() === address.siteSlug.toLowerCase())
    return `${rest.startsWith('/') ? address.basePath : address.homeHref}${rest}`
  return resolvePublicHref(/^[?/]/.test(text) ? text : bareLink(text), address)
}

/** False for a link to a page that this site does not have, and in whose place it would show its home page. */
export function leadsToPage(href: string, pages: SitePage[]): boolean {
  const [, query] = href.split('#')[0]?.split('?') ?? []
  const page = isExternalHref(href) ? null : new URLSearchParams(query).get('page')
  return !page || hasPage(pages, page)
}

/** The name of the page that a link of the site leads to; nothing for a link that leaves it or stays on the page. */
export function pageOfHref(href: string, address: SiteAddress, nameOf: (key: string | null) => string): string | null {
  if (isExternalHref(href) || href.startsWith('#')) return null
  const { pathname, searchParams } = new URL(href, 'https://site.invalid')
  const [first = '', ...others] = pathname.split('/').filter(Boolean)
  const isBase = address.basePath && `/${first}`.toLowerCase() === address.basePath.toLowerCase()
  return nameOf((isBase ? others[0] : first) || searchParams.get('page'))
}
