/*
 * Builds the opening band of a page: texts alone, or texts beside a picture. `MarketingHero`
 * chooses the ground and circles by theme and splits its props, sending the texts to `HeroTexts`
 * and the media to `HeroMedia`. The latter frames whatever `mediaElement` makes of the three
 * accepted forms. Both halves animate in only where motion is allowed.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { alpha, keyframes, type Theme, useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { isValidElement, type ReactElement, type ReactNode } from 'react'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { ButtonRow } from './ButtonRow'
import { Columns } from './Columns'
import { CtaButton } from './CtaButton'
import type { Blob } from './FloatingBlob'
import { brandColor, heroTitleLook, isDark, MOTION_ALLOWED } from './looks'
import { MarketingSection } from './MarketingSection'
import type { MarketingCta } from './marketingCta'
import { ProductPicture } from './ProductPicture'
import { BodyText, Eyebrow } from './SectionHeader'
import { titleLines } from './titleLines'

/** An element as it is, or a picture by its record or its address. */
type Media = ReactElement | { src: string; alt?: string } | string

interface Props {
  eyebrow?: string
  title?: string | readonly string[]
  subtitle?: string
  primaryCTA?: MarketingCta
  secondaryCTA?: MarketingCta
  /**
   * An empty string counts as no media, and the texts then stand without columns.
   */
  media?: Media
  blobs?: Blob[]
  /** Above the eyebrow, usually a `TitleBadge`. */
  titleBadge?: ReactNode
}

const DARK_GROUND = 'linear-gradient(135deg, #0b1220 0%, #0f172a 55%, #0b2b2e 100%)'

/**
 * Only the start is given, so the animation ends at the element's own style; without animation the
 * content is simply visible.
 */
const fadeUp = keyframes({ from: { opacity: 0, transform: 'translateY(24px)' } })
const slideIn = keyframes({ from: { opacity: 0, transform: 'translateX(32px)' } })

/**
 * Offsets are negative so that the circles reach past the edges, where the section clips them. The
 * first, 1040 wide at top -260 and left -220, has its center 260 pixels down and 300 in.
 */
function defaultBlobs(theme: Theme): Blob[] {
  const { primary, secondary } = theme.palette
  const dark = isDark(theme)
  return [
    { color: primary.main, size: 1040, opacity: dark ? 0.22 : 0.18, sx: { top: -260, left: -220 } },
    { color: secondary.main, size: 880, opacity: dark ? 0.18 : 0.14, sx: { bottom: -260, right: -200 } },
  ]
}

/** The top of a page, with its one level-1 heading. */
export function MarketingHero({ media, blobs, ...texts }: Props) {
  const theme = useTheme()
  const ground = {
    py: { xs: 6, md: 11 },
    background: isDark(theme) ? DARK_GROUND : marketingTokens.gradients.surface,
    borderBottom: `1px solid ${alpha('#000000', isDark(theme) ? 0.35 : 0.08)}`,
  }
  // `??` keeps an empty list, so `blobs={[]}` gives a hero without circles, and only an absent
  // value brings the default ones.
  return (
    <MarketingSection blobs={blobs ?? defaultBlobs(theme)} sx={ground}>
      {media ? (
        <Columns>
          <HeroTexts {...texts} />
          <HeroMedia media={media} />
        </Columns>
      ) : (
        <HeroTexts {...texts} />
      )}
    </MarketingSection>
  )
}

function HeroTexts({ titleBadge, eyebrow, title, subtitle, primaryCTA, secondaryCTA }: Props) {
  // Accepts one string or several lines; if nothing comes back, the `h1` is left out altogether.
  const lines = titleLines(title)
  // The row appears as soon as one call has a label, and `CtaButton` drops the other by itself.
  // The supporting text depends only on the primary call's own field, not on its label.
  return (
    <Stack sx={{ gap: 2.5, maxWidth: 760, [MOTION_ALLOWED]: { animation: `${fadeUp} 0.6s ease-out` } }}>
      {titleBadge}
      {eyebrow && <Eyebrow>{eyebrow}</Eyebrow>}
      {lines.length > 0 && (
        <Typography
          component="h1"
          sx={{ ...heroTitleLook, overflowWrap: 'break-word', '& span': { display: 'block' } }}
        >
          {lines.map((line, index) => (
            // The blank keeps the words of two lines apart for whoever reads the heading as one text.
            <span key={index}>{line} </span>
          ))}
        </Typography>
      )}
      {subtitle && (
        <Typography sx={{ maxWidth: 600, color: 'var(--soft-text)', fontSize: { md: '1.2rem' } }}>
          {subtitle}
        </Typography>
      )}
      {(primaryCTA?.label || secondaryCTA?.label) && (
        <ButtonRow>
          <CtaButton cta={primaryCTA} size="large" />
          <CtaButton cta={secondaryCTA} variant="outlined" size="large" />
        </ButtonRow>
      )}
      {primaryCTA?.supportingText && <BodyText small>{primaryCTA.supportingText}</BodyText>}
    </Stack>
  )
}

function HeroMedia({ media }: { media: Media }) {
  // `backwards` holds the first frame during the delay of 0.1 seconds. Without it the picture
  // would show in place, vanish and then slide in.
  const frame = (theme: Theme) => ({
    p: 1,
    border: `1px solid ${alpha(brandColor(theme), 0.18)}`,
    borderRadius: `${marketingTokens.radius.xl}px`,
    backgroundColor: alpha(theme.palette.background.paper, isDark(theme) ? 0.75 : 0.9),
    boxShadow: marketingTokens.shadows.lg,
    [MOTION_ALLOWED]: { animation: `${slideIn} 0.7s ease-out 0.1s backwards` },
  })
  return <Box sx={frame}>{mediaElement(media)}</Box>
}

/**
 * Elements are objects too, so they must be sorted out first; after that only an address or a
 * record remains, which is what the cast below relies on.
 */
function mediaElement(media: Media) {
  if (isValidElement(media)) return media
  // A bare address gets an empty `alt`, which `||` then replaces with the stock text, as it does
  // for a record whose `alt` is missing or empty. The picture loads eagerly because it stands at
  // the top of the page.
  const { src, alt } = typeof media === 'string' ? { src: media, alt: '' } : (media as { src: string; alt?: string })
  return <ProductPicture src={src} alt={alt || 'Korvanta feature preview'} eager />
}
