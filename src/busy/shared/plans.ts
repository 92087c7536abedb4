// Whether planned hours meet a shift that the employee already has, or approved leave.
import { addDays } from '@/core/dates/formatDate'
import { activeLeave } from '@/leave/shared/activeLeave'
import { type LeaveRequestRow, leaveRequestStatus } from '@/leave/shared/leaveRequest'
import { isTimeOffShift, type Shift } from '@/scheduling/shared/shift'
import { listShifts } from '@/scheduling/shared/shiftsApi'
import { plannedSpan, shiftSpan, type ZonedEmployee } from '@/scheduling/shared/shiftTimes'
import { overlap, type Span } from './span'

interface Plan {
  employeeId: number
  /** The date and the times are the wall clock of the employee's zone. */
  date: string
  start: string
  end: string
}

export interface ShiftPlan extends Plan {
  /** The shift that is being edited. */
  ignoreShiftId?: number | string | null
}

export function datesSpanned(plans: readonly Plan[]) {
  const dates = plans.map(({ date }) => date).sort()
  return { from: dates[0] ?? '', to: dates.at(-1) ?? '' }
}

const employeesOf = (plans: readonly Plan[]) => [...new Set(plans.map(({ employeeId }) => employeeId))]

/** What is stored now where these shifts would stand; night shifts reach in from the days next to them. */
export function listShiftsAround(plans: readonly Plan[]) {
  const { from, to } = datesSpanned(plans)
  return listShifts({ start_date: addDays(from, -1), end_date: addDays(to, 1), recruiter_ids: employeesOf(plans) })
}

/**
 * `shifts` must hold the employee's stored shifts of the planned date and the days next to it. Shifts that only touch do
 * not overlap, and a cancelled one leaves its time free, unless time off took its place.
 */
export function hasShiftConflict(
  { employeeId, date, start, end, ignoreShiftId }: ShiftPlan,
  shifts: readonly Shift[],
  employees: readonly ZonedEmployee[],
): boolean {
  const zone = employees.find(({ id }) => id === employeeId)?.timezone
  const planned = date && start && end ? plannedSpan(date, start, end, zone) : null
  return shifts.some((shift) => {
    if (!planned || shift.recruiter_id !== employeeId || String(shift.id) === String(ignoreShiftId)) return false
    if (shift.status === 'cancelled' && !isTimeOffShift(shift)) return false
    return overlap([planned.start, planned.end], shiftSpan(shift))
  })
}

/** Approved leave on the days of these plans. None for those who may not see leave. */
export async function leaveAround(plans: readonly Plan[]): Promise<LeaveRequestRow[]> {
  const { from, to } = datesSpanned(plans)
  const leaves = await activeLeave(employeesOf(plans), from, to).catch(() => [])
  return leaves.filter((leave) => leaveRequestStatus(leave) === 'approved')
}

/** Leave and plans stand on one clock, the employee's, and a night belongs to the day on which it begins. */
const clockSpan = (date: string, start: string, endDate: string, end: string): Span => [
  Date.parse(`${date}T${start}Z`),
  Date.parse(`${endDate}T${end}Z`),
]

export const isDuringLeave = ({ employeeId, date, start, end }: Plan, leaves: readonly LeaveRequestRow[]): boolean =>
  leaves.some(
    ({ recruiter_id, start_date, end_date, start_time, end_time }) =>
      recruiter_id === employeeId &&
      start_date &&
      overlap(
        clockSpan(date, start, date, end > start ? end : '24:00'),
        clockSpan(start_date, start_time || '00:00', end_date || start_date, end_time || '24:00'),
      ),
  )

/** Some hours of a day without their time, as for a dentist: a shift has room beside them. */
export const leavesRoom = ({ duration_mode, start_time }: LeaveRequestRow) =>
  !start_time && (duration_mode === 'hourly' || duration_mode === 'partial_day')

/** The plans that would fall into approved leave. */
export async function plansDuringLeave<Planned extends Plan>(plans: readonly Planned[]): Promise<Planned[]> {
  const leave = await leaveAround(plans)
  return plans.filter((plan) => isDuringLeave(plan, leave))
}
