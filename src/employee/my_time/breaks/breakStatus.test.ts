/*
 * Checks the break figures and texts for shifts on 6 May 2026 in Toronto, without rendering
 * anything. The cases build a shift, pass it to `breakStatusOf` with the required minutes and a
 * fixed moment, and compare the notices and chips derived from that status. Rows sit on or near
 * the limits where a text or a severity changes.
 */
import { expect, test } from 'vitest'
import type { Shift } from '@/scheduling/shared/shift'
import { breakComplianceChip, breakNoticeOf, breakStatusOf, breakTargetChip, formatMinutes } from './breakStatus'

/**
 * The fixed offset is Toronto's summer time, so the hours here read the same as the policy's local
 * "HH:mm". The template writes a leading zero, so `day` must be a single digit.
 */
const at = (time: string, day = 6) => `2026-05-0${day}T${time}:00-04:00`

const running = (clock_in: string, clock_out: string, window_start: string, window_end: string): Shift => ({
  id: 1,
  date: '2026-05-06',
  timezone: 'America/Toronto',
  status: 'in_progress',
  clock_source: 'clock',
  ...{ clock_in, clock_out },
  break_policy: { mode: 'window', window_start, window_end },
})

const day = running(at('09:00'), at('17:00'), '12:00', '12:30')
/**
 * The window at 02:00 would be over before the clock-in at 22:00 on the 6th, so it has to be
 * placed on the 7th.
 */
const night = running(at('22:00'), at('06:00', 7), '02:00', '02:30')
/**
 * The window itself crosses midnight: at 00:05 on the 7th it has ten minutes left.
 */
const overMidnight = running(at('20:00'), at('04:00', 7), '23:45', '00:15')

test.each([
  [day, at('10:30'), 'info', 'Break window begins at 12:00', false],
  [day, at('11:57'), 'warning', 'Break opens in 3m', false],
  [day, at('12:27'), 'error', 'Break window closes in 3m', true],
  [day, at('12:31'), 'error', 'Break window missed — manager will be notified.', false],
  [night, at('22:05'), 'info', 'Break window begins at 02:00', false],
  [night, at('02:10', 7), 'warning', 'Break window closes in 20m', true],
  [overMidnight, at('00:05', 7), 'warning', 'Break window closes in 10m', true],
])('the break window (%#)', (shift, now, severity, text, canStartBreak) => {
  const status = breakStatusOf(shift, 30, Date.parse(now))
  expect(breakNoticeOf(status, shift.break_policy?.window_start ?? '')).toEqual({ severity, text })
  expect(status.canStartBreak).toBe(canStartBreak)
})

// With nothing required or recorded the target is 15 minutes, so ten minutes in, 5 remain. With 30
// required and 20 recorded the target is 10, so twelve minutes in, the break is 2 over.
test.each([
  [0, 0, '12:10', 'Break target · 5m remaining', 'Wrap break in 5m to stay on schedule.'],
  [30, 20, '12:12', 'Break overdue · 2m over', 'Break has exceeded the planned duration.'],
])('a running break, with %i minutes required and %i recorded', (required, break_minutes, now, chip, notice) => {
  const status = breakStatusOf({ ...day, break_minutes, break_start: at('12:00') }, required, Date.parse(at(now)))
  expect(breakTargetChip(status)?.label).toBe(chip)
  expect(breakNoticeOf(status, '12:00')?.text).toBe(notice)
})

// 09:00 to 14:59 is 359 minutes, one short of a long shift, hence no chip. At 360 minutes the
// missing part is open until the window ends at 12:30 and overdue after it.
test.each([
  ['14:59', 0, '13:00', undefined],
  ['15:00', 0, '09:01', 'Break · 30m required'],
  ['15:00', 10, '13:00', 'Break overdue · 20m required'],
  ['15:00', 30, '13:00', 'Break compliant · 30m logged'],
])('a shift from 09:00 to %s with %i break minutes, at %s', (end, break_minutes, now, label) => {
  const status = breakStatusOf({ ...day, clock_out: at(end), break_minutes }, 30, Date.parse(at(now)))
  expect(breakComplianceChip(status)?.label).toBe(label)
})

test('minutes in words', () => {
  expect([0, 'soon', 0.4, 1.6].map((value) => formatMinutes(value))).toEqual([
    '0 min',
    '0 min',
    'Less than 1 min',
    '2 min',
  ])
})
