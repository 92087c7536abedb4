/*
 * Loads a provider together with the free times, then lays out the profile beside the calendar and
 * form. The raw availability is turned into a list of times and a zone inside the query, so the
 * components below receive finished values. With `schedulerOnly` the profile is left out and a
 * visually hidden heading takes over its title. The page's colours are worked out separately from
 * `site` and `pageKey`, so they do not wait for the query.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import GlobalStyles from '@mui/material/GlobalStyles'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { useQuery } from '@tanstack/react-query'
import { type CSSProperties, useState } from 'react'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { SeoHead } from '@/core/ui/SeoHead'
import { pageBackgroundStyle } from '@/public_site/shared/pageStyle'
import { readablePageVars } from '@/public_site/shared/readablePageVars'
import type { PublicSiteShell } from '@/public_site/shared/siteRecords'
import { type PublicProvider, providerName } from '../shared/publicService'
import { MeetProfile } from './MeetProfile'
import { MeetRequest } from './MeetRequest'
import type { MeetFlags } from './meetAddress'
import { meetPageStyle } from './meetLook'
import { type MeetAvailability, meetTimes, providerZone } from './meetTimes'

interface Props extends MeetFlags {
  slug: string
  /** The provider's id or public token. */
  artistKey: string
  /**
   * May be absent; the style is then whatever `meetPageStyle` gives for it, possibly none.
   */
  site: PublicSiteShell | null | undefined
}

/** A provider's profile and free times, and the form that books one of them. */
export function ProviderMeetScheduler({ slug, artistKey, site, pageKey, schedulerOnly, hideIntroVideo }: Props) {
  // Fixed at the first render, so a refetch hands `meetTimes` the same moment as the first load
  // did.
  const [openedAt] = useState(() => Date.now())
  const load = useQuery({
    queryKey: ['meet-provider', slug, artistKey],
    // Both requests run side by side, and if either fails the whole query fails, so a provider is
    // not shown without knowing the times. A provider that is null is still a success and leads to
    // the "not found" message.
    async queryFn() {
      const [provider, availability] = await Promise.all([
        publicSiteApi.getArtist<PublicProvider | null>(slug, artistKey),
        publicSiteApi.getArtistAvailability<MeetAvailability>(slug, artistKey),
      ])
      return { provider, times: meetTimes(availability, openedAt), zone: providerZone(availability) }
    },
  })

  const style = meetPageStyle(site, pageKey)
  // Set on the box and again on the root element, so that what is rendered outside the box, such
  // as a popup attached to the body, can read the variables too. Without a style the object is
  // empty and the fallbacks in the `var()` calls apply.
  const vars = style ? readablePageVars(style) : {}
  // The defaults stand in while nothing is loaded. `provider` has none, and its absence keeps
  // profile and form off the page.
  const { provider, times = [], zone = '' } = load.data ?? {}
  return (
    <Box
      style={{ ...vars, ...pageBackgroundStyle(style) } as CSSProperties}
      sx={{ minHeight: '100vh', pt: { xs: 2, md: 5 }, pb: 'calc(24px + var(--assistant-room, 0px))' }}
    >
      <GlobalStyles styles={{ 'html:root': { ...vars } }} />
      <Container maxWidth="lg">
        {load.isPending && <LoadingPage />}
        <FailureAlert of={load} fallback="Unable to load artist or availability." onRetry={load.refetch} />
        {load.isSuccess && !provider && <Alert severity="info">Artist not found.</Alert>}
        {provider && (
          <Box
            sx={{
              display: 'grid',
              gap: 3,
              alignItems: 'start',
              gridTemplateColumns: {
                xs: 'minmax(0, 1fr)',
                md: schedulerOnly ? undefined : 'minmax(0, 1fr) minmax(0, 2fr)',
              },
            }}
          >
            <SeoHead title={`Meet ${providerName(provider)}`} />
            {schedulerOnly ? (
              <h1 style={visuallyHidden}>Meet {providerName(provider)}</h1>
            ) : (
              <MeetProfile provider={provider} zone={zone} hideIntroVideo={hideIntroVideo} />
            )}
            <MeetRequest slug={slug} artistKey={artistKey} times={times} />
          </Box>
        )}
      </Container>
    </Box>
  )
}
