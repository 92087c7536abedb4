/*
 * Turns a stored shift into the flat record that screens receive. shiftView copies the planning
 * fields and restates start, end and break through stated in the shift's own time zone, then
 * spreads in the leave fields. leaveFields derives those from one leave request alone.
 */
import { leaveTypeLabel } from '@/leave/shared/leaveTypes'
import type { BreakPolicy } from '@/scheduling/shared/breakPolicy'
import type { Shift } from '@/scheduling/shared/shift'
import type { StoredLeave, StoredShift } from '../business/schedule'
import type { Backend } from '../core/backend'
import { stated } from '../core/zoneDay'

function leaveFields(leave: StoredLeave | undefined): Partial<Shift> {
  // Without a leave the shift says so outright, and gives no leave details.
  if (!leave) return { on_leave: false }
  // Any status but approved, pending included, keeps the person on duty and marks the shift as
  // restorable.
  if (leave.status !== 'approved') return { on_leave: false, shift_restoration: { restorable: true } }
  // The label prefers the subtype and falls back to the leave type when that is empty.
  return {
    on_leave: true,
    leave_id: leave.id,
    leave_status: leave.status,
    leave_type: leave.leave_type,
    leave_subtype: leave.leave_subtype,
    leave_paid: leave.is_paid_leave,
    leave_approved_hours: leave.approved_hours,
    leave_source: leave.shift_id ? 'shift_linked' : 'leave_request',
    leave_display_label: leaveTypeLabel(leave.leave_subtype || leave.leave_type),
    leave_reason: leave.reason,
  }
}

/** A stored shift as the screens read it. Its times are the planned ones: punches belong to its time entry. */
export function shiftView(
  { store }: Backend,
  shift: StoredShift,
  leave = shift.leave_id ? store.table('leave_requests').get(shift.leave_id) : undefined,
): Shift {
  // A caller that passes undefined for the leave still triggers the lookup by leave_id, as with
  // any default parameter.
  return {
    id: shift.id,
    recruiter_id: shift.recruiter_id,
    date: shift.date,
    timezone: shift.timezone,
    clock_in: stated(shift.start, shift.timezone),
    clock_out: stated(shift.end, shift.timezone),
    status: shift.status,
    location: shift.location,
    note: shift.note,
    role: shift.role,
    availability_id: shift.availability_id,
    template_name: shift.template_name,
    break_start: stated(shift.break_start, shift.timezone),
    break_end: stated(shift.break_end, shift.timezone),
    break_minutes: shift.break_minutes,
    break_paid: shift.break_paid,
    break_policy: shift.break_policy as BreakPolicy | null,
    is_locked: shift.is_locked,
    ...leaveFields(leave),
  }
}
