import { expect, test } from 'vitest'
import { isWorkedDuring, leaveFinder } from './leaveOverlaps'
import type { StoredLeave, StoredShift } from './schedule'
import type { StaffRequest } from './staffRoutes'

const vacation = {
  id: 7,
  recruiter_id: 1,
  status: 'approved',
  duration_mode: 'full_day',
  start_date: '2027-01-01',
  end_date: '2027-01-03',
}
const planned = { recruiter_id: 1, date: '2027-01-02', status: 'assigned', punch_in: null, leave_id: null }

test.each([
  ['a day of it', {}, true],
  ['another day', { date: '2027-01-04' }, false],
  ["a colleague's shift", { recruiter_id: 2 }, false],
  ['hours that were worked all the same', { punch_in: { at: '2027-01-02T15:00:00Z' } }, false],
  ['a shift that was cancelled before', { status: 'cancelled' }, false],
  ['the shift that it replaced', { status: 'cancelled', leave_id: 7 }, true],
])('approved leave and %s', (_case, changes, isAway) => {
  const rows = (_table: string, keeps: (row: object) => boolean) => [vacation].filter(keeps)
  const leaveOf = leaveFinder({ rows: rows as StaffRequest['rows'] })
  expect(Boolean(leaveOf({ ...planned, ...changes } as StoredShift))).toBe(isAway)
})

test.each([
  ['13:32', false],
  ['17:00', true],
])('who has time off from 13:30 and clocks out at %s has worked in it: %s', (clockOut, isWorked) => {
  const date = '2027-01-04'
  const away = { start_date: date, end_date: date, start_time: '13:30', end_time: '17:00' }
  const [punch_in, punch_out] = ['09:00', clockOut].map((time) => ({ at: `${date}T${time}:00.000-05:00` }))
  const shift = { date, timezone: 'America/Toronto', punch_in, punch_out }
  expect(isWorkedDuring(away as StoredLeave, shift as StoredShift)).toBe(isWorked)
})
