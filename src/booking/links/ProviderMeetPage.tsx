/*
 * Gathers what the meeting page needs from the address: the provider from the path, display flags
 * from the query string and the tenant's slug. The scheduler is keyed by slug and provider, so
 * another provider starts with fresh state.
 */
import Alert from '@mui/material/Alert'
import { useLocation, useParams } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { SiteShell } from '@/public_site/shared/SiteShell'
import { useSiteShell } from '../shop/ShopFrame'
import { meetFlags } from './meetAddress'
import { ProviderMeetScheduler } from './ProviderMeetScheduler'

/** A provider's public page for meetings, which visitors book without a session. */
export function ProviderMeetPage({ slugOverride }: { slugOverride?: string }) {
  const { artistId = '' } = useParams()
  const { search } = useLocation()
  const slug = useTenantSlug(slugOverride)
  // Called even without a slug, because hooks may not come after the early return below.
  const site = useSiteShell(slug)

  if (!slug) return <Alert severity="error">Missing company slug in URL.</Alert>
  return (
    <SiteShell slug={slug} initialSite={site} opensOffLine isBare>
      <ProviderMeetScheduler
        key={`${slug} ${artistId}`}
        slug={slug}
        artistKey={artistId}
        site={site}
        {...meetFlags(search)}
      />
    </SiteShell>
  )
}
