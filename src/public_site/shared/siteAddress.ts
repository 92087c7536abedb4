import { classifyHost } from '@/core/hosts/hosts'

/** Where a tenant's site lies: under its slug on the platform's hosts, at the root of its own domain. */
export interface SiteAddress {
  siteSlug: string
  isCustomDomain: boolean
  /** The slug as far as it stands in paths; empty on a custom domain. */
  pathSlug: string
  basePath: string
  homeHref: string
}

export function siteAddress(slug: string | null | undefined, host = classifyHost()): SiteAddress {
  const siteSlug = slug?.trim() ?? ''
  const isCustomDomain = host === 'custom'
  const pathSlug = isCustomDomain ? '' : siteSlug
  const basePath = pathSlug && `/${encodeURIComponent(pathSlug)}`
  return { siteSlug, isCustomDomain, pathSlug, basePath, homeHref: basePath || '/' }
}
