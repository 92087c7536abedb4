// A leave request: the row as it is sent, the record that screens read, its states, and its impact on a balance.
import type { StatusColor } from '@/core/ui/StatusChip'
import { type LeaveAttachment, type LeaveAttachmentRow, normalizeLeaveAttachment } from './leaveAttachment'
import { type Hours, numberOrNull } from './leaveNumbers'
import type { LeaveReadinessRow } from './leaveReadiness'

export type LeaveRequestStatus = 'pending' | 'approved' | 'rejected' | 'cancelled' | 'withdrawn'

export const leaveDurationOptions = [
  { value: 'full_day', label: 'Full day' },
  { value: 'partial_day', label: 'Partial day' },
  { value: 'hourly', label: 'Hourly' },
  { value: 'shift_linked', label: 'Shift-linked' },
] as const

export type LeaveDurationMode = (typeof leaveDurationOptions)[number]['value']

export const leaveDurationLabel = (mode?: string | null): string =>
  leaveDurationOptions.find(({ value }) => value === mode)?.label ?? 'Full day'

export type LeavePolicyAction =
  | 'within_balance'
  | 'warn'
  | 'insufficient_warn'
  | 'block'
  | 'insufficient_block'
  | 'split_to_unpaid'
  | 'allow_negative'
  | 'unpaid_no_deduction'
  | 'not_balance_managed'

/** The back end's assessment of what a request does to the employee's balance. */
export interface LeaveBalanceImpact {
  policy_action?: LeavePolicyAction
  balance_managed?: boolean
  blocking?: boolean
  warning?: boolean
  current_balance_hours?: number | null
  requested_hours?: number | null
  deduction_hours?: number | null
  projected_balance_hours?: number | null
  insufficient_hours?: number | null
  paid_hours_suggested?: number | null
  unpaid_hours_suggested?: number | null
  message?: string | null
}

export function leaveImpactTone(impact: LeaveBalanceImpact): Exclude<StatusColor, 'default' | 'primary'> {
  if (impact.blocking) return 'error'
  if (impact.warning || Number(impact.insufficient_hours) > 0) return 'warning'
  return impact.balance_managed ? 'success' : 'info'
}

/** A request as the back end sends it. */
export interface LeaveRequestRow extends LeaveReadinessRow, LeaveAttachmentRow {
  id?: number
  leave_id?: number | null
  recruiter_id?: number | null
  leave_type?: string | null
  leave_subtype?: string | null
  reason?: string | null
  duration_mode?: LeaveDurationMode | null
  start_date?: string | null
  end_date?: string | null
  start_time?: string | null
  end_time?: string | null
  review_comment?: string | null
  created_at?: string | null
  updated_at?: string | null
  reviewed_at?: string | null
  reviewer_name?: string | null
  reviewed_by_name?: string | null
  withdrawn_at?: string | null
  cancelled_at?: string | null
  cancel_reason?: string | null
  shift_id?: number | null
  linked_shift_id?: number | null
  balance_impact?: LeaveBalanceImpact | null
}

/** With what a row may leave out, or have under another name. */
export interface LeaveRequest extends LeaveRequestRow {
  leave_type: string
  status: LeaveRequestStatus
  duration_mode: LeaveDurationMode
  start_date: string
  end_date: string
  requested_hours: Hours | null
  is_paid_leave: boolean
  /** A manager has confirmed the approved hours for payroll. */
  payroll_ready: boolean
  attachment: LeaveAttachment
}

export const leaveRequestStatus = (row: LeaveRequestRow) =>
  (row.status || row.leave_status || 'pending').toLowerCase() as LeaveRequestStatus

/** Where the company has no hours counted, a request comes with 0 of them, and its manager names those that it takes. */
export const lacksHours = ({ requested_hours }: LeaveRequestRow) => numberOrNull(requested_hours) === 0

export const normalizeLeaveRequest = (row: LeaveRequestRow): LeaveRequest => ({
  ...row,
  id: row.id || row.leave_id || undefined,
  leave_type: row.leave_type || 'Leave',
  status: leaveRequestStatus(row),
  duration_mode: row.duration_mode || 'full_day',
  start_date: row.start_date || '',
  end_date: row.end_date || row.start_date || '',
  requested_hours: row.requested_hours ?? row.override_hours ?? null,
  is_paid_leave: row.is_paid_leave ?? row.paid_flag ?? true,
  payroll_ready: row.payroll_ready ?? row.leave_approved_for_payroll ?? false,
  reviewer_name: row.reviewer_name || row.reviewed_by_name,
  shift_id: row.shift_id || row.linked_shift_id,
  attachment: normalizeLeaveAttachment(row),
})

function standsAs(statuses: LeaveRequestStatus[], row?: LeaveRequestRow | null): boolean {
  if (!row || row.withdrawn_at || row.cancelled_at) return false
  return statuses.includes(leaveRequestStatus(row))
}

/** Still in force, so that a manager may cancel it. */
export const isActiveLeave = (row?: LeaveRequestRow | null) => standsAs(['pending', 'approved'], row)

/** Still undecided, so that the employee may withdraw it and a manager may review it. */
export const isWithdrawableLeave = (row?: LeaveRequestRow | null) => standsAs(['pending'], row)
