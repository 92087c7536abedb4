import { browser } from '@/core/platform/browser'
import { closeSignInTab } from '@/core/session/signInTab'
import { storeSession } from '@/core/session/storedSession'

/** Keeps a client's new session and opens a page with it; false when the browser does not let the site store it. */
export function startClientSession(token: string, site: string, nextPage: string): boolean {
  const isKept = storeSession({ token, role: 'client', site })
  if (isKept && !closeSignInTab()) browser.open(nextPage)
  return isKept
}

export const SESSION_NOT_KEPT =
  'Your browser does not let this site store data, so you cannot stay signed in. Allow it, then try again.'
