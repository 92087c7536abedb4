/*
 * Holds the choices for the company leave settings as plain data: how leave days are counted, how
 * Smart Shift treats leave, and which kinds of request are allowed. A small lookup turns a
 * day-count value into its help text, so wording stays in the same list as the value it explains.
 */
import type { LeaveDayCountStrategy, SmartShiftLeaveMode } from '../leaveSettingsApi'

/**
 * The type rejects a value the API does not know, but not a gap: a strategy added to the union and
 * left out here still compiles and cannot be found by dayCountHelper.
 */
export const DAY_COUNT_STRATEGIES: readonly { value: LeaveDayCountStrategy; label: string; helper: string }[] = [
  {
    value: 'business_days_only',
    label: 'Business days only',
    helper: 'Default: weekends are not counted unless explicitly configured.',
  },
  {
    value: 'shift_days_only',
    label: 'Scheduled shift days',
    helper: 'Best when leave should follow existing scheduled shifts.',
  },
  {
    value: 'calendar_days',
    label: 'Calendar days',
    helper: 'Includes every day in the selected range when broader logic consumes it.',
  },
  {
    value: 'explicit_hours_only',
    label: 'Explicit hours only',
    helper: 'Use only manager/employee-provided hours.',
  },
]

/**
 * Null or an unlisted strategy finds no entry and gets the general sentence; 'explicit_hours_only'
 * gets its own helper.
 */
export const dayCountHelper = (strategy: string | null) =>
  DAY_COUNT_STRATEGIES.find(({ value }) => value === strategy)?.helper ??
  'Used as the default for future leave calculations.'

export const SMART_SHIFT_LEAVE_MODES: readonly { value: SmartShiftLeaveMode; label: string }[] = [
  { value: 'warn', label: 'Warn only' },
  { value: 'block', label: 'Block' },
  { value: 'ignore', label: 'Ignore' },
]

/**
 * The const assertion keeps each name a literal type instead of string, so code that loops over
 * the list can use it as a typed settings key.
 */
export const REQUEST_OPTIONS = [
  {
    name: 'allow_hourly_leave',
    label: 'Hourly leave requests',
    helperText: 'Allows employees to request a specific number of hours.',
  },
  {
    name: 'allow_partial_day_leave',
    label: 'Partial-day leave requests',
    helperText: 'Allows same-day time-off requests using hours or start/end time.',
  },
  {
    name: 'allow_multi_day_leave',
    label: 'Multi-day leave requests',
    helperText: 'Allows date ranges longer than one day.',
  },
  {
    name: 'allow_shift_linked_leave',
    label: 'Shift-linked leave',
    helperText: 'Keeps the existing request-from-shift workflow available.',
  },
  {
    name: 'allow_employee_paid_unpaid_selection',
    label: 'Employee paid/unpaid selection',
    helperText: 'Controls whether employee-facing forms may expose paid/unpaid choice in future UI.',
  },
] as const
