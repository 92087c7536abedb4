import { expect, test } from 'vitest'
import { leaveFinder } from './leaveOverlaps'
import type { StoredShift } from './schedule'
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
