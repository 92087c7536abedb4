import Box from '@mui/material/Box'
import { alpha, type CSSObject } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import useMediaQuery from '@mui/material/useMediaQuery'
import { cssValue } from '@/core/safety/css'
import { contrastTextColor } from '../shared/siteColors'
import { CallToAction } from './CallToAction'
import type { ChromeEditing } from './chromeEditing'
import { HeaderNav } from './HeaderNav'
import { alignmentToJustify, menuBreakpoint } from './headerLook'
import { MenuOpener } from './MenuOpener'
import { SiteBrand } from './SiteBrand'
import { SocialLinks } from './SocialLinks'
import { useHeaderLook } from './useHeaderLook'
import { useKeptHeight } from './useKeptHeight'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  /** The page begins with a picture; the header may lie over it. */
  hasHero?: boolean
  /** Where the header sticks, in pixels from the top of the window. */
  top?: number
  editing?: ChromeEditing
}

const TRANSITION = ['background-color', 'background', 'color', 'box-shadow', 'border-color']
  .map((property) => `${property} 180ms ease`)
  .join(', ')

/** Keeps texts readable over any picture, and fades into it. */
function shade(ground: string) {
  const color = contrastTextColor(ground) === '#ffffff' ? '#000000' : '#ffffff'
  return `linear-gradient(${alpha(color, 0.5)}, ${alpha(color, 0)})`
}

/** How brand and menu share the row of a wide window. */
function wideRow(header: SiteChrome['header'], isCompact: boolean): CSSObject {
  if (isCompact) return { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '24px' }
  const brandAt = alignmentToJustify(header?.logo_alignment)
  if (header?.layout.toLowerCase() === 'center')
    return { display: 'grid', gap: '12px', justifyItems: brandAt.replace('flex-', '') }
  let gridTemplateColumns = isBrandLast(header) ? 'minmax(0, 1fr) auto' : 'auto minmax(0, 1fr)'
  // The menu stays in the middle of the window between two equal parts, the second of them empty.
  if (header?.nav_alignment === 'center') gridTemplateColumns = 'minmax(max-content, 1fr) auto minmax(0, 1fr)'
  return { display: 'grid', gridTemplateColumns, alignItems: 'center', gap: '24px' }
}

/** Beside the menu, a logo at the end of the row also comes last for keyboards and screen readers. */
const isBrandLast = (header: SiteChrome['header']) =>
  header?.layout.toLowerCase() !== 'center' &&
  header?.nav_alignment !== 'center' &&
  alignmentToJustify(header?.logo_alignment) === 'flex-end'

/** The header of a tenant's site, as its owner arranged it. */
export function SiteHeader({ chrome, hasHero = false, top = 0, editing }: Props) {
  const { header, navStyle, brand, logo } = chrome
  // In the builder it is the tool that scrolls, not the site.
  const look = useHeaderLook(chrome, hasHero, Boolean(editing))
  const frame = useKeptHeight(look.isCompact && !look.overlap)
  const brandWidth = (logo ? (header?.logo_width ?? 140) : 0) + brand.length * 10 + 80
  const labels = [...chrome.items, ...chrome.account].map(({ label }) => label)
  const isWide = useMediaQuery(`(min-width:${menuBreakpoint(labels, navStyle, brandWidth)}px)`, { noSsr: true })

  const social = header?.social_links.length ? (
    <SocialLinks
      links={header.social_links}
      hrefOf={chrome.hrefOf}
      title={editing && 'Edit or remove social links in Header & Footer settings'}
    />
  ) : null
  const isInline = !['above', 'below'].includes(header?.social_position ?? 'inline')
  const socialRow = isWide && !look.isCompact && (
    <Box sx={{ display: 'flex', justifyContent: alignmentToJustify(header?.social_alignment) }}>{social}</Box>
  )
  const mark = <SiteBrand chrome={chrome} look={look} editing={editing} />
  const isLast = isBrandLast(header)
  const isUnfilled = editing && header && !logo && !header.text && !header.nav_items.length && !social

  return (
    <Box
      component="header"
      className="site-nav"
      ref={frame}
      sx={{
        position: editing || header?.sticky === false ? 'relative' : 'sticky',
        top,
        zIndex: 30,
        // Over a picture the header takes no room of its own.
        height: look.overlap ? 0 : undefined,
        pointerEvents: 'none',
        '--page-link-color': cssValue(header?.link_color),
      }}
    >
      <Box
        sx={{
          pointerEvents: 'auto',
          display: 'flex',
          alignItems: 'center',
          minHeight: look.isCompact ? undefined : look.overlap,
          px: { xs: 2, sm: 3, lg: 4 },
          py: `${look.paddingY}px`,
          color: look.text,
          background: look.background,
          backgroundImage: look.isSeeThrough ? shade(look.ground) : undefined,
          // Over a hero it would lie as a fog.
          backdropFilter: look.isTranslucent && !look.isSeeThrough ? 'blur(12px)' : undefined,
          borderBottom: `1px solid ${look.isSeeThrough ? 'rgba(255,255,255,0.16)' : 'rgba(0,0,0,0.08)'}`,
          boxShadow: look.hasShadow ? '0 18px 48px rgba(15,23,42,0.14)' : 'none',
          transition: TRANSITION,
        }}
      >
        <Box sx={{ flex: 1, minWidth: 0, maxWidth: header?.full_width === false ? 1200 : undefined, mx: 'auto' }}>
          {header?.social_position === 'above' && socialRow}
          {isWide ? (
            <Box sx={wideRow(header, look.isCompact)}>
              {!isLast && mark}
              {look.isCompact ? (
                <CallToAction chrome={chrome} />
              ) : (
                <HeaderNav chrome={chrome} look={look} social={isInline && social} editing={editing} />
              )}
              {isLast && mark}
            </Box>
          ) : (
            <Box
              sx={{ display: 'grid', gridTemplateColumns: '40px minmax(0, 1fr) 40px', alignItems: 'center', gap: 1 }}
            >
              <MenuOpener chrome={chrome} look={look} />
              <Box sx={{ display: 'flex', justifyContent: 'center', minWidth: 0 }}>{mark}</Box>
            </Box>
          )}
          {isUnfilled && <Typography variant="body2">Add header text/logo in Branding → Header</Typography>}
          {header?.social_position === 'below' && socialRow}
        </Box>
      </Box>
    </Box>
  )
}
