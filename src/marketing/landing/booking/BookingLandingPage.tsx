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

const bookingFeatureIcons: IconTable = {
  availability: EventAvailableOutlined,
  calendar: CalendarMonthOutlined,
  payment: CreditCardOutlined,
  form: AssignmentOutlined,
  team: GroupsOutlined,
}

/** The layout of the booking hub and of the pages by business type. */
export function BookingLandingPage({ config }: { config: BookingLandingConfig }) {
  const { features = [], highlights = [], howItWorks, managerControls, invitations, checkout } = config
  return (
    <EnglishOnly>
      <PageMeta {...config.meta} schema={config.schema} />
      <LandingHero hero={config.hero} />
      {features.length > 0 && (
        <MarketingSection>
          <SectionHeader
            eyebrow={config.featuresHeading}
            title={config.featuresTitle}
            subtitle={config.featuresIntro}
          />
          <CardGrid>
            {features.map((feature) => (
              <FeatureChipCard key={feature.title} feature={feature} icons={bookingFeatureIcons} />
            ))}
          </CardGrid>
        </MarketingSection>
      )}
      {highlights.map((block, index) => (
        <PictureRow key={block.title} block={block} image={block.image} picture={index % 2 ? 'left' : 'right'} />
      ))}
      {howItWorks && <HowItWorks {...howItWorks} />}
      {managerControls && <PictureRow block={managerControls} image={managerControls.image} />}
      {invitations && <PictureRow block={invitations} image={invitations.image} picture="left" />}
      {checkout && <PictureRow block={checkout} image={checkout.image} picture="first" />}
      <LandingFaq config={config} />
      <LandingClosing cta={config.cta} links={config.secondaryLinks} />
    </EnglishOnly>
  )
}

const HowItWorks = ({ overline, title, intro, steps }: NonNullable<BookingLandingConfig['howItWorks']>) => (
  <MarketingSection>
    <TintedPanel>
      <SectionHeader eyebrow={overline} title={title} subtitle={intro} small />
      <CardGrid>
        {steps.map((step, index) => (
          <MarketingCard
            key={step.title}
            lead={<Tag>Step {index + 1}</Tag>}
            title={step.title}
            body={step.description}
          />
        ))}
      </CardGrid>
    </TintedPanel>
  </MarketingSection>
)
