// A request as managers read it: with its employee, its warnings and its linked shift.
import type { LinkedShiftRestoration, ManagedLeave } from '@/leave/requests/managedLeave'
import type { LeaveWarning } from '@/leave/shared/leaveReadiness'
import { leaveRequestView } from '../../business/leaveLedger'
import { type LeaveOverlaps, leaveOverlaps, linkedShift } from '../../business/leaveOverlaps'
import type { StoredLeave } from '../../business/schedule'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { overlapping } from '../../scheduling/shiftPlanning'

/**
 * Adds to the stored leave the fields that a decision leaves behind. They are optional because a
 * request that nobody has adjusted or cancelled has none of them.
 */
declare module '../../business/schedule' {
  interface StoredLeave {
    manager_adjust_reason?: string
    cancelled_at?: string
    cancelled_by_name?: string
    cancel_reason?: string
    /** Its cancellation put the linked shift back on the schedule. */
    shift_restored?: boolean
  }
}

/**
 * Leaves out the body, so that the list and the review, whose bodies differ, can both use these
 * helpers.
 */
export type AnyRequest = Omit<StaffRequest, 'body'>

/**
 * Warnings, the offer to restore a shift, and cancelling all depend on this test, so a change here
 * moves the three together.
 */
export const isInForce = ({ status }: StoredLeave) => status === 'pending' || status === 'approved'

/** The finalized payrolls of these days: those that have paid the leave already, and those that came too early for it. */
export function payrollsOver({ rows }: Pick<AnyRequest, 'rows'>, leave: StoredLeave) {
  // A payroll paid the leave if the approval was no later than its finalization. With a payroll
  // finalized on 16 March, leave approved on the 15th is paid and leave approved on the 17th is
  // missed. Pending leave is paid by none, so any payroll over its days counts as missed.
  const { recruiter_id, start_date, end_date, status, reviewed_at } = leave
  // Both ends are inclusive, so one shared day is enough. Rows that are not the latest for their
  // period are passed over.
  const payrolls = rows(
    'finalized_payrolls',
    (row) =>
      row.employee_id === recruiter_id && row.is_latest && row.start_date <= end_date && start_date <= row.end_date,
  )
  // The large tenant's demo leave does not tell when it was approved.
  const holds = (row: (typeof payrolls)[number]) =>
    status === 'approved' && Date.parse(reviewed_at ?? row.finalized_at) <= Date.parse(row.finalized_at)
  // The first of each kind, as the callers name just one. Leave across two payrolls can have both.
  return { paid: payrolls.find(holds), missed: payrolls.find((row) => !holds(row)) }
}

/** Of paid leave that some payroll came too early for. */
export function missedPayrollNote(request: Pick<AnyRequest, 'rows'>, leave: StoredLeave) {
  // Unpaid leave takes the empty object, so missed is undefined and no note results.
  const { missed } = leave.is_paid_leave ? payrollsOver(request, leave) : {}
  return (
    missed &&
    `The payroll of ${missed.start_date} to ${missed.end_date} was finalized without it. Finalize it again to pay it.`
  )
}

/**
 * Tells what stands in the way of leave that is pending or approved; decided otherwise, it has no
 * warnings. The overlaps come from the caller, who builds them once for all its leaves.
 */
export function warningsOf(request: AnyRequest, leave: StoredLeave, overlaps: LeaveOverlaps): LeaveWarning[] {
  if (!isInForce(leave)) return []
  const worked = overlaps.worked(leave)
  // The shift linked to the leave is no clash with it, and one with a punch_in no longer counts as
  // merely planned.
  const planned = overlaps
    .shifts(leave)
    .filter(({ id, punch_in }) => !punch_in && id !== leave.shift_id)
    .map(({ date }) => date)
  const meetings = overlaps
    .meetings(leave)
    .map(({ meeting_title, date, start_time }) => [meeting_title ?? 'A meeting', date, start_time].join(', '))
  const missed = missedPayrollNote(request, leave)
  // The status opens every code, as in approved_leave_overlaps_meeting, and the list's
  // warning_code filter matches the whole text. Checks on shifts and meetings that find nothing
  // leave false and a missing payroll note leaves undefined; the filter at the end drops these.
  return [
    worked && { code: `${leave.status}_leave_overlaps_worked_time`, message: `Time was worked on ${worked.date}.` },
    planned.length > 0 && {
      code: `${leave.status}_leave_overlaps_shift`,
      message: `A shift is scheduled on ${planned.join(', ')}.`,
    },
    meetings.length > 0 && { code: `${leave.status}_leave_overlaps_meeting`, message: `${meetings.join('; ')}.` },
    missed && { code: `${leave.status}_leave_not_in_payroll`, message: missed },
  ].filter((warning) => typeof warning === 'object')
}

/**
 * Null means that there is no linked shift. Otherwise the first case that fits answers, and only
 * the last one sets restorable, so its absence counts as "no" when a cancellation asks for the
 * shift.
 */
export function restorationOf(request: AnyRequest, leave: StoredLeave): LinkedShiftRestoration | null {
  const shift = linkedShift(request, leave)
  if (!shift) return null
  // Both parts are needed: a shift cancelled for another reason does not carry this leave's id and
  // is not this leave's to give back.
  const isRemoved = shift.status === 'cancelled' && shift.leave_id === leave.id
  const linked = {
    has_linked_shift: true,
    linked_shift_id: shift.id,
    removed_from_schedule: isRemoved,
    original_shift: { date: shift.date, clock_in: shift.start, clock_out: shift.end },
  }
  // Has to come first. A restored shift is assigned again and has lost its leave_id, so the next
  // case would claim that the leave had not removed it.
  if (leave.shift_restored) return { ...linked, status: 'restored', message: 'The shift is back on the schedule.' }
  if (!isRemoved) return { ...linked, message: 'This leave has not taken the shift off the schedule.' }
  if (!isInForce(leave))
    return { ...linked, message: 'The shift stayed off the schedule. Plan it anew to have it worked.' }
  // Both obstacles are gathered instead of stopping at the first, so a manager sees them together.
  // The end of the shift is compared as text with the present time in ISO form.
  const blockers = [
    shift.end < new Date(request.now).toISOString() && { code: 'shift_in_the_past', message: 'The shift is over.' },
    overlapping(request, shift.recruiter_id, shift, shift.id).length > 0 && {
      code: 'overlapping_shift',
      message: 'The employee has another shift at this time.',
    },
  ].filter((blocker) => blocker !== false)
  return { ...linked, restorable: !blockers.length, blockers }
}

export function managedViews(backend: Backend, request: AnyRequest, leaves: StoredLeave[]): ManagedLeave[] {
  // Built once for the whole list and shared by the warnings of each leave.
  const overlaps = leaveOverlaps(request, leaves)
  return leaves.map((leave) => ({
    ...leaveRequestView(backend, leave),
    recruiter_name: request.find('staff', leave.recruiter_id).full_name,
    estimated: leave.status === 'approved' && !leave.payroll_ready,
    overlap_warnings: warningsOf(request, leave, overlaps),
    shift_restoration: restorationOf(request, leave),
  }))
}
