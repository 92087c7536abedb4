/*
 * Checks that a new shift is offered for today or the range's start, whichever is later.
 */
import { expect, test } from 'vitest'
import { dateToPlan } from './shiftFilters'

test.each([
  ['2026-06-09', '2026-06-10'],
  ['2026-06-10', '2026-06-10'],
  ['2026-07-01', '2026-07-01'],
])('for a range from %s a new shift is offered on 10 June for %s', (from, date) => {
  expect(dateToPlan({ from, to: '2026-07-31' }, '2026-06-10')).toBe(date)
})
