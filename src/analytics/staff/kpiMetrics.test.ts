import { expect, test } from 'vitest'
import { formatKpiValue } from './kpiMetrics'
import { employeeDisplayName, providerDisplayName } from './staffNames'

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

test.each([
  [{ id: 12 }, 'Provider #12', 'Employee #12'],
  [{ name: '', first_name: 'Ann' }, 'Ann', 'Ann'],
  [{ name: 'Ann', full_name: 'Ann Lee' }, 'Ann', 'Ann Lee'],
  [null, '—', '—'],
])('%j is named %s in the ranking and %s in the finder', (staff, provider, employee) => {
  expect([providerDisplayName(staff), employeeDisplayName(staff)]).toEqual([provider, employee])
})
