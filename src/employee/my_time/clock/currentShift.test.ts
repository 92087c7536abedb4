/*
 * Checks shift selection, worked time, the break bar and punch locations against one fixed
 * instant. Shifts are built from hour offsets to that instant, and it is passed in as the current
 * time, so the results don't depend on when the tests run.
 */
import { expect, test } from 'vitest'
import type { Shift } from '@/scheduling/shared/shift'
import { computeWorkedSeconds, formatClockDuration, pickCurrentShift } from './currentShift'
import { toPunchLocation } from './locationEvidence'
import { shiftTimelineOf } from './shiftTimeline'

/**
 * Noon local time (month 4 is May), so 9 hours either way stays on the same day, while -20 falls
 * on yesterday and 24 on tomorrow.
 */
const NOW = new Date(2026, 4, 6, 12).getTime()
const at = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString()
/**
 * The source follows the status because clockStateOf counts a shift as running only when its
 * source is 'clock'; a null `to` leaves the end open.
 */
const shift = (id: number, from: number, to: number | null, status: Shift['status'] = 'assigned'): Shift => ({
  id,
  status,
  clock_in: at(from),
  clock_out: to === null ? null : at(to),
  clock_source: status === 'in_progress' || status === 'completed' ? 'clock' : 'schedule',
})

// Each row holds title, shifts, expected id and chosen id. A shift from -20 to -12 is past the
// one-hour leeway, so it loses to one starting at 0.5 but beats one at 3.
test.each<[string, Shift[], number | undefined, number?]>([
  ['the later of two that span now', [shift(1, -3, 3), shift(2, -1, 2)], 2],
  ['yesterday’s running shift before today’s later one', [shift(1, 3, 8), shift(2, -20, -12, 'in_progress')], 2],
  ['the one that begins soon before yesterday’s running one', [shift(1, 0.5, 8), shift(2, -20, -12, 'in_progress')], 1],
  ['today’s running one before the next', [shift(1, 0.5, 8), shift(2, -4, -0.5, 'in_progress')], 2],
  ['the next before one of this morning that was never left', [shift(1, 0.5, 8), shift(2, -6, -2, 'in_progress')], 1],
  [
    'never one that ran on while the next was worked, even if it is chosen',
    [shift(1, -1, -0.2, 'completed'), shift(2, -9, -1, 'in_progress')],
    undefined,
    2,
  ],
  ['a running shift without an end', [shift(1, -2, null, 'in_progress')], 1],
  ['today’s first, also when it is accepted', [shift(1, 6, 9), shift(2, 2, 4, 'accepted'), shift(3, 24, 30)], 2],
  [
    'none of tomorrow, none completed, none without an end',
    [shift(1, 24, 30), shift(2, -2, 2, 'completed'), shift(3, -1, null)],
    undefined,
  ],
  ['the chosen one', [shift(1, -1, 4), shift(2, 24, 30)], 2, 2],
  ['the next once the chosen one has ended', [shift(1, 0.5, 4), shift(2, -6, -1, 'completed')], 1, 2],
  ['the chosen one that has ended while no other waits', [shift(1, 24, 30), shift(2, -6, -1, 'completed')], 2, 2],
])('the current shift is %s', (_, shifts, expected, chosen) => {
  expect(pickCurrentShift(shifts, NOW, chosen)?.id).toBe(expected)
})

// The last row is 120 minutes less 10 stored and 15 still running, hence 95.
test.each<[Shift, string]>([
  [{ ...shift(1, -8, 0, 'completed'), break_minutes: 30 }, '07:30:00'],
  [shift(1, -2, 6, 'in_progress'), '02:00:00'],
  [{ ...shift(1, -2, null, 'in_progress'), break_minutes: 10, break_start: at(-0.25) }, '01:35:00'],
])('time on shift counts to now while it runs, less its breaks (%#)', (worked, expected) => {
  expect(formatClockDuration(computeWorkedSeconds(worked, NOW))).toBe(expected)
})

// 36 seconds of 8 hours is 0.125 percent, which is raised to 2.
test('a very short break can still be seen on the timeline', () => {
  const timeline = shiftTimelineOf({ ...shift(1, -2, 6), break_start: at(0), break_end: at(0.01) }, NOW)
  expect(timeline).toMatchObject({ progressPct: 25, breakSegment: { left: 25, width: 2 } })
})

// Exactly 500 still passes; a missing accuracy counts as 0 when compared.
test.each([
  [500, 'granted'],
  [500.1, 'weak_accuracy'],
  [null, 'granted'],
])('a position within %s m is %s', (accuracy, permission_state) => {
  const position = { coords: { latitude: 1, longitude: 2, accuracy }, timestamp: NOW }
  expect(toPunchLocation({ position, delayMs: 40 })).toEqual({
    lat: 1,
    lng: 2,
    accuracy_m: accuracy ?? undefined,
    captured_at: at(0),
    capture_delay_ms: 40,
    permission_state,
  })
})
