import GlobalStyles from '@mui/material/GlobalStyles'
import { use } from 'react'
import { PublicSiteContext } from '@/public_site/shared/PublicSiteContext'
import { readablePageVars } from '@/public_site/shared/readablePageVars'
import { siteDefaultPageStyle, sitePageStyle } from '../../catalog/servicesPageLook'

/** Gives a page in the tenant's frame the fonts and colors of the site's home page, dialogs included. */
export function HomePageLook() {
  const frame = use(PublicSiteContext)
  if (!frame) return null
  const { pages, site } = frame
  const home = pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  const style = sitePageStyle(home) ?? siteDefaultPageStyle(site)
  // More specific than the site theme's defaults for the same properties.
  return style ? <GlobalStyles styles={{ 'html:root': readablePageVars(style) }} /> : null
}
