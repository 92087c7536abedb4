// Turning a shift into time off, and the dry run that shows what this does to the balance.
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { LeaveBalanceImpact } from '@/leave/shared/leaveRequest'

export interface TimeOffRequest {
  leave_type: string
  is_paid_leave: boolean
  approved_hours: number
  note: string
}

export interface TimeOffPreview {
  is_paid_leave?: boolean
  balance_impact?: LeaveBalanceImpact | null
}

export interface TimeOffAnswer {
  message?: string
  /** Clients can still book the employee during the time off. */
  availability_warning?: boolean
  availability_warning_message?: string
  overlapping_availability_count?: number
  /** Only of a dry run. */
  preview?: TimeOffPreview
}

export function markShiftTimeOff(shiftId: number, request: TimeOffRequest & { dry_run?: true }) {
  const path = `/manager/shifts/${pathSegment(shiftId)}/mark-time-off`
  return bodyOf(apiClient.post<TimeOffAnswer>(path, { ...request, remove_from_schedule: true }))
}

export async function previewShiftTimeOff(shiftId: number, request: TimeOffRequest): Promise<TimeOffPreview | null> {
  const answer = await markShiftTimeOff(shiftId, { ...request, dry_run: true })
  return answer.preview ?? null
}
