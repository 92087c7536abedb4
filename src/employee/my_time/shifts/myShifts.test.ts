import { expect, test } from 'vitest'
import { formatShiftTime, momentOfShift, shiftHoursLabel } from './myShifts'

test('"now" stands on the same clock as the shift, where the browser knows other rules for its zone', () => {
  const shift = { clock_in: '2026-01-15T09:00:00-07:00' }
  const now = Date.parse('2026-01-15T17:30:00Z')
  expect(formatShiftTime(momentOfShift(shift, now), 'America/Vancouver')).toBe('10:30')
  expect(Date.parse(momentOfShift(shift, now))).toBe(now)
  expect(formatShiftTime(momentOfShift({ clock_in: '2026-01-15T16:00:00Z' }, now), 'America/Toronto')).toBe('12:30')
})

test('"now" follows a change of clocks during the shift', () => {
  const shift = { clock_in: '2027-11-06T22:00:00-04:00', timezone: 'America/Toronto' }
  expect(formatShiftTime(momentOfShift(shift, Date.parse('2027-11-07T06:10:00Z')), shift.timezone)).toBe('01:10')
})

test("hours on another clock than the reader's name their zone", () => {
  const hours = { clock_in: '2026-01-15T03:15:00Z', clock_out: '2026-01-15T11:15:00Z' }
  const own = Intl.DateTimeFormat().resolvedOptions().timeZone
  expect(shiftHoursLabel({ ...hours, timezone: own })).toMatch(/^\S+ – \S+$/)
  expect(shiftHoursLabel({ ...hours, timezone: 'Asia/Kathmandu' })).toBe('09:00 – 17:00 (Asia/Kathmandu)')
})
