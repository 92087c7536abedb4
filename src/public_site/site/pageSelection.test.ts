/*
 * Checks how a name in the address becomes a page to show and a slug to fetch, and how built-in
 * policies and the site's own pages share those names. The two answers can differ: a built-in page
 * is shown under its real slug, while the slug to fetch stays the name asked for.
 */
import { expect, test } from 'vitest'
import type { SitePage } from '../shared/siteRecords'
import { selectedPageSlug, selectPublicPage, siteStyle } from './pageSelection'
import { buildPolicyPage } from './policyPages'
import { websitePages } from './publicWebsite'

const look = { type: 'pageStyle', props: { bodyColor: '#123456' } }
/**
 * Two pages are titled "Contact" and one slug ends in a blank, to show that the first match wins
 * and that names are compared trimmed.
 */
const pages: SitePage[] = [
  { slug: 'start', title: 'Start', is_homepage: true, content: { sections: [look] } },
  { slug: 'find-us', title: 'Contact' },
  { slug: 'contact-2', title: 'Contact' },
  { slug: 'privacy-policy', title: 'Privacy Policy' },
  { slug: 'prices ', title: 'What it costs' },
]

test.each([
  ['', 'start', 'start'],
  ['Contact', 'find-us', 'find-us'],
  ['prices', 'prices ', 'prices '],
  ['careers', 'jobs', 'careers'],
  ['Services', 'services-classic', 'services-classic'],
  ['mybookings', 'my-bookings', 'mybookings'],
  ['basket', 'basket', 'basket'],
  ['privacy', 'privacy', 'privacy'],
  ['constructor', 'start', 'constructor'],
])('the address names "%s": the page %s shows', (name, slug, fetched) => {
  // An unknown name such as "constructor" shows the home page, yet the name itself is still
  // fetched.
  expect(selectPublicPage(pages, name)?.slug).toBe(slug)
  expect(selectedPageSlug(pages, name)).toBe(fetched)
})

test('a built-in policy takes the look of the site, and a page of the site’s own goes before it', () => {
  expect(buildPolicyPage('terms', siteStyle(pages))?.content?.sections?.[0]).toMatchObject(look)
  // "constructor" exists on every plain object, so this fails if inherited keys count as policies.
  expect(buildPolicyPage('constructor', null)).toBeNull()
  const own = { slug: 'terms', title: 'Our terms' }
  expect(selectPublicPage([...pages, own], 'terms')).toBe(own)
})

test('a site without pages shows none', () => expect(selectPublicPage([], 'privacy')).toBeNull())

test('the services page is always the built-in one, and outlines can be read', () => {
  expect(websitePages({ pages_meta: [{ slug: 'Services' }, { slug: 'a' }] })).toEqual([
    { slug: 'a', content: { sections: [] } },
  ])
})
