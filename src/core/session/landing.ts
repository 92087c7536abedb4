import { roleAudience } from './roles'
import { visitedSite } from './storedSession'

/** Adds query parameters to a path, leaving out those without a value. */
export function appendQueryParams(path: string, params: Record<string, unknown> = {}): string {
  const query = new URLSearchParams()
  for (const [name, value] of Object.entries(params))
    if (value !== null && value !== undefined && value !== '') query.set(name, String(value))
  const text = query.toString()
  const [, address = '', fragment = ''] = path.match(/^([^#]*)(.*)$/s) ?? []
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}${fragment}` : path
}

/** The client's home, on the tenant's site when one is known. */
export const clientHomePath = (site: string) => (site ? `/dashboard?site=${encodeURIComponent(site)}` : '/dashboard')

interface Landing {
  user?: { role?: unknown } | null
  searchParams?: URLSearchParams | string
}

/** Where a user who is already signed in goes from a sign-in page. */
export function postLoginPath({ user, searchParams = '' }: Landing): string {
  const audience = roleAudience(user?.role)
  if (audience === 'employee') return '/employee'
  return audience === 'client'
    ? clientHomePath(visitedSite(new URLSearchParams(searchParams).get('site')))
    : '/manager/dashboard'
}

/** A redirect target from the address, when it stays on this site; else nothing. */
export function safeNextPath(next: string | null | undefined): string {
  if (!next || !/^\/(?![/\\])/.test(next)) return ''
  try {
    return new URL(next, window.location.origin).origin === window.location.origin ? next : ''
  } catch {
    return ''
  }
}
