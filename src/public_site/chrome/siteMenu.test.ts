/*
 * Checks the whole menu and the link resolver beneath it, for a site on the platform's address and
 * on the tenant's own domain. The menu cases hand over only what differs from a small default
 * site, and compare labels, account links or the current item. The last table sends each typed
 * link through the resolver once per address, since the same text must lead to different places.
 */
import { describe, expect, test } from 'vitest'
import { siteAddress } from '../shared/siteAddress'
import { normalizeHeaderSettings } from '../shared/siteChrome'
import type { NavOverrides, SitePage } from '../shared/siteRecords'
import { resolveNavHref } from './siteLinks'
import { type MenuItem, siteMenu, type Visitor } from './siteMenu'

/**
 * Here the site lives below "/sunrise", which is both its base path and its home link.
 */
const platform = siteAddress('sunrise', 'primary')
/**
 * Here the base path is empty and the home link is "/", so no link carries the slug except as a
 * query of the application's pages.
 */
const domain = siteAddress('sunrise', 'custom')

/**
 * The title differs from the slug, so that a label shows which of the two it came from.
 */
const page = (slug: string, more: Partial<SitePage> = {}): SitePage => ({ slug, title: `The ${slug}`, ...more })
const pages = [
  page('home', { is_homepage: true }),
  page('team', { sort_order: 2 }),
  page('about', { menu_title: 'About us' }),
]

const stranger: Visitor = { isSignedIn: false, isManager: false }
const client: Visitor = { isSignedIn: true, isManager: false }

interface Case {
  address?: typeof platform
  pages?: SitePage[]
  nav?: NavOverrides
  links?: { label: string; href: string }[]
  visitor?: Visitor
  current?: string
}

/**
 * The links are taken out of the case and go through the header's normalizer; everything else in
 * the case replaces the default of the same name.
 */
function menu({ links = [], ...source }: Case = {}) {
  const header = normalizeHeaderSettings({ nav_items: links })
  return siteMenu({ address: platform, pages, nav: {}, visitor: stranger, current: '', header, ...source })
}

const labels = (items: MenuItem[]) => items.map(({ label }) => label)
/**
 * Returns a list and not the first hit, so that a second item marked as current by mistake would
 * fail the test.
 */
const current = ({ items, account }: ReturnType<typeof menu>) =>
  [...items, ...account].filter(({ isCurrent }) => isCurrent).map(({ label }) => label)

describe('the items of the menu', () => {
  const tabs = ['Products', 'Jobs', 'My Basket']
  // The about page has no sort_order and counts as 0, so it stands before the team page with 2.
  // The home item reads "Home" and not "The home", because only a menu title can rename it. Among
  // the owner's links an empty label falls back to the address, "lookbook" is dropped for want of
  // such a page, and "/jobs" displaces the Jobs tab. A label that mentions reviews is enough to
  // keep the Reviews item away, even if it leads to the about page.
  test.each<[string, Case, string[]]>([
    ['pages in their order, then the tabs', {}, ['Home', 'Reviews', 'About us', 'The team', ...tabs]],
    ['no hidden page', { pages: [page('home'), page('faq', { show_in_menu: false })] }, ['Home', 'Reviews', ...tabs]],
    [
      'the former home page',
      { pages: [page('home'), page('winter', { is_homepage: true, menu_title: 'Winter' })] },
      ['Winter', 'Reviews', 'The home', ...tabs],
    ],
    ['no reviews', { pages: [], nav: { show_reviews_tab: false } }, ['Home', ...tabs]],
    [
      'tabs under their own names',
      { pages: [], nav: { products_tab_label: 'Shop', show_jobs_tab: false, basket_tab_target: 'page' } },
      ['Home', 'Reviews', 'Shop'],
    ],
    [
      'a page in place of a tab',
      { pages: [page('shop')], nav: { products_page_slug: 'Shop' } },
      ['Home', 'Reviews', 'The shop', 'Jobs', 'My Basket'],
    ],
    [
      'the owner’s own links',
      {
        nav: { menu_source: 'manual' },
        links: [
          { label: 'Hello', href: 'about' },
          { label: '', href: '/jobs' },
          { label: 'A page of the former template', href: 'lookbook' },
        ],
      },
      ['Hello', '/jobs', 'Reviews', 'Products', 'My Basket'],
    ],
    [
      'reviews only once',
      { nav: { menu_source: 'manual' }, links: [{ label: 'What our REVIEWS say', href: 'about' }] },
      ['What our REVIEWS say', ...tabs],
    ],
    [
      'links that nobody chose',
      { pages: [], links: [{ label: 'Hello', href: 'about' }] },
      ['Home', 'Reviews', ...tabs],
    ],
  ])('%s', (_, source, expected) => expect(labels(menu(source).items)).toEqual(expected))
})

describe('what the visitor’s account offers', () => {
  const account = (source: Case) => menu(source).account.map(({ label, href }) => `${label} ${href}`)
  // The switch " No " counts as off, whatever its case and the spaces around it. Logging out leads
  // to the site's own bookings page, while on the platform the bookings item itself leads to the
  // application's dashboard.
  test.each<[string, Case, string[]]>([
    ['a stranger', {}, ['Login /login?site=sunrise']],
    ['a stranger on the tenant’s domain', { address: domain }, ['Login /login?site=sunrise']],
    ['a client', { visitor: client }, ['My Bookings /dashboard?site=sunrise', 'Log out /sunrise?page=my-bookings']],
    [
      'a client on the tenant’s domain',
      { visitor: client, address: domain },
      ['My Bookings /?page=my-bookings', 'Log out /?page=my-bookings'],
    ],
    [
      'a client who cannot leave',
      { visitor: client, nav: { show_logout_tab: ' No ', mybookings_tab_label: 'Visits' } },
      ['Visits /dashboard?site=sunrise'],
    ],
    [
      'the manager',
      { visitor: { isSignedIn: true, isManager: true } },
      [
        'Manage Site /manage/website/builder?site=sunrise',
        'My Bookings /dashboard?site=sunrise',
        'Log out /sunrise?page=my-bookings',
      ],
    ],
  ])('%s', (_, source, expected) => expect(account(source)).toEqual(expected))
})

describe('the current item', () => {
  // What is shown may come as a slug, a menu key or a browser path, and all must arrive at the
  // same page name. For "/sunrise/products/12" the base is skipped and "products" decides, so the
  // number does not matter. On the tenant's domain there is no base to skip, and "/jobs/cook"
  // gives "jobs". Bookings and logging out share one address there, which makes the menu tell them
  // apart by more than their link.
  test.each<[string, Case, string[]]>([
    ['no page', {}, ['Home']],
    ['a page', { current: 'About' }, ['About us']],
    [
      'the former home page',
      { pages: [page('home'), page('winter', { is_homepage: true })], current: 'home' },
      ['The home'],
    ],
    ['a menu key', { current: '__basket' }, ['My Basket']],
    ['a path below a tab', { current: '/sunrise/products/12' }, ['Products']],
    ['a page in the query', { current: '/sunrise?page=team' }, ['The team']],
    ['the tenant’s domain', { address: domain, current: '/jobs/cook' }, ['Jobs']],
    [
      'a page by another name',
      { pages: [page('treatments')], nav: { services_page_slug: 'treatments' }, current: '__services' },
      ['The treatments'],
    ],
    ['the sign-in page', { current: '__login' }, ['Login']],
    ['a page outside of the menu', { current: 'imprint' }, []],
  ])('%s', (_, source, expected) => expect(current(menu(source))).toEqual(expected))
})

// Columns are the typed link, its target on the platform and its target on the tenant's domain.
// "contact?topic=gift#form" becomes a page name whose own question mark turns into "&", as the
// address already has one. "services/12" contains a slash and is read as a path. "/reviewers" and
// "/booking" only begin like the site's own screens and stay page names, and so does "/products"
// without a number. Whatever is not a string counts as empty and leads home.
test.each([
  ['', '/sunrise', '/'],
  ['Home', '/sunrise', '/'],
  ['/?page=home', '/sunrise', '/'],
  ['about', '/sunrise?page=about', '/?page=about'],
  ['our story', '/sunrise?page=our%20story', '/?page=our%20story'],
  ['contact?topic=gift#form', '/sunrise?page=contact&topic=gift#form', '/?page=contact&topic=gift#form'],
  ['/services', '/sunrise/services', '/services'],
  ['services/12', '/sunrise/services/12', '/services/12'],
  ['/sunrise/products/3', '/sunrise/products/3', '/products/3'],
  ['/sunrise', '/sunrise', '/'],
  ['/sunrise?page=about', '/sunrise?page=about', '/?page=about'],
  ['/login', '/login?site=sunrise', '/login?site=sunrise'],
  ['/dashboard', '/dashboard?site=sunrise', '/dashboard?site=sunrise'],
  ['#prices', '#prices', '#prices'],
  ['https://elsewhere.test/a', 'https://elsewhere.test/a', 'https://elsewhere.test/a'],
  ['tel:+14165550100', 'tel:+14165550100', 'tel:+14165550100'],
  ['javascript:alert(1)', '#', '#'],
  ['HTTPS://example.test/', 'HTTPS://example.test/', 'HTTPS://example.test/'],
  ['//example.test', '//example.test', '//example.test'],
  ['/?page=services', '/sunrise?page=services-classic', '/?page=services'],
  ['/?page=', '/sunrise', '/'],
  ['/', '/sunrise', '/'],
  ['/home', '/sunrise', '/'],
  ['/reviews/', '/sunrise?page=reviews', '/reviews'],
  ['/reviews/7', '/sunrise?page=reviews', '/reviews'],
  ['/review', '/sunrise?page=reviews', '/reviews'],
  ['/reviewers', '/sunrise?page=reviewers', '/?page=reviewers'],
  ['/book/3', '/sunrise/book/3', '/book/3'],
  ['/book?service=3', '/sunrise/book?service=3', '/book?service=3'],
  ['/products', '/sunrise?page=products', '/?page=products'],
  ['/booking', '/sunrise?page=booking', '/?page=booking'],
  [7, '/sunrise', '/'],
  [undefined, '/sunrise', '/'],
])('the link %j leads to %s, on the tenant’s domain to %s', (link, onPlatform, onDomain) => {
  expect(resolveNavHref(link, platform, pages)).toBe(onPlatform)
  expect(resolveNavHref(link, domain, pages)).toBe(onDomain)
})
