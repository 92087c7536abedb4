// The employee's form for a new leave request: its defaults, its checks, and what is sent where.
import { readTimestamp } from '@/core/dates/formatInZone'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import type { Shift } from '@/scheduling/shared/shift'
import { numberOrNull } from './leaveNumbers'
import type { LeaveDurationMode } from './leaveRequest'

export interface LeaveRequestForm {
  leave_type: string
  leave_subtype: string
  reason: string
  duration_mode: LeaveDurationMode
  start_date: string
  end_date: string
  /** As typed. */
  requested_hours: string
  start_time: string
  end_time: string
  is_paid_leave: boolean
}

export interface LeaveRequestPayload {
  leave_type: string
  leave_subtype: string | null
  reason: string
  duration_mode: LeaveDurationMode
  requested_hours: number | null
  start_time: string | null
  end_time: string | null
  is_paid_leave: boolean
  start_date?: string
  end_date?: string
  shift_id?: number
  start?: string | null
  end?: string | null
}

export type LeaveRequestSubmission = { error: string } | { endpoint: string; payload: LeaveRequestPayload }

type LinkedShift = Partial<Pick<Shift, 'id' | 'date' | 'clock_in' | 'clock_out'>> | null

function dayOf(shift?: LinkedShift): string | undefined {
  if (shift?.date) return shift.date
  const start = readTimestamp(shift?.clock_in)
  return start ? formatLocalDate(start) : shift?.clock_in?.slice(0, 10)
}

export function defaultLeaveRequestForm(shift?: LinkedShift, today = new Date()): LeaveRequestForm {
  const day = dayOf(shift) || formatLocalDate(today)
  return {
    leave_type: 'sick',
    leave_subtype: '',
    reason: '',
    duration_mode: shift?.id ? 'shift_linked' : 'full_day',
    start_date: day,
    end_date: day,
    requested_hours: '',
    start_time: '',
    end_time: '',
    is_paid_leave: true,
  }
}

function firstProblem(form: LeaveRequestForm, shift?: LinkedShift): string | null {
  const { duration_mode: mode, requested_hours: hours } = form
  if (!form.leave_type) return 'Leave type is required.'
  if (mode === 'shift_linked') return shift?.id ? null : 'Select a shift for shift-linked leave.'
  if (!form.start_date) return 'Start date is required.'
  if (!form.end_date) return 'End date is required.'
  if (form.end_date < form.start_date) return 'End date must be on or after start date.'
  if (mode === 'hourly' && !hours) return 'Hourly leave requires requested hours.'
  if (hours && !(Number(hours) > 0)) return 'Requested hours must be greater than 0.'
  if (mode !== 'partial_day') return null
  if (form.end_date !== form.start_date) return 'Partial-day leave must be same-day.'
  return hours || (form.start_time && form.end_time) ? null : 'Partial-day leave requires hours or start/end time.'
}

/** The form's first problem, or the path and the body to POST. */
export function buildLeaveRequestSubmission(form: LeaveRequestForm, shift?: LinkedShift): LeaveRequestSubmission {
  const error = firstProblem(form, shift)
  if (error) return { error }
  const common = {
    leave_type: form.leave_type,
    leave_subtype: form.leave_subtype || null,
    reason: form.reason,
    duration_mode: form.duration_mode,
    requested_hours: numberOrNull(form.requested_hours),
    start_time: form.start_time || null,
    end_time: form.end_time || null,
    is_paid_leave: form.is_paid_leave,
  }
  if (form.duration_mode === 'shift_linked') {
    const payload = { ...common, shift_id: shift?.id, start: shift?.clock_in, end: shift?.clock_out }
    return { endpoint: '/employee/leave-request', payload }
  }
  return { endpoint: '/leave/request', payload: { ...common, start_date: form.start_date, end_date: form.end_date } }
}
