import type { Theme } from '@mui/material/styles'

/** The colors that a page's style gives its texts, and the theme's own where it gives none. */
export const headingColor = 'var(--page-heading-color, currentColor)'
export const bodyColor = ({ palette }: Theme) => `var(--page-body-color, ${palette.text.secondary})`
export const linkColor = ({ palette }: Theme) =>
  `var(--page-link-color, ${palette.primary.text ?? palette.primary.main})`

export const buttonGround = 'var(--page-btn-bg, var(--korv-primary))'
export const buttonText = 'var(--page-btn-color, #fff)'

/** A card in the page's look. */
export const pageCard = {
  background: 'var(--page-card-bg, rgba(255,255,255,0.92))',
  borderRadius: 'var(--page-card-radius, 18px)',
  boxShadow: 'var(--page-card-shadow, 0 8px 30px rgba(0,0,0,0.08))',
  backdropFilter: 'blur(var(--page-card-blur, 0px))',
  border: '1px solid color-mix(in srgb, var(--page-body-color, currentColor) 12%, transparent)',
} as const

/** A card without a shadow, for the many small ones of a grid. */
export const flatCard = {
  background: 'var(--page-card-bg, rgba(255,255,255,0.08))',
  borderRadius: 'var(--page-card-radius, 0px)',
  border: '1px solid rgba(100,116,139,0.25)',
} as const

/** Small headings and labels in spaced capitals. */
export const capitals = { textTransform: 'uppercase', letterSpacing: '0.12em' } as const
