// The review form's first values, and the bodies of a decision and of a cancellation.
import { firstPresentValue, numberOrNull } from '../../shared/leaveNumbers'
import { lacksHours } from '../../shared/leaveRequest'
import { leaveIdOf, type ManagedLeave } from '../managedLeave'

export type LeaveReviewAction = 'approve' | 'reject'

export interface LeaveReviewForm {
  approved_hours: number | null
  is_paid_leave: boolean
  leave_type: string
  leave_subtype: string
  manager_adjust_reason: string
  comment: string
}

/**
 * The optional fields belong to an approval. A rejection is sent without them.
 */
export interface LeaveReviewPayload {
  request_id: number | undefined
  action: LeaveReviewAction
  comment: string
  approved_hours?: number
  is_paid_leave?: boolean
  leave_type?: string
  leave_subtype?: string | null
  manager_adjust_reason?: string
}

export interface LeaveCancelPayload {
  request_id: number | undefined
  action: 'cancel'
  cancel_reason: string
  /**
   * Typed as true alone: a cancellation that restores nothing leaves the key out instead of
   * sending false.
   */
  restore_linked_shift?: true
}

/**
 * Hours are looked for in the approved, then the requested, then the override figure, and stay
 * null for a request that lacks them. The closing true makes a request with neither paid flag
 * start as paid.
 */
export const initialLeaveReviewForm = (request: ManagedLeave = {}): LeaveReviewForm => ({
  approved_hours: lacksHours(request)
    ? null
    : numberOrNull(firstPresentValue(request.approved_hours, request.requested_hours, request.override_hours)),
  is_paid_leave: Boolean(firstPresentValue(request.is_paid_leave, request.paid_flag, true)),
  leave_type: request.leave_type || 'sick',
  leave_subtype: request.leave_subtype || '',
  manager_adjust_reason: request.manager_adjust_reason || '',
  comment: request.review_comment || '',
})

/**
 * Approval is the default action, so a caller that means to reject has to say so.
 */
export function buildLeaveReviewPayload(
  request: ManagedLeave = {},
  form: Partial<LeaveReviewForm> = {},
  action: LeaveReviewAction = 'approve',
): LeaveReviewPayload {
  const decision = { request_id: leaveIdOf(request), action, comment: form.comment || '' }
  // A rejection ends here with id, action and comment, whatever else the form holds.
  if (action !== 'approve') return decision
  // Null or missing hours become NaN, fail the finite check and are left out of the body. 0 is
  // finite, so an approval of 0 hours does send approved_hours: 0.
  const hours = form.approved_hours ?? Number.NaN
  return {
    ...decision,
    ...(Number.isFinite(hours) && { approved_hours: hours }),
    is_paid_leave: Boolean(form.is_paid_leave),
    leave_type: form.leave_type || request.leave_type || 'sick',
    leave_subtype: form.leave_subtype || null,
    ...(form.manager_adjust_reason && { manager_adjust_reason: form.manager_adjust_reason }),
  }
}

/**
 * Spreading false adds nothing, which is how the restore key disappears when no shift is to come
 * back.
 */
export const buildLeaveCancelPayload = (
  request: ManagedLeave,
  reason: string,
  restoresShift: boolean,
): LeaveCancelPayload => ({
  request_id: leaveIdOf(request),
  action: 'cancel',
  cancel_reason: reason.trim(),
  ...(restoresShift && { restore_linked_shift: true }),
})
