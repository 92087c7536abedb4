/*
 * Shows one service with its summary, its providers and, on demand, the dialog with free times.
 * The outer component settles slug and service id, the middle one loads service and providers
 * through a single query and waits for the currency, and the content component holds what the
 * visitor does. Heavy or secondary parts follow later: a second after the content is mounted,
 * prices are let in and the dialog's code is fetched ahead.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useEffect, useState } from 'react'
import { useLocation, useParams } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { lazyDialog } from '@/core/ui/lazyDialog'
import type { PagePlace } from '@/core/ui/PagePlace'
import { SeoHead } from '@/core/ui/SeoHead'
import { siteShellQuery } from '@/public_site/shared/knownSite'
import { useCampaignCoupon } from '@/public_site/shared/useCampaignCoupon'
import { SiteFrame } from '../common/SiteFrame'
import type { ServicePlace } from '../common/serviceAddress'
import { useOverPage } from '../common/useOverPage'
import type { PublicProvider, PublicService } from '../shared/publicService'
import { companyInfoQuery } from '../shared/publicSettings'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import { ProviderRows } from './ProviderRows'
import { ServiceSummary } from './ServiceSummary'
import { serviceQuery } from './serviceQuery'

// The calendar is the heavy part of the page: it comes after the content, and is there before anybody asks for it.
const loadDialog = () => import('./AvailabilityDialog')
/**
 * Counted in milliseconds from the moment the content is mounted.
 */
const AFTER_PICTURES_MS = 1000
/**
 * Uses the same import as the loading ahead. A module is loaded once, so a dialog opened after
 * that finds its code already there.
 */
const AvailabilityDialog = lazyDialog(async () => (await loadDialog()).AvailabilityDialog)

interface Props {
  slugOverride?: string
  /** The service when another page shows this one as a step of its own. */
  serviceId?: number | string
}

/** One service, who performs it, and when. */
export function ServiceDetailPage({ slugOverride, ...given }: Props) {
  const route = useParams()
  const slug = useTenantSlug(slugOverride)
  // A given id goes before the one in the route. Numbers become text here, 12 turning into '12',
  // so both sources look alike further on.
  const serviceId = String(given.serviceId ?? route.serviceId ?? '')
  useCampaignCoupon()
  return (
    <SiteFrame slug={slug}>
      <ServicePage key={`${slug} ${serviceId}`} slug={slug} serviceId={serviceId} />
    </SiteFrame>
  )
}

// The service query takes the same three values as in ServicePage, a missing department being ''
// in both; if they differed, the two would not share a cache entry.
ServiceDetailPage.firstQueries = ({ params: { slug = '', serviceId = '' }, search }: PagePlace) => [
  siteShellQuery(slug),
  companyInfoQuery(slug),
  serviceQuery({ slug, serviceId, departmentId: search.get('department_id') ?? '' }),
]

function ServicePage({ slug, serviceId }: { slug: string; serviceId: string }) {
  const departmentId = new URLSearchParams(useLocation().search).get('department_id') ?? ''
  const load = useQuery(serviceQuery({ slug, serviceId, departmentId }))
  const currency = useTenantCurrency(slug)
  // Comes after the hooks, which must run in the same order on every render.
  if (!slug || !serviceId) return <Alert severity="error">Invalid URL parameters.</Alert>
  // The currency is awaited too, so no price is formatted without it. A failed load is therefore
  // reported once the currency is known.
  if (load.isPending || !currency)
    return (
      // Keeps the site's footer out of sight, so that it does not jump when the content comes.
      <Box sx={{ minHeight: '100vh' }}>
        <LoadingPage label="Loading the service" />
      </Box>
    )
  if (load.isError)
    return <FailureAlert of={load} fallback="Failed to load service information." onRetry={load.refetch} />
  const { service, providers } = load.data
  if (!service) return <Typography>Service not found.</Typography>
  return (
    <ServiceContent
      place={{ slug, serviceId, departmentId }}
      service={service}
      providers={providers}
      currency={currency}
    />
  )
}

interface ContentProps {
  place: ServicePlace
  service: PublicService
  providers: PublicProvider[]
  currency: string
}

function ServiceContent({ place, service, providers, currency }: ContentProps) {
  // Kept with the history rather than in plain state: Back closes the dialog, and returning from
  // the booking step finds it open again.
  const times = useOverPage<true>('isChoosingTime')
  // Goes from false to true once and never back; until then the rows leave their price line blank.
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const ahead = setTimeout(() => {
      setIsShown(true)
      // Nobody waits for this early load, so a failure is swallowed here instead of surfacing as
      // an unhandled rejection.
      loadDialog().catch(() => undefined)
    }, AFTER_PICTURES_MS)
    // Leaving within the first second cancels the timer, and neither prices nor dialog are fetched
    // for a page that is gone.
    return () => clearTimeout(ahead)
  }, [])
  return (
    <>
      <SeoHead title={service.name} description={service.description ?? ''} />
      <ServiceSummary
        service={service}
        currency={currency}
        canBook={providers.length > 0}
        onBook={() => times.open(true)}
      />
      <ProviderRows place={place} service={service} providers={providers} hasPrices={isShown} />
      {times.shown && (
        <Suspense fallback={<LoadingPage label="Loading the calendar" />}>
          <AvailabilityDialog place={place} service={service} providers={providers} onClose={times.close} />
        </Suspense>
      )}
    </>
  )
}
