import Box from '@mui/material/Box'
import { type SxProps, styled, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { CheckList } from './CheckListItem'
import { CtaButton } from './CtaButton'
import { cardTitleLook, hairline } from './looks'
import type { MarketingCta } from './marketingCta'
import { BodyText } from './SectionHeader'

/** The bare card, for content that `MarketingCard` has no place for. */
export const CardSurface = styled('div')(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  gap: theme.spacing(1.5),
  minWidth: 0,
  padding: theme.spacing(3),
  border: hairline(theme),
  borderRadius: marketingTokens.radius.md,
  backgroundColor: theme.palette.background.paper,
  boxShadow: '0 1px 3px rgba(15, 23, 42, 0.05)',
  [theme.breakpoints.up('md')]: { padding: theme.spacing(3.5) },
}))

interface Props {
  /** Above the title: a `Tag`, an `IconTile` or an `Eyebrow`. */
  lead?: ReactNode
  /** Beside the title. */
  icon?: ReactNode
  title?: string
  level?: 'h2' | 'h3' | 'h4'
  body?: string
  points?: readonly string[]
  /** Buttons with an arrow at the foot of the card, text buttons unless they say otherwise. */
  links?: readonly MarketingCta[]
  /** Anything else at the foot. */
  foot?: ReactNode
  centered?: boolean
  sx?: SxProps<Theme>
  children?: ReactNode
}

const footLook = {
  display: 'flex',
  flexWrap: 'wrap',
  gap: 1,
  mt: 'auto',
  pt: 0.5,
  // A text button's label lines up with the text above it.
  '& > .MuiButton-text': { mx: -1.25, px: 1.25, marginInlineEnd: 0, textAlign: 'start' },
} as const

export function MarketingCard(props: Props) {
  const { lead, icon, title, level = 'h3', body, points, links = [], foot, centered, sx, children } = props
  return (
    <CardSurface sx={sx} style={centered ? { alignItems: 'center', textAlign: 'center' } : undefined}>
      {lead}
      {title && (
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
          {icon}
          <Typography component={level} sx={cardTitleLook}>
            {title}
          </Typography>
        </Box>
      )}
      {body && <BodyText small>{body}</BodyText>}
      <CheckList items={points} />
      {children}
      {(links.length > 0 || foot) && (
        <Box sx={footLook}>
          {links.map((cta) => (
            <CtaButton key={cta.label} cta={cta} variant="text" arrow />
          ))}
          {foot}
        </Box>
      )}
    </CardSurface>
  )
}
