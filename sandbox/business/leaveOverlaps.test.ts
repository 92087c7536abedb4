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
  ['the morning only', '09:00', '13:32', [], false],
  ['the whole day', '09:00', '17:00', [], true],
  ['until then, and again after it', '09:00', '17:00', ['13:28', '15:31'], false],
  ['with an ordinary break', '09:00', '17:00', ['13:30', '14:00'], true],
])('who has time off from 13:30 to 15:30 and works %s', (_case, from, until, pause, isWorked) => {
  const date = '2027-01-04'
  const away = { start_date: date, end_date: date, start_time: '13:30', end_time: '15:30' }
  const at = (time: string) => `${date}T${time}:00.000-05:00`
  const [start, end] = pause.map(at)
  const shift = {
    date,
    timezone: 'America/Toronto',
    punch_in: { at: at(from) },
    punch_out: { at: at(until) },
    breaks: start ? [{ start, end }] : [],
  }
  expect(isWorkedDuring(away as StoredLeave, shift as StoredShift)).toBe(isWorked)
})
