import { safeMediaUrl } from '@/core/safety/links'
import type { PageStyle } from '../shared/pageStyle'
import { labPageSections } from '../shared/sitePages'
import type { PublicSiteShell, SitePage } from '../shared/siteRecords'
import type { SiteSeoSettings, SiteSettings } from '../shared/websiteSettings'

interface MoreSettings {
  seo?: SiteSeoSettings | null
  favicon_url?: string | null
  /** Both spellings are in use. */
  page_style_default?: PageStyle | null
  pageStyleDefault?: PageStyle | null
}

/** A tenant's website as visitors get it. */
export type PublicWebsite = PublicSiteShell &
  MoreSettings & {
    settings?: MoreSettings | null
    website_setting?: { favicon_url?: string | null; settings?: MoreSettings | null } | null
  }

const isListed = ({ slug }: SitePage) => slug.toLowerCase() !== 'services'

/** A page whose sections can be read, also when only its outline came. */
export const readPage = (page: SitePage): SitePage => ({
  ...page,
  slug: String(page.slug ?? ''),
  content: Array.isArray(page.content?.sections) ? page.content : { ...page.content, sections: [] },
})

/** The site's pages without the one called "services": that is always the built-in catalog. */
export function websitePages({ pages, pages_meta }: PublicWebsite): SitePage[] {
  const list = pages ?? pages_meta
  return Array.isArray(list) ? list.filter(Boolean).map(readPage).filter(isListed) : []
}

export const hasSections = (page: SitePage | undefined) => labPageSections(page).length > 0

/** The list with a page that came by itself, in its place or at the end. */
export function withPage(pages: SitePage[], page: SitePage | null | undefined): SitePage[] {
  if (!page?.slug || !isListed(page)) return pages
  const slug = page.slug.toLowerCase()
  const index = pages.findIndex((entry) => entry.slug.toLowerCase() === slug)
  return index < 0 ? [...pages, readPage(page)] : pages.with(index, { ...pages[index], ...readPage(page) })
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

export const siteFavicon = ({ favicon_url, website_setting, settings }: PublicWebsite): string =>
  safeMediaUrl(favicon_url || website_setting?.favicon_url || settings?.favicon_url)
