import { useQuery } from '@tanstack/react-query'
import { apiBaseUrl, apiClient } from '@/core/http/apiClient'
import { isRecord } from '@/core/isRecord'
import { sessionStore } from '@/core/storage'
import { useSiteSlug } from '../shared/siteSlug'
import { stableStringify } from './stableStringify'

interface DataSource {
  /** A path of the back end; `{{slug}}` stands for the site being shown. */
  url?: string
  params?: Record<string, unknown>
  /** The member of the answer that holds the data. */
  pick?: string
  noCompanyHeader?: boolean
}

const LIFETIME_MS = 60_000

interface CacheEntry {
  ts: number
  payload: unknown
}

/** A stored data source is an object or its JSON text. */
function readDataSource(stored: unknown): DataSource {
  try {
    const read: unknown = typeof stored === 'string' ? JSON.parse(stored) : stored
    return isRecord(read) ? read : {}
  } catch {
    return {}
  }
}

/** The request goes out with the visitor's session, so it may go nowhere but to the back end. */
function isOwnBackEnd(url: string): boolean {
  try {
    const base = new URL(apiBaseUrl, window.location.href)
    return new URL(url, base).origin === base.origin
  } catch {
    return false
  }
}

async function load(url: string, { params, pick, noCompanyHeader }: DataSource, cacheKey: string) {
  const cached = sessionStore.getJson<CacheEntry>(cacheKey)
  if (cached && Date.now() - cached.ts < LIFETIME_MS) return cached.payload
  if (!isOwnBackEnd(url)) throw new Error('A section can only show data of this site.')
  const { data } = await apiClient.get<Record<string, unknown> | null>(url, {
    params,
    noCompanyHeader: Boolean(noCompanyHeader),
  })
  const payload: unknown = (pick ? data?.[pick] : data) ?? null
  sessionStore.set(cacheKey, JSON.stringify({ ts: Date.now(), payload } satisfies CacheEntry))
  return payload
}

/** Loads what a section shows from the back end. For a minute the same question is answered from the tab's memory. */
export function useDataSource(stored: unknown) {
  const slug = useSiteSlug()
  const source = readDataSource(stored)
  const template = typeof source.url === 'string' ? source.url.trim() : ''
  const url = slug ? template.replaceAll('{{slug}}', encodeURIComponent(slug)) : template
  const cacheKey = `ds:${url}:${stableStringify(source.params)}:${source.pick ?? ''}`

  const { data, error, isFetching, refetch } = useQuery({
    queryKey: [cacheKey, Boolean(source.noCompanyHeader)],
    queryFn: () => load(url, source, cacheKey),
    enabled: Boolean(url),
  })
  return {
    data: error ? null : (data ?? null),
    loading: isFetching,
    error,
    reload: () => void refetch(),
  }
}
