/*
 * Pins down how KPI values and employees' names are written, above all when something is missing.
 */
import { expect, test } from 'vitest'
import { formatKpiValue } from './kpiMetrics'
import { providerDisplayName } from './staffNames'

// Missing money reads as zero, but a missing plain number as a dash.
test.each([
  ['money', undefined, '$0.00'],
  ['money', 1234.5, '$1234.50'],
  ['percent', 0.256, '25.6%'],
  ['hours', 3.5, '3.50 h'],
  ['count', 7.5, '7.5'],
  ['number', null, '—'],
  ['number', 0, '0'],
] as const)('a %s KPI of %s reads %s', (kind, value, text) => {
  expect(formatKpiValue(kind, value)).toBe(text)
})

// An empty `name` counts as missing, so the first name takes over.
test.each([
  [{ id: 12 }, 'Provider #12'],
  [{ name: '', first_name: 'Ann' }, 'Ann'],
  [null, '—'],
])('%j is named %s in the ranking', (staff, provider) => {
  expect(providerDisplayName(staff)).toBe(provider)
})
