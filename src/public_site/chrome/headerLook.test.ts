/*
 * Checks the header's look as a plain function of settings, surrounding colors and scroll
 * position, without rendering anything. Settings pass through the normalizer first, so each case
 * names only what differs from the defaults. The last table checks the menu's buttons against the
 * ground they stand on.
 */
import { describe, expect, test } from 'vitest'
import { menuButtonSx } from '../shared/menuButtonSx'
import { normalizeNavStyle } from '../shared/navStyle'
import { normalizeHeaderSettings } from '../shared/siteChrome'
import { headerLook, headerOverlap, type Surroundings, startsWithHero } from './headerLook'

const around: Surroundings = { page: '#ffffff', pageText: '#111827', vars: { '--korv-primary': '#1976d2' } }
const look = (settings: object, scrollY = 0, hasHero = false) =>
  headerLook(normalizeHeaderSettings(settings), around, { scrollY, hasHero })

const overHero = { overlay_hero: true, transparent_on_top: true, text_color: '#ffffff', scrolled_bg: '#ffffff' }
const button = { scroll_cta_enabled: true, scroll_cta_label: 'Book', scroll_cta_href: '/book' }

// Limits must be passed, not just reached: 64 is still unscrolled, 65 is not. The button has a
// limit of its own, so with a threshold of 300 it already shows at 121, and the header turns
// compact only at 301, when both are passed. There a logo height of 60 becomes 26, from 0.44 × 60
// = 26.4.
test.each([
  ['not yet scrolled', {}, 64, { isScrolled: false, hasShadow: false }],
  ['scrolled', {}, 65, { isScrolled: true, hasShadow: true }],
  ['the button beside the menu', { ...button, scroll_threshold: 300 }, 121, { showsButton: true, isCompact: false }],
  [
    'the button alone',
    { ...button, scroll_threshold: 300, logo_height: 60 },
    301,
    { isCompact: true, paddingY: 4, logoWidth: 62, logoHeight: 26 },
  ],
  ['no button without a label', { ...button, scroll_cta_label: '' }, 500, { showsButton: false, isCompact: false }],
])('%s', (_, settings, scrollY, expected) => expect(look(settings, scrollY)).toMatchObject(expected))

describe('over a picture', () => {
  test('the header is see-through until the page is scrolled, and never moves the page', () => {
    // The overlap is 2 × 12 padding + 76 content = 100, and must be the same in both states or the
    // page would jump.
    expect(look(overHero, 0, true)).toMatchObject({ isSeeThrough: true, text: '#ffffff', paddingY: 12, overlap: 100 })
    expect(look(overHero, 65, true)).toMatchObject({ isSeeThrough: false, background: '#ffffff', overlap: 100 })
  })

  test('a page that opens with anything else keeps its plain header', () => {
    expect(look(overHero)).toMatchObject({ isSeeThrough: false, overlap: 0 })
    // A centered header counts 112 for its content: 2 × 12 + 112 = 136.
    expect(headerOverlap(normalizeHeaderSettings({ ...overHero, layout: 'center' }), true)).toBe(136)
  })

  test.each([
    [[{ type: 'pageStyle' }, { type: 'Hero_Carousel' }], 'full', true],
    [[{ type: 'richText' }, { type: 'hero' }], 'full', false],
    [[{ type: 'hero' }], 'boxed', false],
    [undefined, 'full', false],
  ])('%j on a %s page', (sections, layout, expected) => expect(startsWithHero(sections, layout)).toBe(expected))
})

test('texts can be read on the header whatever its colours', () => {
  expect(look({ bg: '#111827', text_color: '#222222' }).text).toBe('#ffffff')
  expect(look({ bg: '#111827' }).text).toBe('#ffffff')
  // Black at 5% over the white page is nearly white, so the dark page text stays.
  expect(look({ bg: 'rgba(0,0,0,0.05)' }).text).toBe('#111827')
  expect(look({ bg: '#fff}body{display:none' }).background).toBe('transparent')
})

test.each([
  ['underline', '#ffffff', '#ffffff', '#0f172a'],
  ['underline', '#1f2937', '#ffffff', '#1f2937'],
  ['link', null, '#0f172a', '#ffffff'],
  ['pill', '#ffffff', '#ffffff', '#ffffff'],
])('a %s button with %s text on a %s header is written in %s', (variant, text, ground, shown) => {
  const sx = menuButtonSx(normalizeNavStyle({ variant, text }), ground, around.vars)
  expect(sx(false).color).toBe(shown)
})
