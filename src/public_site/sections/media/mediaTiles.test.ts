/*
 * Pins down how loosely typed grid settings become columns, ratios, gaps and tile looks.
 */
import { expect, test } from 'vitest'
import { parseRatio, tileColumns, tileLook } from './mediaTiles'

// A plain number of columns beats columnsXs, and sizes missing from a record take the next smaller
// size that is given.
test.each([
  [{}, { xs: 1, sm: 2, md: 3 }],
  [
    { columns: 4, columnsXs: 2 },
    { xs: 1, sm: 2, md: 4 },
  ],
  [{ columns: 1 }, { xs: 1, sm: 1, md: 1 }],
  [{ columns: 'many' }, { xs: 1, sm: 2, md: 3 }],
  [{ columns: { xs: 2 } }, { xs: 2, sm: 2, md: 2 }],
  [{ columns: { md: 5 } }, { xs: 2, sm: 2, md: 5 }],
  [{ columnsSm: '3' }, { xs: 2, sm: 3, md: 3 }],
])('%j stands in %j columns', (settings, expected) => {
  expect(tileColumns(settings)).toEqual(expected)
})

// Division by zero, words and a third part must all give undefined, not NaN or Infinity.
test.each([
  ['4/3', 4 / 3],
  [' 16 / 9 ', 16 / 9],
  [1.5, 1.5],
  ['0.8', 0.8],
  ['4/0', undefined],
  ['abc', undefined],
  ['1/2/3', undefined],
  [null, undefined],
])('%j is the ratio %j', (text, ratio) => {
  expect(parseRatio(text)).toBe(ratio)
})

test.each([
  [undefined, '16px'],
  [0, '0px'],
  ['24', '24px'],
  ['1rem', '1rem'],
])('the gap %j is as wide as %j', (gap, length) => {
  // Three columns are the default, hence 100 / 3 to four decimals.
  expect(tileLook({ gap })).toMatchObject({ gap: length, width: { md: 'calc(33.3333% - var(--tile-gap))' } })
})

test('the record of a tile wins over the single settings, and numbers stay in units of the theme', () => {
  const look = { tileBorderRadius: 9, tileHoverLift: true }
  expect(tileLook(look)).toMatchObject({ borderRadius: 9, isLifted: true })
  // The record replaces the single settings as a whole: tileHoverLift is true, yet the lift is
  // off. The radius 0 must also survive as a real value.
  expect(tileLook({ ...look, tile: { borderRadius: 0 } })).toMatchObject({ borderRadius: 0, isLifted: false })
  expect(tileLook({ tileBorderRadius: '20%' })).toMatchObject({ borderRadius: '20%' })
  expect(tileLook({})).toMatchObject({ borderRadius: 3 })
})
