import { siteSlugOrNull } from '../hosts/paths'
import { localStore, sessionStore } from '../storage'

export interface NewSession {
  token: string
  role: string
  timezone?: string
  /** The tenant site that the user signs in for. */
  site?: string
}

/** Where the employee workspace keeps the user's access flags between visits. */
export const WORKSPACE_ACCESS_KEY = 'recruiterTabsAccess'

/** The session token of the tenants' side; empty when nobody is signed in. */
export const sessionToken = (): string => localStore.get('token') ?? ''

/** The token of a client's requests: the session's, else the one that a sign-in at the checkout has left. */
export const clientToken = (): string => sessionToken() || (localStore.get('clientToken') ?? '')

export const storeClientToken = (token: string) => localStore.set('clientToken', token)

/**
 * Keeps a new session in place of any earlier one. False when the browser does not let the site store it: the user is
 * then not signed in.
 */
export function storeSession({ token, role, timezone, site }: NewSession): boolean {
  // What a guest has typed into a checkout stays theirs when they sign in.
  if (localStore.get('token')) forgetToken()
  // It may be another account, of another company.
  localStore.remove('clientToken', 'company_id', WORKSPACE_ACCESS_KEY)
  if (!localStore.set('token', token) || !localStore.set('role', role)) {
    localStore.remove('token', 'role')
    return false
  }
  if (timezone) localStore.set('timezone', timezone)
  if (site) localStore.set('site', site)
  return true
}

/** Forgets a session together with what its owner has typed into a checkout. */
export function forgetToken() {
  localStore.remove('token', 'clientToken', 'checkout_product_delivery_prefill', WORKSPACE_ACCESS_KEY)
  sessionStore.remove('checkout_draft')
}

/** Forgets who is signed in. `company_id`, `timezone` and `site` outlive a sign-out. */
export function clearSession() {
  forgetToken()
  localStore.remove('role')
}

/** The tenant site that a visitor comes from: the first usable one named, else the one remembered. */
export const visitedSite = (...named: unknown[]): string =>
  [...named, localStore.get('site')].map(siteSlugOrNull).find(Boolean) ?? ''
