import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { sectionTitleLook } from './looks'

/** The small capitals above a heading. */
export const Eyebrow = ({ children }: { children: ReactNode }) => (
  <Typography
    variant="overline"
    component="p"
    sx={{ color: (theme) => `var(--accent-text, ${theme.palette.primary.text})`, fontWeight: 700, lineHeight: 1.6 }}
  >
    {children}
  </Typography>
)

/** Secondary text, which turns light inside a `BrandPanel` or on a gradient band. */
export const BodyText = ({ small, children }: { small?: boolean; children: ReactNode }) => (
  <Typography
    variant={small ? 'body2' : 'body1'}
    sx={{
      color: (theme) => `var(--soft-text, ${theme.palette.text.secondary})`,
      overflowWrap: 'break-word',
      textWrap: 'pretty',
    }}
  >
    {children}
  </Typography>
)

interface Props {
  /** A text becomes an `Eyebrow`; an element, such as a chip, stands as it is. */
  eyebrow?: ReactNode
  title?: string
  subtitle?: ReactNode
  align?: 'center' | 'start'
  /** A smaller heading, for one that stands beside a picture or in a card. */
  small?: boolean
  level?: 'h1' | 'h2' | 'h3'
}

const smallTitleLook = { ...sectionTitleLook, fontSize: { xs: '1.5rem', md: '2rem' }, lineHeight: 1.2 }

export function SectionHeader({ eyebrow, title, subtitle, align = 'center', small, level = 'h2' }: Props) {
  if (!eyebrow && !title && !subtitle) return null
  return (
    <Stack sx={{ gap: 1.5, maxWidth: 800, alignItems: align, textAlign: align, mx: align === 'center' ? 'auto' : 0 }}>
      {eyebrow && typeof eyebrow === 'string' ? <Eyebrow>{eyebrow}</Eyebrow> : eyebrow}
      {title && (
        <Typography component={level} sx={small ? smallTitleLook : sectionTitleLook}>
          {title}
        </Typography>
      )}
      {subtitle && <BodyText>{subtitle}</BodyText>}
    </Stack>
  )
}
