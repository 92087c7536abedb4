import type { SxProps, Theme } from '@mui/material/styles'
import { safeStyles } from '@/core/safety/css'
import { rewriteCtaColors } from '../kit/colors'
import { type PageStyle, pageStyleCssVars } from '../shared/pageStyle'
import { readableColor, toHexColor } from '../shared/siteColors'
import type { SiteSection } from '../shared/siteRecords'

/** On a ground of its own where the page's texts would be lost, a section has others, and cards that suit them. */
const colorsOn =
  (ground: unknown, style: PageStyle) =>
  ({ palette }: Theme) => {
    const backgroundColor = toHexColor(ground)
    const text = style.bodyColor || style.textBodyColor || palette.text.primary
    const color = backgroundColor && readableColor(text, backgroundColor)
    if (!color || color === text) return {}
    return { color, ...pageStyleCssVars({ ...style, backgroundColor, bodyColor: color, headingColor: color }) }
  }

/**
 * The styles of a section's element, from weak to strong: what every section has, its own overrides, then its sizes.
 * "&&" lets the sizes win also over overrides for larger screens.
 */
export function sectionSx(
  base: SxProps<Theme>,
  { sx, props }: SiteSection,
  style: PageStyle,
  roomBelowLast?: number,
): SxProps<Theme> {
  const overrides = rewriteCtaColors(safeStyles(sx))
  const { spaceAbove, spaceBelow } = props ?? {}
  return [
    base,
    colorsOn(overrides.bgcolor ?? overrides.backgroundColor, style),
    overrides,
    typeof overrides.py === 'number' && { '&&': { py: `${overrides.py}px` } },
    typeof spaceAbove === 'number' && { 'section + &&': { mt: spaceAbove } },
    typeof spaceBelow === 'number' && { '&&': { mb: spaceBelow } },
    roomBelowLast !== undefined && { '&&': { pb: `${roomBelowLast}px`, mb: 0 } },
  ] as SxProps<Theme>
}
