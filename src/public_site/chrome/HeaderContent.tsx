/*
 * Chooses between two headers by the width of the window. Below the breakpoint it shows the menu's
 * button and the brand; above it, the brand beside the full menu or, once the look is compact,
 * beside the call to action alone. The header's settings decide the grid of the wide row and
 * whether the brand comes last. Social links either get a row of their own or are handed to the
 * menu, so they are never shown in both places.
 */
import Box from '@mui/material/Box'
import type { CSSObject } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'
import type { HeaderSettings } from '../shared/siteChrome'
import { CallToAction } from './CallToAction'
import type { ChromeEditing } from './chromeEditing'
import { HeaderNav } from './HeaderNav'
import { alignmentToJustify, menuBreakpoint } from './headerLook'
import { MenuOpener } from './MenuOpener'
import { SiteBrand } from './SiteBrand'
import { SocialLinks } from './SocialLinks'
import type { ShownHeaderLook } from './useHeaderLook'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  look: ShownHeaderLook
  editing?: ChromeEditing
}

/**
 * Takes the place of the owner's grid while the look is compact. The order of brand and neighbour
 * still follows the settings.
 */
const COMPACT_ROW: CSSObject = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '24px' }

/** How brand and menu share a row, and whether the brand comes last in it, also for keyboards and screen readers. */
function arrangement({ layout, logo_alignment, nav_alignment }: HeaderSettings): {
  row: CSSObject
  isBrandLast: boolean
} {
  const brandAt = alignmentToJustify(logo_alignment)
  // The layout is compared in lower case, so "Center" counts too. Brand and menu then stand under
  // each other, and a value such as "flex-end" loses its prefix to become the grid's "end";
  // "center" passes unchanged.
  if (layout.toLowerCase() === 'center')
    return { row: { display: 'grid', gap: '12px', justifyItems: brandAt.replace('flex-', '') }, isBrandLast: false }
  const inColumns = (gridTemplateColumns: string) => ({
    display: 'grid',
    gridTemplateColumns,
    alignItems: 'center',
    gap: '24px',
  })
  // The menu stays in the middle of the window between two equal parts, the second of them empty.
  if (nav_alignment === 'center')
    return { row: inColumns('minmax(max-content, 1fr) auto minmax(0, 1fr)'), isBrandLast: false }
  const isBrandLast = brandAt === 'flex-end'
  // The columns must follow the order in which the brand and the menu are rendered. The menu gets
  // the flexible one, and its minimum of 0 lets it shrink so that its entries wrap.
  return { row: inColumns(isBrandLast ? 'minmax(0, 1fr) auto' : 'auto minmax(0, 1fr)'), isBrandLast }
}

/** Brand, menu and social links as the site's owner arranged them; in a narrow window the brand and the menu's button. */
export function HeaderContent({ chrome, look, editing }: Props) {
  const { header, brand, logo, navStyle } = chrome
  // An estimate from the settings, not a measurement: a logo of 120 and a brand of 4 letters give
  // 120 + 40 + 80 = 240. Without a logo its stored width does not count.
  const brandWidth = (logo ? header.logo_width : 0) + brand.length * 10 + 80
  const labels = [...chrome.items, ...chrome.account].map(({ label }) => label)
  // With noSsr the first render already goes by the real width of the window. The hook has to stay
  // above the early return below, as hooks must run in the same order on each render.
  const isWide = useMediaQuery(`(min-width:${menuBreakpoint(labels, navStyle, brandWidth)}px)`, { noSsr: true })
  const mark = <SiteBrand chrome={chrome} look={look} editing={editing} />

  if (!isWide)
    return (
      <Box sx={{ display: 'grid', gridTemplateColumns: '40px minmax(0, 1fr) 40px', alignItems: 'center', gap: 1 }}>
        <MenuOpener chrome={chrome} look={look} />
        <Box sx={{ display: 'flex', justifyContent: 'center', minWidth: 0 }}>{mark}</Box>
      </Box>
    )

  const { row, isBrandLast } = arrangement(header)
  // Any position other than these two sends the links into the menu's row.
  const hasSocialRow = ['above', 'below'].includes(header.social_position)
  const social = <SocialLinks links={header.social_links} hrefOf={chrome.hrefOf} editing={editing} />
  // A compact header shows no social links at all: this row is false then, and HeaderNav, which
  // would take them otherwise, is not rendered.
  const socialRow = !look.isCompact && (
    <Box sx={{ display: 'flex', justifyContent: alignmentToJustify(header.social_alignment) }}>{social}</Box>
  )
  return (
    <>
      {header.social_position === 'above' && socialRow}
      <Box sx={look.isCompact ? COMPACT_ROW : row}>
        {!isBrandLast && mark}
        {look.isCompact ? (
          <CallToAction chrome={chrome} />
        ) : (
          <HeaderNav chrome={chrome} look={look} social={!hasSocialRow && social} editing={editing} />
        )}
        {isBrandLast && mark}
      </Box>
      {header.social_position === 'below' && socialRow}
    </>
  )
}
