import Box from '@mui/material/Box'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { cssValue } from '@/core/safety/css'
import { contrastTextColor } from '../shared/siteColors'
import type { ChromeEditing } from './chromeEditing'
import { HeaderContent } from './HeaderContent'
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

/** The header of a tenant's site, as its owner arranged it. */
export function SiteHeader({ chrome, hasHero = false, top = 0, editing }: Props) {
  const { header } = chrome
  // In the builder it is the tool that scrolls, not the site.
  const look = useHeaderLook(chrome, hasHero, Boolean(editing))
  const frame = useKeptHeight(look.isCompact && !look.overlap)
  const isFilled = chrome.logo || header.text || header.nav_items.length || header.social_links.length

  return (
    <Box
      component="header"
      className="site-nav"
      ref={frame}
      sx={{
        position: editing || !header.sticky ? 'relative' : 'sticky',
        top,
        zIndex: 30,
        // Over a picture the header takes no room of its own.
        height: look.overlap ? 0 : undefined,
        pointerEvents: 'none',
        '--page-link-color': cssValue(header.link_color),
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
        <Box sx={{ flex: 1, minWidth: 0, maxWidth: header.full_width ? undefined : 1200, mx: 'auto' }}>
          <HeaderContent chrome={chrome} look={look} editing={editing} />
          {editing && chrome.hasHeader && !isFilled && (
            <Typography variant="body2">Add header text/logo under “Header & Footer”</Typography>
          )}
        </Box>
      </Box>
    </Box>
  )
}
