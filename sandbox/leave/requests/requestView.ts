// A request as managers read it: with its employee, its warnings and its linked shift.
import type { LinkedShiftRestoration, ManagedLeave } from '@/leave/requests/managedLeave'
import type { LeaveWarning } from '@/leave/shared/leaveReadiness'
import { leaveRequestView } from '../../business/leaveLedger'
import { type LeaveOverlaps, leaveOverlaps } from '../../business/leaveOverlaps'
import type { StoredLeave } from '../../business/schedule'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { overlapping } from '../../scheduling/shiftPlanning'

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

export type AnyRequest = Omit<StaffRequest, 'body'>

export const isInForce = ({ status }: StoredLeave) => status === 'pending' || status === 'approved'

export function warningsOf(leave: StoredLeave, overlaps: LeaveOverlaps): LeaveWarning[] {
  const shifts = isInForce(leave) ? overlaps.shifts(leave).filter(({ id }) => id !== leave.shift_id) : []
  const worked = shifts.find(({ punch_in }) => punch_in)
  const planned = shifts.filter(({ punch_in }) => !punch_in).map(({ date }) => date)
  return [
    worked && { code: `${leave.status}_leave_overlaps_worked_time`, message: `Time was worked on ${worked.date}.` },
    planned.length > 0 && {
      code: `${leave.status}_leave_overlaps_shift`,
      message: `A shift is scheduled on ${planned.join(', ')}.`,
    },
  ].filter((warning) => typeof warning === 'object')
}

export function restorationOf(request: AnyRequest, leave: StoredLeave): LinkedShiftRestoration | null {
  const [shift] = leave.shift_id ? request.rows('shifts', ({ id }) => id === leave.shift_id) : []
  if (!shift) return null
  const isRemoved = shift.status === 'cancelled' && shift.leave_id === leave.id
  const linked = {
    has_linked_shift: true,
    linked_shift_id: shift.id,
    removed_from_schedule: isRemoved,
    original_shift: { date: shift.date, clock_in: shift.start, clock_out: shift.end },
  }
  if (leave.shift_restored) return { ...linked, status: 'restored', message: 'The shift is back on the schedule.' }
  if (!isRemoved) return { ...linked, message: 'This leave has not taken the shift off the schedule.' }
  if (!isInForce(leave))
    return { ...linked, message: 'The shift stayed off the schedule. Plan it anew to have it worked.' }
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
  const overlaps = leaveOverlaps(request, leaves)
  return leaves.map((leave) => ({
    ...leaveRequestView(backend, leave),
    recruiter_name: request.find('staff', leave.recruiter_id).full_name,
    estimated: leave.status === 'approved' && !leave.payroll_ready,
    overlap_warnings: warningsOf(leave, overlaps),
    shift_restoration: restorationOf(request, leave),
  }))
}
