// How the leave form's fields follow each other, and how many hours it asks for.
import { daysBetween } from '@/core/dates/formatDate'
import { lastDayAlong } from '@/core/dates/movedAlong'
import { type LeaveBalance, workdayHours } from '@/leave/shared/leaveBalances'
import { hoursBetween, positiveNumberOrZero } from '@/leave/shared/leaveNumbers'
import type { LeaveDurationMode } from '@/leave/shared/leaveRequest'
import type { LeaveRequestForm } from '@/leave/shared/leaveRequestForm'
import type { Shift } from '@/scheduling/shared/shift'
import { defaultTimeOffHours } from '@/scheduling/shared/shiftTimes'

/**
 * In these modes the end date is tied to the start date.
 */
export const isSameDayMode = (mode: LeaveDurationMode) => mode === 'partial_day' || mode === 'hourly'

/**
 * Clears what the new mode has no use for: 2 typed hours go on a change to full day, and times go
 * in every mode but partial day.
 */
export function withDuration(form: LeaveRequestForm, mode: LeaveDurationMode): LeaveRequestForm {
  // Either date can stand for the day, the start first.
  const day = form.start_date || form.end_date
  return {
    ...form,
    duration_mode: mode,
    end_date: isSameDayMode(mode) ? day : form.end_date || day,
    ...(mode === 'full_day' && { requested_hours: null }),
    ...(mode !== 'partial_day' && { start_time: '', end_time: '' }),
  }
}

export const withLeaveType = (form: LeaveRequestForm, leave_type: string): LeaveRequestForm => ({
  ...form,
  leave_type,
  leave_subtype: '',
  // Months of it are seldom paid by the company.
  is_paid_leave: leave_type !== 'family',
})

/**
 * The form must still hold the former start date, because lastDayAlong is given both the old and
 * the new one.
 */
export const withStartDate = (form: LeaveRequestForm, start_date: string): LeaveRequestForm => ({
  ...form,
  start_date,
  end_date: isSameDayMode(form.duration_mode) ? start_date : lastDayAlong(form.end_date, form.start_date, start_date),
})

/**
 * A plain date is read as midnight UTC, so the UTC weekday is right in every time zone. An empty
 * date gives NaN and thus false.
 */
export const isWeekend = (date: string) => [0, 6].includes(new Date(date).getUTCDay())

/** Which days off count is the company's rule, which only the back end knows. */
export const isUpperEstimate = ({ duration_mode, start_date, end_date }: LeaveRequestForm) =>
  duration_mode === 'full_day' && (start_date < end_date || isWeekend(start_date))

/** 0 when the hours cannot be worked out. */
export function estimatedLeaveHours(form: LeaveRequestForm, shift?: Shift, balance?: LeaveBalance): number {
  const { duration_mode: mode, start_date, end_date, start_time, end_time } = form
  const typed = positiveNumberOrZero(form.requested_hours)
  // Typed hours win in every mode, even over times that would give another number.
  if (typed) return typed
  if (mode === 'shift_linked') return shift ? defaultTimeOffHours(shift) : 0
  if (mode === 'partial_day') return hoursBetween(`${start_date}T${start_time}`, `${start_date}T${end_time}`)
  if (mode !== 'full_day') return 0
  // Both ends count: March 2 to 4 is 3 days. A reversed range counts as 1, while an empty end date
  // gives NaN, which the last line turns into 0.
  const days = Math.max(1, daysBetween(start_date, end_date) + 1)
  // Rounds to two decimals: 3 days of 7.5 hours are 22.5.
  return Math.round(days * workdayHours(balance) * 100) / 100 || 0
}
