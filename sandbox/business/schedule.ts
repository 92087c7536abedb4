import { daysBetween } from '@/core/dates/formatDate'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import type { Backend } from '../core/backend'
import { round, sum, within } from '../core/lists'
import type { OfTenant } from '../core/store'
import { daysLater, isWeekday } from '../core/zoneDay'

/** A time in which somebody can be booked, on the wall clock of the tenant's zone. Slots that touch count as one. */
export interface AvailabilitySlot extends OfTenant {
  recruiter_id: number
  date: string
  start_time: string
  end_time: string
  /** For this service alone; for any of the employee's without it. */
  service_id?: number | null
  /** A class starts with its slot. */
  mode?: 'one_to_one' | 'group'
  /** Taken by something that is no client's booking: a meeting, an interview. Bookings stand in their own table. */
  booked?: boolean
  created_by_manager?: boolean
  meeting_title?: string
  meeting_link?: string
}

export interface PunchPlace {
  latitude: number
  longitude: number
  accuracy_m: number
}

export interface Punch {
  /** An ISO instant, as are all times of a shift. */
  at: string
  ip: string
  device: string
  place: PunchPlace | null
}

type ApprovalTerms = Pick<TimeTrackingPolicy, 'rounding_minutes' | 'unpaid_break_minutes_over_6h'>

/** A shift and, once it is worked, its time entry: the two share their id. */
export interface StoredShift extends OfTenant {
  /** Null while nobody is assigned. */
  recruiter_id: number | null
  /** The day of its start in its zone. */
  date: string
  timezone: string
  /** As planned. */
  start: string
  end: string
  status:
    | 'assigned'
    | 'accepted'
    | 'pending'
    | 'open'
    | 'in_progress'
    | 'completed'
    | 'approved'
    | 'rejected'
    | 'cancelled'
  location: string
  note: string
  /** The planned break. */
  break_minutes: number
  break_paid: boolean
  break_start: string | null
  break_end: string | null
  break_policy: Record<string, unknown> | null
  punch_in: Punch | null
  punch_out: Punch | null
  /** The breaks taken; the last has no end while it runs. */
  breaks: { start: string; end: string | null }[]
  approved_by: string | null
  /** The policy as it stood at the approval, so that a later change of it leaves approved and paid hours alone. */
  approval_terms?: ApprovalTerms
  /** The approved leave that takes its place. */
  leave_id: number | null
  /** Inside a finalized payroll. */
  is_locked: boolean
}

export interface StoredLeave extends OfTenant {
  recruiter_id: number
  leave_type: string
  leave_subtype: string
  reason: string
  status: 'pending' | 'approved' | 'rejected' | 'cancelled' | 'withdrawn'
  duration_mode: 'full_day' | 'partial_day' | 'hourly' | 'shift_linked'
  start_date: string
  end_date: string
  start_time: string | null
  end_time: string | null
  requested_hours: number
  approved_hours: number | null
  is_paid_leave: boolean
  /** A manager has confirmed its hours for payroll. */
  payroll_ready: boolean
  shift_id: number | null
  /** Its supporting document, among the stored files. */
  file_id: number | null
  review_comment: string
  reviewer_name: string
  reviewed_at: string | null
  created_at: string
}

declare module '../core/store' {
  interface Tables {
    availability_slots: AvailabilitySlot
    shifts: StoredShift
    leave_requests: StoredLeave
  }
}

type Given<T, Key extends keyof T> = Pick<T, Key> & Partial<T>

export const addShift = (
  { store }: Backend,
  fields: Given<StoredShift, 'company_id' | 'recruiter_id' | 'date' | 'timezone' | 'start' | 'end'>,
) =>
  store.table('shifts').insert({
    status: fields.recruiter_id ? 'assigned' : 'open',
    location: '',
    note: '',
    break_minutes: 0,
    break_paid: false,
    break_start: null,
    break_end: null,
    break_policy: null,
    punch_in: null,
    punch_out: null,
    breaks: [],
    approved_by: null,
    leave_id: null,
    is_locked: false,
    ...fields,
  })

export const addLeave = (
  { store, now }: Backend,
  fields: Given<StoredLeave, 'company_id' | 'recruiter_id' | 'leave_type' | 'start_date' | 'requested_hours'>,
) =>
  store.table('leave_requests').insert({
    leave_subtype: '',
    reason: '',
    status: 'pending',
    duration_mode: 'full_day',
    end_date: fields.start_date,
    start_time: null,
    end_time: null,
    approved_hours: null,
    is_paid_leave: true,
    payroll_ready: false,
    shift_id: null,
    file_id: null,
    review_comment: '',
    reviewer_name: '',
    reviewed_at: null,
    created_at: now().toISO() ?? '',
    ...fields,
  })

const minutesBetween = (from: string, until: string) => (Date.parse(until) - Date.parse(from)) / 60_000

export const breakMinutesTaken = ({ breaks }: StoredShift) =>
  Math.round(sum(breaks, ({ start, end }) => (end ? minutesBetween(start, end) : 0)))

/** The paid hours that were planned. */
export const scheduledHours = (shift: StoredShift) =>
  round(Math.max(0, minutesBetween(shift.start, shift.end) - (shift.break_paid ? 0 : shift.break_minutes)) / 60)

export const LONG_SHIFT_MINUTES = 360

/** The paid minutes between the punches; 0 until the shift is clocked out. */
function clockedMinutes(shift: StoredShift): number {
  if (!shift.punch_in || !shift.punch_out) return 0
  const unpaid = shift.break_paid ? 0 : breakMinutesTaken(shift)
  return Math.max(0, minutesBetween(shift.punch_in.at, shift.punch_out.at) - unpaid)
}

export const clockedHours = (shift: StoredShift) => round(clockedMinutes(shift) / 60)

/** What an approval changes on a shift. */
export const approvalUnder = (
  { rounding_minutes, unpaid_break_minutes_over_6h }: ApprovalTerms,
  approved_by: string | null,
): Partial<StoredShift> => ({
  status: 'approved',
  approved_by,
  approval_terms: { rounding_minutes, unpaid_break_minutes_over_6h },
})

/** The clocked time, less what a long shift lacks of its unpaid break, rounded; null until the shift is approved. */
export function approvedHours(shift: StoredShift): number | null {
  if (shift.status !== 'approved' || !shift.approval_terms) return null
  const { rounding_minutes: step, unpaid_break_minutes_over_6h: required } = shift.approval_terms
  const clocked = clockedMinutes(shift)
  const owesBreak = clocked > LONG_SHIFT_MINUTES && !shift.break_paid
  const paid = clocked - (owesBreak ? Math.max(0, required - breakMinutesTaken(shift)) : 0)
  return round(Math.max(0, step > 0 ? Math.round(paid / step) * step : paid) / 60)
}

/** The one figure of a shift that histories, totals, labor cost and payroll tell. */
export const workedHours = (shift: StoredShift) => approvedHours(shift) ?? clockedHours(shift)

export const coversDate = ({ start_date, end_date }: StoredLeave, date: string) =>
  start_date <= date && date <= end_date

/** The days that bear a leave's hours: its weekdays, or all of its days where it has none. */
export function countedDays({ start_date, end_date }: StoredLeave) {
  const length = daysBetween(start_date, end_date) + 1
  const days = Array.from({ length }, (_, offset) => daysLater(start_date, offset))
  return days.some(isWeekday) ? days.filter(isWeekday) : days
}

/** What of a leave's hours falls into a period, as in a payroll that cuts through it. */
export function leaveHoursIn(leave: StoredLeave, from?: string, to?: string) {
  const days = countedDays(leave)
  const share = days.filter((date) => within(date, from, to)).length / days.length
  return round((leave.approved_hours ?? leave.requested_hours) * share)
}
