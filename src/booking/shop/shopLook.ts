import type { PageStyle } from '@/public_site/shared/pageStyle'
import { sitePages } from '@/public_site/shared/siteReaders'
import type { PublicSiteShell } from '@/public_site/shared/siteRecords'
import { siteDefaultPageStyle, sitePageStyle } from '../catalog/servicesPageLook'

/** The page on which the site's owner describes the shop. */
export function shopPage(site: PublicSiteShell | null | undefined) {
  const called = (name: string) => sitePages(site).find(({ slug }) => slug.toLowerCase() === name)
  return called('products') ?? called('products-classic')
}

/** The look of the shop's pages: that of the products page, else of the home page, else the site's default. */
export function shopPageStyle(site: PublicSiteShell | null | undefined): PageStyle | null {
  const pages = sitePages(site)
  const home = pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  return sitePageStyle(shopPage(site)) ?? sitePageStyle(home) ?? siteDefaultPageStyle(site ?? null) ?? null
}
