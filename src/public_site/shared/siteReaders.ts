import { isRecord } from '@/core/isRecord'
import { type NavStyle, normalizeNavStyle } from './navStyle'
import {
  type FooterSettings,
  type HeaderSettings,
  normalizeFooterSettings,
  normalizeHeaderSettings,
  type StoredLogo,
} from './siteChrome'
import type { NavOverrides, PublicSiteShell, SiteCompany, SitePage, ThemeOverrides } from './siteRecords'
import { withTexts } from './storedTexts'

/**
 * Each setting from wherever a record keeps it. Every reader takes several records, the most important first: what a
 * manager is working on, then the published site.
 */
type Source = PublicSiteShell | null | undefined

const first = <T>(sources: Source[], places: (source: PublicSiteShell) => (T | null | undefined)[]): T | undefined =>
  sources.flatMap((source) => (source ? places(source) : [])).find((value) => value !== null && value !== undefined) as
    | T
    | undefined

export const siteThemeOverrides = (...sources: Source[]): ThemeOverrides | undefined =>
  first(sources, ({ theme_overrides, settings, company, theme }) => [
    theme_overrides,
    settings?.theme_overrides,
    company?.theme_overrides,
    company?.theme,
    theme,
  ])

export const siteNavOverrides = (...sources: Source[]): NavOverrides =>
  withTexts(
    first(sources, ({ nav_overrides, settings }) => [settings?.nav_overrides, nav_overrides, settings?.nav]) ?? {},
    (field) => /_(slug|label|target|source)$/.test(field),
  )

export const siteCompany = (site: Source): SiteCompany | null =>
  isRecord(site?.company) ? withTexts(site.company, (field) => ['name', 'slug', 'logo_url'].includes(field)) : null

export const siteNavStyle = (...sources: Source[]): NavStyle =>
  normalizeNavStyle(
    first<Partial<NavStyle>>(sources, ({ nav_style, settings, website, website_setting }) => [
      nav_style,
      settings?.nav_style,
      website?.nav_style,
      website_setting?.settings?.nav_style,
    ]),
  )

/** A page whose names and sections can be read, also when only its outline came. */
export function readPage(stored: SitePage): SitePage {
  const page = withTexts(stored, (field) => /(slug|title|description|path|url|layout)$/.test(field))
  const sections = Array.isArray(page.content?.sections) ? page.content.sections : []
  const drawable = sections.filter((section) => typeof section?.type === 'string')
  return { ...page, slug: page.slug ?? '', content: { ...page.content, sections: drawable } }
}

/** The site's pages to which an address can lead; a broken one costs no other. */
export function sitePages(site: Source): SitePage[] {
  const pages = site?.pages ?? site?.pages_meta
  const read = Array.isArray(pages) ? pages.filter(isRecord).map(readPage) : []
  return read.filter(({ slug, is_homepage }) => slug || is_homepage)
}

/** The stored record, whose newer half lies under `settings`; nothing when nobody has ever set anything. */
const stored = (sources: Source[], part: 'header' | 'footer') =>
  sources
    .map((source) => ({ ...source?.[part], ...source?.settings?.[part] }))
    .map((record) => withTexts(record, (field) => /^logo(_url|_asset_url)?$/.test(field)))
    .find((record) => Object.keys(record).length > 0)

export function siteHeader(...sources: Source[]): (HeaderSettings & StoredLogo) | null {
  const header = stored(sources, 'header')
  return header ? normalizeHeaderSettings(header) : null
}

export function siteFooter(...sources: Source[]): (FooterSettings & StoredLogo) | null {
  const footer = stored(sources, 'footer')
  return footer ? normalizeFooterSettings(footer) : null
}
