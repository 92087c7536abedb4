import { createContext } from 'react'
import type { PublicSiteShell, SitePage } from './siteRecords'

export interface PublicSiteContextValue {
  site: PublicSiteShell | null
  pages: SitePage[]
}

/** What the frame of a tenant's page shares with the page; null outside of such a frame. */
export const PublicSiteContext = createContext<PublicSiteContextValue | null>(null)
