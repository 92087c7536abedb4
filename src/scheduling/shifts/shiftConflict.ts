// Whether a planned shift overlaps one that the employee already has, or approved leave.
import type { TimeEntry } from '@/time/shared/timeEntry'
import type { Shift } from '../shared/shift'
import { employeeZone, toZoneIso, wallSpan, type ZonedEmployee } from '../shared/shiftTimes'

export interface ShiftPlan {
  employeeId: number
  /** The date and the times are the wall clock of the employee's zone. */
  date: string
  start: string
  end: string
  /** The shift that is being edited. */
  ignoreShiftId?: number | string | null
}

/**
 * `shifts` must hold the employee's stored shifts of the planned date and the days next to it, whatever their status.
 * Shifts that only touch do not overlap.
 */
export function hasShiftConflict(
  plan: ShiftPlan,
  shifts: readonly Shift[],
  employees: readonly ZonedEmployee[],
): boolean {
  if (!plan.date || !plan.start || !plan.end) return false
  const span = wallSpan(plan.date, plan.start, plan.end)
  const zone = employeeZone(plan.employeeId, employees)
  return shifts.some((shift) => {
    if (shift.recruiter_id !== plan.employeeId || String(shift.id) === String(plan.ignoreShiftId)) return false
    const [start, end] = [shift.clock_in, shift.clock_out].map((time) => toZoneIso(time, zone)?.slice(0, 16))
    return Boolean(start && end && span.start < end && span.end > start)
  })
}

/** Leave stands among the time entries, on the wall clock of the employee's zone. */
export const isDuringLeave = ({ employeeId, date, start, end }: ShiftPlan, entries: readonly TimeEntry[]): boolean => {
  const span = wallSpan(date, start, end)
  return entries.some(
    (entry) =>
      entry.entry_type === 'leave' &&
      entry.status === 'approved' &&
      entry.recruiter_id === employeeId &&
      `${entry.date}T${entry.start_time ?? '00:00'}` < span.end &&
      `${entry.end_date ?? entry.date}T${entry.end_time ?? '24:00'}` > span.start,
  )
}
