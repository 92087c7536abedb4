/*
 * Presents a provider with picture, name and bio, and offers up to two actions: going to the
 * services further down the page and copying the booking link. Both depend on the props: with a
 * service already chosen the first is a disabled label, and without a meeting link the second is
 * left out.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { copyText } from '@/core/ui/copyText'
import { type PublicProvider, providerName } from '../shared/publicService'

interface Props {
  provider: PublicProvider
  /** The page shows the provider's times for a service, not the list of services. */
  hasService: boolean
  /** Empty when the provider takes no meetings. */
  meetingLink: string
}

/**
 * The blank child of the Avatar is what appears when there is no picture or it fails to load;
 * without it, MUI would fall back to the first letter of the name or a person icon. Line breaks in
 * the bio are kept by pre-line.
 */
export function ProviderHeader({ provider, hasService, meetingLink }: Props) {
  const name = providerName(provider)
  // The list is rendered elsewhere, under the id services-offered, so it is looked up at the click
  // and not during rendering. If it is not on the page, nothing happens.
  const showServices = () => document.getElementById('services-offered')?.scrollIntoView({ behavior: 'smooth' })
  return (
    <Card
      sx={{
        display: 'flex',
        flexDirection: { xs: 'column', sm: 'row' },
        alignItems: 'center',
        textAlign: { xs: 'center', sm: 'start' },
        gap: { xs: 2, sm: 4 },
        p: { xs: 2.5, sm: 4 },
      }}
    >
      <Avatar
        src={safeMediaUrl(provider.profile_image_url) || undefined}
        alt={name}
        sx={{ width: { xs: 112, sm: 144 }, height: { xs: 112, sm: 144 } }}
      >
        {' '}
      </Avatar>
      <Box sx={{ minWidth: 0 }}>
        <Chip size="small" variant="outlined" label="Provider profile" />
        <Typography variant="h3" component="h1" sx={{ my: 1, color: 'var(--page-heading-color, inherit)' }}>
          {name}
        </Typography>
        <Typography sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>
          {provider.bio || 'No bio available.'}
        </Typography>
        <Box
          sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: { xs: 'center', sm: 'start' }, gap: 1.5, mt: 2.5 }}
        >
          {hasService ? (
            <Button variant="contained" disabled>
              Viewing availability
            </Button>
          ) : (
            <Button
              variant="contained"
              href="#services-offered"
              onClick={(event) => {
                // The href makes this a real link to the section. Its default action is stopped,
                // since the browser would otherwise jump there at once and change the hash in the
                // address, leaving nothing for the smooth scroll.
                event.preventDefault()
                showServices()
              }}
            >
              View services
            </Button>
          )}
          {meetingLink && (
            <Button variant="outlined" onClick={() => copyText(meetingLink, { copied: '', failed: '' })}>
              Copy booking link
            </Button>
          )}
        </Box>
      </Box>
    </Card>
  )
}
