import { siteSlugOrNull } from '../hosts/paths'
import { localStore, sessionStore } from '../storage'
import { forgetTyped } from '../tabMap'
import { PageSession } from './pageSession'

interface NewSession {
  token: string
  role: string
  timezone?: string
  /** The tenant site that the user signs in for. */
  site?: string
}

/** Where the employee workspace keeps the user's access flags between visits. */
export const WORKSPACE_ACCESS_KEY = 'recruiterTabsAccess'

/** The code of a device that is handed to clients goes with the session for which it was chosen. */
export const DEVICE_CODE_KEY = 'device_code'

/** How the keys of stored payroll templates begin. */
export const PAYROLL_TEMPLATES = 'payroll-template-'

export const tenantSession = new PageSession('token', '/login')

/** The session token of the tenants' side; empty when nobody is signed in. */
export const sessionToken = tenantSession.get

/** The token of a client's requests: the session's, else the one that a sign-in at the checkout has left. */
export const clientToken = (): string => sessionToken() || (localStore.get('clientToken') ?? '')

export const storeClientToken = (token: string) => localStore.set('clientToken', token)

/**
 * Keeps a new session in place of any earlier one. False when the browser does not let the site store it: the user is
 * then not signed in.
 */
export function storeSession({ token, role, timezone, site }: NewSession): boolean {
  // What a guest has typed into a checkout stays theirs when they sign in.
  if (sessionToken()) forgetBelongings()
  // It may be another account, of another company.
  localStore.remove('clientToken', 'company_id', WORKSPACE_ACCESS_KEY, DEVICE_CODE_KEY)
  if (!tenantSession.set(token) || !localStore.set('role', role)) {
    localStore.remove('token', 'role')
    return false
  }
  if (timezone) localStore.set('timezone', timezone)
  if (site) localStore.set('site', site)
  return true
}

/** What the browser keeps for whoever is signed in, beside the session itself. */
function forgetBelongings() {
  localStore.remove('checkout_product_delivery_prefill', WORKSPACE_ACCESS_KEY)
  localStore.removeAll(PAYROLL_TEMPLATES)
  sessionStore.remove('checkout_draft')
}

/** Forgets a session together with its owner's belongings. The page must be left: it still shows what was theirs. */
export function forgetToken() {
  localStore.remove('clientToken', DEVICE_CODE_KEY)
  forgetBelongings()
  forgetTyped()
  sessionStore.remove('booking_cart')
  sessionStore.removeAll('checkout_')
  tenantSession.end()
}

/** Forgets who is signed in, as `forgetToken` does. `company_id`, `timezone` and `site` outlive a sign-out. */
export function clearSession() {
  forgetToken()
  localStore.remove('role')
}

/** The same for a page that shows nothing of the session, and stays, as the basket does. */
export function goOnAsGuest() {
  localStore.remove('clientToken', 'role', DEVICE_CODE_KEY)
  forgetBelongings()
  forgetTyped()
  tenantSession.remove()
}

/** The tenant site that a visitor comes from: the first usable one named, else the one remembered. */
export const visitedSite = (...named: unknown[]): string =>
  [...named, localStore.get('site')].map(siteSlugOrNull).find(Boolean) ?? ''

/** Only for a site that has loaded. */
export function rememberSite(slug: string) {
  if (siteSlugOrNull(slug)) localStore.set('site', slug)
}

export function forgetSite(slug: string) {
  if (localStore.get('site') === slug) localStore.remove('site')
}
