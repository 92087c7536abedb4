/*
 * Turns a declared read into the path and headers of a request. Placeholders in the path and its
 * query are filled from computed values first, then from the route's parameters or the page's own
 * query. The session comes from local storage, and a read that lacks a name or a needed session is
 * given up.
 */
import { addDays, todayIn } from '@/core/dates/formatDate'
import { publicSiteVersion } from '@/core/http/endpoints/publicSiteCache'
import { localStore } from '@/core/storage'
import type { FirstRead } from '../routes/firstReads'

type Names = Record<string, string | undefined>

const knownValues: Record<string, (names: Names) => string | undefined> = {
  /** Empty until this browser has seen the tenant's site. */
  siteVersion: ({ slug, site }) => publicSiteVersion(slug ?? site ?? '') ?? '',
  weekAgo: () => addDays(todayIn(), -7),
  weekAhead: () => addDays(todayIn(), 7),
}

/** A read as the HTTP client will make it for the screen; undefined when the address or the session for it is missing. */
export function firstRequest({ path, asVisitor }: FirstRead, inPath: Names, kind: 'platform' | 'tenant') {
  // Route parameters are spread last, so they win over query parameters of the same name.
  const names: Names = { ...Object.fromEntries(new URLSearchParams(window.location.search)), ...inPath }
  let isComplete = true
  // Also records in isComplete whether a name was missing, so that flag means something only after
  // address and query have both been filled.
  const fill = (text: string) =>
    text.replace(/:(\w+)/g, (_, name) => {
      const value = knownValues[name] ? knownValues[name](names) : names[name]
      isComplete &&= value !== undefined
      return value ?? ''
    })
  const [address = '', query] = path.split('?')
  // Parameters that end up empty are dropped: an unknown siteVersion is an empty string, which
  // leaves the read complete but without that parameter.
  const known = [...new URLSearchParams(query)].map(([name, value]) => [name, fill(value)]).filter(([, value]) => value)
  // Empty search parameters turn into an empty string and are filtered out, so no lone question
  // mark remains.
  const filled = [fill(address), new URLSearchParams(known)].filter(String).join('?')

  const isPublic = address.includes('/public/')
  const token = !asVisitor && localStore.get('token')
  const companyId = !isPublic && localStore.get('company_id')
  // A public path needs no session; any other needs both token and company, so a visitor's read of
  // it is never made.
  if (!isComplete || !(isPublic || (token && companyId))) return undefined
  return {
    path: filled,
    headers: {
      Accept: 'application/json, text/plain, */*',
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(companyId && { 'X-Company-Id': companyId }),
      ...(kind === 'tenant' && { 'X-Public-Host': window.location.hostname }),
    },
  }
}
