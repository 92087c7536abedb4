/*
 * Calls the leave helpers directly with hand-made rows and checks which shifts and visits a leave
 * touches. The fixtures hold a part of each stored row, hence the casts. The `rows` stubs run the
 * helpers' own predicates over short arrays, so those filters are tested too. All dates lie in
 * January, when Toronto is at -05:00 and Vancouver at -08:00.
 */
import { expect, test } from 'vitest'
import { isWorkedDuring, leaveFinder, leaveOverlaps } from './leaveOverlaps'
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

// The last two cases differ in `leave_id` alone: a match on it wins before date, status or punch
// count, so a cancelled shift still finds the leave that replaced it.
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

// Time worked inside the leave, less the breaks in it, must exceed 15 minutes: 2 until 13:32, 120
// for the whole day, 0 with the long break, 120 - 30 = 90 with the ordinary one.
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

test.each([
  ['went home at noon and forgot to clock out', '15:00', true],
  ['clocked out a little later', '12:15', false],
])('who is sick for the last three hours of a day, and %s', (_case, until, isPaidTwice) => {
  const date = '2027-01-04'
  const at = (time: string) => `${date}T${time}:00.000-05:00`
  // Without a start time, hours are added up instead: 8 worked + 3 of leave - 8 planned is 3 too
  // many, while 5.25 + 3 - 8 gives 15 minutes, which just equals the leeway.
  const sick = { start_date: date, end_date: date, duration_mode: 'hourly', start_time: null, requested_hours: 3 }
  const [start, end] = [at('07:00'), at('15:00')]
  const shift = {
    date,
    start,
    end,
    break_minutes: 0,
    punch_in: { at: start },
    punch_out: { at: at(until) },
    breaks: [],
  }
  expect(isWorkedDuring(sick as unknown as StoredLeave, shift as unknown as StoredShift)).toBe(isPaidTwice)
})

test('who is sick for a night in Vancouver leaves the visits of that whole night, also those after midnight', () => {
  const night = {
    id: 3,
    recruiter_id: 1,
    date: '2027-01-08',
    start: '2027-01-09T06:00:00.000Z',
    end: '2027-01-09T14:00:00.000Z',
  }
  // The linked shift sets the span, 06:00Z to 14:00Z. These clock times, read in the company's
  // zone, would give 03:00Z to 04:59Z and miss every visit.
  const leave = {
    ...{ id: 7, recruiter_id: 1, shift_id: 3, duration_mode: 'shift_linked' },
    ...{ start_date: '2027-01-08', end_date: '2027-01-08', start_time: '22:00', end_time: '23:59' },
  }
  const visitAt = (hour: string) => ({
    ...{ provider_id: 1, status: 'booked', start: `2027-01-09T${hour}:00:00.000Z` },
    end: `2027-01-09T${hour}:45:00.000Z`,
  })
  const tables: Record<string, object[]> = { shifts: [night], bookings: ['05', '06', '13', '14'].map(visitAt) }
  const request = {
    rows: (table: string, keeps: (row: object) => boolean) => tables[table]?.filter(keeps),
    company: { timezone: 'America/Toronto' },
    now: '2027-01-08T12:00:00.000Z',
  }
  const missed = leaveOverlaps(request as unknown as StaffRequest, [leave as StoredLeave]).bookings(
    leave as StoredLeave,
  )
  // The visit at 05 ends before the night starts, and the one at 14 starts just as it ends;
  // touching is no overlap.
  expect(missed.map(({ start }) => start.slice(11, 13))).toEqual(['06', '13'])
})
