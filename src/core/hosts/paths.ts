import { decodeText } from '../decodeText'

/** The platform's marketing site: whole paths, compared as they stand. */
export const MARKETING_PATHS: ReadonlySet<string> = new Set([
  '/',
  '/features',
  '/platform',
  '/pricing',
  '/website-builder',
  '/workforce',
  '/booking',
  '/booking/salon',
  '/booking/spa',
  '/booking/tutor',
  '/booking/doctor',
  '/marketing',
  '/marketing/email-campaigns',
  '/marketing/analytics-dashboard',
  '/marketing/clients-360',
  '/zapier',
  '/payroll',
  '/payroll/canada',
  '/payroll/usa',
  '/payroll/tools/roe',
  '/payroll/tools/t4',
  '/payroll/tools/w2',
  '/payslips',
  '/compare/adp',
  '/compare/gusto',
  '/about',
  '/contact',
  '/account-deletion',
  '/demo',
  '/faq',
  '/docs',
  '/help/domains',
  '/blog',
  '/blog/category/automation',
  '/blog/category/payroll',
  '/status',
  '/terms',
  '/privacy',
  '/cookie',
  '/acceptable-use',
  '/data-processing',
  '/security',
  '/user-agreement',
  '/legal/support-access-consent',
  '/industries',
])

const words = (list: string) => new Set(list.split(' ')) as ReadonlySet<string>

/** First path segments that are the application's own and never a tenant. */
export const RESERVED_SLUGS = words(
  'about acceptable-use admin sales analytics apply book-slot calendar cancel-booking client contact faq cookie ' +
    'dashboard data-processing forgot-password login manage manager booking payroll payslips pricing website-builder ' +
    'privacy recruiter recruiter-stats register upgrade reset-password security settings employee terms',
)

/** Further route words that a stored or linked value may hold by mistake. */
const nonTenantSlugWords = words('book checkout public api manager employee client settings')

/** The value as a tenant's slug, or null when it cannot be one. */
export function siteSlugOrNull(value: unknown): string | null {
  const slug = typeof value === 'string' ? value.trim() : ''
  const word = slug.toLowerCase()
  if (!slug || slug === '.' || slug === '..' || /[/?#]/.test(slug)) return null
  return RESERVED_SLUGS.has(word) || nonTenantSlugWords.has(word) ? null : slug
}

/** The first path segment in lower case, unless the path belongs to the marketing site. */
export function firstSegmentSlug(pathname: string): string {
  if (MARKETING_PATHS.has(pathname)) return ''
  return decodeText(pathname.split('/').find(Boolean) ?? '').toLowerCase()
}
