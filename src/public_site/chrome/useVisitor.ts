import { useSyncExternalStore } from 'react'
import { browser } from '@/core/platform/browser'
import { roleAudience } from '@/core/session/roles'
import { clearSession, sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import type { Visitor } from './siteMenu'

const CHECK_EVERY_MS = 800

/** Another tab, a dialog of the page or a refused request may change the session, and none of them says so. */
function watch(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_EVERY_MS)
  return () => clearInterval(timer)
}

const audience = () => (sessionToken() ? roleAudience(localStore.get('role')) || 'somebody' : '')

export function useVisitor(): Visitor {
  const role = useSyncExternalStore(watch, audience)
  return { isSignedIn: role !== '', isManager: role === 'manager' }
}

/** Ends the session and stays on the tenant's site. The page loads anew, so that nothing private is left in it. */
export function signOutTo(href: string) {
  clearSession()
  browser.open(href)
}
