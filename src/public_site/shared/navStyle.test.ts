/*
 * Covers three steps of the nav style: reading stored data into a full style, writing it as custom
 * properties, and building the look of a menu button for each variant and state.
 */
import { expect, test } from 'vitest'
import { defaultNavStyle, makeNavButtonSx, navStyleCssVars, normalizeNavStyle } from './navStyle'

// Null clears a color such as bg, while an empty text, a wrong type or an unknown key leaves the
// default. Numbers are rounded and held in range: 650.5 becomes 651, and a brand size of 100
// becomes 64.
test.each([
  [null, {}],
  ['underline', {}],
  [{ bg: '', unknown: 1, variant: 'round' }, {}],
  [{ variant: '  Underline ' }, { variant: 'underline' }],
  [
    { bg: null, text: ' red ', shadow: 5 },
    { bg: null, text: 'red' },
  ],
  [
    { font_weight: '650.5', brand_font_size: 100 },
    { font_weight: 651, brand_font_size: 64 },
  ],
  [
    { font_weight: 50, brand_font_size: 0, border_radius: 12345 },
    { font_weight: 100, brand_font_size: 10, border_radius: 9999 },
  ],
  [{ font_weight: 'bold', padding_x: '', padding_y: null }, {}],
])('%j is read as the default with %j', (stored, changes) => {
  const style = normalizeNavStyle(stored)
  expect(style).toEqual({ ...defaultNavStyle, ...changes })
  // Reading a style that has already been read must change nothing.
  expect(normalizeNavStyle(style)).toEqual(style)
})

test('the style as custom properties keeps cleared fields as null', () => {
  expect(navStyleCssVars({ bg: null, brand_font_family: null, padding_x: 8 })).toMatchObject({
    '--nav-btn-bg': null,
    '--nav-btn-padding-x': '8px',
    '--nav-brand-font-family': 'inherit',
    '--nav-brand-font-size': '20px',
  })
})

/**
 * Each field has a color of its own, so a mixed-up field shows in the result.
 */
const colors = {
  bg: 'blue',
  bg_hover: 'navy',
  text: 'white',
  text_hover: 'ivory',
  active_bg: 'red',
  active_text: 'black',
}

// An underline that is not current is transparent but still 3px wide, so the line takes the same
// room in both states. The doubleline and sideline-all rows show the active color without being
// current.
test.each([
  ['pill', false, { backgroundColor: 'blue', color: 'white', '&:hover': { backgroundColor: 'navy', color: 'ivory' } }],
  ['pill', true, { backgroundColor: 'red', color: 'black' }],
  ['button', true, { backgroundColor: 'red', border: '1px solid blue' }],
  ['ghost', false, { backgroundColor: 'transparent', border: '1px solid blue', boxShadow: 'none' }],
  ['underline', false, { borderBottom: '3px solid transparent', paddingBottom: '12px', borderRadius: 0 }],
  ['underline', true, { borderBottom: '3px solid red', '&:hover': { color: 'ivory', borderBottom: '3px solid navy' } }],
  ['overline', true, { borderTop: '3px solid red', paddingTop: '12px' }],
  ['doubleline', false, { borderTop: '2px solid red', borderBottom: '2px solid red' }],
  ['sideline', false, { borderLeft: '2px solid transparent', borderRight: '2px solid transparent' }],
  ['sideline-all', false, { borderLeft: '2px solid red' }],
  ['link', true, { backgroundColor: 'transparent', color: 'black', paddingTop: '10px' }],
] as const)('a %s button, current: %s', (variant, isCurrent, look) => {
  // Only the listed properties are compared; others may be present.
  expect(makeNavButtonSx({ ...colors, variant })(isCurrent)).toMatchObject(look)
})

test('a button on no colour of its own gets a grey edge', () => {
  expect(makeNavButtonSx({ variant: 'button', bg: null })(false)).toMatchObject({
    backgroundColor: 'transparent',
    border: '1px solid rgba(148,163,184,0.45)',
  })
})
