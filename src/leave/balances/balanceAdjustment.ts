// A manual entry into an employee's ledger: the form, its checks and its request.
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { parseNumber } from '@/core/ui/form/parseNumber'
import { LEAVE_TYPES } from '../shared/leaveTypes'

/**
 * Hours stay text while they are typed, so an empty field or a lone minus can be held; validation
 * makes the number.
 */
export const defaultAdjustmentForm = { leave_type: 'vacation', delta_hours: '', reason: '' }

export type LeaveBalanceAdjustmentForm = typeof defaultAdjustmentForm

export interface LeaveBalanceAdjustment {
  leave_type: string
  /** Positive adds, negative takes away. */
  delta_hours: number
  reason: string
}

/**
 * Gives the first failure in the order type, hours, reason, or a body ready to send.
 */
export function validateLeaveBalanceAdjustment(
  form: LeaveBalanceAdjustmentForm,
): { error: string } | { body: LeaveBalanceAdjustment } {
  // Taking the list's own entry drops case and spaces: " Vacation " becomes 'vacation'.
  const leave_type = LEAVE_TYPES.find((type) => type === form.leave_type.trim().toLowerCase())
  // A leading plus is dropped, so "+8" parses as "8"; "+-8" keeps its plus and is passed on whole.
  const delta_hours = parseNumber(form.delta_hours.replace(/^\s*\+(?!-)/, ''))
  const reason = form.reason.trim()
  if (!leave_type) return { error: 'Choose a supported leave type.' }
  // Zero is refused along with unreadable input, as both are falsy.
  if (!delta_hours)
    return {
      error: 'Enter adjustment hours. Use a positive number to add hours or a negative number to subtract hours.',
    }
  if (!reason) return { error: 'Adjustment reason is required.' }
  return { body: { leave_type, delta_hours, reason } }
}

export async function adjustLeaveBalance(employeeId: number, adjustment: LeaveBalanceAdjustment) {
  await apiClient.post(`/manager/recruiters/${pathSegment(employeeId)}/leave-balances/adjust`, adjustment)
}
