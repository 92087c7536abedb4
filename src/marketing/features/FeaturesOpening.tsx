/*
 * Draws the top of the features page: a hero with its picture and two calls to action, then a
 * compact announcement strip. Wording comes from the hero texts, while link targets are fixed
 * here, so a translation can change a label but not where it leads. The accent is passed in by the
 * page and tints both the badge and the first blob, so these two change color together.
 */
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import Stack from '@mui/material/Stack'
import { useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { CtaButton } from '../shared/blocks/CtaButton'
import { hairline } from '../shared/blocks/looks'
import { MarketingHero } from '../shared/blocks/MarketingHero'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { productPicture } from '../shared/blocks/productPictures'
import { TitleBadge } from '../shared/blocks/TitleBadge'
import type { FeaturesTexts } from './featuresPageData'

/**
 * Below the sm breakpoint these entries set no direction, so Stack keeps its default column and
 * the button sits under the text. The radius is a string because sx multiplies a plain number by
 * the theme's own radius.
 */
const stripLook = {
  flexDirection: { sm: 'row' },
  alignItems: { sm: 'center' },
  justifyContent: 'space-between',
  gap: 2,
  px: 3,
  py: 2,
  border: hairline,
  borderRadius: '16px',
  backgroundColor: 'action.hover',
}

/** The hero and the announcement under it. */
export function FeaturesOpening({ hero, accent }: { hero: FeaturesTexts['hero']; accent: string }) {
  // The second blob takes the theme's secondary color, so it stays the same when the accent
  // changes.
  const { secondary } = useTheme().palette
  const { primaryCta, banner } = hero
  return (
    <>
      <MarketingHero
        titleBadge={<TitleBadge icon={<AutoAwesomeOutlined />} color={accent} {...hero.badge} />}
        eyebrow={hero.eyebrow}
        title={[hero.title.line1, hero.title.line2]}
        subtitle={hero.subtitle}
        primaryCTA={{ label: primaryCta.label, to: '/register', supportingText: primaryCta.supporting }}
        secondaryCTA={{ label: hero.secondaryCta.label, to: '/pricing' }}
        media={productPicture('features-hero', hero.mediaAlt)}
        blobs={[
          { color: accent, size: 1200, opacity: 0.22, sx: { top: -280, left: -240 } },
          { color: secondary.main, size: 880, opacity: 0.18, sx: { bottom: -260, right: -200 } },
        ]}
      />
      <MarketingSection compact>
        <Stack sx={stripLook}>
          <Typography variant="body2">
            <strong>{banner.title}</strong> {banner.body}
          </Typography>
          <CtaButton cta={{ label: banner.ctaLabel, to: '/manager/dashboard' }} size="small" sx={{ flex: 'none' }} />
        </Stack>
      </MarketingSection>
    </>
  )
}
