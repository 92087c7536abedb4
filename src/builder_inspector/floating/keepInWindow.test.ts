/*
 * Checks the corrected offset of a 380 by 400 panel in a 1000 by 800 window.
 */
import { expect, test } from 'vitest'
import { keepInWindow } from './keepInWindow'

// At left 700 the right edge is 1080, 92 past the limit of 988, so x goes from 50 to -42.
test.each([
  ['inside stays', 100, 100, { x: 50, y: 50 }],
  ['over the right edge comes back', 700, 100, { x: -42, y: 50 }],
  ['over the top edge comes back', 100, -8, { x: 50, y: 70 }],
  ['out of sight goes to its resting place', 995, 100, { x: 0, y: 0 }],
])('a panel %s', (_, left, top, expected) => {
  const box = { left, top, right: left + 380, bottom: top + 400 }
  expect(keepInWindow({ x: 50, y: 50 }, box, 1000, 800)).toEqual(expected)
})
