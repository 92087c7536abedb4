/*
 * Shows what the platform covers: a heading, a checklist and two links on one side, a picture on
 * the other. Two colors are at work: the background blob takes the theme's secondary color, while
 * the check marks take a color derived from the page's accent.
 */
import Stack from '@mui/material/Stack'
import { useTheme } from '@mui/material/styles'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CheckListItem, PlainList } from '../shared/blocks/CheckListItem'
import { Columns } from '../shared/blocks/Columns'
import { CtaButton } from '../shared/blocks/CtaButton'
import { onPage } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { ProductPicture } from '../shared/blocks/ProductPicture'
import { productPicture } from '../shared/blocks/productPictures'
import { Reveal, type RevealPreset } from '../shared/blocks/Reveal'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import { type FeaturesTexts, platformMapPointKeys } from './featuresPageData'

/**
 * The picture starts 24 pixels to the right, at 98% of its size and turned 6 degrees about its
 * horizontal axis.
 */
const tiltIn: RevealPreset = { from: 'translateX(24px) scale(0.98) rotateX(6deg)', seconds: 0.8, amount: 0.4 }

export function PlatformMap({ texts, accent }: { texts: FeaturesTexts['platformMap']; accent: string }) {
  // The whole theme is kept, not just its palette, because onPage needs it to derive the check
  // color. That color is set once on the list as a CSS custom property, which the items below
  // inherit.
  const theme = useTheme()
  const color = theme.palette.secondary.main
  return (
    <MarketingSection
      tone="tinted"
      blobs={[{ color, size: 1024, opacity: 0.18, duration: 28, sx: { top: -280, right: -220 } }]}
    >
      <Columns ratio={[5, 7]}>
        <Stack sx={{ gap: 3 }}>
          <SectionHeader title={texts.title} subtitle={texts.subtitle} align="start" />
          <PlainList sx={{ gridTemplateColumns: { md: '1fr 1fr' }, '--check-color': onPage(accent, theme) }}>
            {platformMapPointKeys.map((key) => (
              <CheckListItem key={key} text={texts.points[key]} />
            ))}
          </PlainList>
          <ButtonRow>
            <CtaButton cta={{ label: texts.primaryCta.label, to: '/contact' }} />
            <CtaButton cta={{ label: texts.secondaryCta.label, to: '/docs' }} variant="text" />
          </ButtonRow>
        </Stack>
        <Reveal preset={tiltIn}>
          <ProductPicture {...productPicture('platform-automation', texts.mediaAlt)} />
        </Reveal>
      </Columns>
    </MarketingSection>
  )
}
