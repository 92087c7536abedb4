// The shift record: one employee's scheduled work on one day, with its break rule and its link to time off.
import type { BreakPolicy } from './breakPolicy'

export type ShiftStatus =
  | 'assigned'
  | 'accepted'
  | 'pending'
  | 'rejected'
  | 'in_progress'
  | 'completed'
  | 'approved'
  | 'cancelled'
  | 'open'
  | 'unassigned'
  | 'deleted'

/** Timestamps without an offset are UTC. */
export interface Shift {
  /** Also the id of the shift's time entry and of its roster row. */
  id: number
  /** None for an unassigned shift. */
  recruiter_id?: number | null
  recruiter?: { name?: string } | null
  recruiter_name?: string | null
  profile_image_url?: string | null
  avatar?: string | null
  department_id?: number | null
  department_name?: string | null
  date?: string
  clock_in?: string | null
  clock_out?: string | null
  /** Where present, lateness is judged against these. */
  scheduled_clock_in?: string | null
  scheduled_clock_out?: string | null
  timezone?: string | null
  location?: string | null
  note?: string | null
  role?: string | null
  /** Empty means `assigned`. */
  status?: ShiftStatus | '' | null
  availability_id?: number | null

  break_start?: string | null
  break_end?: string | null
  break_minutes?: number | null
  break_paid?: boolean | null
  /** None for a manual break. */
  break_policy?: BreakPolicy | null
  break_missing_minutes?: number | null
  overtime_risk?: boolean
  overtime?: boolean

  on_leave?: boolean
  leave_id?: number | null
  leave_type?: string | null
  leave_subtype?: string | null
  /** Only false means unpaid. */
  leave_paid?: boolean | null
  leave_approved_hours?: number | null
  leave_source?: string | null
  leave_display_label?: string | null
  leave_reason?: string | null
  shift_restoration?: { restorable?: boolean } | null
  restored_from_leave?: boolean

  template_name?: string | null
  shift_template_name?: string | null
  template_label?: string | null
  selectedTemplate?: string | null

  // Sent to the employee workspace only.
  clock_source?: 'schedule' | 'clock'
  is_locked?: boolean
  swap_status?: string | null
  leave_status?: string | null
  override_hours?: number | null
}

export const shiftStatus = (shift: Pick<Shift, 'status'>): ShiftStatus => shift.status || 'assigned'

/** From the first punch on it belongs to its time entry, which neither an edit nor a deletion may undo. */
const WORKED: readonly ShiftStatus[] = ['in_progress', 'completed', 'approved']

export const isWorkedShift = (shift: Pick<Shift, 'status'>) => WORKED.includes(shiftStatus(shift))

export const isTimeOffShift = (shift: Pick<Shift, 'on_leave' | 'leave_id'>) => Boolean(shift.on_leave || shift.leave_id)

export const isOvertimeRisk = (shift: Shift) => Boolean(shift.overtime_risk || shift.overtime)

/** The name of the template that the shift came from; empty for none. */
export const shiftTemplateName = (shift: Shift): string =>
  shift.template_name || shift.shift_template_name || shift.template_label || shift.selectedTemplate || ''
