/*
 * Holds the two parts of the features page whose words are written in English in the code instead
 * of coming from the translated texts. Both are wrapped in EnglishOnly for that reason. They take
 * no props and keep no state, so the page can place them freely.
 */
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import Stack from '@mui/material/Stack'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CheckList } from '../shared/blocks/CheckListItem'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { CardSurface } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { demoMeetingPath } from '../shared/demoTenants'
import { FeatureGridSection } from './FeatureGridSection'
import { publicBookingFacts, timeTrackingSection } from './featuresPageData'

/**
 * The page passes this to the showcase as its child, so it appears within that section. Text is
 * centered from the md breakpoint up. The page's test follows the payroll link by its label, so a
 * new label must be changed there too.
 */
export const ShowcaseLinks = () => (
  <EnglishOnly>
    <Stack sx={{ gap: 2.5, textAlign: { md: 'center' } }}>
      <BodyText small>
        Stripe checkout includes automatic tax guidance, so every invoice respects the regions where your business is
        registered.
      </BodyText>
      <ButtonRow centered>
        <CtaButton
          cta={{ label: 'Explore website builder', to: '/website-builder' }}
          color="secondary"
          endIcon={<BoltOutlined />}
        />
        <CtaButton cta={{ label: 'See payroll coverage', to: '/payroll' }} variant="outlined" />
        <CtaButton cta={{ label: 'Discover marketing tools', to: '/marketing' }} variant="text" />
        <CtaButton cta={{ label: 'Read the docs', to: '/docs' }} variant="text" />
      </ButtonRow>
    </Stack>
  </EnglishOnly>
)

/**
 * Two sections in a row: the time tracking grid, fed whole from timeTrackingSection, and a card
 * about public booking links. The second drops its top padding at both breakpoints so that the
 * card follows the grid closely. Inside the card the buttons do not shrink beside the long
 * subtitle, and the list of facts lies below that row, so it has the card's full width.
 */
export const TimeTrackingAndLinks = () => (
  <EnglishOnly>
    <FeatureGridSection {...timeTrackingSection} />
    <MarketingSection sx={{ pt: { xs: 0, md: 0 } }}>
      <CardSurface sx={{ gap: 3, p: { md: 5 } }}>
        <Stack direction={{ md: 'row' }} sx={{ justifyContent: 'space-between', alignItems: { md: 'center' }, gap: 3 }}>
          <SectionHeader
            eyebrow="Public booking links"
            title="“Book with me” links that use live availability"
            subtitle="Staff sign in and publish a shareable link from their profile. Open times come from their schedule, and each confirmation carries your business’s timezone label, a Jitsi video link, and controls to cancel or reschedule."
            align="start"
            small
          />
          <Stack sx={{ flex: 'none', gap: 1.5 }}>
            <CtaButton cta={{ label: 'Enable public bookings', to: '/recruiter/public-link' }} />
            <CtaButton cta={{ label: 'Preview public page', to: demoMeetingPath }} variant="outlined" />
          </Stack>
        </Stack>
        <CheckList items={publicBookingFacts} />
      </CardSurface>
    </MarketingSection>
  </EnglishOnly>
)
