import type { PageStyle } from '../shared/pageStyle'
import { policyTitles } from '../shared/policyTitles'
import { pageStyleFromSections } from '../shared/sitePages'
import type { SitePage } from '../shared/siteRecords'

const SERVICES = 'services-classic'
const lower = (text: unknown) =>
  String(text ?? '')
    .trim()
    .toLowerCase()
const builtIn = (slug: string, title: string): SitePage => ({ slug, title, content: { sections: [] } })

/** Pages that a site has without anybody writing them, by the names that the address may use. */
const builtInPages = new Map([
  ['reviews', builtIn('reviews', 'Reviews')],
  ['jobs', builtIn('jobs', 'Jobs')],
  ['careers', builtIn('jobs', 'Jobs')],
  [SERVICES, builtIn(SERVICES, 'Services')],
  ['products', builtIn('products', 'Products')],
  ['basket', builtIn('basket', 'My Basket')],
  ['my-bookings', builtIn('my-bookings', 'My Bookings')],
  ['mybookings', builtIn('my-bookings', 'My Bookings')],
  ...Object.entries(policyTitles).map(([slug, title]) => [slug, builtIn(slug, title)] as const),
])

export const homePageOf = (pages: SitePage[]): SitePage | null =>
  pages.find(({ is_homepage }) => is_homepage) ?? pages[0] ?? null

const pageName = (name: string) => (lower(name) === 'services' ? SERVICES : lower(name))

function listedPage(pages: SitePage[], name: string): SitePage | undefined {
  const wanted = pageName(name)
  return pages.find(({ slug, menu_title, title }) => [slug, menu_title, title].map(lower).includes(wanted))
}

/** The look that pages without one of their own take from the site: its home page's, else the first that there is. */
export const siteStyle = (pages: SitePage[]): PageStyle | null =>
  [homePageOf(pages), ...pages].map(pageStyleFromSections).find(Boolean) ?? null

/** Whether the address of a page shows more than the home page in its place. */
export const hasPage = (pages: SitePage[], name: string) =>
  Boolean(listedPage(pages, name) ?? builtInPages.get(pageName(name)))

/** The page that the address asks for: one of the site's, a built-in one, or the home page. */
export function selectPublicPage(pages: SitePage[], name: string): SitePage | null {
  if (!pages.length) return null
  if (!name) return homePageOf(pages)
  return listedPage(pages, name) ?? builtInPages.get(pageName(name)) ?? homePageOf(pages)
}

/** The slug whose content is needed. A name that no page of the list has may still be a page's. */
export function selectedPageSlug(pages: SitePage[], name: string): string | null {
  if (name) return listedPage(pages, name)?.slug ?? pageName(name)
  return homePageOf(pages)?.slug || null
}
