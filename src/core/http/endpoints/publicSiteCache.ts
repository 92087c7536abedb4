import { localStore } from '../../storage'

const LIFETIME_MS = 300_000
const VERSIONS_KEY = 'korv_public_site_version'

interface CacheEntry {
  expires: number
  answer: Promise<unknown>
}

/** Answers of the public reads that every page of a tenant's site repeats; a key is "kind:site:details". */
export const publicSiteCache = new Map<string, CacheEntry>()

export const normalizeSlug = (slug: unknown) =>
  String(slug ?? '')
    .trim()
    .toLowerCase()

/** The remembered answer, or the one under way, or a new one. A failure is forgotten before the caller learns of it. */
export function readOnce<T>(key: string, request: () => Promise<T>): Promise<T> {
  const known = publicSiteCache.get(key)
  if (known && Date.now() <= known.expires) return known.answer as Promise<T>
  const answer = request().catch((error) => {
    if (publicSiteCache.get(key) === entry) publicSiteCache.delete(key)
    throw error
  })
  const entry: CacheEntry = { expires: Date.now() + LIFETIME_MS, answer }
  publicSiteCache.set(key, entry)
  return answer
}

/** Forgets what was read of one site, or of all when none is named. */
export function forgetPublicSite(slug?: string | null) {
  const site = encodeURIComponent(normalizeSlug(slug))
  for (const key of publicSiteCache.keys()) if (!site || key.split(':')[1] === site) publicSiteCache.delete(key)
}

function storedVersions(): Map<string, unknown> {
  return new Map(Object.entries(localStore.getJson<Record<string, unknown>>(VERSIONS_KEY) ?? {}))
}

/** When the site was last published, as far as this browser knows; part of every cached read, so that all tabs notice. */
export function publicSiteVersion(slug: string): string | undefined {
  const version = storedVersions().get(normalizeSlug(slug))
  return version ? String(version) : undefined
}

export function setPublicSiteVersion(slug: string | null | undefined, version?: unknown) {
  const site = normalizeSlug(slug)
  if (!site) return
  const versions = storedVersions()
  if (version) versions.set(site, String(version))
  else versions.delete(site)
  localStore.set(VERSIONS_KEY, JSON.stringify(Object.fromEntries(versions)))
}
