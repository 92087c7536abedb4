/*
 * Draws three card sections of the website builder's page, for features, offers and resources.
 * Each maps a list from the page data onto MarketingCard inside a CardGrid, so a card is added or
 * reordered in the data and not here. The sections share no state and can be rendered in any
 * order.
 */
import Typography from '@mui/material/Typography'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CardGrid } from '../shared/blocks/CardGrid'
import { CtaButton } from '../shared/blocks/CtaButton'
import { IconTile } from '../shared/blocks/IconTile'
import { liftOnHover } from '../shared/blocks/looks'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { Eyebrow, SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import { websiteBuilderFeatures, websiteBuilderOffers, websiteBuilderResources } from './websiteBuilderPageData'

/**
 * The icon is renamed to Icon because JSX takes a lower-case tag for an HTML element. The title
 * doubles as the React key, so two features must not share one.
 */
export const BuilderFeatures = () => (
  <MarketingSection>
    <SectionHeader
      eyebrow="Everything you need to launch"
      title="A site that takes bookings, not just visits"
      subtitle="Your services, staff and prices are already in Korvanta, so the website is never out of date."
    />
    <CardGrid>
      {websiteBuilderFeatures.map(({ icon: Icon, title, description, keyword }) => (
        <MarketingCard
          key={title}
          lead={
            <IconTile>
              <Icon />
            </IconTile>
          }
          title={title}
          body={description}
          foot={<Tag>{keyword}</Tag>}
          sx={liftOnHover(4)}
        />
      ))}
    </CardGrid>
  </MarketingSection>
)

/**
 * This section has no header of its own, so its cards carry h2 headings. The small print is left
 * out when it is absent or empty.
 */
export const BuilderOffers = () => (
  <MarketingSection tone="tinted">
    <CardGrid columns={{ md: 2 }}>
      {websiteBuilderOffers.map(({ overline, title, body, smallPrint, cta }) => (
        <MarketingCard
          key={title}
          lead={<Eyebrow>{overline}</Eyebrow>}
          title={title}
          level="h2"
          body={body}
          foot={
            <ButtonRow>
              <CtaButton cta={cta} />
            </ButtonRow>
          }
        >
          {smallPrint && <Typography sx={{ color: 'text.secondary', fontSize: '0.8125rem' }}>{smallPrint}</Typography>}
        </MarketingCard>
      ))}
    </CardGrid>
  </MarketingSection>
)

/**
 * Stacks the links at the foot of a resource card. The selector takes the last direct child of the
 * element that receives it, so it relies on MarketingCard rendering its links last.
 */
const stackedLinks = { '& > :last-child': { flexDirection: 'column', alignItems: 'flex-start', gap: 0 } }

/**
 * The overline is taken out of the record because it serves as key and lead; the other fields go
 * to the card under their own names. They are spread before `sx`, so a record can't replace the
 * stacked links.
 */
export const BuilderResources = () => (
  <MarketingSection>
    <SectionHeader
      eyebrow="Resources for crawlers & teams"
      title="Help for the launch, and for being found"
      subtitle="Guides for the people who set the site up, and a clear structure for the search engines that read it."
    />
    <CardGrid columns={{ md: 3 }}>
      {websiteBuilderResources.map(({ overline, ...card }) => (
        <MarketingCard key={overline} lead={<Eyebrow>{overline}</Eyebrow>} {...card} sx={stackedLinks} />
      ))}
    </CardGrid>
  </MarketingSection>
)
