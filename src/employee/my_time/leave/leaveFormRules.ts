// How the leave form's fields follow each other, and how many hours it asks for.
import { daysBetween } from '@/core/dates/formatDate'
import type { LeaveBalance } from '@/leave/shared/leaveBalances'
import { hoursBetween, positiveNumberOrZero } from '@/leave/shared/leaveNumbers'
import type { LeaveDurationMode } from '@/leave/shared/leaveRequest'
import type { LeaveRequestForm } from '@/leave/shared/leaveRequestForm'
import type { Shift } from '@/scheduling/shared/shift'

export const DEFAULT_WORKDAY_HOURS = 8

export const isSameDayMode = (mode: LeaveDurationMode) => mode === 'partial_day' || mode === 'hourly'

export function withDuration(form: LeaveRequestForm, mode: LeaveDurationMode): LeaveRequestForm {
  const day = form.start_date || form.end_date
  return {
    ...form,
    duration_mode: mode,
    end_date: isSameDayMode(mode) ? day : form.end_date || day,
    ...(mode === 'full_day' && { requested_hours: null }),
    ...(mode !== 'partial_day' && { start_time: '', end_time: '' }),
  }
}

export const withStartDate = (form: LeaveRequestForm, start_date: string): LeaveRequestForm => ({
  ...form,
  start_date,
  end_date: isSameDayMode(form.duration_mode) ? start_date : form.end_date || start_date,
})

const isWeekend = (date: string) => [0, 6].includes(new Date(date).getUTCDay())

/** Which days off count is the company's rule, which only the back end knows. */
export const isUpperEstimate = ({ duration_mode, start_date, end_date }: LeaveRequestForm) =>
  duration_mode === 'full_day' && (start_date < end_date || isWeekend(start_date))

/** The paid length of a shift. */
const shiftLeaveHours = ({ clock_in, clock_out, break_paid, break_minutes }: Shift) =>
  Math.max(0, hoursBetween(clock_in, clock_out) - (break_paid ? 0 : (break_minutes ?? 0) / 60))

/** 0 when the hours cannot be worked out. */
export function estimatedLeaveHours(form: LeaveRequestForm, shift?: Shift, balance?: LeaveBalance): number {
  const { duration_mode: mode, start_date, end_date, start_time, end_time } = form
  const typed = positiveNumberOrZero(form.requested_hours)
  if (typed) return typed
  if (mode === 'shift_linked') return shift ? shiftLeaveHours(shift) : 0
  if (mode === 'partial_day') return hoursBetween(`${start_date}T${start_time}`, `${start_date}T${end_time}`)
  if (mode !== 'full_day') return 0
  const days = Math.max(1, daysBetween(start_date, end_date) + 1)
  const workday = positiveNumberOrZero(balance?.policy_summary?.workday_hours) || DEFAULT_WORKDAY_HOURS
  return Math.round(days * workday * 100) / 100 || 0
}
