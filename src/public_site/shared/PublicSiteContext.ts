import { createContext } from 'react'
import type { NavStyle } from './navStyle'
import type { NavOverrides, PublicSiteShell, SitePage, ThemeOverrides } from './siteRecords'

export interface PublicSiteContextValue {
  site: PublicSiteShell | null
  slug: string | null
  pages: SitePage[]
  navCfg: NavOverrides
  navStyle: NavStyle
  themeOverrides: ThemeOverrides
}

/** What the frame of a tenant's page shares with the page; null outside of such a frame. */
export const PublicSiteContext = createContext<PublicSiteContextValue | null>(null)
