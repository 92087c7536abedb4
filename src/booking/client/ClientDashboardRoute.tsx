/*
 * Chooses the frame for the client's portal. The slug comes from the override or else from the
 * address, and only a site found to exist brings its shell around the portal; otherwise the portal
 * stands in a plain container.
 */
import Container from '@mui/material/Container'
import { useSearchParams } from 'react-router'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { roleAudience } from '@/core/session/roles'
import { sessionToken } from '@/core/session/storedSession'
import type { PagePlace } from '@/core/ui/PagePlace'
import { siteShellQuery, useExistingSite } from '@/public_site/shared/knownSite'
import { PublicPageShell } from '@/public_site/shared/PublicPageShell'
import { clientBookingsQuery } from './bookings/useClientBookings'
import { ClientPortal } from './ClientPortal'
import { roleFromToken } from './clientRole'

/** The client's portal: in the site of the tenant that the address names, alone when it names none that exists. */
export function ClientDashboardRoute({ slugOverride }: { slugOverride?: string }) {
  const [query] = useSearchParams()
  const site = useExistingSite(slugOverride || siteSlugOrNull(query.get('site')) || '')
  if (!site)
    return (
      <Container component="main" maxWidth="lg">
        <ClientPortal />
      </Container>
    )
  return (
    <PublicPageShell slugOverride={site} activeKey="__mybookings" opensOffLine>
      <ClientPortal slugOverride={site} />
    </PublicPageShell>
  )
}

// Names the queries that the page will need first, from the address alone. A visitor whose token
// does not carry a client's role gets an empty list, so no bookings are asked for on their behalf.
ClientDashboardRoute.firstQueries = ({ search }: PagePlace) => {
  const site = siteSlugOrNull(search.get('site'))
  const isClient = roleAudience(roleFromToken(sessionToken())) === 'client'
  return site && isClient ? [siteShellQuery(site), clientBookingsQuery(site)] : []
}
