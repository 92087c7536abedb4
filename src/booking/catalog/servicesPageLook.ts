import { isRecord } from '@/core/isRecord'
import type { PublicSiteContextValue } from '@/public_site/shared/PublicSiteContext'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { labPageMeta, pageStyleOf } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'

type Settings = Record<string, unknown>

const filled = (candidates: unknown[]): PageStyle | undefined =>
  candidates.find((style) => isRecord(style) && Object.keys(style).length > 0) as PageStyle | undefined

/** The page on which the site's owner describes the list of services. */
const servicesPage = (pages: SitePage[]) => pages.find(({ slug }) => slug.toLowerCase() === 'services-classic')

/** The look that a page sets for itself. Lists of pages carry only the outline, with the look beside the content. */
export const sitePageStyle = (page: SitePage | undefined) =>
  filled([page?.page_style, pageStyleOf(page), labPageMeta(page).pageStyle])

/** The look of pages that have none of their own, wherever and however the site's record spells it. */
function siteDefaultPageStyle(site: PublicSiteContextValue['site']): PageStyle | undefined {
  const settings: Settings = site?.settings ?? {}
  const places = [isRecord(settings.settings) ? settings.settings : {}, settings]
  return filled([
    ...places.map(({ page_style_default }) => page_style_default),
    ...places.map(({ pageStyleDefault }) => pageStyleDefault),
  ])
}

/** The look of a page: its own, else that of the home page, else the site's default. */
export function lookOf(page: SitePage | undefined, pages: SitePage[], site: PublicSiteContextValue['site']) {
  const home = pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  return sitePageStyle(page) ?? sitePageStyle(home) ?? siteDefaultPageStyle(site) ?? null
}

export const pickServicesPageStyle = (frame: PublicSiteContextValue | null): PageStyle | null =>
  frame && lookOf(servicesPage(frame.pages), frame.pages, frame.site)

const HEADINGS = ['servicesHeading', 'services_heading', 'servicesTitle', 'services_title']

/** What the site's owner wrote above the services. */
export function ownServicesHeading(frame: PublicSiteContextValue | null): string {
  const meta = labPageMeta(servicesPage(frame?.pages ?? []))
  return HEADINGS.map((name) => String(meta[name] ?? '').trim()).find(Boolean) ?? ''
}
