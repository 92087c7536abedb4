import { normalizeHost, primaryHost } from '@/core/hosts/hosts'
import { apiBaseUrl } from '@/core/http/apiClient'
import { parseUrl } from '@/core/parseUrl'
import type { SeoSite } from './seoSite'
import { ensureHttpsScheme, httpUrlOrEmpty } from './webAddresses'

/** Each is null until somebody chooses, so that it follows a domain that is verified while the card is open. */
export interface CanonicalChoice {
  canonicalMode: 'slug' | 'custom' | null
  canonicalHost: string | null
}

/** Where search engines are told that the site is at home. Only a verified domain can be that. */
export function canonicalOf({ canonicalMode, canonicalHost }: CanonicalChoice, site: SeoSite) {
  if (!site.verifiedDomain || canonicalMode === 'slug')
    return { mode: 'slug', host: null, url: site.slugBaseUrl } as const
  const typed = canonicalHost?.trim() || site.verifiedDomain
  // Of a pasted address, `normalizeHost` alone would take the scheme for the host.
  const host = normalizeHost(typed.replace(/^https?:\/\/|\/+$/gi, ''))
  return { mode: 'custom', host, url: ensureHttpsScheme(typed) } as const
}

/** A path at the root of an address's host; empty when there is no such address. */
function atRootOf(base: string, path: string): string {
  const origin = parseUrl(base)?.origin
  return origin ? `${origin}${path}` : ''
}

/** The site's public address, and the pages that crawlers read there. */
export function seoLinks({ verifiedDomain, slugBaseUrl, slug, platformHost }: SeoSite) {
  const ownDomain = ensureHttpsScheme(verifiedDomain)
  const publicBase = ownDomain || slugBaseUrl
  const api = httpUrlOrEmpty(apiBaseUrl.trim().replace(/\/$/, ''))
  const previewBase = api || `https://${normalizeHost(platformHost || primaryHost)}`
  return {
    publicBase,
    sitemap: atRootOf(publicBase, '/sitemap.xml'),
    robots: atRootOf(publicBase, '/robots.txt'),
    hostPreview: atRootOf(ownDomain, '/__og'),
    slugPreview: slug && `${previewBase}/__og?slug=${encodeURIComponent(slug)}`,
  }
}
