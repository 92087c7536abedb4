import { useEffect } from 'react'
import { browser } from '@/core/platform/browser'
import { putSessionAway } from '@/core/session/handedOver'
import { whenSeen } from '@/core/session/pageSession'
import { sessionToken } from '@/core/session/storedSession'

/**
 * Whoever has the device next may be the client, also when staff have gone back to the desk in the meantime. A browser that
 * opens yesterday's tabs again loads this one behind the staff's own.
 */
function putStaffAway() {
  if (document.hidden || !sessionToken()) return
  putSessionAway(window.location.pathname + window.location.search)
  browser.reload()
}

/** Whenever the page comes into view, no staff are signed in behind it. */
export function useStaffPutAway() {
  useEffect(() => {
    putStaffAway()
    return whenSeen(putStaffAway)
  }, [])
}
