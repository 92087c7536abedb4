/*
 * Finds the shop's page among the site's pages and derives the shop's look from it.
 */
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { sitePages } from '@/public_site/shared/siteReaders'
import type { PublicSiteShell } from '@/public_site/shared/siteRecords'
import { lookOf } from '../catalog/servicesPageLook'

/** The page on which the site's owner describes the shop. */
export function shopPage(site: PublicSiteShell | null | undefined) {
  // Lower-cases the page's slug but not the given name, so callers must pass lower case.
  const called = (name: string) => sitePages(site).find(({ slug }) => slug.toLowerCase() === name)
  // "products" wins even where "products-classic" comes first in the list.
  return called('products') ?? called('products-classic')
}

export const shopPageStyle = (site: PublicSiteShell | null | undefined): PageStyle | null =>
  lookOf(shopPage(site), sitePages(site), site ?? null)
