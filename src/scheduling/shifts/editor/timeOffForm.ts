import { UserError } from '@/core/http/errorMessage'
import type { ShiftTimes } from '../../fields/ShiftTimeFields'
import { defaultTimeOffHours } from '../../shared/shiftTimes'
import type { TimeOffRequest } from '../../shared/timeOffApi'

export const attendanceModeLabels = {
  scheduled: 'Scheduled work',
  time_off: 'Mark as time off',
  delete: 'Delete shift only',
}

export type AttendanceHandlingMode = keyof typeof attendanceModeLabels

export const managerTimeOffLeaveTypes = {
  sick: 'Sick',
  vacation: 'Vacation',
  personal: 'Personal',
  emergency: 'Emergency',
  family: 'Family / Parental',
  compassionate: 'Compassionate',
  unpaid_day_off: 'Unpaid day off',
  other: 'Other / Manager note',
}

export interface TimeOffForm {
  leaveType: keyof typeof managerTimeOffLeaveTypes
  isPaidLeave: boolean
  /** Null means the shift's length. */
  approvedHours: number | null
  note: string
}

const lengthOf = ({ date, startTime, endTime }: ShiftTimes) => Number(defaultTimeOffHours(date, startTime, endTime))

export const newTimeOffForm = (times: ShiftTimes): TimeOffForm => ({
  leaveType: 'sick',
  isPaidLeave: true,
  approvedHours: lengthOf(times) || null,
  note: '',
})

export const isAlwaysUnpaid = (leaveType: TimeOffForm['leaveType']) => leaveType === 'unpaid_day_off'

export function buildTimeOffRequest(form: TimeOffForm, times: ShiftTimes): TimeOffRequest {
  const approved_hours = form.approvedHours ?? lengthOf(times)
  if (!(approved_hours >= 0)) throw new UserError('Enter the approved hours as a number, 0 or more.')
  return {
    leave_type: form.leaveType,
    is_paid_leave: form.isPaidLeave && !isAlwaysUnpaid(form.leaveType),
    approved_hours,
    note: form.note,
  }
}
