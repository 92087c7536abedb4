import type { CSSObject } from '@mui/material/styles'
import { type SafeStyles, safeStyles } from '@/core/safety/css'
import { resolveCssVar } from './cssVars'
import { makeNavButtonSx, type NavStyle } from './navStyle'
import { colorOver, contrastTextColor, readableColor } from './siteColors'

/** Variants that stand on a color of their own; the texts of all others stand on the header itself. */
const FILLED = ['pill', 'button']

/** The nav style's menu buttons, with texts that can be read where they stand. */
export function menuButtonSx(style: NavStyle, ground: string, vars: Record<string, unknown>) {
  const button = makeNavButtonSx(style)
  const isFilled = FILLED.includes(style.variant)
  const automatic = contrastTextColor(ground)
  const shown = (color: unknown) => colorOver(resolveCssVar(String(color), vars), ground)
  const readable = (text: unknown, background: unknown) => {
    const wanted = resolveCssVar(String(text), vars)
    const color = readableColor(wanted, shown(background))
    return color === wanted ? String(text) : color
  }

  return (isCurrent: boolean): SafeStyles => {
    const sx = button(isCurrent)
    const hover = sx['&:hover'] as CSSObject
    const plainText = style.text ?? automatic
    const text = (own: unknown, background: unknown) =>
      readable(isFilled && own !== 'inherit' ? own : plainText, background)
    const color = text(sx.color, sx.backgroundColor)
    const line = style.variant === 'ghost' && { border: `1px solid ${color}` }
    const ring = readableColor(shown(style.active_bg), ground)
    return safeStyles({
      ...sx,
      ...line,
      color,
      '&:hover': { ...hover, ...line, color: text(hover.color, hover.backgroundColor) },
      '&:focus-visible': { outline: `2px solid ${ring}`, outlineOffset: '2px' },
    })
  }
}
