/*
 * Checks the rules for time entries across several modules: counters and statistics, break chips,
 * punch corrections, hours held twice, and the department filter. The correction tests share one
 * planned shift and freeze the clock, because what a form opens on and which times it refuses
 * depend on whether the planned end has passed. Times without an offset are UTC in the entries,
 * while forms hold the clock of the entry's zone.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { departmentsNamedBy, withDepartment } from '../filters/timeFilters'
import { historyStatistics } from '../history/historyStatistics'
import { attendanceTotals, dayRows } from '../insights/attendanceFigures'
import type { TimeEntry } from '../shared/timeEntry'
import { doubledHours } from './actions/doubledHours'
import {
  type CorrectionForm,
  correctionFormOf,
  correctionOf,
  problemIn,
  scheduledTimesOf,
} from './actions/punchCorrection'
import { entryCounters } from './entryFigures'
import { rosterBreakChip } from './rosterChips'

/**
 * Each row carries one trap: a rounded figure of 0 beside 8 raw hours, a rejected shift, a
 * scheduled row marked completed and without a date, and leave.
 */
const ENTRIES: TimeEntry[] = [
  { id: 1, date: '2026-05-06', status: 'approved', hours_worked: 8, break_non_compliant: true },
  { id: 2, date: '2026-05-06', status: 'completed', hours_worked: 8, hours_worked_rounded: 0 },
  { id: 3, date: '2026-05-05', status: 'rejected', hours_worked: 4, clock_in_unusual: true },
  { id: 4, is_scheduled_only: true, missing_punch: true, status: 'completed' },
  { id: 'leave-1', date: '2026-05-05', entry_type: 'leave', status: 'approved', unpaid_leave_hours: 6 },
]

test('leave and merely scheduled rows are no work, and hours rounded to 0 stay 0', () => {
  const oneDay = { from: '2026-05-06', to: '2026-05-06' }
  // Pending is entry 2 alone, as entry 4 is merely scheduled. The hours are 8 + 0 for May 6; the
  // leave of May 5 counts all the same.
  expect(entryCounters(ENTRIES, oneDay)).toEqual({ pending: 1, missingPunches: 1, hours: 8, timeOff: 6 })
  // Worked hours include the rejected shift: 8 + 0 + 4 = 12. The clock-in lies after the moment 0
  // passed last, and must not give a negative session.
  expect(attendanceTotals(ENTRIES, [{ id: 1, clock_in: '1970-01-01T01:00:00' }], 0)).toMatchObject({
    workedHours: 12,
    approvedHours: 8,
    longestSession: 0,
  })
  // The undated row gets a day of its own, after the dated ones.
  expect(dayRows(ENTRIES)).toMatchObject([
    { date: '2026-05-05', workedHours: 4, approvedHours: 0, ptoHours: 6, issueCount: 1 },
    { date: '2026-05-06', workedHours: 8, approvedHours: 8, issueCount: 1 },
    { date: 'Unknown' },
  ])
  // One breach among the four rows that are not leave makes 75; with leave counted it would be 80.
  expect(historyStatistics(ENTRIES)).toMatchObject({ compliance: 75, anomalies: 3 })
  // Leave alone leaves nothing to rate, which must read as null and not as 0.
  expect(historyStatistics(ENTRIES.slice(-1)).compliance).toBeNull()
})

// Exactly 30 of 30 is not over yet. An elapsed 0 is still shown, whereas null drops the minutes.
test.each([
  [35, 30, 'On break · 35m (over)', 'error'],
  [30, 30, 'On break · 30m / 30m', 'warning'],
  [0, null, 'On break · 0m', 'warning'],
  [null, 30, 'On break', 'warning'],
])('a break of %s minutes out of %s reads "%s"', (break_elapsed_minutes, break_required_minutes, label, color) => {
  const row = { id: 1, break_in_progress: true, break_elapsed_minutes, break_required_minutes }
  expect(rosterBreakChip(row)).toEqual({ label, color })
})

/**
 * 16:30 in Toronto: after the clock-out of WORKED at 16:10, before the planned end at 17:00.
 */
const NOW = '2026-05-06T20:30:00Z'
const PLANNED: TimeEntry = {
  id: 1,
  timezone: 'America/Toronto',
  scheduled_start: '2026-05-06T13:00:00',
  scheduled_end: '2026-05-06T21:00:00',
}
/**
 * The seconds matter: the form shows 09:22, and an untouched punch must not be sent back cut to
 * the minute.
 */
const AT_WORK = { ...PLANNED, clock_in: '2026-05-06T13:22:40', status: 'in_progress' }
const WORKED = { ...AT_WORK, clock_out: '2026-05-06T20:10:15', status: 'completed' }

// A frozen clock would otherwise carry over into the tests that follow.
afterEach(() => void vi.useRealTimers())

// The second case moves the planned end to 16:00, already past, so the shift cannot be reopened.
// In the third, a date without a time no longer counts as left open. A clock-out at 09:22 equals
// the clock-in, which is refused as well.
test.each([
  [WORKED, { clockInTime: '', reason: '' }, 'Clock in is required.'],
  [
    { ...WORKED, scheduled_end: '2026-05-06T20:00:00' },
    { clockOutDate: '', clockOutTime: '' },
    'Clock out is required.',
  ],
  [AT_WORK, { clockOutDate: '2026-05-06' }, 'Clock out is required.'],
  [WORKED, { clockInDate: '2026-02-30' }, 'Enter valid clock-in and clock-out times.'],
  [WORKED, { clockOutTime: '09:22' }, 'Clock out must be after clock in.'],
  [AT_WORK, { clockOutDate: '2026-05-06', clockOutTime: '17:00' }, 'A punch cannot lie in the future.'],
])('the correction of %j with %j is refused', (entry, change, problem) => {
  vi.useFakeTimers({ now: new Date(NOW) })
  expect(problemIn(entry, { ...correctionFormOf(entry), ...change })?.text).toBe(problem)
})

// The columns after the clock are the times the form opens on, the times of the plan, and what is
// sent. The plan of a worked shift reads 16:10 as long as its end at 17:00 lies ahead; a day
// later, 17:00 fills in the missing clock-out.
test.each([
  ['worked', WORKED, NOW, ['09:22', '16:10'], ['09:00', '16:10'], { clock_in: '2026-05-06T09:00' }],
  ['at work', AT_WORK, NOW, ['09:22', ''], ['09:00', ''], { clock_in: '2026-05-06T09:00' }],
  [
    'at work since yesterday',
    AT_WORK,
    '2026-05-07T20:30:00Z',
    ['09:22', '17:00'],
    ['09:00', '17:00'],
    { clock_in: '2026-05-06T09:00', clock_out: '2026-05-06T17:00' },
  ],
  ['expected', PLANNED, NOW, ['09:00', ''], ['09:00', ''], { clock_in: '2026-05-06T09:00' }],
  [
    'missed',
    PLANNED,
    '2026-05-07T20:30:00Z',
    ['09:00', '17:00'],
    ['09:00', '17:00'],
    { clock_in: '2026-05-06T09:00', clock_out: '2026-05-06T17:00' },
  ],
])(
  'a shift from 09:00 to 17:00 that is %s opens on its punches, and sends the edited ones alone',
  (_, entry, now, opensOn, planned, sent) => {
    vi.useFakeTimers({ now: new Date(now) })
    const timesIn = (form: Pick<CorrectionForm, 'clockInTime' | 'clockOutTime'>) => [
      form.clockInTime,
      form.clockOutTime,
    ]
    const form = correctionFormOf(entry)
    expect(timesIn(form)).toEqual(opensOn)
    expect(timesIn(scheduledTimesOf(entry))).toEqual(planned)
    // toEqual ignores keys that are undefined, which is how correctionOf marks a punch that was
    // not edited.
    expect(correctionOf(entry, { ...form, clockInTime: '09:00', reason: ' Bus ' })).toEqual({
      ...sent,
      manager_note: 'Bus',
    })
  },
)

test('until its planned end, a shift runs again without its clock-out', () => {
  vi.useFakeTimers({ now: new Date(NOW) })
  const form = { ...correctionFormOf(WORKED), clockOutDate: '', clockOutTime: '', reason: 'Lunch' }
  expect(problemIn(WORKED, form)).toBeNull()
  // Here null is a value of its own: it removes the clock-out, while undefined would leave it
  // alone.
  expect(correctionOf(WORKED, form)).toEqual({ clock_out: null, manager_note: 'Lunch' })
})

// Each change is applied to a second shift from 12:30 to 17:00. One that begins at 16:00 shares
// only 10 minutes with the first, within the leeway of 15.
test.each<[string, Partial<TimeEntry>, string | undefined]>([
  ['a shift that began before its end', {}, 'May 6, 12:30 - May 6, 16:10'],
  ['one that began minutes before its end', { clock_in: '2026-05-06T20:00:00' }, undefined],
  ['a colleague’s', { recruiter_id: 8 }, undefined],
  ['rejected hours', { status: 'rejected' }, undefined],
  ['time off', { entry_type: 'leave' }, undefined],
  ['a shift that still runs', { clock_out: null }, undefined],
])('of hours until 16:10, %s holds %j twice', (_, change, hours) => {
  const later = { ...WORKED, id: 2, clock_in: '2026-05-06T16:30:00', clock_out: '2026-05-06T21:00:00', ...change }
  const worked = [{ entry: WORKED, from: '2026-05-06T09:22', until: '2026-05-06T16:10' }]
  // WORKED is among the stored entries, too, and must not be matched with itself.
  expect(doubledHours(worked, [WORKED, later])[0]?.hours).toBe(hours)
})

test('now is read on the clock that the entry states, whatever rules the browser knows for its zone', () => {
  // The clock-in states 10:00 at -07:00. A browser that knows -08:00 reads it as 09:00 and now as
  // 11:30; the hour between the two readings is added, which gives 12:30. So 12:15 passes and
  // 12:45 lies ahead.
  vi.useFakeTimers({ now: new Date('2026-01-15T19:30:00Z') })
  const entry = { id: 1, timezone: 'America/Vancouver', clock_in: '2026-01-15T10:00:00-07:00', status: 'in_progress' }
  const form = { ...correctionFormOf(entry), clockOutDate: '2026-01-15', reason: 'Forgot' }
  expect(correctionOf(entry, { ...form, clockOutTime: '12:15' })).toHaveProperty('clock_out', '2026-01-15T12:15')
  expect(problemIn(entry, { ...form, clockOutTime: '12:15' })).toBeNull()
  expect(problemIn(entry, { ...form, clockOutTime: '12:45' })?.text).toContain('future')
})

test('an employee stays chosen under their own department and under none', () => {
  const employees = [
    { id: 1, department_id: 3, department_name: 'Spa' },
    { id: 2, department_id: 3, department_name: 'Day spa' },
  ]
  const filters = { departmentId: null, employeeId: 1, range: { from: '', to: '' } }
  // Employee 1 belongs to department 3, so only the switch to 4 clears the choice.
  expect([3, null, 4].map((id) => withDepartment(filters, id, employees).employeeId)).toEqual([1, 1, null])
  // Two names under one id must give a single department.
  expect(departmentsNamedBy(employees)).toEqual([{ id: 3, name: 'Day spa' }])
})
