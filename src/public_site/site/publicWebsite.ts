import type { PageStyle } from '../shared/pageStyle'
import { labPageSections } from '../shared/sitePages'
import { readPage, sitePages } from '../shared/siteReaders'
import type { PublicSiteShell, SitePage } from '../shared/siteRecords'
import type { SiteSeoSettings, SiteSettings } from '../shared/websiteSettings'

interface MoreSettings {
  seo?: SiteSeoSettings | null
  /** Both spellings are in use. */
  page_style_default?: PageStyle | null
  pageStyleDefault?: PageStyle | null
}

/** A tenant's website as visitors get it. */
export type PublicWebsite = PublicSiteShell &
  MoreSettings & {
    settings?: MoreSettings | null
    website_setting?: { settings?: MoreSettings | null } | null
  }

const isListed = ({ slug }: SitePage) => slug.toLowerCase() !== 'services'

/** The site's pages without the one called "services": that is always the built-in catalog. */
export const websitePages = (website: PublicWebsite): SitePage[] => sitePages(website).filter(isListed)

export const hasSections = (page: SitePage | undefined) => labPageSections(page).length > 0

/** The list with a page that came by itself, in its place or at the end. */
export function withPage(pages: SitePage[], fetched: SitePage | null | undefined): SitePage[] {
  const page = fetched && readPage(fetched)
  if (!page?.slug || !isListed(page)) return pages
  const slug = page.slug.toLowerCase()
  const index = pages.findIndex((entry) => entry.slug.toLowerCase() === slug)
  return index < 0 ? [...pages, page] : pages.with(index, { ...pages[index], ...page })
}

const isFilled = (record: object | null | undefined): boolean => Boolean(record && Object.keys(record).length)

/** The look of pages that have none of their own: what the manager is working on, else what is published. */
export function defaultPageStyle(settings: SiteSettings | null, website: PublicWebsite): PageStyle | null {
  const places: (MoreSettings | null | undefined)[] = [
    settings?.settings,
    settings,
    website.website_setting?.settings,
    website.settings,
    website,
  ]
  return places.flatMap((place) => [place?.page_style_default, place?.pageStyleDefault]).find(isFilled) ?? null
}

export const siteSeo = (settings: SiteSettings | null, website: PublicWebsite): SiteSeoSettings =>
  settings?.seo ?? website.seo ?? website.settings?.seo ?? {}
