import Container from '@mui/material/Container'
import { useSearchParams } from 'react-router'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { PublicPageShell } from '@/public_site/shared/PublicPageShell'
import { ClientPortal } from './ClientPortal'
import { HomePageLook } from './ui/HomePageLook'

/** The client's portal: in the site of the tenant that the address names, alone when it names none. */
export function ClientDashboardRoute({ slugOverride }: { slugOverride?: string }) {
  const [query] = useSearchParams()
  const site = slugOverride || siteSlugOrNull(query.get('site'))
  if (!site)
    return (
      <Container component="main" maxWidth="lg">
        <ClientPortal />
      </Container>
    )
  return (
    <PublicPageShell slugOverride={site} activeKey="__mybookings">
      <HomePageLook />
      <ClientPortal slugOverride={site} />
    </PublicPageShell>
  )
}
