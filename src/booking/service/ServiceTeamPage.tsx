/*
 * Lists a tenant's providers as cards and narrows them down while the visitor types. The list is
 * requested once per slug and department; the search works on the loaded list in the browser and
 * sends nothing. Each card leads to the provider's address, built with the service and department
 * of the current address so that the choice made so far is kept.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLocation, useParams } from 'react-router'
import { safeMediaUrl } from '@/core/safety/links'
import { matchesSearch } from '@/core/search'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchField } from '@/core/ui/form/SearchField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { SiteFrame } from '../common/SiteFrame'
import { providerAddress } from '../common/serviceAddress'
import { type PublicProvider, providerName } from '../shared/publicService'
import { providersApi } from './providersApi'

/** The tenant's providers, to find one by name or by what they say of themselves. */
export function ServiceTeamPage({ slugOverride }: { slugOverride?: string }) {
  const slug = useTenantSlug(slugOverride)
  // Stays '' on a route without a service and is passed on that way when the cards' addresses are
  // built.
  const { serviceId = '' } = useParams()
  const departmentId = new URLSearchParams(useLocation().search).get('department_id') ?? ''
  // The search text is deliberately no part of the key: typing neither starts a request nor splits
  // the cache.
  const team = useQuery({
    queryKey: ['team', slug, departmentId],
    queryFn: () => providersApi.list(slug, departmentId),
    enabled: Boolean(slug),
  })
  // Lives in this component alone, so the search is empty again after the page is left.
  const [search, setSearch] = useState('')
  // Worked out anew on each render. Before the answer comes it is an empty list, which is why
  // "Nobody found." below also asks for team.data: otherwise it would show during loading and
  // after a failed first load.
  const found = (team.data ?? []).filter((provider) => matchesSearch(search, providerName(provider), provider.bio))

  return (
    <SiteFrame slug={slug}>
      <Box sx={{ display: 'grid', gap: 3, py: { xs: 2, md: 4 } }}>
        <Typography variant="h3" component="h1" sx={{ color: 'var(--page-heading-color, inherit)' }}>
          Our Team
        </Typography>
        <SearchField value={search} onChange={setSearch} sx={{ maxWidth: 420 }} />
        <FailureAlert of={team} fallback="Failed to load the team." onRetry={team.refetch} />
        {team.isLoading && <LoadingRows label="Loading the team" height={120} />}
        {team.data && !found.length && <Typography>Nobody found.</Typography>}
        <Box
          component="ul"
          sx={{
            display: 'grid',
            gridTemplateColumns: { xs: '1fr', sm: 'repeat(2, 1fr)', md: 'repeat(3, 1fr)' },
            gap: 2.5,
            m: 0,
            p: 0,
            listStyle: 'none',
          }}
        >
          {found.map((provider) => (
            <TeamCard
              key={provider.id}
              provider={provider}
              address={providerAddress({ slug, serviceId, departmentId }, provider.id)}
            />
          ))}
        </Box>
      </Box>
    </SiteFrame>
  )
}

/**
 * The picture has an empty alternative text because the name stands right below it and would be
 * read out twice. The button's label adds the name, as "View Profile" alone would not tell the
 * cards apart.
 */
function TeamCard({ provider, address }: { provider: PublicProvider; address: string }) {
  // Also supplies the avatar's letter when there is no usable picture, so letter and heading
  // agree.
  const name = providerName(provider)
  return (
    <Card component="li" sx={{ display: 'flex', flexDirection: 'column', alignItems: 'start', gap: 1.5, p: 2.5 }}>
      <Avatar src={safeMediaUrl(provider.profile_image_url) || undefined} alt="" sx={{ width: 72, height: 72 }}>
        {name.charAt(0)}
      </Avatar>
      <Typography variant="h6" component="h2" sx={{ color: 'var(--page-heading-color, inherit)' }}>
        {name}
      </Typography>
      <Typography variant="body2" sx={{ flexGrow: 1, overflowWrap: 'anywhere' }}>
        {provider.bio || 'No bio provided.'}
      </Typography>
      <Button component={SiteLink} to={address} fullWidth variant="contained" aria-label={`View Profile of ${name}`}>
        View Profile
      </Button>
    </Card>
  )
}
