/*
 * Checks when shiftHoursLabel adds the zone to a shift's hours.
 */
import { expect, test } from 'vitest'
import { shiftHoursLabel } from './myShifts'

test("hours on another clock than the reader's name their zone", () => {
  // Kathmandu is at UTC+5:45, so 03:15Z reads 09:00 there and 11:15Z reads 17:00.
  const hours = { clock_in: '2026-01-15T03:15:00Z', clock_out: '2026-01-15T11:15:00Z' }
  const own = Intl.DateTimeFormat().resolvedOptions().timeZone
  expect(shiftHoursLabel({ ...hours, timezone: own })).toMatch(/^\S+ – \S+$/)
  expect(shiftHoursLabel({ ...hours, timezone: 'Asia/Kathmandu' })).toBe('09:00 – 17:00 (Asia/Kathmandu)')
})
