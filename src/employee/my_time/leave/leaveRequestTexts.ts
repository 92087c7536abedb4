// How a leave request reads on the employee's screens.
import { NO_VALUE } from '@/core/format'
import {
  isActiveLeave,
  type LeaveBalanceImpact,
  type LeavePolicyAction,
  type LeaveRequest,
  leaveImpactTone,
} from '@/leave/shared/leaveRequest'
import { leaveTypeLabel } from '@/leave/shared/leaveTypes'
import type { EntryChip } from '@/time/shared/timeEntryChips'

/**
 * Typed as a full record, so a new policy action does not compile until it has a text. Some
 * actions share one.
 */
const IMPACT_LABELS: Record<LeavePolicyAction, string> = {
  within_balance: 'Within balance',
  warn: 'Balance warning',
  insufficient_warn: 'Balance warning',
  block: 'Blocked by balance policy',
  insufficient_block: 'Blocked by balance policy',
  split_to_unpaid: 'Available paid hours only',
  allow_negative: 'Negative balance allowed',
  unpaid_no_deduction: 'Unpaid, no balance deduction',
  not_balance_managed: 'Not balance-managed',
}

export function impactChipOf(impact: LeaveBalanceImpact): EntryChip {
  const action = impact.policy_action
  // An action that the table lacks is shown by its code, with "needs_check" read as "needs check".
  const label = action ? (IMPACT_LABELS[action] ?? action.replaceAll('_', ' ')) : 'Balance impact'
  return { label, color: leaveImpactTone(impact) }
}

export const payLabel = (isPaid: boolean) => (isPaid ? 'Paid leave' : 'Unpaid leave')

/**
 * Missing parts are dropped before the join, so a type without a subtype leaves no stray dot.
 */
export const leaveKind = ({ leave_type, leave_subtype }: LeaveRequest) =>
  [leave_type, leave_subtype].filter(Boolean).map(leaveTypeLabel).join(' · ')

export function leaveDates({ start_date, end_date }: LeaveRequest): string {
  const start = start_date || NO_VALUE
  // One day is written once, and so is a request without an end date.
  return end_date && end_date !== start_date ? `${start} → ${end_date}` : start
}

export function leaveHoursCaption(request: LeaveRequest): string {
  const { approved_hours, requested_hours, status } = request
  // Number takes hours sent as text and makes 0 of null, so null and zero both fall through to the
  // next line. Approved hours come first, even where more were requested.
  if (Number(approved_hours) > 0) return `Approved ${Number(approved_hours)}h`
  if (Number(requested_hours) > 0) return `Requested ${Number(requested_hours)}h`
  // Without hours, only an active request still has something to say about them.
  if (!isActiveLeave(request)) return ''
  return status === 'approved' ? 'Approved; payroll hours not confirmed' : 'Manager must confirm payroll-ready hours'
}
