/*
 * Judges a set of leave requests for payroll, as a whole and by period, department and employee.
 * One counting function serves all of these groupings, so their figures follow the same rules. The
 * worked shifts serve to find blockers, which are leave during which the same person worked. The
 * lists of open tasks come from leaveOperations and are passed on beside the summary.
 */
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { isWorkedDuring } from '../business/leaveOverlaps'
import { leaveHoursIn, type StoredLeave, type StoredShift } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy, round, sum } from '../core/lists'
import { leaveOperations } from './leaveOperations'
import type { Team } from './team'
import type { Window } from './window'

const isApproved = ({ status }: StoredLeave) => status === 'approved'
export const isPaidLeave = (leave: StoredLeave) => isApproved(leave) && leave.is_paid_leave

/** How some leave stands for payroll. What was worked all the same blocks a finalization. */
export function leaveReadiness(
  leave: StoredLeave[],
  worked: StoredShift[],
  team: Team,
  window: Window,
  request: StaffRequest,
): LeaveReadiness {
  // Only hours inside the window count, so leave that reaches past either end adds just its inner
  // part.
  const hoursOf = (some: StoredLeave[]) => round(sum(some, (one) => leaveHoursIn(one, window.from, window.to)))
  const shiftsOf = groupBy(worked, ({ recruiter_id }) => recruiter_id)
  // Approved leave that is not yet ready for payroll does not block, even if it was worked
  // through; it shows up under preview_only instead.
  const blocks = (one: StoredLeave) =>
    isApproved(one) &&
    one.payroll_ready &&
    Boolean(shiftsOf.get(one.recruiter_id)?.some((shift) => isWorkedDuring(one, shift)))

  // Paid and unpaid hours cover approved leave only, while a pending request is counted without
  // hours. With 5 approved and 3 of them ready, preview_only is 2.
  function countsOf(some: StoredLeave[]) {
    const approved = some.filter(isApproved)
    const payroll_ready = approved.filter((one) => one.payroll_ready).length
    return {
      approved: approved.length,
      pending: some.filter(({ status }) => status === 'pending').length,
      cancelled: some.filter(({ status }) => status === 'cancelled').length,
      payroll_ready,
      preview_only: approved.length - payroll_ready,
      blocked: some.filter(blocks).length,
      paid_leave_hours: hoursOf(some.filter(isPaidLeave)),
      unpaid_leave_hours: hoursOf(approved.filter((one) => !one.is_paid_leave)),
    }
  }

  const total = countsOf(leave)
  // Leave that began before the window is filed under its first day, as its own start date could
  // fall into a bucket that the window does not have.
  const byBucket = window.bucketed(leave, ({ start_date }) => (start_date < window.from ? window.from : start_date))
  const { counts, lists } = leaveOperations(request, leave, team)
  return {
    ...lists,
    summary: {
      ...counts,
      pending_leave_requests: total.pending,
      approved_leave_requests: total.approved,
      payroll_ready_leave_requests: total.payroll_ready,
      preview_only_estimated_leave_requests: total.preview_only,
      leave_blockers_count: total.blocked,
      cancelled_leave_count: total.cancelled,
      paid_leave_hours: total.paid_leave_hours,
      unpaid_leave_hours: total.unpaid_leave_hours,
    },
    trend: window.buckets
      .filter(({ bucket_start }) => byBucket.has(bucket_start))
      .map((one) => ({ ...one, ...countsOf(byBucket.get(one.bucket_start) ?? []) })),
    blockers: leave.filter(blocks).map((one) => {
      const { employee, department_name } = team.who(one.recruiter_id)
      return {
        leave_id: one.id,
        leave_type: one.leave_type,
        start_date: one.start_date,
        end_date: one.end_date,
        employee_name: employee,
        department_name,
        reason_code: 'leave_overlaps_worked_time',
        computed_hours: hoursOf([one]),
      }
    }),
    department_breakdown: [...groupBy(leave, (one) => team.who(one.recruiter_id).department_id)].map(([id, some]) => ({
      ...team.department(id),
      ...countsOf(some),
    })),
    employee_attention: [...groupBy(leave, ({ recruiter_id }) => recruiter_id)].flatMap(([id, some]) => {
      const counts = countsOf(some)
      // Each reason with a count above zero is passed on by name. The last two share a count and
      // so appear together.
      const reasons = {
        finalization_blocker: counts.blocked,
        pending_review: counts.pending,
        manager_confirmation_needed: counts.preview_only,
        estimated_hours: counts.preview_only,
      }
      const attention_reasons = Object.entries(reasons).flatMap(([reason, count]) => (count ? reason : []))
      // These conditions mirror the reasons above, so whoever has a reason also has at least one
      // entry here, and open[0] exists for each row returned. With 8 hours pending and 16 ready
      // and unblocked, computed_hours is 8.
      const open = some.filter(
        (one) => one.status === 'pending' || (isApproved(one) && !one.payroll_ready) || blocks(one),
      )
      const concerned = { leave_type: open[0]?.leave_type, computed_hours: hoursOf(open) }
      return attention_reasons.length ? { ...team.who(id), ...counts, ...concerned, attention_reasons } : []
    }),
  }
}
