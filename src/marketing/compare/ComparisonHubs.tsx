/*
 * Renders the two hub pages, comparisons and alternatives, from one component. The page type picks
 * the wording from hubs, the title pattern of the cards and the kind of page each card links to;
 * both hubs list the same vendors in the same order. The comparison hub also passes in an English
 * introduction, which lands between the header and the cards.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { compareHubTexts } from '@/core/i18n/resources/en/landing.compareHub'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CardGrid } from '../shared/blocks/CardGrid'
import { Columns } from '../shared/blocks/Columns'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { PageMeta } from '../shared/blocks/PageMeta'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import { Paragraphs, TitledSection } from '../shared/TitledSection'
import { ComparisonFrame } from './ComparisonFrame'
import { type ComparisonPageType, comparedVendors, comparisonPath } from './comparedVendors'

/**
 * The keys are page types and also path segments, since ComparisonHub builds its address from
 * them: 'compare' gives '/compare'. Each otherHub.to must therefore match the other entry's key.
 */
const hubs = {
  compare: {
    caption: 'Compare',
    title: 'Korvanta comparisons',
    description: 'Compare Korvanta with booking, scheduling and payroll platforms for service teams.',
    subtitle: 'What Korvanta does, beside the questions to ask each vendor.',
    otherHub: { label: 'View alternatives', to: '/alternatives' },
    linkLabel: 'View comparison',
  },
  alternatives: {
    caption: 'Alternatives',
    title: 'Korvanta alternatives',
    description:
      'Alternatives to scheduling, payroll and booking platforms, compared on features, compliance and operations.',
    subtitle: 'Thinking of moving from a product that you use today? Start with its guide.',
    otherHub: { label: 'View comparisons', to: '/compare' },
    linkLabel: 'View alternatives guide',
  },
}

/**
 * Each string becomes a paragraph. These are not in the translated texts, so the page wraps them
 * in EnglishOnly.
 */
const whyKorvantaExists = [
  'Most payroll errors arise before payroll: in a swap that nobody recorded, a missed break or an hour typed twice.',
  'Korvanta is operations-first. It runs the booking, the shift and the approval, and pays from that same record.',
]

const audience = [
  'Service teams of 3 to 100 employees, in Canada or the United States, whose work and pay depend on shifts.',
]

/**
 * Children are optional, and without them the cards follow the header directly.
 */
function ComparisonHub({ pageType, children }: { pageType: ComparisonPageType; children?: ReactNode }) {
  // Descriptions are looked up by vendor key and do not depend on the page type, so a vendor has
  // the same description on both hubs.
  const { heroTitle, descriptions } = useTexts(compareHubTexts)
  const { caption, title, description, subtitle, otherHub, linkLabel } = hubs[pageType]
  // Both are patterns that fill completes from the vendor's own fields. With a competitor called
  // Example, the second becomes "Example alternatives". The first comes from the texts and can be
  // translated, while the second is fixed English.
  const cardTitle = pageType === 'compare' ? heroTitle : '{{competitor}} alternatives'
  // The header is the h1 and the cards are h2, which keeps the outline in order. Each link is
  // built from vendor and page type, so a card stays within its hub's kind of page.
  return (
    <ComparisonFrame>
      <PageMeta title={`${title} | Compare competitors`} description={description} path={`/${pageType}`} />
      <Stack sx={{ gap: 3 }}>
        <SectionHeader level="h1" eyebrow={`${caption} hub`} title={title} subtitle={subtitle} />
        <ButtonRow centered>
          <CtaButton cta={otherHub} variant="outlined" />
        </ButtonRow>
      </Stack>
      {children}
      <CardGrid>
        {comparedVendors.map((vendor) => (
          <MarketingCard
            key={vendor.key}
            lead={
              <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
                <Tag>{vendor.competitor}</Tag>
                <Typography variant="caption" sx={{ color: 'text.secondary' }}>
                  {caption}
                </Typography>
              </Stack>
            }
            level="h2"
            title={fill(cardTitle, vendor)}
            body={descriptions[vendor.key]}
            links={[{ label: linkLabel, to: comparisonPath(vendor, pageType) }]}
          />
        ))}
      </CardGrid>
    </ComparisonFrame>
  )
}

export const CompareHubPage = () => (
  <ComparisonHub pageType="compare">
    <EnglishOnly>
      <Columns align="start">
        <TitledSection title="Why Korvanta exists">
          <Paragraphs texts={whyKorvantaExists} />
        </TitledSection>
        <TitledSection title="Who this is for">
          <Paragraphs texts={audience} />
        </TitledSection>
      </Columns>
    </EnglishOnly>
  </ComparisonHub>
)

/**
 * Passes no children, so this hub has no introduction.
 */
export const AlternativesHubPage = () => <ComparisonHub pageType="alternatives" />
