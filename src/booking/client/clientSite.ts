import { use, useEffect } from 'react'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { localStore } from '@/core/storage'
import { SiteSlugContext } from '@/public_site/shared/siteSlug'

export const normalizeSiteSlug = (slug: unknown): string => siteSlugOrNull(slug) ?? ''

/** Remembers the tenant in whose site the visitor acts; empty, and nothing written, for what cannot be a slug. */
export function storeSiteSlug(slug: unknown): string {
  const site = normalizeSiteSlug(slug)
  return site && localStore.set('site', site) ? site : ''
}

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

/** The tenant for whom a client's page acts, remembered for the pages that follow. */
export function useClientSlug(slugOverride?: string): string {
  const shown = use(SiteSlugContext)
  const slug = useTenantSlug(slugOverride || shown)
  useEffect(() => void storeSiteSlug(slug), [slug])
  return slug
}
