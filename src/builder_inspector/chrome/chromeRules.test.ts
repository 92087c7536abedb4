/*
 * Pins down the rules behind the header and footer panel as plain functions, without rendering
 * anything. The cases cover which links pass, which faults are reported and in what order, how the
 * page-driven menu is sorted, and how a stored color is split and put together again.
 */
import { expect, test } from 'vitest'
import { normalizeFooterSettings, normalizeHeaderSettings } from '@/public_site/shared/siteChrome'
import { pageMenuItems } from './siteBranding'
import { parseTranslucentColor, translucentColor } from './translucentColor'
import { isValidLinkHref, validateHeaderFooter } from './validateHeaderFooter'

test.each([
  [true, [' HTTPS://a.test', 'https://', 'mailto:a@b.test', 'tel:1', '/about', '?page=faq', 'instagram.com/us']],
  [false, ['', ' ', '#', 'about', 'MAILTO:a@b.test', '?faq', 'javascript:alert(1)']],
])('valid links: %s', (isValid, links) => {
  // Comparing the misjudged links with an empty list makes a failure name the links themselves.
  expect(links.filter((link) => isValidLinkHref(link) !== isValid)).toEqual([])
})

// Each text is one past its limit: 33 characters for a label of 32, and 141 for a tagline of 140.
test('all faults are told in order; those of the manual menu only while it is the one shown', () => {
  const bad = { label: 'x'.repeat(33), href: '#', icon: 'rss' }
  const good = { label: 'About', href: '/about' }
  const header = {
    ...normalizeHeaderSettings(),
    text: 'x'.repeat(141),
    social_links: [bad],
    nav_items: [...Array(10).fill(good), bad],
  }
  // The faulty legal link comes first, so it is number 1, and the six good ones after it bring the
  // list to 7, one over the limit.
  const footer = { ...normalizeFooterSettings(), social_links: [bad], legal_links: [bad, ...Array(6).fill(good)] }

  const faults = validateHeaderFooter({ header, footer, nav_overrides: { menu_source: 'manual' } })
  expect(faults).toEqual([
    'Header tagline must be 140 characters or less.',
    'Limit header navigation to 10 items.',
    'Legal links should be 6 or fewer.',
    'Nav item 11 must have a valid link.',
    'Nav item 11 label should be 32 characters or less.',
    'Legal link 1 needs a valid URL.',
    'Footer social link 1 needs a valid URL.',
    'Header social link 1 needs a valid URL.',
  ])
  // Without a manual menu the three faults that mention "nav" must go, and the other five keep
  // their order.
  expect(validateHeaderFooter({ header, footer, nav_overrides: null })).toEqual(
    faults.filter((fault) => !/nav/i.test(fault)),
  )
})

test('the page-driven menu stands in sort order, then by slug, without hidden pages', () => {
  const pages = [
    { slug: 'b', sort_order: 2, title: 'B', menu_title: 'Book' },
    { slug: 'c', sort_order: 1, title: 'Contact' },
    { slug: 'a', sort_order: 1 },
    { slug: 'hidden', show_in_menu: false },
  ]
  // 'a' and 'c' share sort order 1, so the slug decides. 'a' has no title and shows its slug,
  // while 'b' prefers its menu title 'Book' to 'B'.
  expect(pageMenuItems(pages).map(({ label, href }) => label + href)).toEqual([
    'a?page=a',
    'Contact?page=c',
    'Book?page=b',
  ])
})

// In '#11223380' the last two digits are the opacity: hex 80 is 128, hence 128 / 255. The default
// of 0.72 counts just for the empty color.
test.each([
  ['', '#ffffff', 0.72],
  ['Transparent', '#ffffff', 0],
  ['rgba(255, 0,0,0.18)', '#ff0000', 0.18],
  ['#11223380', '#112233', 128 / 255],
  ['#abc', '#aabbcc', 1],
])('the header color %o is %s at %d', (stored, hex, opacity) => {
  expect(parseTranslucentColor(stored, 0.72)).toEqual({ hex, opacity })
})

// '#abc' doubles to aa, bb, cc, which is 170, 187, 204.
test.each([
  ['#abc', 'rgba(170, 187, 204, 0.72)'],
  ['', 'rgba(255, 255, 255, 0.72)'],
  ['red', 'red'],
  ['rgba(1,2,3,0.1)', 'rgba(1,2,3,0.1)'],
])('typing %o stores %s', (typed, stored) => {
  expect(translucentColor(typed, 0.72)).toBe(stored)
})
