/*
 * Lays out an account page as one centered card with a heading block, the caller's form below it
 * and a hero whose place depends on the width. From the theme's lg breakpoint up, the hero is a
 * second grid column beside the form; below it, a strip between the eyebrow row and the title. The
 * card's grid columns and the isWide query rely on the same breakpoint, so they have to change
 * together. The form column carries accountLook, whose nested selectors also style the inputs,
 * buttons and links passed in as children.
 */
import VerifiedUserOutlined from '@mui/icons-material/VerifiedUserOutlined'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { type Theme, useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import useMediaQuery from '@mui/material/useMediaQuery'
import type { ReactNode } from 'react'
import { HeroColumn, HeroStrip } from './AuthHero'
import { accent, accountLook, eyebrowLook } from './accountLook'

interface Props {
  title: string
  /**
   * Without it, or with an empty text, the paragraph under the title is left out altogether.
   */
  subtitle?: string
  eyebrow?: string
  children: ReactNode
  heroTitle?: string
  heroSubtitle?: string
}

/**
 * In the page's background these stand before the base color, because CSS allows a plain color
 * only in the last layer.
 */
const glows = `radial-gradient(circle at 8% 6%, rgba(249, 115, 22, 0.16), transparent 34%),
  radial-gradient(circle at 94% 96%, rgba(251, 191, 36, 0.2), transparent 38%)`

const isDark = ({ palette }: Theme) => palette.mode === 'dark'

const page = (theme: Theme) => ({
  display: 'flex',
  alignItems: 'center',
  minHeight: '100dvh',
  py: { xs: 2, md: 4 },
  background: `${glows}, ${isDark(theme) ? theme.palette.background.default : '#fbf7f2'}`,
  // English sentences keep their full stop at the end where the page is written right to left.
  textAlign: 'left',
  '& :is(h1, p, span, a, label, .MuiAlert-message)': { unicodeBidi: 'plaintext' },
})

/**
 * The zero minimums let a column shrink below the width of its content instead of overflowing. On
 * wide screens the shares add up to 2fr, so a card of 1000px gives 460px to the form and 540px to
 * the hero. Hidden overflow clips the hero to the rounded corners.
 */
const card = (theme: Theme) => ({
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 0.92fr) minmax(360px, 1.08fr)' },
  borderRadius: { xs: '24px', sm: '32px' },
  overflow: 'hidden',
  backgroundColor: isDark(theme) ? theme.palette.background.paper : '#fffefc',
  boxShadow: '0 32px 80px rgba(67, 32, 8, 0.14), 0 2px 8px rgba(67, 32, 8, 0.06)',
})

/** The frame of the account pages: the form, and on wide screens a picture beside it. */
export function AuthLayout({
  title,
  subtitle,
  eyebrow = 'Korvanta',
  children,
  heroTitle = 'Unified booking, staffing, payroll, and client access.',
  heroSubtitle = 'Built for teams that need premium scheduling without losing operational control.',
}: Props) {
  const { breakpoints } = useTheme()
  // With noSsr the first render already uses the browser's real match, so a wide screen does not
  // begin with the strip and then swap it for the column.
  const isWide = useMediaQuery(breakpoints.up('lg'), { noSsr: true })
  // Phones get the strip without its subtitle; the column is unaffected, as it is never shown at
  // that width.
  const isPhone = useMediaQuery(breakpoints.down('sm'), { noSsr: true })
  const hero = { title: heroTitle, subtitle: heroSubtitle }
  return (
    <Box component="main" sx={page}>
      <Box sx={{ width: '100%', maxWidth: 1200, mx: 'auto', px: { xs: 1.5, sm: 3 } }}>
        <Box sx={card}>
          <Stack sx={[accountLook, { p: { xs: 2.5, sm: 5 } }]}>
            <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'space-between', mb: 3 }}>
              <Box sx={eyebrowLook}>{eyebrow}</Box>
              <Box sx={badge}>
                <VerifiedUserOutlined fontSize="small" sx={{ color: 'inherit' }} />
              </Box>
            </Stack>
            {!isWide && <HeroStrip {...hero} subtitle={isPhone ? '' : heroSubtitle} />}
            <Typography
              component="h1"
              sx={{ fontSize: { xs: '1.75rem', sm: '2.25rem' }, fontWeight: 800, lineHeight: 1.15 }}
            >
              {title}
            </Typography>
            {subtitle && (
              <Typography sx={{ maxWidth: 470, mt: 1, color: 'text.secondary', fontSize: '1rem', lineHeight: 1.6 }}>
                {subtitle}
              </Typography>
            )}
            <Stack sx={{ maxWidth: 470, width: '100%', gap: 2, mt: 3 }}>{children}</Stack>
          </Stack>
          {isWide && <HeroColumn {...hero} />}
        </Box>
      </Box>
    </Box>
  )
}

/**
 * Declared after the component that uses it, which works because it is read on rendering, when the
 * whole module has been evaluated.
 */
const badge = {
  display: 'grid',
  placeItems: 'center',
  width: 40,
  height: 40,
  borderRadius: '50%',
  color: accent.onGradient,
  background: accent.gradient,
  boxShadow: '0 8px 20px rgba(234, 88, 12, 0.28)',
}
