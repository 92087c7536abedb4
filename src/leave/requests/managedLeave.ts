// A leave request as the manager's list sends it, and the words in which it is shown.
import { readTimestamp } from '@/core/dates/formatInZone'
import { formatLocalDate, formatLocalTime } from '@/core/dates/timezoneUtils'
import { NO_VALUE } from '@/core/format'
import type { LeaveRequestRow } from '../shared/leaveRequest'

interface RestorationNote {
  code?: string | null
  message?: string | null
}

/** Whether the shift that a leave took off the schedule can come back. */
export interface LinkedShiftRestoration {
  has_linked_shift?: boolean
  linked_shift_id?: number | null
  restorable?: boolean
  /** "restored" once it is back. */
  status?: string
  removed_from_schedule?: boolean
  original_shift?: { date?: string | null; clock_in?: string | null; clock_out?: string | null } | null
  message?: string | null
  blockers?: RestorationNote[]
  warnings?: RestorationNote[]
}

export interface ManagedLeave extends LeaveRequestRow {
  recruiter_name?: string | null
  employee_name?: string | null
  shift_date?: string | null
  shift_restoration?: LinkedShiftRestoration | null
  availability_warning?: boolean
  availability_warning_message?: string | null
  manager_adjust_reason?: string | null
  cancelled_by?: number | string | null
  cancelled_by_name?: string | null
}

export const leaveIdOf = (row: ManagedLeave) => row.id ?? row.leave_id ?? undefined

export const leaveRequestEmployeeName = (row: ManagedLeave) =>
  row.recruiter_name || row.employee_name || `Employee #${row.recruiter_id || NO_VALUE}`

export function leaveDateRangeLabel({ start_date, shift_date, end_date }: ManagedLeave): string {
  const start = start_date || shift_date || NO_VALUE
  return end_date && end_date !== start ? `${start} → ${end_date}` : start
}

/** "2026-03-10 09:30", on the browser's clock. */
export function formatLeaveTimestamp(timestamp?: string | null): string {
  if (!timestamp) return NO_VALUE
  const moment = readTimestamp(timestamp)
  return moment ? `${formatLocalDate(moment)} ${formatLocalTime(moment)}` : timestamp
}
