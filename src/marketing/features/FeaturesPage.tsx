/*
 * Puts the features page together from one set of texts and one shared piece of state, the accent
 * color. The showcase reports a new accent through its callback, the page renders again, and the
 * opening, the platform map and the integrations receive the new color. The texts hold words
 * without icons, numbers or paths, so the page joins these on before handing the lists to its
 * sections.
 */
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { featuresTexts } from '@/core/i18n/resources/en/landing.features'
import { useTexts } from '@/core/i18n/useTexts'
import { BrandPanel } from '../shared/blocks/BrandPanel'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CtaButton } from '../shared/blocks/CtaButton'
import { GradientCardSection } from '../shared/blocks/GradientCardSection'
import { productGradient } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { FeatureShowcase } from './FeatureShowcase'
import { FeaturesMeta } from './FeaturesMeta'
import { FeaturesOpening } from './FeaturesOpening'
import { twoDigits } from './feature'
import { accentAt } from './featureAccents'
import { ShowcaseLinks, TimeTrackingAndLinks } from './featuresEnglishSections'
import { type FeaturesTexts, featureHighlightKeys, featuresTestimonials, guidePaths } from './featuresPageData'
import { Integrations } from './Integrations'
import { ItemGridSection } from './ItemGridSection'
import { PlatformMap } from './PlatformMap'
import { TestimonialsSection } from './TestimonialsSection'

/** The product tour. Its accent color is that of the showcase's active capability. */
export function FeaturesPage() {
  const texts = useTexts(featuresTexts)
  // Starts with the first palette color, so the sections have an accent before the showcase
  // reports one.
  const [accent, setAccent] = useState(accentAt(0))
  const { featureShowcase, insight } = texts

  // Cards follow the order of the key list, not that of the texts, and each key picks both its
  // wording and its icon.
  const highlights = featureHighlightKeys.map(({ key, icon: Icon }) => ({
    ...texts.highlightCards[key],
    icon: <Icon />,
  }))
  // Numbers start at one and are padded: index 0 gives "01" and index 9 gives "10".
  const capabilities = featureShowcase.features.map((feature, index) => ({ ...feature, icon: twoDigits(index + 1) }))
  // Texts and paths are paired by position alone, so reordering or adding a guide in the texts
  // needs the same change in guidePaths. The label moves out of the item into the link.
  const guides = insight.items.map(({ ctaLabel, ...item }, index) => ({
    ...item,
    cta: { label: ctaLabel, to: guidePaths[index] },
  }))

  // Where texts are spread, the prepared list comes after the spread, because the later prop wins;
  // swapped round, the raw items without numbers or links would be drawn.
  return (
    <>
      <FeaturesMeta meta={texts.meta} />
      <FeaturesOpening hero={texts.hero} accent={accent} />
      <GradientCardSection {...texts.hero.featureCard} cards={highlights} />
      <FeatureShowcase {...featureShowcase} features={capabilities} onAccentChange={setAccent}>
        <ShowcaseLinks />
      </FeatureShowcase>
      <TimeTrackingAndLinks />
      <PlatformMap texts={texts.platformMap} accent={accent} />
      <Integrations texts={texts.integrations} accent={accent} />
      <ItemGridSection {...insight} items={guides} />
      <TestimonialsSection title={texts.testimonials.title} testimonials={featuresTestimonials} />
      <ClosingCard texts={texts.cta} />
    </>
  )
}

/**
 * Text and buttons are stacked up to the md breakpoint and stand side by side from there. The
 * labels are translated, the two paths are fixed.
 */
const ClosingCard = ({ texts }: { texts: FeaturesTexts['cta'] }) => (
  <MarketingSection>
    <BrandPanel background={productGradient}>
      <Stack direction={{ md: 'row' }} sx={{ justifyContent: 'space-between', alignItems: { md: 'center' }, gap: 4 }}>
        <Stack sx={{ maxWidth: 520 }}>
          <SectionHeader eyebrow={texts.eyebrow} title={texts.title} subtitle={texts.description} align="start" />
        </Stack>
        <ButtonRow>
          <CtaButton cta={{ label: texts.primaryCta.label, to: '/register' }} size="large" />
          <CtaButton cta={{ label: texts.secondaryCta.label, to: '/contact' }} variant="outlined" size="large" />
        </ButtonRow>
      </Stack>
    </BrandPanel>
  </MarketingSection>
)
