// The employee's form for a new leave request: its defaults, its checks, and what is sent where.
import { readTimestamp } from '@/core/dates/formatInZone'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import type { Shift } from '@/scheduling/shared/shift'
import type { LeaveDurationMode } from './leaveRequest'

/**
 * Texts are empty, not null, while unfilled; `buildLeaveRequestSubmission` turns the empty subtype
 * and times into null for sending.
 */
export interface LeaveRequestForm {
  leave_type: string
  leave_subtype: string
  reason: string
  duration_mode: LeaveDurationMode
  start_date: string
  end_date: string
  /** NaN while it is mistyped. */
  requested_hours: number | null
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
  /**
   * Dates go with every mode but `shift_linked`, which sends the shift's id and clock times
   * instead.
   */
  start_date?: string
  end_date?: string
  shift_id?: number
  start?: string | null
  end?: string | null
}

/**
 * Told apart from a submission by its `error` key, which a submission does not have.
 */
interface Problem {
  error: string
  /** Where it can be mended. */
  field: keyof LeaveRequestForm
}

export type LeaveRequestSubmission = { endpoint: string; payload: LeaveRequestPayload }

type LinkedShift = Partial<Pick<Shift, 'id' | 'date' | 'clock_in' | 'clock_out' | 'clock_source'>> | null

function dayOf(shift?: LinkedShift): string | undefined {
  // The shift's own date wins over the day of its clock-in.
  if (shift?.date) return shift.date
  const start = readTimestamp(shift?.clock_in)
  // The local day of the clock-in; if that cannot be read as a time, its first ten characters
  // stand in for the date.
  return start ? formatLocalDate(start) : shift?.clock_in?.slice(0, 10)
}

/** Who has worked on a shift was away for some hours of it; leave in its place would pay them twice. */
function defaultMode(shift?: LinkedShift): LeaveDurationMode {
  if (!shift?.id) return 'full_day'
  // Only `clock` counts as worked; any other source, or none, links the leave to the whole shift.
  return shift.clock_source === 'clock' ? 'hourly' : 'shift_linked'
}

export function defaultLeaveRequestForm(shift?: LinkedShift, today = new Date()): LeaveRequestForm {
  // An empty day falls back to today as well, so the form starts with both dates filled and equal.
  const day = dayOf(shift) || formatLocalDate(today)
  return {
    leave_type: 'sick',
    leave_subtype: '',
    reason: '',
    duration_mode: defaultMode(shift),
    start_date: day,
    end_date: day,
    requested_hours: null,
    start_time: '',
    end_time: '',
    is_paid_leave: true,
  }
}

const problem = (field: keyof LeaveRequestForm, error: string): Problem => ({ field, error })

function partialDayProblem({ start_date, end_date, start_time, end_time, requested_hours }: LeaveRequestForm) {
  if (end_date !== start_date) return problem('end_date', 'Partial-day leave must be same-day.')
  // Times are compared as text, which holds for padded ones: '13:30' sorts before '14:00' and is
  // refused, as are equal times. With both times given, hours are not required.
  if (start_time && end_time)
    return end_time > start_time ? null : problem('end_time', 'End time must be after start time.')
  // Hours are null or above 0 by now, since `firstProblem` refuses 0 and NaN before it calls this.
  return requested_hours ? null : problem('requested_hours', 'Partial-day leave requires hours or start/end time.')
}

function firstProblem(form: LeaveRequestForm, shift?: LinkedShift): Problem | null {
  const { duration_mode: mode, requested_hours: hours, start_date, end_date } = form
  if (!form.leave_type) return problem('leave_type', 'Leave type is required.')
  // Returns before the date and hour checks, because this mode takes its time from the shift and
  // sends no form dates.
  if (mode === 'shift_linked')
    return shift?.id ? null : problem('duration_mode', 'Select a shift for shift-linked leave.')
  if (!start_date) return problem('start_date', 'Start date is required.')
  if (!end_date) return problem('end_date', 'End date is required.')
  // Compares year-first dates as text, which sorts them by day; both are known to be filled here.
  if (end_date < start_date) return problem('end_date', 'End date must be on or after start date.')
  if (mode === 'hourly' && hours === null) return problem('requested_hours', 'Hourly leave requires requested hours.')
  // Written as a negation to catch NaN, which `hours <= 0` would let through. Null passes, as
  // hours are optional in the other modes.
  if (hours !== null && !(hours > 0)) return problem('requested_hours', 'Requested hours must be greater than 0.')
  return mode === 'partial_day' ? partialDayProblem(form) : null
}

/** The form's first problem, or the path and the body to POST. */
export function buildLeaveRequestSubmission(
  form: LeaveRequestForm,
  shift?: LinkedShift,
): LeaveRequestSubmission | Problem {
  // This local name hides the helper `problem` for the rest of the function.
  const problem = firstProblem(form, shift)
  if (problem) return problem
  const common = {
    leave_type: form.leave_type,
    leave_subtype: form.leave_subtype || null,
    reason: form.reason,
    duration_mode: form.duration_mode,
    requested_hours: form.requested_hours,
    start_time: form.start_time || null,
    end_time: form.end_time || null,
    is_paid_leave: form.is_paid_leave,
  }
  if (form.duration_mode === 'shift_linked') {
    // The shift has an id here, since `firstProblem` refuses this mode without one; its clock
    // times are passed on unchanged.
    const payload = { ...common, shift_id: shift?.id, start: shift?.clock_in, end: shift?.clock_out }
    return { endpoint: '/employee/leave-request', payload }
  }
  return { endpoint: '/leave/request', payload: { ...common, start_date: form.start_date, end_date: form.end_date } }
}
