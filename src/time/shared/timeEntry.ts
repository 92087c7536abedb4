// The time entry (the clock record of one shift, or a leave row) and the roster row of who is clocked in now.
import type { LeaveReadinessRow } from '@/leave/shared/leaveReadiness'

export type TimeEntryStatus = 'assigned' | 'in_progress' | 'completed' | 'approved' | 'rejected'

export interface TimeEntryEmployee {
  id?: number
  name?: string | null
  full_name?: string | null
  first_name?: string | null
  last_name?: string | null
  email?: string | null
  profile_image_url?: string | null
  avatar?: string | null
}

/** Timestamps without an offset are UTC; they are shown and edited in `timezone`. */
export interface TimeEntry extends LeaveReadinessRow {
  /** The id of the shift that the entry records. */
  id: number | string
  recruiter_id?: number
  recruiter?: TimeEntryEmployee | null
  /** Flat copies, read only where `recruiter` lacks them. */
  first_name?: string | null
  last_name?: string | null
  email?: string | null
  date?: string
  /** Shown in place of `date`. */
  date_label?: string | null
  period_label?: string | null
  timezone?: string | null
  /** "leave" marks a leave row. */
  entry_type?: string | null
  /** A `TimeEntryStatus`; a leave row carries its request's status. */
  status?: string | null
  /** No clock-in is recorded. */
  is_scheduled_only?: boolean
  missing_punch?: boolean
  missing_clock_in?: boolean
  is_locked?: boolean
  deleted?: boolean
  deleted_at?: string | null

  clock_in?: string | null
  clock_out?: string | null
  scheduled_start?: string | null
  scheduled_end?: string | null
  scheduled_hours?: number | null
  hours_worked?: number | null
  hours_worked_rounded?: number | null
  shift_deviation_minutes?: number | null

  clock_in_ip?: string | null
  clock_out_ip?: string | null
  clock_in_device_hint?: string | null
  clock_out_device_hint?: string | null
  clock_in_unusual?: boolean
  clock_out_unusual?: boolean
  device_new?: boolean
  location_new?: boolean
  multi_ip_same_day?: boolean
  outside_trusted?: boolean
  location_missing?: boolean
  missing_location_evidence?: boolean
  clock_in_location_missing?: boolean
  clock_out_location_missing?: boolean

  break_minutes?: number | null
  break_required_minutes?: number | null
  break_missing_minutes?: number | null
  break_taken_minutes?: number | null
  break_non_compliant?: boolean
  break_schedule_label?: string | null
  break_plan_max_simultaneous?: number | null
  break_auto_enforced?: boolean
  break_auto_reason?: string | null

  is_corrected?: boolean
  punch_correction?: { reason?: string | null } | null
  approved_by_name?: string | null
  attestation_summary?: { badge_status?: string | null; badge_label?: string | null } | null

  leave_label?: string | null
  /** Of a leave row, or why hours were rejected. */
  reason?: string | null
  /** Of a leave row that takes several days, or a part of one; it begins on its `date`. */
  end_date?: string | null
  start_time?: string | null
  end_time?: string | null
}

export interface RosterEntry {
  /** The id of the shift and of its time entry. */
  id: number
  recruiter_id?: number
  employee_name?: string
  profile_image_url?: string | null
  avatar?: string | null
  clock_in?: string | null
  timezone?: string | null
  status?: string | null
  break_in_progress?: boolean
  break_elapsed_minutes?: number | null
  break_required_minutes?: number | null
  break_slot?: { start?: string; end?: string } | null
}

export interface TimeHistorySummary {
  hours_worked?: number
  overtime_hours?: number
  break_minutes?: number
  missed_breaks?: number
}

export interface TimeHistory {
  entries: TimeEntry[]
  summary: TimeHistorySummary | null
}

/** Entries or roster rows by the text of their shift's id; rows without one are left out. */
export const rowsByShiftId = <Row extends TimeEntry | RosterEntry>(rows: readonly Row[]) =>
  new Map(rows.filter(({ id }) => id).map((row) => [String(row.id), row]))
