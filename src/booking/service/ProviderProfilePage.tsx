/*
 * Shows one provider of a tenant, together with either a calendar of free times or a list of
 * services to pick from. The address decides which: with a service id in the query or the route
 * the calendar is shown, otherwise the list. Choosing from the list writes the id into the query,
 * and the render that follows takes the calendar branch. Two requests feed the page, the profile
 * itself and the provider's own services, the second serving to find the price that goes with the
 * calendar.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { useParams, useSearchParams } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { SeoHead } from '@/core/ui/SeoHead'
import { SiteFrame } from '../common/SiteFrame'
import { meetingLink } from '../shared/meetingLink'
import { providerName } from '../shared/publicService'
import { AvailabilitySlotPicker } from '../shared/slot_picker/AvailabilitySlotPicker'
import { MeetingLinkField } from './MeetingLinkField'
import { OfferedServices } from './OfferedServices'
import { ProviderHeader } from './ProviderHeader'
import { providerServicesQuery, providersApi } from './providersApi'

/** One provider: who they are, and their free times for a service. */
export function ProviderProfilePage({ slugOverride }: { slugOverride?: string }) {
  const slug = useTenantSlug(slugOverride)
  // A route without an employee id yields '', which keeps the profile request from running.
  const { employeeId = '' } = useParams()
  return (
    <SiteFrame slug={slug}>
      <ProviderProfile key={`${slug} ${employeeId}`} slug={slug} providerId={employeeId} />
    </SiteFrame>
  )
}

/**
 * The parent keys this component by slug and provider id, so moving to another provider mounts it
 * afresh instead of carrying state over.
 */
function ProviderProfile({ slug, providerId }: { slug: string; providerId: string }) {
  const route = useParams()
  const [query, setQuery] = useSearchParams()
  // The query wins over the route. Because of ||, an empty "?service_id=" also falls through: on a
  // route with serviceId 5 it still gives '5'.
  const serviceId = query.get('service_id') || route.serviceId || ''
  const departmentId = query.get('department_id') ?? ''
  const isEmbedded = query.get('embed') === '1'
  // The department is part of the key, so the same provider seen in another department has a cache
  // entry of its own.
  const profile = useQuery({
    queryKey: ['provider', slug, providerId, departmentId],
    queryFn: () => providersApi.one(slug, providerId, departmentId),
    enabled: Boolean(slug && providerId),
  })
  // enabled must come after the spread to take precedence. Without a chosen service the query
  // stays idle, and an idle query does not count as loading, so the list of services is not held
  // up by it.
  const ownServices = useQuery({
    ...providerServicesQuery(slug, providerId, departmentId),
    enabled: Boolean(slug && serviceId),
  })

  // The times never stand under a price that is not this provider's.
  if (profile.isLoading || ownServices.isLoading) return <LoadingPage label="Loading the provider" />
  if (profile.isError)
    return <FailureAlert of={profile} fallback="Failed to load employee profile." onRetry={profile.refetch} />
  // No data without an error is reached when the answer holds no provider, and also when the slug
  // or provider id is empty and the request never ran.
  const provider = profile.data
  if (!provider) return <Alert severity="warning">Employee not found.</Alert>

  function chooseService(id: number) {
    // Starts from a copy because setQuery replaces the whole query: embed and other parameters
    // would be lost otherwise.
    const next = new URLSearchParams(query)
    next.set('service_id', String(id))
    // Removes a bare "department_id=" from the address; a real department stays as it was copied.
    if (!departmentId) next.delete('department_id')
    // This adds a history entry, so Back returns to the list of services.
    setQuery(next)
  }
  const name = providerName(provider)
  // An empty link doubles as the sign that there is nothing to share: it hides the last section
  // below.
  const link = provider.allow_public_booking ? meetingLink(provider, slug) : ''

  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: 'minmax(0, 1fr)',
        gap: 3,
        mx: 'auto',
        py: isEmbedded ? 1 : { xs: 1, md: 3 },
        maxWidth: isEmbedded ? 'none' : 960,
      }}
    >
      <SeoHead title={name} description={provider.bio ?? ''} />
      <ProviderHeader provider={provider} hasService={Boolean(serviceId)} meetingLink={link} />
      {serviceId ? (
        <Section title="Availability Calendar" text={`Select a time to continue your booking with ${name}.`}>
          <Divider />
          <AvailabilitySlotPicker
            key={serviceId}
            companySlug={slug}
            artistId={providerId}
            serviceId={serviceId}
            departmentId={departmentId}
            price={ownServices.data?.find(({ id }) => String(id) === serviceId)?.base_price ?? undefined}
          />
        </Section>
      ) : (
        <Section
          id="services-offered"
          title="Services Offered"
          text="Choose a treatment to view availability and continue to booking."
        >
          <OfferedServices slug={slug} providerId={providerId} departmentId={departmentId} onChoose={chooseService} />
        </Section>
      )}
      {link && (
        <Section title="Public booking link">
          <MeetingLinkField link={link} />
        </Section>
      )}
    </Box>
  )
}

interface SectionProps {
  /**
   * Rendered as the element's id, which makes the section a possible jump target.
   */
  id?: string
  title: string
  text?: string
  children: ReactNode
}

/**
 * The title is used twice, as the visible heading and as the accessible name that lets assistive
 * technology list the section as a region.
 */
const Section = ({ id, title, text, children }: SectionProps) => (
  <Card component="section" id={id} aria-label={title} sx={{ display: 'grid', gap: 2, p: { xs: 2, sm: 3 } }}>
    <div>
      <Typography variant="h5" component="h2" sx={{ fontWeight: 700, color: 'var(--page-heading-color, inherit)' }}>
        {title}
      </Typography>
      {text && <Typography>{text}</Typography>}
    </div>
    {children}
  </Card>
)
