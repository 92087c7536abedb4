/*
 * Pins how stored CSS texts are read: shadows and gradients go through parse and build, borders
 * through parse only. Each table mixes well-formed texts with empty or partial ones, so the
 * fallbacks are fixed as well.
 */
import { expect, test } from 'vitest'
import { parseBorderCss } from './borderCss'
import { buildLinearGradient, parseLinearGradient } from './gradientCss'
import { buildShadowCss, parseShadowCss, type ShadowType } from './shadowCss'

// `inset` is dropped, only the first of several shadows is kept, and only a box shadow is written
// with a spread. The last two rows show the defaults, which differ by type.
test.each<[string, ShadowType, string]>([
  ['0 8px 24px rgba(0,0,0,0.12)', 'box', '0px 8px 24px 0px rgba(0, 0, 0, 0.12)'],
  ['inset -1.5px 2px 3px -4px #f00', 'box', '-1.5px 2px 3px -4px rgba(255, 0, 0, 1)'],
  ['0 2px 24px rgba(9,9,9,.25), 0 0 1px #fff', 'text', '0px 2px 24px rgba(9, 9, 9, 0.25)'],
  ['', 'box', '0px 12px 32px 0px rgba(0, 0, 0, 0.18)'],
  ['abc', 'text', '0px 6px 18px rgba(0, 0, 0, 0.25)'],
])('the shadow %j is rebuilt from its parts', (stored, type, rebuilt) => {
  expect(buildShadowCss(parseShadowCss(stored, type), type)).toBe(rebuilt)
})

// With a single stop the angle of 45 survives, but both default stops replace the one that was
// given.
test.each([
  [
    'linear-gradient(90deg, rgba(0, 0, 0, 0.15) 0%, #fff 80%)',
    '90deg, rgba(0, 0, 0, 0.15) 0%, rgba(255, 255, 255, 1) 80%',
  ],
  ['linear-gradient(#f00, #00f)', '180deg, rgba(255, 0, 0, 1) 0%, rgba(0, 0, 255, 1) 100%'],
  ['linear-gradient(to right, #f00, #00f)', '90deg, rgba(255, 0, 0, 1) 0%, rgba(0, 0, 255, 1) 100%'],
  ['linear-gradient(45deg, #f00)', '45deg, rgba(0, 0, 0, 0.35) 15%, rgba(0, 0, 0, 0.6) 100%'],
  ['', '180deg, rgba(0, 0, 0, 0.35) 15%, rgba(0, 0, 0, 0.6) 100%'],
])('the gradient %j is rebuilt from its parts', (stored, rebuilt) => {
  expect(buildLinearGradient(parseLinearGradient(stored))).toBe(`linear-gradient(${rebuilt})`)
})

// A width of 0 comes back as 1.
test.each([
  ['2px dashed rgba(0, 0, 0, 0.5)', { width: 2, style: 'dashed', color: 'rgba(0, 0, 0, 0.5)' }],
  ['0px dotted #ABC', { width: 1, style: 'dotted', color: '#aabbcc' }],
  ['', { width: 1, style: 'solid', color: '#ffffff' }],
])('the border %j has its parts', (stored, parts) => {
  expect(parseBorderCss(stored)).toEqual(parts)
})
