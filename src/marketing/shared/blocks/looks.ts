import { alpha, type Theme } from '@mui/material/styles'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { readableShade } from '@/core/theme/readableShades'

export const WHITE = '#ffffff'

/** Holds the rules of a motion, so that a reader who asked for less of it gets none. */
export const MOTION_ALLOWED = '@media screen and (prefers-reduced-motion: no-preference)'

/** What a section that a link names keeps free above itself, for the sticky header. */
export const ANCHOR_MARGIN = '72px'

export const isDark = (theme: Theme) => theme.palette.mode === 'dark'

/** The primary color as it shows on the page: some dark palettes have one that is as dark as their ground. */
export function brandColor(theme: Theme) {
  const { main, text = main } = theme.palette.primary
  return isDark(theme) ? text : main
}

/** The nearest shade under white letters, with room for a translucent card between the two. */
export const underWhite = (color: string) => readableShade(color, [WHITE], 6.5)

/** The nearest shade that can be read on the page and on paper, also where they are tinted. */
export function onPage(color: string, theme: Theme) {
  const { background } = theme.palette
  // A tint takes more from the contrast on a dark ground than on a light one.
  return readableShade(color, [background.default, background.paper], isDark(theme) ? 7 : 5.8)
}

/** The shades that the blocks inside a section take for their accents and their secondary text. */
export const readableTexts = (theme: Theme) => ({
  '--accent-text': onPage(theme.palette.primary.main, theme),
  '--soft-text': onPage(theme.palette.text.secondary, theme),
})

/** A diagonal gradient through the colors, each deep enough for white letters. */
export const deepGradient = (...colors: string[]) => `linear-gradient(135deg, ${colors.map(underWhite).join(', ')})`

/** The sky-to-green band of the product. */
export const productGradient = deepGradient('#0ea5e9', '#38bdf8', '#34d399')

export const hairline = (theme: Theme) => `1px solid ${alpha(theme.palette.text.primary, 0.12)}`

/** The type tokens begin at sizes that break long words on a phone. */
export const heroTitleLook = {
  ...marketingTokens.typography.heroTitle,
  fontSize: { xs: '2.25rem', sm: marketingTokens.typography.heroTitle.fontSize },
  lineHeight: 1.08,
  // Farsi letters reach far above and below the line.
  '&:lang(fa)': { lineHeight: 1.3 },
} as const

export const sectionTitleLook = {
  ...marketingTokens.typography.sectionTitle,
  fontSize: { xs: '1.75rem', sm: marketingTokens.typography.sectionTitle.fontSize },
  textWrap: 'balance',
} as const

export const cardTitleLook = { fontSize: '1.2rem', fontWeight: 700, lineHeight: 1.3, letterSpacing: '-0.01em' } as const

export const liftOnHover = (pixels: number, scale = 1) => ({
  [MOTION_ALLOWED]: {
    transition: 'transform 0.2s ease, box-shadow 0.2s ease',
    '&:hover': { transform: `translateY(-${pixels}px) scale(${scale})`, boxShadow: marketingTokens.shadows.md },
  },
})
