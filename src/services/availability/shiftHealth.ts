/*
 * Reduces a list of shifts to four separate counts, so one shift can appear in several of them.
 */
import { readTimestamp } from '@/core/dates/formatInZone'
import type { Shift } from '@/scheduling/shared/shift'

export const OUTLOOK_DAYS = 21

/**
 * Nine hours are 32,400,000 milliseconds, and a shift of just that length counts.
 */
const OVERTIME_MILLIS = 9 * 3_600_000

type UpcomingShift = Omit<Shift, 'id'> & { breakStart?: string | null; breakMinutes?: number | string | null }

/**
 * A missing or unreadable time leaves the length unknown, and the shift is not counted.
 */
function isLong({ clock_in, clock_out }: UpcomingShift) {
  const [start, end] = [clock_in, clock_out].map((time) => (time ? readTimestamp(time) : null))
  return Boolean(start && end && end.getTime() - start.getTime() >= OVERTIME_MILLIS)
}

/**
 * Any one field in either spelling rules a shift out; null and 0 count as not set.
 */
const lacksBreak = ({ break_start, break_minutes, breakStart, breakMinutes }: UpcomingShift) =>
  !break_start && !Number(break_minutes) && !breakStart && !breakMinutes

export const shiftHealth = (shifts: readonly UpcomingShift[]) => ({
  scheduled: shifts.length,
  inProgress: shifts.filter(({ status }) => status === 'in_progress').length,
  overtime: shifts.filter(isLong).length,
  withoutBreak: shifts.filter(lacksBreak).length,
})
