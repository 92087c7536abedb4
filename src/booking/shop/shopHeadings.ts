/*
 * Chooses the heading and subheading above the products, each from a chain of sources in which the
 * first text that is not blank wins. Without a site the chain still ends in built-in words.
 */
import { labPageMeta } from '@/public_site/shared/sitePages'
import type { PublicSiteShell } from '@/public_site/shared/siteRecords'
import { shopPage } from './shopLook'

/**
 * Order is rank: an earlier name wins over a later one when both have text.
 */
const HEADINGS = ['productsHeading', 'products_heading', 'productsTitle', 'products_title']
const SUBHEADINGS = ['productsSubheading', 'products_subheading', 'productsSubtitle', 'products_subtitle']
const INVITATION = 'Browse items available for purchase. Add them to your basket and check out when you are ready.'

interface Given {
  headingOverride?: string
  subheadingOverride?: string
}

/** What stands above the products: what the page was given, else what the site's owner wrote. */
export function shopHeadings(site: PublicSiteShell | null | undefined, given: Given) {
  const page = shopPage(site)
  const meta = labPageMeta(page)
  // Missing entries become empty and blank ones are passed over: a productsHeading of spaces and a
  // products_title of "Store" give "Store".
  const written = (names: string[]) => names.map((name) => String(meta[name] ?? '').trim()).find(Boolean)
  return {
    heading: given.headingOverride?.trim() || written(HEADINGS) || page?.menu_title || page?.title || 'Products',
    subheading: given.subheadingOverride?.trim() || written(SUBHEADINGS) || INVITATION,
  }
}
