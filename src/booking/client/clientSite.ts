import { use } from 'react'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { useExistingSite } from '@/public_site/shared/knownSite'
import { SiteSlugContext } from '@/public_site/shared/siteSlug'

const normalizeSiteSlug = (slug: unknown): string => siteSlugOrNull(slug) ?? ''

/** The query by which the client's requests name the tenant. */
export function siteSlugParams(slug: unknown): { slug?: string } {
  const site = normalizeSiteSlug(slug)
  return site ? { slug: site } : {}
}

/** The sign-in page of the tenant, and the page to come back to. */
export function clientLoginLink(slug: unknown, next = ''): string {
  const site = normalizeSiteSlug(slug)
  const query = new URLSearchParams({ ...(site && { site }), ...(next && { next }) })
  return query.size ? `/login?${String(query).replaceAll('+', '%20')}` : '/login'
}

/** The tenant for whom a client's page acts; empty when nobody knows it, or when its site no longer exists. */
export function useClientSlug(slugOverride?: string): string {
  const shown = use(SiteSlugContext)
  return useExistingSite(useTenantSlug(slugOverride || shown))
}
