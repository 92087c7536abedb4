// Every weekday in these records counts from 0 = Monday.

export interface AvailabilityRule {
  id: number
  /**
   * Optional here but required in a suggestion, so code that matches the two by employee has to
   * allow for its absence.
   */
  recruiter_id?: number
  day_of_week: number
  start_time: string
  end_time: string
  timezone?: string
  /** A department. */
  location_id: number | null
  /** Active without it. */
  status?: string
}

/**
 * Concerns a single `date`, where a rule recurs weekly. It can take away the whole day or a window
 * of it, or offer a window.
 */
export interface AvailabilityException {
  id: number
  recruiter_id?: number
  date: string
  /** Null for a whole day. */
  start_time: string | null
  /**
   * The type does not tie null times to `exception_type`, so check both before calculating with
   * them.
   */
  end_time: string | null
  exception_type: 'unavailable_all_day' | 'unavailable_window' | 'available_window'
  timezone?: string
  note?: string
}

/**
 * Each limit may be null on its own, but the flag and the two lists are required: no preferred
 * days is an empty list, not null.
 */
export interface SchedulingPreference {
  max_hours_per_week: number | null
  earliest_start: string | null
  latest_end: string | null
  min_hours_between_shifts: number | null
  allow_split_shifts: boolean
  preferred_days: number[]
  preferred_locations: number[]
}

/**
 * Each part may be absent and the preference may also be null, so a reader needs a fallback for
 * each. The report's items extend this shape.
 */
export interface SmartAvailability {
  rules?: AvailabilityRule[]
  exceptions?: AvailabilityException[]
  preference?: SchedulingPreference | null
}

export interface SmartShiftPolicy {
  hide_employee_availability_tab?: boolean
  /** Only in the employee's own answer. */
  employee_availability_allowed?: boolean
}

export interface PlanningRange {
  start_date: string
  end_date: string
  timezone: string
}

export type BreakStrategy = 'fixed_time' | 'window' | 'manual' | 'auto_stagger'

/**
 * The days are listed once for all of `shifts`, so hours that differ between weekdays need
 * separate rows.
 */
export interface CoverageRow {
  coverage_id: string
  location_id: number | null
  role_key: string | null
  days_of_week: number[]
  timezone: string
  shifts: {
    start_time: string
    end_time: string
    headcount: number
    break_policy: { strategy: BreakStrategy; minutes: number; paid: boolean }
  }[]
}

/**
 * The `suggest` call accepts any object as its body, so this type checks a request only where the
 * caller names it.
 */
export interface SmartShiftSuggestRequest {
  range: PlanningRange
  coverage: CoverageRow[]
  filters: {
    include_recruiter_ids: number[]
    respect_leaves: boolean
    respect_existing_shifts: boolean
    respect_break_policy: boolean
    allow_overtime: boolean
    max_weekly_hours_default: number
    min_rest_hours_default: number
  }
  /**
   * `preview` is the one mode that the type allows; applying is a separate call.
   */
  options: { mode: 'preview'; max_suggestions: number }
}

/**
 * A missing count is not the same as zero.
 */
export interface SmartShiftRun {
  run_id: string
  status: 'preview' | 'applied' | 'failed'
  range_start_date: string
  range_end_date: string
  timezone?: string
  suggested_count?: number
  applied_count?: number
  failed_count?: number
}

export interface LeaveConflict {
  leave_type?: string
  leave_status?: string
  overlap_minutes?: number
  /** Without it the leave only warns. */
  blocking?: boolean
  message?: string
  reason?: string
  /** The leave has no times, so its whole day counts. */
  time_unspecified?: boolean
}

/**
 * The employee, date and times are required here, while a warning may lack any of them.
 */
export interface ShiftSuggestion {
  suggestion_id: string
  recruiter_id: number
  date: string
  start_time: string
  end_time: string
  timezone?: string
  location_id?: number | null
  coverage_id?: string
  score?: number
  reasons?: string[]
  conflicts?: LeaveConflict[]
  status?: string
}

export interface SuggestionWarning
  extends Partial<Pick<ShiftSuggestion, 'recruiter_id' | 'date' | 'start_time' | 'end_time'>> {
  message?: string
  reason?: string
  leave_conflicts?: LeaveConflict[]
}

/**
 * Answers both `suggest` and `getRun`; the latter may also give null.
 */
export interface SmartShiftRunDetails {
  run?: SmartShiftRun
  suggestions?: ShiftSuggestion[]
  /** Only in the answer that made the run. */
  warnings?: SuggestionWarning[]
}

/**
 * Successes and failures are separate lists, so one answer can hold both, and entries in `applied`
 * do not mean that `failed` is empty.
 */
export interface SmartShiftApplyResult {
  run?: SmartShiftRun
  applied?: { leave_warnings?: LeaveConflict[] }[]
  failed?: (SuggestionWarning & { error_code?: string })[]
}

export interface AvailabilityOverride {
  recruiter_id: number
  availability_override: boolean
}

export interface AvailabilityReportItem extends SmartAvailability {
  recruiter_id: number
  name?: string
  email?: string
  availability_override?: boolean
  /**
   * The summary or any one count may be missing; adding an undefined count would give NaN.
   */
  summary?: Partial<
    Record<'rules_count' | 'exceptions_count' | 'leave_count' | 'schedulable_days' | 'blocked_days', number>
  >
  missing_by_date?: { date: string; code: string; message: string }[]
}

export interface AvailabilityReport {
  summary?: {
    employees?: number
    with_availability?: number
    without_availability?: number
    availability_override_enabled?: number
    blocked_days_total?: number
    date_span_days?: number
    range_start?: string
    range_end?: string
    timezone?: string
  }
  items?: AvailabilityReportItem[]
}
