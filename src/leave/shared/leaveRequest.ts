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

export interface LeaveRequest {
  id: number | undefined
  leave_type: string
  leave_subtype: string
  reason: string
  status: LeaveRequestStatus
  duration_mode: LeaveDurationMode
  start_date: string
  end_date: string
  start_time: string | null
  end_time: string | null
  requested_hours: Hours | null
  approved_hours: Hours | null
  is_paid_leave: boolean
  review_comment: string
  /** A manager has confirmed the approved hours for payroll. */
  payroll_ready: boolean
  created_at: string | null
  updated_at: string | null
  reviewed_at: string | null
  reviewer_name: string
  withdrawn_at: string | null
  cancelled_at: string | null
  cancel_reason: string
  shift_id: number | null
  attachment: LeaveAttachment
  balance_impact: LeaveBalanceImpact | null
}

type OwnField = Exclude<keyof LeaveRequest, keyof LeaveReadinessRow | keyof LeaveAttachmentRow>
type OwnFields = { [Field in OwnField]?: LeaveRequest[Field] | null }

/** A request as the back end sends it. */
export interface LeaveRequestRow extends OwnFields, LeaveReadinessRow, LeaveAttachmentRow {
  leave_id?: number | null
  recruiter_id?: number | null
  linked_shift_id?: number | null
  reviewed_by_name?: string | null
}

export const leaveRequestStatus = (row: LeaveRequestRow) =>
  (row.status || row.leave_status || 'pending').toLowerCase() as LeaveRequestStatus

/** Where the company has no hours counted, a request comes with 0 of them, and its manager names those that it takes. */
export const lacksHours = ({ requested_hours }: LeaveRequestRow) => numberOrNull(requested_hours) === 0

export function normalizeLeaveRequest(sent?: LeaveRequestRow | null): LeaveRequest {
  const row = sent ?? {}
  return {
    id: row.id || row.leave_id || undefined,
    leave_type: row.leave_type || 'Leave',
    leave_subtype: row.leave_subtype || '',
    reason: row.reason || '',
    status: leaveRequestStatus(row),
    duration_mode: row.duration_mode || 'full_day',
    start_date: row.start_date || '',
    end_date: row.end_date || row.start_date || '',
    start_time: row.start_time || null,
    end_time: row.end_time || null,
    requested_hours: row.requested_hours ?? row.override_hours ?? null,
    approved_hours: row.approved_hours ?? null,
    is_paid_leave: Boolean(row.is_paid_leave ?? row.paid_flag ?? true),
    review_comment: row.review_comment || '',
    payroll_ready: Boolean(row.payroll_ready ?? row.leave_approved_for_payroll),
    created_at: row.created_at || null,
    updated_at: row.updated_at || null,
    reviewed_at: row.reviewed_at || null,
    reviewer_name: row.reviewer_name || row.reviewed_by_name || '',
    withdrawn_at: row.withdrawn_at || null,
    cancelled_at: row.cancelled_at || null,
    cancel_reason: row.cancel_reason || '',
    shift_id: row.shift_id || row.linked_shift_id || null,
    attachment: normalizeLeaveAttachment(row),
    balance_impact: row.balance_impact || null,
  }
}

function standsAs(statuses: LeaveRequestStatus[], row?: LeaveRequestRow | null): boolean {
  if (!row || row.withdrawn_at || row.cancelled_at) return false
  return statuses.includes(leaveRequestStatus(row))
}

/** Still in force, so that a manager may cancel it. */
export const isActiveLeave = (row?: LeaveRequestRow | null) => standsAs(['pending', 'approved'], row)

/** Still undecided, so that the employee may withdraw it and a manager may review it. */
export const isWithdrawableLeave = (row?: LeaveRequestRow | null) => standsAs(['pending'], row)
