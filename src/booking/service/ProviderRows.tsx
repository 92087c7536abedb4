import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { providerAddress, type ServicePlace } from '../common/serviceAddress'
import { type PublicProvider, providerName } from '../shared/publicService'

/** Who performs the service, each with the way to their own page. */
export const ProviderRows = ({ place, providers }: { place: ServicePlace; providers: PublicProvider[] }) => (
  <Box component="section" aria-labelledby="providers" sx={{ mt: { xs: 4, md: 5 }, mb: 3 }}>
    <Typography
      id="providers"
      variant="h5"
      component="h2"
      sx={{ mb: 2, fontWeight: 700, color: 'var(--page-heading-color, inherit)' }}
    >
      Choose a Provider
    </Typography>
    {!providers.length && <Typography>No providers available for this service.</Typography>}
    <Box component="ul" sx={{ display: 'grid', gap: 1.5, m: 0, p: 0, listStyle: 'none' }}>
      {providers.map((provider) => (
        <ProviderRow key={provider.id} provider={provider} address={providerAddress(place, provider.id)} />
      ))}
    </Box>
  </Box>
)

function ProviderRow({ provider, address }: { provider: PublicProvider; address: string }) {
  const name = providerName(provider)
  return (
    <Card
      component="li"
      sx={{
        display: 'grid',
        gridTemplateColumns: { xs: 'auto 1fr', sm: 'auto 1fr auto' },
        alignItems: 'center',
        gap: 2,
        p: 2,
      }}
    >
      <Avatar src={safeMediaUrl(provider.profile_image_url) || undefined} alt={name} sx={{ width: 64, height: 64 }}>
        {provider.full_name?.charAt(0) || '•'}
      </Avatar>
      <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography component="h3" sx={{ fontWeight: 700, color: 'var(--page-heading-color, inherit)' }}>
          {name}
        </Typography>
        <Typography variant="body2">{provider.bio || 'No bio available.'}</Typography>
      </Box>
      <Button
        component={SiteLink}
        to={address}
        variant="outlined"
        aria-label={`View & Book ${name}`}
        sx={{ gridColumn: { xs: '1 / -1', sm: 'auto' } }}
      >
        View &amp; Book
      </Button>
    </Card>
  )
}
