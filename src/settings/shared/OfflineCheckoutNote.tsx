import Link from '@mui/material/Link'
import { useQuery } from '@tanstack/react-query'
import { Link as RouterLink } from 'react-router'
import { checkoutModeOf } from '../checkout/checkoutSettings'
import { settingsTabPath } from '../hub/settingsPlaces'
import { companyProfileQuery } from './companyProfile'

/** Goes on after "ready to accept payments", which is half the truth while the checkout asks nobody to pay. */
export function OfflineCheckoutNote() {
  const { data: profile } = useQuery(companyProfileQuery)
  if (!profile || checkoutModeOf(profile) !== 'offline') return null
  return (
    <>
      {' Clients are not asked to pay yet: '}
      <Link component={RouterLink} to={settingsTabPath('checkout')} color="inherit">
        choose how they pay at checkout
      </Link>
      .
    </>
  )
}
