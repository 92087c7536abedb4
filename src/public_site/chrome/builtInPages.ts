import type { NavOverrides, SitePage } from '../shared/siteRecords'

const lower = (text: unknown) =>
  String(text ?? '')
    .trim()
    .toLowerCase()

/** The page that the site opens with. */
export const homePage = (pages: SitePage[]): SitePage | undefined =>
  pages.find((page) => page.is_homepage) ?? pages.find(({ slug }) => lower(slug) === 'home')

/** The slug under which the site shows its services. */
export function servicesPageSlug({ services_page_slug }: NavOverrides, pages: SitePage[]): string {
  const chosen = services_page_slug?.trim()
  if (chosen) return lower(chosen) === 'services' ? 'services-classic' : chosen
  return pages.find(({ slug }) => lower(slug) === 'services-classic')?.slug ?? 'services-classic'
}

/**
 * One name for each page, however it is spelled: as a page's slug, a menu key ("__basket") or the first part of a path.
 * The home page is "", built-in pages have the names above, any other page goes by its slug.
 */
export function pageNamer(nav: NavOverrides, pages: SitePage[]): (key: string | null | undefined) => string {
  const hasPage = (name: string) => pages.some(({ slug }) => lower(slug) === name)
  const names = new Map<string, string>([
    [lower(homePage(pages)?.slug), ''],
    // The former home page keeps its slug.
    ...['home'].filter((key) => !hasPage(key)).map((key) => [key, ''] as const),
    ...['services-classic', 'service', 'book', lower(servicesPageSlug(nav, pages))].map(
      (key) => [key, 'services'] as const,
    ),
    ['mybookings', 'my-bookings'],
    ['dashboard', 'my-bookings'],
    ['review', 'reviews'],
    ['checkout', 'basket'],
    ...['careers', 'career'].filter((key) => !hasPage(key)).map((key) => [key, 'jobs'] as const),
    ...(['products', 'basket', 'jobs'] as const).map((tab) => [lower(nav[`${tab}_page_slug`] || tab), tab] as const),
  ])
  return (key) => {
    const name = lower(key).replace(/^__/, '')
    return names.get(name) ?? name
  }
}
