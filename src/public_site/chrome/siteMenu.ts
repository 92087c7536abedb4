/*
 * Builds a site's menu from its address, pages, settings and visitor, and keeps no state between
 * calls. The entries come from the owner's own links or from the site's pages; built-in tabs
 * follow unless an entry already leads to the same page. Links are compared by the page name they
 * resolve to and not by their text, since one page can be reached by a path or a query. The
 * current item is marked last, when all links are resolved.
 */
import type { SiteAddress } from '../shared/siteAddress'
import type { HeaderSettings } from '../shared/siteChrome'
import type { NavOverrides, SitePage } from '../shared/siteRecords'
import { homePage, pageNamer } from './builtInPages'
import { leadsToPage, loginHref, pageOfHref, portalHref, resolveNavHref } from './siteLinks'

export interface MenuItem {
  key: string
  label: string
  href: string
  /**
   * Several items can be current at once, if the owner links the same page twice.
   */
  isCurrent: boolean
  /** The page without which the item would not stand in the menu, if there is one. */
  pageId?: SitePage['id']
  /** Ends the session before it leads to `href`. */
  signsOut?: boolean
}

export interface Visitor {
  isSignedIn: boolean
  /** Manages this very business. */
  isManager: boolean
}

interface MenuSource {
  address: SiteAddress
  pages: SitePage[]
  nav: NavOverrides
  header?: Pick<HeaderSettings, 'nav_items'> | null
  visitor: Visitor
  /** What is being shown: a page's slug, a menu key such as "__basket", or the path and query of the browser. */
  current: string
}

/** A switch of the menu is on unless somebody turned it off. */
const isOn = (value: unknown) =>
  !['false', '0', 'no', 'off'].includes(
    String(value ?? '')
      .trim()
      .toLowerCase(),
  )

/**
 * Empty texts are passed over like missing ones. Without a page the result is undefined, which
 * lets the caller go on to its own default.
 */
const labelOf = (page: SitePage | undefined) => page?.menu_title || page?.title || page?.slug
/**
 * A page without the setting is listed; null counts as missing too.
 */
const isListed = ({ show_in_menu }: SitePage) => show_in_menu ?? true

/** Everything that leads somewhere in a site's menu, in its order: the items, then what the visitor's account offers. */
export function siteMenu(source: MenuSource): { items: MenuItem[]; account: MenuItem[] } {
  const { address, pages, nav, current } = source
  const nameOf = pageNamer(nav, pages)
  // A browser path such as "/sunrise/products/12" is reduced to its page first; a slug or a key
  // such as "__basket" is named directly.
  const currentPage = /^[/?]/.test(current) ? pageOfHref(current, address, nameOf) : nameOf(current)
  const finish = (entries: Entry[]): MenuItem[] =>
    entries.map((entry) => ({
      ...entry,
      isCurrent: !entry.signsOut && pageOfHref(entry.href, address, nameOf) === currentPage,
    }))

  // A manual menu without links falls back to the pages, so the visitor does not face an empty
  // one.
  const isManual = nav.menu_source === 'manual' && Boolean(source.header?.nav_items.length)
  const items = isManual ? manualItems(source) : pageItems(source)
  // A typed "/jobs" resolves to "/sunrise?page=jobs" while the tab has "/sunrise/jobs". Compared
  // as text they would both stand in the menu.
  const present = new Set(items.map(({ href }) => pageOfHref(href, address, nameOf)))
  const tabs = builtInTabs(source).filter(({ href }) => !present.has(pageOfHref(href, address, nameOf)))
  const mentionsReviews = items.some(({ label, href }) => /review/i.test(label + href))
  // The menu made from pages already has its reviews item, so only a manual one may need it added.
  const reviews = isManual && !mentionsReviews ? reviewsItem(source) : []
  return { items: finish([...items, ...reviews, ...tabs]), account: finish(accountItems(source)) }
}

type Entry = Omit<MenuItem, 'isCurrent'>

/**
 * The index keeps the keys of equal labels apart. Links must be resolved before the filter, which
 * looks for the page in the finished address.
 */
const manualItems = ({ header, address, pages }: MenuSource): Entry[] =>
  (header?.nav_items ?? [])
    .map(({ label, href }, index) => ({
      key: `${index}-${label || href}`,
      label: label || href,
      href: resolveNavHref(href, address, pages),
    }))
    .filter(({ href }) => leadsToPage(href, pages))

function pageItems(source: MenuSource): Entry[] {
  const { address, pages } = source
  const home = homePage(pages)
  // Reviews, login and bookings have entries of their own and would otherwise appear twice.
  // Filtering makes a new array, so sorting leaves the caller's pages in their order.
  const others = pages
    .filter((page) => isListed(page) && page !== home)
    .filter(({ slug }) => !['reviews', 'login', 'my-bookings'].includes(slug.toLowerCase()))
    .sort((a, b) => (Number(a.sort_order) || 0) - (Number(b.sort_order) || 0))
  const start = { key: 'home', label: home?.menu_title || 'Home', href: address.homeHref, pageId: home?.id }
  // A site without any home page still gets the item; only a home page that is hidden removes it.
  return [
    ...(!home || isListed(home) ? [start] : []),
    ...reviewsItem(source),
    ...others.map((page) => ({
      key: page.slug,
      label: labelOf(page) as string,
      href: pageHref(page, address),
      pageId: page.id,
    })),
  ]
}

const pageHref = ({ slug }: SitePage, { basePath, homeHref }: SiteAddress) =>
  slug.toLowerCase() === 'jobs' ? `${basePath}/jobs` : `${homeHref}?page=${encodeURIComponent(slug)}`

/**
 * The name must already be in lower case, as only the slug is converted here.
 */
const pageCalled = (pages: SitePage[], name: string) => pages.find(({ slug }) => slug.toLowerCase() === name)

function reviewsItem({ nav, pages, address }: MenuSource): Entry[] {
  if (!isOn(nav.show_reviews_tab)) return []
  // A hidden reviews page does not remove the item, which then leads to the built-in screen
  // instead.
  const page = pages.filter(isListed).find(({ slug }) => slug.toLowerCase() === 'reviews')
  const href = page ? `${address.homeHref}?page=reviews` : `${address.basePath}/reviews`
  return [{ key: 'reviews', label: nav.reviews_tab_label || 'Reviews', href }]
}

const TABS = { products: 'Products', jobs: 'Jobs', basket: 'My Basket' } as const

/** A page of the site that stands in the menu takes the place of the tab of the same name. */
function builtInTabs({ nav, pages, address }: MenuSource): Entry[] {
  return (['products', 'jobs', 'basket'] as const)
    .filter((tab) => isOn(nav[`show_${tab}_tab`]))
    .filter((tab) => (nav[`${tab}_tab_target`] || 'builtin').toLowerCase() === 'builtin')
    .filter((tab) => {
      // With products_page_slug "Shop" the page "shop" is found and, if listed, replaces the tab.
      // A hidden page leaves the tab in place.
      const page = pageCalled(pages, (nav[`${tab}_page_slug`] || tab).toLowerCase())
      return !page || !isListed(page)
    })
    .map((tab) => ({ key: tab, label: nav[`${tab}_tab_label`] || TABS[tab], href: `${address.basePath}/${tab}` }))
}

function accountItems({ nav, pages, address, visitor }: MenuSource): Entry[] {
  if (!visitor.isSignedIn) {
    const page = pageCalled(pages, 'login')
    return [{ key: 'login', label: nav.login_tab_label || labelOf(page) || 'Login', href: loginHref(address) }]
  }
  const manage = {
    key: 'manage',
    label: 'Manage Site',
    href: `/manage/website/builder?site=${encodeURIComponent(address.siteSlug)}`,
  }
  const bookings = { key: 'my-bookings', label: nav.mybookings_tab_label || 'My Bookings', href: portalHref(address) }
  // On the tenant's domain this address equals that of the bookings item, so signsOut also keeps
  // it from being marked as current.
  const logout = {
    key: 'logout',
    label: nav.logout_tab_label || 'Log out',
    href: `${address.homeHref}?page=my-bookings`,
    signsOut: true,
  }
  return [...(visitor.isManager ? [manage] : []), bookings, ...(isOn(nav.show_logout_tab) ? [logout] : [])]
}
