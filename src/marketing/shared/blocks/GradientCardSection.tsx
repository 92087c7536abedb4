import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { alpha, type SxProps, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { onDeepGround } from './BrandPanel'
import { CardGrid } from './CardGrid'
import { CtaButton } from './CtaButton'
import { cardTitleLook, deepGradient, isDark, liftOnHover, productGradient, WHITE } from './looks'
import { MarketingSection } from './MarketingSection'
import type { MarketingCta } from './marketingCta'
import { Reveal } from './Reveal'
import { SectionHeader } from './SectionHeader'
import { Tag } from './Tag'

export interface GradientCard {
  icon?: ReactNode
  title?: string
  description?: string
  points?: readonly string[]
  cta?: MarketingCta
  palette?: { iconBg?: string; background?: string; text?: string; iconColor?: string }
}

interface Props {
  id?: string
  eyebrow?: string
  title?: string
  subtitle?: string
  cards?: readonly GradientCard[]
  /** Must be deep enough for white letters: see `deepGradient`. */
  background?: string
  /** Dark text on light cards. */
  invert?: boolean
  sx?: SxProps<Theme>
  cardContentAlign?: 'left' | 'center'
}

const DARK_BAND = deepGradient('#0c4a6e', '#064e3b')
const HIGHLIGHT = `radial-gradient(circle at top left, ${alpha(WHITE, 0.05)}, transparent 55%)`
const INK = '#0f172a'

/** Cards on a colored band, revealed one after the other. */
export function GradientCardSection(props: Props) {
  const { id, eyebrow, title, subtitle, cards, background, invert = false, sx, cardContentAlign } = props
  if (!cards?.length) return null
  const band = {
    ...onDeepGround,
    background: (theme: Theme) => `${HIGHLIGHT}, ${background ?? (isDark(theme) ? DARK_BAND : productGradient)}`,
  }
  return (
    <MarketingSection id={id} sx={mergeSx(band, sx)}>
      <SectionHeader eyebrow={eyebrow && <Tag upperCase>{eyebrow}</Tag>} title={title} subtitle={subtitle} />
      <CardGrid>
        {cards.map((card, index) => (
          <Reveal key={card.title ?? index} delay={index / 10}>
            <BandCard card={card} invert={invert} centered={cardContentAlign === 'center'} />
          </Reveal>
        ))}
      </CardGrid>
    </MarketingSection>
  )
}

function BandCard({ card, invert, centered }: { card: GradientCard; invert: boolean; centered: boolean }) {
  const { icon, title, description, points, cta, palette = {} } = card
  const text = palette.text ?? (invert ? INK : WHITE)
  const look: SxProps<Theme> = {
    alignItems: centered ? 'center' : 'flex-start',
    gap: 1.5,
    p: { xs: 3, md: 3.5 },
    border: `1px solid color-mix(in srgb, currentColor ${invert ? 12 : 22}%, transparent)`,
    borderRadius: `${marketingTokens.radius.md}px`,
    background: palette.background ?? alpha(WHITE, invert ? 0.94 : 0.09),
    boxShadow: marketingTokens.shadows.md,
    color: text,
    textAlign: centered ? 'center' : 'start',
    overflowWrap: 'anywhere',
    '--focus-ring': text,
    '&& .MuiButton-text, && .MuiButton-outlined': { color: 'inherit' },
    ...liftOnHover(6, 1.01),
  }
  const iconHolder = {
    display: 'grid',
    placeItems: 'center',
    width: 56,
    height: 56,
    borderRadius: '50%',
    background: palette.iconBg ?? (invert ? alpha(INK, 0.08) : alpha(WHITE, 0.18)),
    color: palette.iconColor ?? 'inherit',
  }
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
