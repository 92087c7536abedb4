/*
 * Checks that each preset gives the right first day and grouping and ends on the given day.
 */
import { expect, test } from 'vitest'
import { applyRangePreset } from './analyticsRange'

// Weeks begin on Monday, even across a new year, and 30 days back from 1 March reach 31 January.
test.each([
  ['WTD', '2026-03-15', '2026-03-09', 'day'],
  ['WTD', '2026-01-03', '2025-12-29', 'day'],
  ['30D', '2026-03-01', '2026-01-31', 'day'],
  ['QTD', '2026-06-30', '2026-04-01', 'week'],
  ['YTD', '2026-12-31', '2026-01-01', 'month'],
] as const)('%s on %s begins on %s', (preset, today, from, group) => {
  expect(applyRangePreset(preset, today)).toEqual({ from, to: today, group })
})
