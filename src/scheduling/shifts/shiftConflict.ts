// Whether a planned shift overlaps one that the employee already has, or approved leave.
import { addDays } from '@/core/dates/formatDate'
import { summarizeLeaveReadiness } from '@/leave/shared/leaveReadiness'
import { listTimeEntries } from '@/time/shared/timeEntriesApi'
import type { TimeEntry } from '@/time/shared/timeEntry'
import { isTimeOffShift, type Shift } from '../shared/shift'
import { listShifts } from '../shared/shiftsApi'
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

export function datesSpanned(plans: readonly ShiftPlan[]) {
  const dates = plans.map(({ date }) => date).sort()
  return { from: dates[0] ?? '', to: dates.at(-1) ?? '' }
}

/** What is stored now where these shifts would stand; night shifts reach in from the days next to them. */
export function listShiftsAround(plans: readonly ShiftPlan[]) {
  const { from, to } = datesSpanned(plans)
  const recruiter_ids = [...new Set(plans.map(({ employeeId }) => employeeId))]
  return listShifts({ start_date: addDays(from, -1), end_date: addDays(to, 1), recruiter_ids })
}

export async function leaveAround(plans: readonly ShiftPlan[]) {
  const { from, to } = datesSpanned(plans)
  const ids = new Set(plans.map(({ employeeId }) => employeeId))
  // A night shift reaches into the next day's leave. The list is everybody's, or one employee's.
  const range = {
    start_date: from,
    end_date: addDays(to, 1),
    recruiter_id: ids.size === 1 ? plans[0]?.employeeId : undefined,
  }
  // Who plans shifts need not be allowed to see hours; the back end knows of the leave all the same.
  return listTimeEntries(range).then(
    ({ time_entries }) => time_entries,
    () => [],
  )
}

/**
 * `shifts` must hold the employee's stored shifts of the planned date and the days next to it. Shifts that only touch do
 * not overlap, and a cancelled one leaves its time free, unless time off took its place.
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
    if (shift.status === 'cancelled' && !isTimeOffShift(shift)) return false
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

const WORKDAY_HOURS = 8

/** Some hours of one day without their time, as for a dentist: a shift has room beside them. */
export function leavesRoom(entry: TimeEntry): boolean {
  const { approvedHours, requestedHours } = summarizeLeaveReadiness(entry)
  const hours = approvedHours || requestedHours
  return (entry.end_date ?? entry.date) === entry.date && !entry.start_time && hours > 0 && hours < WORKDAY_HOURS
}

/** The plans that would fall into approved leave. */
export async function plansDuringLeave<Plan extends ShiftPlan>(plans: readonly Plan[]): Promise<Plan[]> {
  const leave = await leaveAround(plans)
  return plans.filter((plan) => isDuringLeave(plan, leave))
}
