/*
 * Runs single rules through the mirrored cache and reads the CSS that comes out, to see on which
 * side text ends up on a page written right to left.
 */
import { expect, test } from 'vitest'
import { createMirroredCache } from './mirroredCache'

// "left" is swapped by the mirroring plugin, "start" and "end" get a fixed side from
// alignWithPage, and "center" passes through both unchanged.
test.each([
  ['start', 'right'],
  ['end', 'left'],
  ['left', 'right'],
  ['center', 'center'],
])('text aligned to the %s stands at the %s, whatever its own language', (given, side) => {
  const cache = createMirroredCache()
  // Without a page, the cache hands its rules back.
  const rules = cache.insert('.cell', { name: given, styles: `text-align:${given};` }, cache.sheet, false)
  // The rule is compared whole, so a leftover "start" or a second declaration beside the mirrored
  // one would fail too.
  expect(rules).toBe(`.cell{text-align:${side};}`)
})
