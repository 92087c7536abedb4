import { useSyncExternalStore } from 'react'
import { browser } from '@/core/platform/browser'
import { clearSession, sessionToken } from '@/core/session/storedSession'

const CHECK_EVERY_MS = 800

/** Another tab, a dialog of the page or a refused request may change the session, and none of them says so. */
function watch(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_EVERY_MS)
  return () => clearInterval(timer)
}

export const useIsSignedIn = () => useSyncExternalStore(watch, () => Boolean(sessionToken()))

/** Ends the session and stays on the tenant's site. The page loads anew, so that nothing private is left in it. */
export function signOutTo(href: string) {
  clearSession()
  browser.open(href)
}
