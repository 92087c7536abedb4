/*
 * Checks how color texts are split into hex and opacity, and how an opacity is put back.
 */
import { expect, test } from 'vitest'
import { colorWithOpacity, parseColorWithOpacity } from './colorOpacity'

// In #0f08 the last digit is doubled to 88, hence 0x88 / 255. Unreadable texts give opaque white.
test.each([
  ['#0f08', { hex: '#00ff00', opacity: 0x88 / 255 }],
  ['#11223380', { hex: '#112233', opacity: 128 / 255 }],
  ['transparent', { hex: '#000000', opacity: 0 }],
  ['rgba(10, 20, 30, 0.5)', { hex: '#0a141e', opacity: 0.5 }],
  ['', { hex: '#ffffff', opacity: 1 }],
  ['gold', { hex: '#ffffff', opacity: 1 }],
])('reads %s', (color, expected) => expect(parseColorWithOpacity(color)).toEqual(expected))

// Without a given opacity, the color's own one stays.
test.each([
  ['red', 0.5, 'red'],
  ['#000', 0.25, 'rgba(0, 0, 0, 0.25)'],
  ['#0008', undefined, `rgba(0, 0, 0, ${0x88 / 255})`],
  [null, 1, null],
])('%s with opacity %s', (color, opacity, expected) => expect(colorWithOpacity(color, opacity)).toBe(expected))
