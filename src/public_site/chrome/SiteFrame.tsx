import Box from '@mui/material/Box'
import type { CSSProperties, ReactNode } from 'react'
import type { ChromeEditing } from './chromeEditing'
import { headerOverlap } from './headerLook'
import { SiteFooter } from './SiteFooter'
import { SiteHeader } from './SiteHeader'
import { SiteTab } from './SiteTab'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  /** The page begins with a picture; the header may lie over it. */
  hasHero?: boolean
  /** Without header and footer, as inside another page that has its own. */
  isBare?: boolean
  /** Stays above the header while the page is scrolled. */
  bar?: ReactNode
  barHeight?: number
  editing?: ChromeEditing
  children: ReactNode
}

/** A site's header and footer around a page. */
export function SiteFrame({ chrome, hasHero = false, isBare, bar, barHeight = 0, editing, children }: Props) {
  const overlap = { '--site-header-overlap': `${headerOverlap(chrome.header, hasHero)}px` } as CSSProperties
  return (
    <Box
      style={overlap}
      sx={{ display: 'flex', flexDirection: 'column', minHeight: editing || isBare ? undefined : '100vh' }}
    >
      {bar}
      {!isBare && <SiteHeader chrome={chrome} hasHero={hasHero} top={barHeight} editing={editing} />}
      {children}
      {!isBare && <SiteFooter chrome={chrome} editing={editing} />}
      {!editing && <SiteTab chrome={chrome} />}
    </Box>
  )
}
