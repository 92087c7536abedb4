/*
 * Renders the providers of a service as a list, each row leading to that provider's own address.
 * The outer component builds the address from the place and the provider's id, and passes the
 * price in as the row's child. The row itself knows nothing of prices or services; it lays out
 * picture, name, bio and whatever child it gets. With no providers a sentence appears above the
 * empty list.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { providerAddress, type ServicePlace } from '../common/serviceAddress'
import { type PublicProvider, type PublicService, providerName } from '../shared/publicService'
import { ProviderPrice } from './ProviderPrice'

interface Props {
  /**
   * Supplies the slug for the prices and the context from which each row's address is built.
   */
  place: ServicePlace
  service: PublicService
  /**
   * Rendered in the order given, keyed by id, so ids must be unique within the list.
   */
  providers: PublicProvider[]
  /** The prices come after the page's content: each provider is asked for their own. */
  hasPrices: boolean
}

/** Who performs the service, for how much, each with the way to their own page. */
export const ProviderRows = ({ place, service, providers, hasPrices }: Props) => (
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
        <ProviderRow key={provider.id} provider={provider} address={providerAddress(place, provider.id)}>
          {hasPrices && <ProviderPrice slug={place.slug} service={service} providerId={provider.id} />}
        </ProviderRow>
      ))}
    </Box>
  </Box>
)

interface RowProps {
  provider: PublicProvider
  address: string
  /**
   * Either the price or false while prices are held back. The line around it keeps a minimum
   * height of 1.5em, so a price that arrives late does not push the rows below it down.
   */
  children: ReactNode
}

/**
 * An empty picture address is turned into undefined, so the avatar falls back to the first letter
 * of full_name, or to a bullet when that is missing. The button's label includes the name because
 * the visible text is the same in all rows.
 */
function ProviderRow({ provider, address, children }: RowProps) {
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
        <Typography variant="body2" sx={{ minHeight: '1.5em', fontWeight: 600 }}>
          {children}
        </Typography>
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
