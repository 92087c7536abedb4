/*
 * Checks how a stored page style becomes custom properties, a background and an overlay color. The
 * cases cover three concerns: unusable values are dropped, colors shift only where text would be
 * hard to read, and the two overlay functions treat the same input differently.
 */
import { getContrastRatio } from '@mui/material/styles'
import { expect, test } from 'vitest'
import { overlayColor, pageBackgroundStyle, pageOverlay, pageStyleCssVars } from './pageStyle'

test('a page style becomes the properties that the sections read', () => {
  const style = {
    bodyColor: '#111',
    textBodyColor: '#999',
    textHeadingColor: '#222',
    headingFont: '"Playfair Display", serif',
    backgroundColor: '#fff',
    cardColor: '#000',
    cardOpacity: 0.5,
    cardRadius: 0,
    cardBlur: 6,
    btnRadius: '24' as never,
    btnBg: 'red; } * { color: red',
    btnColor: '',
    secondaryBackgroundColor: 'linear-gradient(red, blue)',
  }
  // bodyColor wins over the older textBodyColor, while the heading falls back to its older name.
  // The btnBg that tries to close the rule is dropped, and a radius of 0 still counts as a value.
  expect(pageStyleCssVars(style)).toEqual({
    '--page-body-color': '#111',
    '--page-heading-color': '#222',
    '--page-heading-font': '"Playfair Display", serif',
    '--page-body-bg': '#fff',
    '--page-card-bg': 'rgba(0, 0, 0, 0.5)',
    '--page-card-radius': '0px',
    '--page-card-blur': '6px',
    '--page-btn-radius': '24px',
    '--page-secondary-bg': 'linear-gradient(red, blue)',
  })
  expect(pageStyleCssVars({ cardBlur: 0, cardRadius: 'round' as never })).toEqual({})
  expect(pageStyleCssVars({ backgroundColor: '#fffaf4' })).toMatchObject({
    '--page-card-bg': 'rgba(255, 255, 255, 0.92)',
  })
  // Without card settings, a dark page gets cards of 8% white over its own color: 0.08 × 255 is
  // about 20.
  expect(pageStyleCssVars({ backgroundColor: '#000' })).toMatchObject({ '--page-card-bg': 'rgb(20, 20, 20)' })
  expect(pageStyleCssVars({ cardBg: 'gold', cardColor: '#000' })).toEqual({ '--page-card-bg': 'gold' })
  expect(pageStyleCssVars({ bodyColor: '#eee' })).toMatchObject({ '--page-card-bg': 'rgb(20, 20, 20)' })
  expect(pageStyleCssVars(null)).toEqual({})
})

// A card changes only if the text reads on the page but not on the card. In the first row red goes
// from 16 to 16 + 0.08 × 239, about 35. In the second the dark text is already lost on the page,
// so the card stays white.
test.each([
  ['white cards on a page that was made dark', { backgroundColor: '#102030', bodyColor: '#f0f0f0' }, 'rgb(35, 50, 65)'],
  ['white cards under dark text', { backgroundColor: '#102030', bodyColor: '#333333' }, '#ffffff'],
  ['white cards on a light page', { backgroundColor: '#fffaf4', bodyColor: '#5b463e' }, '#ffffff'],
  ['a page whose ground is a picture', { bodyColor: '#f0f0f0' }, '#ffffff'],
])('text stays readable on %s', (_case, style, card) => {
  expect(pageStyleCssVars({ ...style, cardBg: '#ffffff' })['--page-card-bg']).toBe(card)
})

test('buttons and links take the nearest shade that can be read', () => {
  const gold = { btnBg: '#b98a50', btnColor: '#fffaf2', linkColor: '#b98a50', backgroundColor: '#fffaf2' }
  const { '--page-btn-bg': button, '--page-link-color': link } = pageStyleCssVars(gold)
  expect(getContrastRatio(button as string, gold.btnColor)).toBeGreaterThanOrEqual(4.5)
  // Both start from the same gold and are measured against the same cream, so they end at the same
  // shade.
  expect(link).toBe(button)
  expect(pageStyleCssVars({ btnBg: '#4a2331', btnColor: '#fff' })['--page-btn-bg']).toBe('#4a2331')
  expect(pageStyleCssVars({ btnBg: '#4a2331' })['--page-btn-color']).toBe('#fff')
})

// Over a picture, alpha digits beat the opacity: hex 80 is 128, hence 128 / 255. Over a page they
// are ignored. Opacity 7 is clamped to 1, and 'half' counts as 0, which gives no layer.
test.each([
  ['#abc', 0.5, 'rgba(170, 187, 204, 0.5)', 'rgba(170, 187, 204, 0.5)'],
  ['#abcf', 0.5, 'rgba(170, 187, 204, 1)', 'rgba(170, 187, 204, 0.5)'],
  ['#00000080', 1, `rgba(0, 0, 0, ${128 / 255})`, 'rgba(0, 0, 0, 1)'],
  ['#000', 7, 'rgba(0, 0, 0, 1)', 'rgba(0, 0, 0, 1)'],
  ['000000', 0.5, '000000', 'rgba(0, 0, 0, 0.5)'],
  ['rebeccapurple', 0.3, 'rebeccapurple', 'rebeccapurple'],
  ['#abcde', 0.5, undefined, '#abcde'],
  ['#000', 0, undefined, undefined],
  ['#000', undefined, undefined, undefined],
  ['#000', 'half', undefined, undefined],
  [' ', 1, undefined, undefined],
  ['red;}', 1, undefined, undefined],
])('the overlay %j at %j is %j over a picture and %j over a page', (color, opacity, tint, layer) => {
  expect(overlayColor(color, opacity)).toBe(tint)
  expect(pageOverlay({ overlayColor: color as string, overlayOpacity: opacity as number })).toBe(layer)
})

test('the background is the picture under its tint, or the tint alone', () => {
  const tint = 'linear-gradient(rgba(0, 0, 0, 0.4), rgba(0, 0, 0, 0.4))'
  const style = { backgroundColor: '#fff', bodyColor: '#111', overlayColor: '#000', overlayOpacity: 0.4 }
  // The quote and the space are percent-encoded, so the address cannot end the url("…") early. The
  // tint comes first because CSS paints the first layer on top.
  expect(
    pageBackgroundStyle({ ...style, backgroundImage: 'https://example.test/a") b.jpg', backgroundSize: 'cover' }),
  ).toEqual({
    backgroundColor: '#fff',
    color: '#111',
    backgroundImage: `${tint}, url("https://example.test/a%22)%20b.jpg")`,
    backgroundSize: 'cover',
  })
  expect(pageBackgroundStyle(style)).toEqual({ backgroundColor: '#fff', color: '#111', backgroundImage: tint })
  expect(pageBackgroundStyle(undefined)).toEqual({})
})
