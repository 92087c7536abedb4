import { expect, test } from 'vitest'
import { departmentsNamedBy, withDepartment } from '../filters/timeFilters'
import { historyStatistics } from '../history/historyStatistics'
import { attendanceTotals, dayRows } from '../insights/attendanceFigures'
import type { TimeEntry } from '../shared/timeEntry'
import { correctionFormOf, correctionOf } from './actions/punchCorrection'
import { entryCounters } from './entryFigures'
import { rosterBreakChip } from './rosterChips'

const ENTRIES: TimeEntry[] = [
  { id: 1, date: '2026-05-06', status: 'approved', hours_worked: 8, break_non_compliant: true },
  { id: 2, date: '2026-05-06', status: 'completed', hours_worked: 8, hours_worked_rounded: 0 },
  { id: 3, date: '2026-05-05', status: 'rejected', hours_worked: 4, clock_in_unusual: true },
  { id: 4, is_scheduled_only: true, missing_punch: true, status: 'completed' },
  { id: 'leave-1', date: '2026-05-05', entry_type: 'leave', status: 'approved', unpaid_leave_hours: 6 },
]

test('leave and merely scheduled rows are no work, and hours rounded to 0 stay 0', () => {
  const oneDay = { from: '2026-05-06', to: '2026-05-06' }
  expect(entryCounters(ENTRIES, oneDay)).toEqual({ pending: 1, missingPunches: 1, hours: 8, timeOff: 6 })
  expect(attendanceTotals(ENTRIES, [{ id: 1, clock_in: '1970-01-01T01:00:00' }], 0)).toMatchObject({
    workedHours: 12,
    approvedHours: 8,
    longestSession: 0,
  })
  expect(dayRows(ENTRIES)).toMatchObject([
    { date: '2026-05-05', workedHours: 4, approvedHours: 0, ptoHours: 6, issueCount: 1 },
    { date: '2026-05-06', workedHours: 8, approvedHours: 8, issueCount: 1 },
    { date: 'Unknown' },
  ])
  expect(historyStatistics(ENTRIES)).toMatchObject({ compliance: 75, anomalies: 3 })
  expect(historyStatistics(ENTRIES.slice(-1)).compliance).toBeNull()
})

test.each([
  [35, 30, 'On break · 35m (over)', 'error'],
  [30, 30, 'On break · 30m / 30m', 'warning'],
  [0, null, 'On break · 0m', 'warning'],
  [null, 30, 'On break', 'warning'],
])('a break of %s minutes out of %s reads "%s"', (break_elapsed_minutes, break_required_minutes, label, color) => {
  const row = { id: 1, break_in_progress: true, break_elapsed_minutes, break_required_minutes }
  expect(rosterBreakChip(row)).toEqual({ label, color })
})

test.each([
  [{ clockInTime: '', reason: '' }, 'Clock in is required.'],
  [{ clockOutDate: '' }, 'Clock out is required.'],
  [{ reason: '  ' }, 'Manager reason is required.'],
  [{ clockInDate: '2026-02-30' }, 'Enter valid clock-in and clock-out times.'],
  [{ clockOutDate: '2026-03-07', clockOutTime: '22:00' }, 'Clock out must be after clock in.'],
])('a correction with %j is refused', (change, problem) => {
  const night = { clockInDate: '2026-03-07', clockInTime: '22:00', clockOutDate: '2026-03-08', clockOutTime: '06:00' }
  expect(() => correctionOf({ ...night, reason: 'Forgot', ...change })).toThrow(problem)
})

test.each([
  [{ clock_in: '2026-05-06T13:22:00', clock_out: '2026-05-06T21:40:00' }, '09:22', '17:40'],
  [{ clock_in: '2026-05-06T13:22:00' }, '09:22', '17:00'],
  [{ clock_in: '2026-05-06T21:30:00' }, '17:30', '18:30'],
  [{}, '09:00', '17:00'],
])('the correction of a shift from 09:00 to 17:00 with %j opens on %s to %s', (punches, clockInTime, clockOutTime) => {
  const planned = { scheduled_start: '2026-05-06T13:00:00', scheduled_end: '2026-05-06T21:00:00' }
  const form = correctionFormOf({ id: 1, timezone: 'America/Toronto', ...planned, ...punches })
  expect(form).toMatchObject({ clockInTime, clockOutTime })
})

test('an employee stays chosen under their own department and under none', () => {
  const employees = [
    { id: 1, department_id: 3, department_name: 'Spa' },
    { id: 2, department_id: 3, department_name: 'Day spa' },
  ]
  const filters = { departmentId: null, employeeId: 1, range: { from: '', to: '' } }
  expect([3, null, 4].map((id) => withDepartment(filters, id, employees).employeeId)).toEqual([1, 1, null])
  expect(departmentsNamedBy(employees)).toEqual([{ id: 3, name: 'Day spa' }])
})
