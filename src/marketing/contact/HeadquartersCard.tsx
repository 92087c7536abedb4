/*
 * Draws a card with the locality, the postal address and a directions button on one side and an
 * embedded map on the other. Both Google Maps addresses are put together once, when the module
 * loads, from the same postalAddress, so the printed text, the button and the map agree on the
 * place.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { Columns } from '../shared/blocks/Columns'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { CardSurface } from '../shared/blocks/MarketingCard'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { headquartersAddress, postalAddress } from '../shared/companyDetails'

/**
 * URLSearchParams escapes what a query string cannot hold as it is: "1 Oak St, Elm" becomes
 * "1+Oak+St%2C+Elm". The template strings below turn both objects into such text.
 */
const directionsQuery = new URLSearchParams({ api: '1', destination: postalAddress })
const mapQuery = new URLSearchParams({ q: postalAddress, t: '', z: '15', ie: 'UTF8', iwloc: '', output: 'embed' })

const directions = {
  label: 'Get directions',
  href: `https://www.google.com/maps/dir/?${directionsQuery}`,
  rel: 'noopener noreferrer',
}

export const HeadquartersCard = () => (
  <EnglishOnly>
    <CardSurface>
      <Columns ratio={[5, 7]}>
        <Stack sx={{ gap: 2, alignItems: 'start' }}>
          <SectionHeader eyebrow="Visit our HQ" title={headquartersAddress.addressLocality} align="start" small />
          <BodyText>{postalAddress}</BodyText>
          <BodyText small>Please book a meeting in advance, so that the right person is there to see you.</BodyText>
          <CtaButton cta={directions} variant="outlined" />
        </Stack>
        <Box
          component="iframe"
          title="Korvanta HQ map"
          src={`https://maps.google.com/maps?${mapQuery}`}
          loading="lazy"
          allowFullScreen
          sx={{ width: '100%', height: { xs: 260, md: 320 }, border: 0, borderRadius: 2, bgcolor: 'action.hover' }}
        />
      </Columns>
    </CardSurface>
  </EnglishOnly>
)
