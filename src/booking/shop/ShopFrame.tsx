import Box from '@mui/material/Box'
import GlobalStyles from '@mui/material/GlobalStyles'
import { useQuery } from '@tanstack/react-query'
import type { CSSProperties, ReactNode } from 'react'
import { siteShellQuery } from '@/public_site/shared/knownSite'
import { type PageStyle, pageBackgroundStyle } from '@/public_site/shared/pageStyle'
import { readablePageVars } from '@/public_site/shared/readablePageVars'
import { SiteShell } from '@/public_site/shared/SiteShell'
import type { PublicSiteShell } from '@/public_site/shared/siteRecords'
import { shopPageStyle } from './shopLook'

interface Props {
  slug: string
  /** What the site's menu marks. */
  activeKey: string
  /** Set where the page already stands inside one of the site. */
  isHosted?: boolean
  pageStyle?: PageStyle | null
  children: ReactNode
}

/**
 * A page of the shop in the tenant's site: its header, menu and footer, and the look of its pages. Inside another website,
 * that one has them.
 */
export function ShopFrame({ slug, activeKey, isHosted = false, pageStyle, children }: Props) {
  const hasFrame = Boolean(slug) && !isHosted
  const site = useSiteShell(hasFrame ? slug : '')
  if (!hasFrame) {
    const look = pageStyle && ({ ...readablePageVars(pageStyle), ...pageBackgroundStyle(pageStyle) } as CSSProperties)
    return (
      <Box className="page-scope" style={look ?? undefined}>
        {children}
      </Box>
    )
  }
  const look = pageStyle ?? shopPageStyle(site)
  return (
    <SiteShell slug={slug} activeKey={activeKey} initialSite={site} pageStyle={look}>
      <SiteLook style={look} />
      <Box className="page-scope" sx={{ minHeight: '70vh' }}>
        {children}
      </Box>
    </SiteShell>
  )
}

/** The tenant's site as far as its frame needs it; nothing while it is on its way. The frame asks the same question. */
export const useSiteShell = (slug: string): PublicSiteShell | null | undefined =>
  useQuery({ ...siteShellQuery(slug), enabled: Boolean(slug) }).data

/** Gives the whole document the look, so that dialogs and menus above the page share it. */
function SiteLook({ style }: { style: PageStyle | null }) {
  if (!style) return null
  // More specific than the site theme's defaults for the same properties.
  return <GlobalStyles styles={{ 'html:root': readablePageVars(style), 'html body': pageBackgroundStyle(style) }} />
}
