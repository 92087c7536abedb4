import Box from '@mui/material/Box'
import type { CSSProperties, ReactNode } from 'react'
import type { ChromeEditing } from './chromeEditing'
import { headerOverlap } from './headerLook'
import { SiteFooter } from './SiteFooter'
import { SiteHeader } from './SiteHeader'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  /** The page begins with a picture; the header may lie over it. */
  hasHero: boolean
  hideHeader?: boolean
  hideFooter?: boolean
  editing?: ChromeEditing
  minHeight?: string
  children: ReactNode
}

/** A site's header and footer around a page. */
export function SiteFrame({ chrome, hasHero, hideHeader, hideFooter, editing, minHeight, children }: Props) {
  const overlap = { '--site-header-overlap': `${headerOverlap(chrome.header, hasHero)}px` } as CSSProperties
  return (
    <Box style={overlap} sx={{ display: 'flex', flexDirection: 'column', minHeight }}>
      {!hideHeader && <SiteHeader chrome={chrome} hasHero={hasHero} editing={editing} />}
      {children}
      {!hideFooter && <SiteFooter chrome={chrome} editing={editing} />}
    </Box>
  )
}
