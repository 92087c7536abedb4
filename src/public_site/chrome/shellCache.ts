import { classifyHost } from '@/core/hosts/hosts'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { sessionStore } from '@/core/storage'
import type { PublicSiteShell } from '../shared/siteRecords'

const LIFETIME_MS = 300_000
const keyOf = (slug: string) => `public_shell:${slug}`

/** The site's shell from an earlier page of this tab, while it is fresh. */
export function cachedShell(slug: string): PublicSiteShell | null {
  const entry = slug ? sessionStore.getJson<{ savedAt?: number; data?: PublicSiteShell }>(keyOf(slug)) : null
  const isFresh = Date.now() - Number(entry?.savedAt) <= LIFETIME_MS
  return isFresh && entry?.data && typeof entry.data === 'object' ? entry.data : null
}

/** The shell of the tenant whose domain this is, else of the slug's. */
export async function fetchShell(slug: string): Promise<PublicSiteShell | null> {
  const bySlug = () => publicSiteApi.getWebsiteShell<PublicSiteShell | null>(slug)
  if (classifyHost() !== 'custom') return bySlug()
  return publicSiteApi.getWebsiteShellByHost<PublicSiteShell | null>().catch(bySlug)
}

export async function loadShell(slug: string): Promise<PublicSiteShell | null> {
  const data = await fetchShell(slug)
  sessionStore.set(keyOf(slug), JSON.stringify({ savedAt: Date.now(), data }))
  return data
}
