import { matchPath } from 'react-router'
import type { HostKind } from '@/core/hosts/hosts'
import { firstSegmentSlug, RESERVED_SLUGS, siteSlugOrNull } from '@/core/hosts/paths'
import { marketingRoutes } from './routes/marketing'
import { adminRoutes, salesRoutes } from './routes/platformStaff'

const STANDALONE_PAGES = [
  '/apply/:token',
  '/public/:companySlug/jobs',
  '/public/:companySlug/jobs/:jobSlug',
  '/candidate/*',
  '/document-request/:token',
  '/:slug/meet/:token',
  '/kiosk/*',
  '/login',
  '/register',
  '/reset-password',
  '/reset-password/*',
]

const CANDIDATE_PAGES = ['/candidate/*', '/document-request/:token']
const PRODUCT_SITE_PAGES = marketingRoutes.map(({ path }) => path)

const matchesAny = (patterns: string[], pathname: string) => patterns.some((pattern) => matchPath(pattern, pathname))

export const isProductSitePage = (pathname: string) => matchesAny(PRODUCT_SITE_PAGES, pathname)
const isStandalonePage = (pathname: string) => matchesAny(STANDALONE_PAGES, pathname)

/** The tenant that a page belongs to; empty on the platform's own pages. */
export function pageTenantSlug(pathname: string, host: HostKind, domainSlug: string): string {
  if (host === 'custom') return domainSlug
  if (matchesAny([...PRODUCT_SITE_PAGES, ...CANDIDATE_PAGES], pathname)) return ''
  const slug = firstSegmentSlug(pathname)
  return RESERVED_SLUGS.has(slug) ? '' : slug
}

interface Page {
  host: HostKind
  pathname: string
  search?: string
  tenantSlug: string
  isEmbed: boolean
  isNative: boolean
}

/** The client's portal stands in the site of the tenant that its address names. */
const isInTenantSite = (pathname: string, search?: string) =>
  pathname === '/dashboard' && Boolean(siteSlugOrNull(new URLSearchParams(search).get('site')))

const BESIDE_THE_CONSOLES = [
  '/admin/CompanyProfile',
  ...[...adminRoutes, ...salesRoutes].filter(({ children }) => !children).map(({ path }) => path),
]

/** The admin console and the reps' portal have a top bar of their own, with their own "Logout". */
const isInConsole = (pathname: string) =>
  matchesAny(['/admin/*', '/sales/*'], pathname) && !matchesAny(BESIDE_THE_CONSOLES, pathname)

/** Whether the platform's header and footer frame the page. The platform's home page brings its own. */
export const showsSiteChrome = ({ host, pathname, search, tenantSlug, isEmbed, isNative }: Page) =>
  !isEmbed &&
  !isNative &&
  !tenantSlug &&
  (pathname !== '/' || host === 'custom') &&
  !isStandalonePage(pathname) &&
  !isInConsole(pathname) &&
  !isInTenantSite(pathname, search)
