/*
 * Holds the choices and the form for turning a shift into time off, and builds the request from
 * them. The approved hours start from the shift's default and fall back to it again when the form
 * holds null.
 */
import { UserError } from '@/core/http/errorMessage'
import { leaveTypeOptions } from '@/leave/shared/leaveTypeOptions'
import type { Shift } from '../../shared/shift'
import { defaultTimeOffHours } from '../../shared/shiftTimes'
import type { TimeOffRequest } from '../../shared/timeOffApi'

export const attendanceModeLabels = {
  scheduled: 'Scheduled work',
  time_off: 'Mark as time off',
  delete: 'Delete shift only',
}

export type AttendanceHandlingMode = keyof typeof attendanceModeLabels

export const managerTimeOffLeaveTypes = [
  ...leaveTypeOptions,
  { value: 'unpaid_day_off', label: 'Unpaid day off' },
  { value: 'other', label: 'Other / Manager note' },
] as const

export interface TimeOffForm {
  leaveType: (typeof managerTimeOffLeaveTypes)[number]['value']
  isPaidLeave: boolean
  /** Null means the hours that the shift pays. */
  approvedHours: number | null
  note: string
}

/**
 * A default of 0 becomes null here, which buildTimeOffRequest resolves to the shift's default
 * again.
 */
export const newTimeOffForm = (shift: Shift): TimeOffForm => ({
  leaveType: 'sick',
  isPaidLeave: true,
  approvedHours: defaultTimeOffHours(shift) || null,
  note: '',
})

export const isAlwaysUnpaid = (leaveType: TimeOffForm['leaveType']) => leaveType === 'unpaid_day_off'

export function buildTimeOffRequest(form: TimeOffForm, shift: Shift): TimeOffRequest {
  // Only null takes the default: an entered 0 stays 0.
  const approved_hours = form.approvedHours ?? defaultTimeOffHours(shift)
  // Negated rather than `< 0`, so that NaN is refused as well.
  if (!(approved_hours >= 0)) throw new UserError('Enter the approved hours as a number, 0 or more.')
  return {
    leave_type: form.leaveType,
    is_paid_leave: form.isPaidLeave && !isAlwaysUnpaid(form.leaveType),
    approved_hours,
    note: form.note,
  }
}
