/*
 * Lays out a booking landing page from one config object: metadata, hero, feature cards and
 * highlights come from the config, then the shared steps and three shared picture rows follow, and
 * the page ends with its own FAQ and a shared closing panel. Highlights alternate by index, so
 * index 0 puts the picture on the right and index 1 on the left. The component keeps no state, and
 * pages differ only in the config they pass.
 */
import AssignmentOutlined from '@mui/icons-material/AssignmentOutlined'
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import CreditCardOutlined from '@mui/icons-material/CreditCardOutlined'
import EventAvailableOutlined from '@mui/icons-material/EventAvailableOutlined'
import GroupsOutlined from '@mui/icons-material/GroupsOutlined'
import { CardGrid } from '../../shared/blocks/CardGrid'
import { EnglishOnly } from '../../shared/blocks/EnglishOnly'
import { MarketingCard } from '../../shared/blocks/MarketingCard'
import { MarketingSection } from '../../shared/blocks/MarketingSection'
import { PageMeta } from '../../shared/blocks/PageMeta'
import { SectionHeader } from '../../shared/blocks/SectionHeader'
import { Tag } from '../../shared/blocks/Tag'
import { FeatureChipCard, type IconTable } from '../FeatureChipCard'
import { LandingClosing } from '../LandingClosing'
import { LandingFaq } from '../LandingFaq'
import { LandingHero } from '../LandingHero'
import { PictureRow } from '../TextColumn'
import { TintedPanel } from '../TintedPanel'
import type { BookingLandingConfig } from './bookingLandingConfig'
import { bookingClosingCta, bookingSecondaryLinks, bookingSharedSections } from './bookingSharedSections'

/**
 * The keys are the `icon` strings used in the page configs. `IconTable` accepts any string as a
 * key, so the compiler does not catch a mismatch; `IconChip` then shows its information sign.
 */
const bookingFeatureIcons: IconTable = {
  availability: EventAvailableOutlined,
  calendar: CalendarMonthOutlined,
  payment: CreditCardOutlined,
  form: AssignmentOutlined,
  team: GroupsOutlined,
}

/**
 * These blocks read the same on each booking page. Step numbers come from the position in
 * `howItWorks.steps`, starting at "Step 1", so reordering the steps renumbers them.
 */
const { howItWorks, managerControls, invitations, checkout } = bookingSharedSections

/** The layout of the booking hub and of the pages by business type. */
export const BookingLandingPage = ({ config }: { config: BookingLandingConfig }) => (
  <EnglishOnly>
    <PageMeta {...config.meta} schema={config.schema} />
    <LandingHero hero={config.hero} />
    <MarketingSection>
      <SectionHeader eyebrow={config.featuresHeading} title={config.featuresTitle} subtitle={config.featuresIntro} />
      <CardGrid>
        {config.features.map((feature) => (
          <FeatureChipCard key={feature.title} feature={feature} icons={bookingFeatureIcons} />
        ))}
      </CardGrid>
    </MarketingSection>
    {config.highlights.map((block, index) => (
      <PictureRow key={block.title} block={block} image={block.image} picture={index % 2 ? 'left' : 'right'} />
    ))}
    <MarketingSection>
      <TintedPanel>
        <SectionHeader eyebrow={howItWorks.overline} title={howItWorks.title} subtitle={howItWorks.intro} small />
        <CardGrid>
          {howItWorks.steps.map(({ title, description }, index) => (
            <MarketingCard key={title} lead={<Tag>Step {index + 1}</Tag>} title={title} body={description} />
          ))}
        </CardGrid>
      </TintedPanel>
    </MarketingSection>
    <PictureRow block={managerControls} image={managerControls.image} />
    <PictureRow block={invitations} image={invitations.image} picture="left" />
    <PictureRow block={checkout} image={checkout.image} picture="first" />
    <LandingFaq config={config} />
    <LandingClosing cta={bookingClosingCta} links={bookingSecondaryLinks} />
  </EnglishOnly>
)
