import { expect, test } from 'vitest'
import { decorateShift, entryLocalDate, entryLocalEndDate, entryLocalStartTime } from '../common/decorateShift'
import { employeeHourlyRate } from '../insights/employeeHourlyRate'
import { hasShiftConflict } from '../shifts/shiftConflict'
import { defaultTimeOffHours, shiftHours, timeOfDay } from './shiftTimes'

const employees = [{ id: 7, timezone: 'America/Toronto' }]
const night = { id: 1, recruiter_id: 7, clock_in: '2025-03-11T02:00:00', clock_out: '2025-03-11T10:00:00Z' }

test("a night shift and its break are shown on the employee's clock", () => {
  const shift = decorateShift({ ...night, break_start: '2025-03-11T06:00:00' }, employees)
  expect(shift.clock_in_display).toBe('2025-03-10T22:00:00.000-04:00')
  expect([entryLocalDate(shift), entryLocalEndDate(shift)]).toEqual(['2025-03-10', '2025-03-11'])
  expect(timeOfDay(shift.break_start_display)).toBe('02:00')
  expect(shiftHours(shift)).toBe(8)
})

test("the shift's own zone wins, and one that does not exist leaves the stored date and time", () => {
  expect(entryLocalStartTime(decorateShift({ ...night, timezone: 'Asia/Tokyo' }, employees))).toBe('11:00')
  const lost = decorateShift({ ...night, date: '2025-03-10', timezone: 'Mars/Base' })
  expect([entryLocalDate(lost), entryLocalStartTime(lost)]).toEqual(['2025-03-10', '02:00'])
})

test.each([
  ['22:00', '06:00', '8'],
  ['09:00', '09:00', '24'],
  ['09:00', '16:45', '7.75'],
  ['09:00', '', ''],
])('time off from %s to "%s" takes "%s" hours', (start, end, hours) => {
  expect(defaultTimeOffHours('2025-03-10', start, end)).toBe(hours)
})

test.each([
  [{ start: '14:00', end: '22:00' }, false],
  [{ start: '14:00', end: '22:30' }, true],
  [{ start: '23:00', end: '05:00' }, true],
  [{ start: '23:00', end: '05:00', ignoreShiftId: '1' }, false],
  [{ start: '05:00', end: '09:00', date: '2025-03-11' }, true],
  [{ start: '00:00', end: '00:00', date: '2025-03-11', employeeId: 8 }, false],
])('%j against a shift from 22:00 to 06:00 overlaps: %s', (plan, overlaps) => {
  expect(hasShiftConflict({ employeeId: 7, date: '2025-03-10', ...plan }, [night], employees)).toBe(overlaps)
})

test.each([
  [{ hourly_rate: '', pay_rate: 25 }, 0],
  [{ hourly_rate: null, pay_rate: '22.5' }, 22.5],
  [null, 0],
])('the hourly rate of %j is %d', (employee, rate) => {
  expect(employeeHourlyRate(employee)).toBe(rate)
})
