/*
 * Checks that toCalendarEvent finds the same missed clock-ins whether `now` is the actual time or
 * the earlier moment that lastMissedAt gives for it. The cases step through the grace of five
 * minutes, including its exact end.
 */
import { expect, test } from 'vitest'
import type { DecoratedShift } from '../../common/decorateShift'
import { lastMissedAt, toCalendarEvent } from './shiftEvent'

const at = (time: string) => Date.parse(`2026-03-10T${time}Z`)
const shift = (id: number, due: string, clock_in?: string) =>
  ({ id, scheduled_clock_in: `2026-03-10T${due}Z`, clock_in }) as DecoratedShift

/**
 * The third is clocked in, so it is never missed, even at noon.
 */
const shifts = [shift(1, '09:00:00'), shift(2, '09:30:00'), shift(3, '09:40:00', '2026-03-10T09:41:00Z')]

test.each([
  ['before the first is due', '08:00:00', []],
  ['at the very end of the grace', '09:05:00', []],
  ['right after it', '09:05:01', [1]],
  ['while nobody else becomes late', '09:30:00', [1]],
  ['once all are due', '12:00:00', [1, 2]],
])('%s the calendar’s moment finds the same missed clock-ins as the minute’s', (_, time, missed) => {
  const missedAt = (now: number) => {
    const context = {
      team: new Map(),
      clock: { entries: new Map(), roster: new Map() },
      graceMinutes: 5,
      showTimeOff: false,
    }
    return shifts
      .filter((each) => toCalendarEvent({ shift: each } as never, { ...context, now }).missedClockIn)
      .map(({ id }) => id)
  }
  // At 09:30 this moment is one millisecond after 09:05, as the second shift's grace runs until
  // 09:35.
  expect(missedAt(lastMissedAt(shifts, 5, at(time)))).toEqual(missed)
  expect(missedAt(at(time))).toEqual(missed)
})
