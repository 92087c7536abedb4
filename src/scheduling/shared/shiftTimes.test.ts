/*
 * Checks how stored shift times turn into clock times, paid hours and overlaps. One shared shift,
 * `night`, is spread with a few fields per case and goes through `decorateShift`, `shiftHours`,
 * `defaultTimeOffHours` or `hasShiftConflict`. The employee list supplies the zone where the shift
 * names none, so changing either constant shifts many expected values at once.
 */
import { expect, test } from 'vitest'
import { hasShiftConflict } from '@/busy/shared/plans'
import { decorateShift, entryLocalDate, entryLocalEndDate, entryLocalStartTime } from '../common/decorateShift'
import { employeeHourlyRate } from '../insights/employeeHourlyRate'
import { availabilitySlotLabel, slotOnClock } from './availabilitySlots'
import { defaultTimeOffHours, shiftHours, timeOfDay } from './shiftTimes'

const employees = [{ id: 7, timezone: 'America/Toronto' }]
/**
 * The start has no offset and is read as UTC, like the end with its Z. In Toronto, four hours
 * behind in March, this is 22:00 on the 10th to 06:00 on the 11th.
 */
const night = { id: 1, recruiter_id: 7, clock_in: '2025-03-11T02:00:00', clock_out: '2025-03-11T10:00:00Z' }

test("a night shift and its break are shown on the employee's clock", () => {
  const shift = decorateShift({ ...night, break_start: '2025-03-11T06:00:00' }, employees)
  expect(shift.clock_in_display).toBe('2025-03-10T22:00:00.000-04:00')
  expect([entryLocalDate(shift), entryLocalEndDate(shift)]).toEqual(['2025-03-10', '2025-03-11'])
  expect(timeOfDay(shift.break_start_display)).toBe('02:00')
  // A break with a start but no end and no minutes counts as zero, so the full eight hours remain.
  expect(shiftHours(shift)).toBe(8)
})

test('an offset that the back end states tells the time, whatever rules the browser knows', () => {
  // Vancouver is usually at -08:00 in January, which would turn this instant into 22:30; the
  // stated -07:00 has to survive.
  const shift = decorateShift({ id: 1, timezone: 'America/Vancouver', clock_in: '2026-01-15T23:30:00-07:00' })
  expect([entryLocalDate(shift), entryLocalStartTime(shift)]).toEqual(['2026-01-15', '23:30'])
})

test("the shift's own zone wins, and one that does not exist leaves the stored date and time", () => {
  // 02:00 UTC is 11:00 in Tokyo, although the employee's own zone is Toronto.
  expect(entryLocalStartTime(decorateShift({ ...night, timezone: 'Asia/Tokyo' }, employees))).toBe('11:00')
  const lost = decorateShift({ ...night, date: '2025-03-10', timezone: 'Mars/Base' })
  expect([entryLocalDate(lost), entryLocalStartTime(lost)]).toEqual(['2025-03-10', '02:00'])
})

test.each([
  ['America/Toronto', '2027-01-07 • 00:00:00 - 06:00:00'],
  ['America/Chicago', '2027-01-06 • 23:00 - 05:00'],
  ['Europe/Berlin', '2027-01-07 • 06:00 - 12:00'],
])('a slot from midnight to six in Toronto fills the form of a shift in %s with %s', (zone, label) => {
  // Midnight in Toronto is 05:00 UTC in January: 23:00 of the day before in Chicago, 06:00 in
  // Berlin. With equal zones the stored texts stay, seconds included.
  const slot = { id: 1, date: '2027-01-07', start_time: '00:00:00', end_time: '06:00:00' }
  expect(availabilitySlotLabel(slotOnClock(slot, 'America/Toronto', zone))).toBe(label)
})

test.each([
  [{ break_minutes: 30 }, 7.5],
  [{ break_minutes: 30, break_paid: true }, 8],
  [{ break_start: '2025-03-11T06:00', break_end: '2025-03-11T06:10' }, 7.83],
  [{ break_minutes: 0, break_policy: { mode: 'window' as const, length_minutes: 45 } }, 7.25],
  // The night in which Toronto's clocks go back.
  [{ clock_in: '2025-11-02T02:00Z', clock_out: '2025-11-02T11:00Z' }, 9],
  [{ clock_out: null }, 0],
])('time off in the place of a night shift with %j takes %d hours', (fields, hours) => {
  // Ten minutes off eight hours is 7.8333, rounded to 7.83. Zero `break_minutes` falls through to
  // the policy's 45 minutes, giving 7.25. A missing end gives 0, not a negative length.
  expect(defaultTimeOffHours({ ...night, ...fields })).toBe(hours)
})

test.each([
  [{ start: '14:00', end: '22:00' }, false],
  [{ start: '14:00', end: '22:30' }, true],
  [{ start: '23:00', end: '05:00' }, true],
  [{ start: '23:00', end: '05:00', ignoreShiftId: '1' }, false],
  [{ start: '05:00', end: '09:00', date: '2025-03-11' }, true],
  [{ start: '00:00', end: '00:00', date: '2025-03-11', employeeId: 8 }, false],
])('%j against a shift from 22:00 to 06:00 overlaps: %s', (plan, overlaps) => {
  // Ending at 22:00 only touches the shift's start and is no overlap. The ignored id matches
  // although it is text and the shift's is a number. The last plan belongs to another employee.
  expect(hasShiftConflict({ employeeId: 7, date: '2025-03-10', ...plan }, [night], employees)).toBe(overlaps)
})

test.each([
  [{}, false],
  [{ leave_id: 4 }, true],
])('a cancelled shift with %j stands in the way: %s', (fields, overlaps) => {
  const plan = { employeeId: 7, date: '2025-03-10', start: '22:00', end: '06:00' }
  // Cancelling frees the time unless the shift is linked to time off.
  expect(hasShiftConflict(plan, [{ ...night, status: 'cancelled', ...fields }], employees)).toBe(overlaps)
})

test.each([
  [{ hourly_rate: '', pay_rate: 25 }, 0],
  [{ hourly_rate: null, pay_rate: '22.5' }, 22.5],
  [null, 0],
])('the hourly rate of %j is %d', (employee, rate) => {
  // An empty `hourly_rate` counts as 0 and hides `pay_rate`; only null passes on to it, and its
  // text becomes a number.
  expect(employeeHourlyRate(employee)).toBe(rate)
})
