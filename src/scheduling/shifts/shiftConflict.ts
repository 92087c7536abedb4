// Whether a planned shift overlaps one that the employee already has.
import type { Shift } from '../shared/shift'
import { employeeZone, plannedSpan, utcMillis, type ZonedEmployee } from '../shared/shiftTimes'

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
  const span = plannedSpan(plan.date, plan.start, plan.end, employeeZone(plan.employeeId, employees))
  if (!span) return false
  return shifts.some((shift) => {
    if (shift.recruiter_id !== plan.employeeId || String(shift.id) === String(plan.ignoreShiftId)) return false
    const start = utcMillis(shift.clock_in)
    const end = utcMillis(shift.clock_out)
    return start !== null && end !== null && span.start < end && span.end > start
  })
}
