// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { formatReportNumber } from '../shared/leaveNumbers'
import { buildLeaveReportParams, defaultLeaveReportFilters, withReportType } from './reportFilters'

const dates = { start_date: '2026-06-01', end_date: '2026-06-12', as_of_date: '2026-06-12' }
const chosen = {
  ...defaultLeaveReportFilters('2026-06-12'),
  recruiter_id: '3',
  status: 'approved',
  paid: 'true',
  include_cancelled: 'true',
  run_id: '4',
}

// Balance shares its statuses with activity, so "approved" survives, but run 4 is dropped. Accrual
// runs know no "approved" and show no employee or paid select, so only the unset include_cancelled
// of "false" is left.
test.each([
  ['balance', { recruiter_id: '3', status: 'approved', paid: 'true', include_cancelled: 'true' }],
  ['accrual_runs', { include_cancelled: 'false' }],
  ['carryover_run_rows', { recruiter_id: '3', include_cancelled: 'false' }],
] as const)('after a change to %s only its own selects are sent', (report_type, sent) => {
  expect(buildLeaveReportParams(withReportType(chosen, report_type))).toEqual({
    report_type,
    format: 'json',
    ...dates,
    ...sent,
  })
})

// Null counts as 0, whole numbers get no decimals, and others get two: 7.5 is padded and 3.456 is
// rounded.
test.each([
  [null, '0 h'],
  [12, '12 h'],
  [7.5, '7.50 h'],
  [3.456, '3.46 h'],
])('%j hours read %s', (value, text) => {
  expect(formatReportNumber(value, ' h')).toBe(text)
})
