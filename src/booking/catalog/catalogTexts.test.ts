/*
 * Checks the pure helpers behind the services page: filter options, texts for prices and lengths,
 * package titles, and the choice of look and heading. Nothing is rendered; small hand-made records
 * go in and plain values are compared. Most cases are about fallbacks, that is, what is taken when
 * a value is absent, blank or spelled in another way.
 */
import { expect, test } from 'vitest'
import type { PublicSiteContextValue } from '@/public_site/shared/PublicSiteContext'
import { categoryOptions, readFilterOptions } from './filterOptions'
import { durationText, packageTitle, priceText } from './priceTexts'
import type { SoldPackage } from './servicesCatalogApi'
import { ownServicesHeading, pickServicesPageStyle } from './servicesPageLook'

test('categories are counted and sorted, and what has none comes last', () => {
  // Trimming makes the two spellings of Yoga one category with a count of 2, while null is counted
  // as uncategorized.
  const categories = ['Yoga', ' Yoga ', 'Massage', null]
  expect(categoryOptions(categories.map((category) => ({ category })))).toEqual([
    { value: 'Massage', label: 'Massage', count: 1 },
    { value: 'Yoga', label: 'Yoga', count: 2 },
    { value: '__uncategorized__', label: 'Uncategorized', count: 1 },
  ])
})

test('filter options may be texts or records of several forms', () => {
  // The last two entries have no value to filter by and are dropped, which leaves three of five.
  const options = readFilterOptions(['Oils', { name: 'Creams', count: 2 }, { value: 'x', label: 'X' }, '', {}])
  expect(options.map(({ value, label, count }) => [value, label, count])).toEqual([
    ['Oils', 'Oils', undefined],
    ['Creams', 'Creams', 2],
    ['x', 'X', undefined],
  ])
})

// Zero counts as unknown here, unlike for prices, where 0 is a real amount.
test.each([
  [0, '⏱ — min'],
  [null, '⏱ — min'],
  ['abc', '⏱ — min'],
  ['45', '⏱ 45 min'],
])('a duration of %s', (duration, text) => expect(durationText(duration)).toBe(text))

// Only a dollar sign at the very start is swapped, so "CA$" keeps its own.
test.each([
  [12.5, 'USD', '💲12.50'],
  [0, 'USD', '💲0.00'],
  [12.5, 'CAD', 'CA$12.50'],
  [null, 'USD', 'N/A'],
  ['free', 'USD', 'N/A'],
])('a price of %s %s', (price, currency, text) => expect(priceText(price, currency)).toBe(text))

// A name containing "package" or "template" in any case gives way to one built from the session
// count and the service.
test.each([
  ['Gold package template', '10-Session Massage Pack'],
  ['', '10-Session Massage Pack'],
  ['Gold', 'Gold'],
])('a package called "%s"', (name, title) => {
  expect(packageTitle({ name, session_qty: 10, service: { id: 1, name: 'Massage' } } as SoldPackage)).toBe(title)
})

const home = { slug: 'home', is_homepage: true }
const look = (backgroundColor: string) => ({
  content: { sections: [{ type: 'pageStyle', props: { backgroundColor } }] },
})
const frame = (pages: object[], settings = {}) => ({ pages, site: { settings } }) as unknown as PublicSiteContextValue

// The cases follow the order of precedence: the services page, the home page, then the site's
// default. Slugs match regardless of case, and another page's look, such as that of "about", is
// ignored.
test.each([
  [
    'the services page',
    frame([
      { ...home, ...look('red') },
      { slug: 'Services-Classic', ...look('blue') },
    ]),
    'blue',
  ],
  [
    'the home page',
    frame([
      { slug: 'about', ...look('blue') },
      { ...home, ...look('red') },
    ]),
    'red',
  ],
  ['the outline of a page', frame([{ ...home, page_style: { backgroundColor: 'red' } }]), 'red'],
  ['the default', frame([home], { settings: { page_style_default: { backgroundColor: 'green' } } }), 'green'],
  ['the default spelled otherwise', frame([home], { pageStyleDefault: { backgroundColor: 'green' } }), 'green'],
  ['nobody', frame([home]), undefined],
])('services take the look of %s', (_, context, color) => {
  expect(pickServicesPageStyle(context)?.backgroundColor).toBe(color)
})

test('the owner’s words stand above the services', () => {
  // The first heading is blank once trimmed, so the next filled spelling wins, without its outer
  // spaces.
  const page = { slug: 'services-classic', content: { meta: { services_heading: ' ', servicesTitle: ' Our menu ' } } }
  expect(ownServicesHeading(frame([home, page]))).toBe('Our menu')
})
