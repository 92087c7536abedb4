import { isNativeShell } from '../platform/nativeShell'
import { appendQueryParams } from './landing'
import type { PageSession } from './pageSession'

/** Tells the sign-in page that another tab waits for it. */
const MARK = 'returns'

/**
 * A link to the sign-in page, which closes its tab again when somebody has signed in: the page keeps what was typed into it.
 * The native shell has no tabs; there the user comes back to the same address.
 */
export function signInTabLink({ signInPath }: PageSession, site?: string) {
  const { pathname, search, hash } = window.location
  const next = pathname + search + hash
  return isNativeShell()
    ? { href: appendQueryParams(signInPath, { site, next }) }
    : { href: appendQueryParams(signInPath, { site, next, [MARK]: 1 }), target: '_blank', rel: 'opener' }
}

/** Whether this is the tab in which somebody signs in again for others. */
export const isSignInTab = () => Boolean(window.opener) && new URLSearchParams(window.location.search).has(MARK)

/** False when no tab waits for this one, and somebody who has signed in goes on here. */
export function closeSignInTab(): boolean {
  if (!isSignInTab()) return false
  window.close()
  return window.closed
}
