/*
 * Pins down how card colors and the secondary background are read from a style, including older or
 * odd values, and what a card edit writes back.
 */
import { expect, test } from 'vitest'
import { cardPaint, isCustomCssBackground, secondaryColor, withCardPaint } from './pageStyleRules'

// An opacity of 7 is cut to 1. A finished `cardBg` without alpha counts as opaque, while a lone
// `cardColor` gets the default 0.92.
test.each([
  [{}, { color: '#ffffff', opacity: 0.92 }],
  [{ cardColor: '#ABC' }, { color: '#aabbcc', opacity: 0.92 }],
  [{ cardBg: 'rgba(26,27,32,0.84)' }, { color: '#1a1b20', opacity: 0.84 }],
  [{ cardBg: '#1a1b20' }, { color: '#1a1b20', opacity: 1 }],
  [
    { cardColor: '#1a1b20', cardOpacity: 7 },
    { color: '#1a1b20', opacity: 1 },
  ],
])('the cards of %o show as %o', (style, paint) => {
  expect(cardPaint(style)).toEqual(paint)
})

// The starting style has only `cardBg`, so whatever the edit leaves out is taken from there: 26,
// 27, 32 becomes #1a1b20. Opacity 0 must survive and not be taken for a missing value.
test.each([
  [{ color: '#ABC' }, { cardColor: '#aabbcc', cardOpacity: 0.84, cardBg: 'rgba(170, 187, 204, 0.84)' }],
  [{ color: '' }, { cardColor: '#1a1b20', cardOpacity: 0.84, cardBg: 'rgba(26, 27, 32, 0.84)' }],
  [{ opacity: 0 }, { cardColor: '#1a1b20', cardOpacity: 0, cardBg: 'rgba(26, 27, 32, 0)' }],
])('painting cards with %o writes all three fields', (paint, written) => {
  expect(withCardPaint({ cardBg: 'rgba(26,27,32,0.84)' }, paint)).toEqual(written)
})

// The color box drops the alpha: 0, 0, 16 at 0.5 shows as #000010. Blank text and a number are not
// CSS, and show the default color.
test.each([
  ['linear-gradient(red, blue)', true, '#1d4ed8'],
  ['tomato', true, '#1d4ed8'],
  ['#F00', false, '#ff0000'],
  [' RGBA(0,0,16,0.5)', false, '#000010'],
  ['  ', false, '#1d4ed8'],
  [7, false, '#1d4ed8'],
])('the secondary background %o is custom CSS: %s, and shows as %s', (value, isCustom, color) => {
  expect([isCustomCssBackground(value), secondaryColor(value)]).toEqual([isCustom, color])
})
