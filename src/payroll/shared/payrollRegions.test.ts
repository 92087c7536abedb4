/*
 * Pins the default vacation percentages, the province and state lists, and the labels of leave
 * blockers.
 */
import { expect, test } from 'vitest'
import { leaveBlockerLabel } from '../finalize/leaveBlockerLabel'
import { defaultVacationPercent, payrollRegionStates } from './payrollRegions'

// The last row shows that a province counts only under Canada: QC under us still gives 0.
test.each([
  ['ca', undefined, 4],
  ['ca', 'QC', 6],
  ['qc', undefined, 6],
  ['us', 'QC', 0],
])('vacation pay in %s, %s starts at %d percent', (region, province, percent) => {
  expect(defaultVacationPercent(region, province)).toBe(percent)
})

test('Québec is its own region, and the District of Columbia is no payroll state', () => {
  expect(payrollRegionStates.ca).not.toContain('QC')
  expect(payrollRegionStates.us).not.toContain('DC')
  // The Set drops duplicates, so a state listed twice in place of another fails here.
  expect(new Set(payrollRegionStates.us).size).toBe(50)
})

test.each([
  ['payroll_leave_worked_time_overlap', 'Leave overlaps worked time'],
  ['leave_not_approved', 'leave not approved'],
  ['', 'Leave blocker'],
])('the blocker "%s" reads "%s"', (code, label) => {
  expect(leaveBlockerLabel(code)).toBe(label)
})
