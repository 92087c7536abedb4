/*
 * Lays out cards on a deep gradient band, as tinted glass or as paper. `GradientCardSection` picks
 * one set of colors from the theme and hands it to each `BandCard`, which draws only the parts its
 * card has. The band turns its contents white through `onDeepGround`, and the cards then override
 * that where their own ground needs other colors. Reveal delays grow by 0.1 per card, so the third
 * gets 0.2.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { alpha, type Theme, useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { onDeepGround } from './BrandPanel'
import { CardGrid } from './CardGrid'
import { CtaButton } from './CtaButton'
import { brandColor, cardTitleLook, deepGradient, isDark, liftOnHover, productGradient, WHITE } from './looks'
import { MarketingSection } from './MarketingSection'
import type { MarketingCta } from './marketingCta'
import { Reveal } from './Reveal'
import { SectionHeader } from './SectionHeader'
import { Tag } from './Tag'

interface GradientCard {
  icon?: ReactNode
  title?: string
  description?: string
  points?: readonly string[]
  /**
   * A `variant` set here wins over the text button that the card asks for, and without a label no
   * button appears.
   */
  cta?: MarketingCta
}

interface Props {
  eyebrow?: string
  title?: string
  subtitle?: string
  cards: readonly GradientCard[]
  /** Cards of paper in place of tinted glass. */
  onPaper?: boolean
  align?: 'left' | 'center'
}

const DARK_BAND = deepGradient('#0c4a6e', '#064e3b')
/**
 * Five percent white in the corner, fading to nothing at 55% of the radius, so that the gradient
 * beneath shows through.
 */
const HIGHLIGHT = `radial-gradient(circle at top left, ${alpha(WHITE, 0.05)}, transparent 55%)`

const band = {
  ...onDeepGround,
  // The first layer of a CSS background lies on top, so the highlight must come before the opaque
  // gradient or it would be hidden.
  background: (theme: Theme) => `${HIGHLIGHT}, ${isDark(theme) ? DARK_BAND : productGradient}`,
}

/**
 * Both functions return the same three keys, so a card needs no knowledge of which was chosen. A
 * key added to one must be added to the other, as `CardProps` takes its type from `paper`.
 */
const glass = () => ({ ground: alpha(WHITE, 0.09), iconGround: alpha(WHITE, 0.18), text: WHITE })
const paper = (theme: Theme) => ({
  ground: alpha(theme.palette.background.paper, isDark(theme) ? 0.22 : 0.92),
  iconGround: alpha(brandColor(theme), isDark(theme) ? 0.3 : 0.18),
  text: theme.palette.text.primary,
})

/** Cards on a colored band, revealed one after the other. */
export function GradientCardSection({ eyebrow, title, subtitle, cards, onPaper, align = 'center' }: Props) {
  // The hook has to run before the return for an empty list; otherwise the number of hooks would
  // change once cards arrive, which React does not allow.
  const colors = (onPaper ? paper : glass)(useTheme())
  if (!cards.length) return null
  return (
    <MarketingSection sx={band}>
      <SectionHeader eyebrow={eyebrow && <Tag upperCase>{eyebrow}</Tag>} title={title} subtitle={subtitle} />
      <CardGrid>
        {cards.map((card, index) => (
          <Reveal key={card.title ?? index} delay={index / 10}>
            <BandCard card={card} colors={colors} centered={align === 'center'} />
          </Reveal>
        ))}
      </CardGrid>
    </MarketingSection>
  )
}

interface CardProps {
  card: GradientCard
  colors: ReturnType<typeof paper>
  centered: boolean
}

/**
 * `pointsLook` is a constant declared below this function. That works because it is read only when
 * a card renders, after the module has loaded.
 */
function BandCard({ card, colors, centered }: CardProps) {
  const { icon, title, description, points, cta } = card
  // The doubled `&&` outranks the band's rule that makes text and outlined buttons white, so on
  // paper they take the card's text color. `--focus-ring` is set again for the same reason.
  const look = {
    alignItems: centered ? 'center' : 'flex-start',
    gap: 1.5,
    p: { xs: 3, md: 3.5 },
    border: '1px solid color-mix(in srgb, currentColor 22%, transparent)',
    borderRadius: `${marketingTokens.radius.md}px`,
    background: colors.ground,
    boxShadow: marketingTokens.shadows.md,
    color: colors.text,
    textAlign: centered ? 'center' : 'start',
    overflowWrap: 'anywhere',
    '--focus-ring': colors.text,
    '&& .MuiButton-text, && .MuiButton-outlined': { color: 'inherit' },
    ...liftOnHover(6, 1.01),
  }
  const iconHolder = {
    display: 'grid',
    placeItems: 'center',
    width: 56,
    height: 56,
    borderRadius: '50%',
    background: colors.iconGround,
  }
  // `Boolean` matters for the points: an empty list has the length 0, and React would print that
  // 0. The button's side padding and its equal negative margin cancel out, so its label keeps to
  // the edge of the text.
  return (
    <Stack sx={look}>
      {icon && <Box sx={iconHolder}>{icon}</Box>}
      {title && (
        <Typography component="h3" sx={cardTitleLook}>
          {title}
        </Typography>
      )}
      {description && <Typography variant="body2">{description}</Typography>}
      {Boolean(points?.length) && (
        <Typography component="ul" variant="body2" sx={pointsLook}>
          {points?.map((point) => (
            <li key={point}>{point}</li>
          ))}
        </Typography>
      )}
      <CtaButton cta={cta} variant="text" arrow sx={{ mt: 'auto', px: 1.25, mx: -1.25 }} />
    </Stack>
  )
}

// Lines that wrap are hard to follow when centered, so the list as a whole stands in the middle.
const pointsLook = { display: 'grid', gap: 0.75, m: 0, paddingInlineStart: 2.5, textAlign: 'start' } as const
