/*
 * Checks the leave rules that need no screen or server: estimated hours, which shifts a day of
 * leave covers, how form fields follow each other, and how answers become labelled days. Most
 * tests are tables whose rows run through one body. The form and the balance below are shared, and
 * rows override only the fields they are about.
 */
import { expect, test } from 'vitest'
import { normalizeLeaveBalances } from '@/leave/shared/leaveBalances'
import { defaultLeaveRequestForm, type LeaveRequestForm } from '@/leave/shared/leaveRequestForm'
import { formatLeaveDay, hasLeaveFor, isLeaveFrom, leaveChipOf, leaveDaysOf } from './leaveDays'
import { estimatedLeaveHours, withDuration, withStartDate } from './leaveFormRules'
import { type LeaveAnswer, readMyLeave } from './myLeave'

/**
 * Three days, counting both ends.
 */
const form: LeaveRequestForm = { ...defaultLeaveRequestForm(), start_date: '2026-03-02', end_date: '2026-03-04' }
/**
 * A workday of 7.5 hours shows that the balance is used: 3 days give 22.5, where 8 hours would
 * give 24.
 */
const [shortDays] = normalizeLeaveBalances({
  balances: [{ leave_type: 'sick', policy_summary: { workday_hours: 7.5 } }],
}).balances

// The two partial-day rows differ only in the typed 2 hours, which win over the 3.5 between the
// times.
test.each<[Partial<LeaveRequestForm>, number]>([
  [{}, 22.5],
  [{ end_date: '' }, 0],
  [{ duration_mode: 'hourly' }, 0],
  [{ duration_mode: 'partial_day', start_time: '09:00', end_time: '12:30' }, 3.5],
  [{ duration_mode: 'partial_day', start_time: '09:00', end_time: '12:30', requested_hours: 2 }, 2],
  [{ duration_mode: 'shift_linked' }, 8.5],
])('the hours of a request with %o', (fields, hours) => {
  // From 09:00 to 17:30 is 8.5 hours, which only the shift-linked row takes from here.
  const shift = { id: 1, clock_in: '2026-03-02T09:00:00', clock_out: '2026-03-02T17:30:00' }
  expect(estimatedLeaveHours({ ...form, ...fields }, shift, shortDays)).toBe(hours)
})

// Leave without a shift or times covers both shifts. From 13:00 to 17:00 it overlaps only the one
// that starts at 16:30, and from 08:00 to 10:00 only the one that ends at 09:30.
test.each([
  [{}, [1, 2]],
  [{ shift_id: 2 }, [2]],
  [{ start_time: '13:00', end_time: '17:00' }, [2]],
  [{ start_time: '08:00', end_time: '10:00' }, [1]],
  [{ date: '2026-12-30' }, []],
])('of two shifts on a day, leave for %j is from %j', (extent, ids) => {
  // The second shift ends in the next year, so a comparison of clock times without dates would
  // fail here.
  const date = '2026-12-31'
  const shifts = [
    { id: 1, date, clock_in: `${date}T07:00:00-05:00`, clock_out: `${date}T09:30:00-05:00` },
    { id: 2, date, clock_in: `${date}T16:30:00-05:00`, clock_out: '2027-01-01T00:30:00-05:00' },
  ]
  const day = { id: 'leave', date, ...extent }
  expect(shifts.filter((shift) => isLeaveFrom(shift, day)).map(({ id }) => id)).toEqual(ids)
})

// Approved leave of 2 hours takes only part of the day, so the whole shift can still be asked for.
test.each([
  ['pending', '', true],
  ['withdrawn', '', false],
  ['approved', '2h', false],
])('a shift with %s leave %s takes no second request: %s', (leave_status, part, isTaken) => {
  expect(hasLeaveFor({ id: 1, date: '2027-01-16' }, [{ id: 'leave', date: '2027-01-16', leave_status, part }])).toBe(
    isTaken,
  )
})

test('a day of leave names its year unless it is near', () => {
  // Seen from December 30, last January 6 is 358 days away, past the limit of 180, and the next
  // one only 7.
  const days = ['2027-01-06', '2027-12-29', '2028-01-06'].map((date) =>
    formatLeaveDay({ id: date, date }, '2027-12-30'),
  )
  expect(days).toEqual(['Wed, Jan 6, 2027', 'Wed, Dec 29', 'Thu, Jan 6'])
})

test('a later first day takes the last one along, and back when it is corrected', () => {
  // The new start is still within the range, so the end stays.
  expect(withStartDate(form, '2026-03-03').end_date).toBe('2026-03-04')
  const moved = withStartDate(form, '2026-03-09')
  expect(moved.end_date).toBe('2026-03-09')
  // The range had shrunk to one day, so the end follows the start back and does not stay on the
  // 9th.
  expect(withStartDate(moved, '2026-03-06').end_date).toBe('2026-03-06')
})

test('a request for part of a day stays on one day, and full days drop its hours and times', () => {
  const partial = { ...withDuration(form, 'partial_day'), start_time: '09:00', requested_hours: 2 }
  expect(withStartDate(partial, '2026-03-09').end_date).toBe('2026-03-09')
  // The end was pulled to March 2 by the change to a partial day, and the earlier March 4 does not
  // return.
  expect(withDuration(partial, 'full_day')).toMatchObject({
    end_date: '2026-03-02',
    start_time: '',
    requested_hours: null,
  })
})

// Covers all three shapes of answer. A request without a status reads as pending, a calendar block
// as approved; a reversed range or missing dates give no days.
test.each<[LeaveAnswer, string[]]>([
  [
    { requests: [{ id: 1, leave_type: 'sick', status: 'Rejected', start_date: '2025-03-31', end_date: '2025-04-01' }] },
    ['2025-03-31 Leave: sick (rejected)', '2025-04-01 Leave: sick (rejected)'],
  ],
  [
    [{ id: 1, start_date: '2025-03-31', duration_mode: 'hourly', requested_hours: 2 }],
    ['2025-03-31 Leave: Leave (pending), 2h'],
  ],
  [[{ id: 1, start_date: '2025-03-31' }], ['2025-03-31 Leave: Leave (pending)']],
  [
    { leave_blocks: [{ id: 1, type: 'family', subtype: 'parental', start: '2025-03-31T00:00:00' }] },
    ['2025-03-31 Leave: family – parental (approved)'],
  ],
  [{ requests: [{ id: 1, start_date: '2025-03-31', end_date: '2025-03-20' }, { id: 2 }] }, []],
])('the days of leave in an answer (%#)', (answer, expected) => {
  const days = leaveDaysOf(readMyLeave(answer).blocks, [])
  expect(days.map((day) => `${day.date} ${leaveChipOf(day).label}`)).toEqual(expected)
})
