import { expect, test } from 'vitest'
import {
  defaultFooterSettings,
  fillCopyright,
  normalizeFooterSettings,
  normalizeHeaderSettings,
  normalizeSiteHref,
} from './siteChrome'

test.each([
  [
    { scroll_threshold: 1000, padding_y: null, logo_width: 150.5 },
    { scroll_threshold: 400, padding_y: 4, logo_width: 150.5 },
  ],
  [
    { scroll_threshold: -5, logo_height: 10 },
    { scroll_threshold: 0, logo_height: 20 },
  ],
  [
    { scroll_threshold: 'far', logo_height: null },
    { scroll_threshold: 64, logo_height: null },
  ],
  [
    { sticky: null, layout: '' },
    { sticky: false, layout: 'simple' },
  ],
  [
    { layout: 'split', nav_alignment: ' Far-Left ', social_position: 'beside' },
    { layout: 'split', nav_alignment: 'far-left', social_position: 'inline' },
  ],
  [
    { logo_url: '', text: null, scrolled_bg: 5 },
    { logo_url: '', text: '', scrolled_bg: '' },
  ],
])('the header %j is read as %j', (stored, fields) => {
  const header = normalizeHeaderSettings(stored)
  expect(header).toMatchObject(fields)
  // Normalizing twice must change nothing, not even the order of the keys. Comparing the JSON
  // texts catches a moved key, which `toEqual` would let pass.
  expect(JSON.stringify(normalizeHeaderSettings(header))).toBe(JSON.stringify(header))
})

test('a header that is none has every default', () => {
  expect(normalizeHeaderSettings('none')).toEqual(normalizeHeaderSettings({}))
  expect(normalizeHeaderSettings()).toMatchObject({
    sticky: true,
    nav_alignment: 'right',
    padding_y: 20,
    nav_items: [],
  })
})

test('links are cleaned before they are counted', () => {
  // With the blank entry and the null below, fourteen entries go in. A cut to ten before the
  // cleaning would leave eight links.
  const links = Array.from({ length: 12 }, (_, index) => ({ label: ` Page ${index} `, href: '' }))
  const { nav_items, social_links } = normalizeHeaderSettings({
    nav_items: [{ label: ' ', href: '' }, null, ...links],
    social_links: [
      { icon: ' Instagram ', href: ' https://a.test ' },
      { icon: 'x' },
      { icon: 'x', href: 'https://' },
      { href: 'https://b.test' },
    ],
  })
  expect(nav_items).toHaveLength(10)
  expect(nav_items[0]).toEqual({ label: 'Page 0', href: '' })
  // The second row has no address, the third no more than a scheme, and the fourth no icon.
  expect(social_links).toEqual([{ icon: 'instagram', href: 'https://a.test', label: '' }])
})

test('a footer keeps four columns, also one that has only a title', () => {
  const columns = ['One', 'Two', 'Three', 'Four', 'Five'].map((title) => ({ title }))
  // The empty column drops out before the cut, so "Four" still fits and "Five" is left out.
  const footer = normalizeFooterSettings({ columns: [{}, ...columns], copyright_text: '' })
  expect(footer.columns.map(({ title }) => title)).toEqual(['One', 'Two', 'Three', 'Four'])
  expect(footer.copyright_text).toBe('')
  expect(normalizeFooterSettings(null)).toEqual(defaultFooterSettings())
})

test.each([
  ['/terms', '?page=terms'],
  ['https://WWW.localhost/Privacy-Policy', '?page=privacy'],
  ['https://elsewhere.test/privacy', 'https://elsewhere.test/privacy'],
  [' /pricing ', '/pricing'],
  [undefined, undefined],
])('the link %s becomes %s', (link, own) => expect(normalizeSiteHref(link)).toBe(own))

// "$& Sons" must come out as typed, although `$&` in a plain replacement text would insert the
// matched placeholder.
test.each([
  ['', { company: 'Sunrise' }, '© 2026 Sunrise. All rights reserved.'],
  ['{{YEAR}} {{Company}}, {{company}}', { slug: 'sunrise' }, '2026 sunrise, sunrise'],
  ['{{company}}', { company: '$& Sons' }, '$& Sons'],
  ['{{company}}', {}, 'Your company'],
])('the copyright line %j of %j', (template, names, line) => {
  // The expected lines say 2026 and are moved to the current year here, so that they hold in later
  // years.
  const year = String(new Date().getFullYear())
  expect(fillCopyright(template, names)).toBe(line.replace('2026', year))
})
