import type { SxProps, Theme } from '@mui/material/styles'
import { safeStyles } from '@/core/safety/css'
import { rewriteCtaColors } from '../kit/colors'
import type { SiteSection } from '../shared/siteRecords'

/**
 * The styles of a section's element, from weak to strong: what every section has, its own overrides, then its sizes.
 * "&&" lets the sizes win also over overrides for larger screens.
 */
export function sectionSx(base: SxProps<Theme>, { sx, props }: SiteSection, roomBelowLast?: number): SxProps<Theme> {
  const overrides = rewriteCtaColors(safeStyles(sx))
  const { spaceAbove, spaceBelow } = props ?? {}
  return [
    base,
    overrides,
    typeof overrides.py === 'number' && { '&&': { py: `${overrides.py}px` } },
    typeof spaceAbove === 'number' && { 'section + &&': { mt: spaceAbove } },
    typeof spaceBelow === 'number' && { '&&': { mb: spaceBelow } },
    roomBelowLast !== undefined && { '&&': { pb: `${roomBelowLast}px`, mb: 0 } },
  ] as SxProps<Theme>
}
