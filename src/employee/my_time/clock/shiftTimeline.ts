/*
 * Turns a shift's times into percentages of a bar running from clock-in to clock-out, clamped to
 * 0–100.
 */
import type { Shift } from '@/scheduling/shared/shift'
import { utcMillis } from '@/scheduling/shared/shiftTimes'

const MINUTE = 60_000
const NARROWEST_BREAK_PCT = 2

interface ShiftTimeline {
  totalMinutes: number
  progressPct: number
  /** In percent of the bar. */
  breakSegment?: { left: number; width: number }
}

/** Null for a shift without a readable start and end. */
export function shiftTimelineOf(shift: Shift, now: number): ShiftTimeline | null {
  const start = utcMillis(shift.clock_in)
  const end = utcMillis(shift.clock_out)
  if (start === null || end === null) return null
  // At least one minute, so that equal or reversed times never divide by zero or less.
  const length = Math.max(MINUTE, end - start)
  const placeOf = (instant: number) => Math.min(100, Math.max(0, ((instant - start) / length) * 100))
  const timeline = { totalMinutes: length / MINUTE, progressPct: placeOf(now) }

  const breakStart = utcMillis(shift.break_start)
  if (breakStart === null) return timeline
  // An open break is drawn with its stored minutes, or 15 when they are missing or 0.
  const breakEnd = utcMillis(shift.break_end) ?? breakStart + (shift.break_minutes || 15) * MINUTE
  const left = placeOf(breakStart)
  const width = placeOf(breakEnd) - left
  // A break wholly outside the shift clamps to zero width and is left out.
  return width > 0 ? { ...timeline, breakSegment: { left, width: Math.max(NARROWEST_BREAK_PCT, width) } } : timeline
}
