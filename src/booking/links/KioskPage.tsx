import Button from '@mui/material/Button'
import { type ComponentProps, useEffect } from 'react'
import { Link } from 'react-router'
import { browser } from '@/core/platform/browser'
import { putSessionAway } from '@/core/session/handedOver'
import { whenSeen } from '@/core/session/pageSession'
import { sessionToken } from '@/core/session/storedSession'
import { PlainPage } from './PlainPage'

/** A page for the client on the desk's device: whenever it comes into view, no staff are signed in behind it. */
export function KioskPage({ children, ...page }: ComponentProps<typeof PlainPage>) {
  useEffect(() => {
    putStaffAway()
    return whenSeen(putStaffAway)
  }, [])
  return (
    <PlainPage {...page}>
      {children}
      <Button variant="outlined" component={Link} to="/manager/booking-checkout">
        Return to manager
      </Button>
    </PlainPage>
  )
}

/**
 * Whoever has the device next may be the client, also when staff have gone back to the desk in the meantime. A browser that
 * opens yesterday's tabs again loads this one behind the staff's own.
 */
function putStaffAway() {
  if (document.hidden || !sessionToken()) return
  putSessionAway(window.location.pathname + window.location.search)
  browser.reload()
}
