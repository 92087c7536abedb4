// The company's leave settings: their defaults, reading an answer, and what a save sends.
import { toList } from '@/core/toList'
import { changedFields } from '@/core/ui/form/changedFields'
import { readLeaveTypeCode } from '../../shared/leaveTypes'
import type {
  EditableLeaveSettings,
  LeaveSettings,
  LeaveSettingsAnswer,
  StoredLeaveSettings,
} from '../leaveSettingsApi'

/**
 * The keys count as much as the values: the list of editable settings, the switches and the saved
 * patch are all derived from them, so a setting left out here would not be sent on a save.
 */
export const EDITABLE_DEFAULTS: EditableLeaveSettings = {
  allow_hourly_leave: true,
  allow_partial_day_leave: true,
  allow_multi_day_leave: true,
  allow_shift_linked_leave: true,
  allow_employee_paid_unpaid_selection: true,
  default_day_count_strategy: 'business_days_only',
  count_weekends: false,
  count_non_working_days: false,
  pending_leave_smart_shift_mode: 'warn',
  approved_leave_smart_shift_mode: 'block',
  attachment_required_leave_types_json: [],
  require_manager_confirmed_hours_for_payroll_ready: false,
  automatic_accruals_enabled: false,
  automatic_accrual_frequency: 'monthly',
}

/**
 * The added fields are for display. Being outside EDITABLE_DEFAULTS, they stay out of the patch.
 */
const DEFAULTS: LeaveSettings = {
  ...EDITABLE_DEFAULTS,
  automatic_accrual_last_run_at: null,
  automatic_accrual_next_run_at: null,
  updated_by: null,
  updated_by_name: '',
  updated_at: null,
}

export const EDITABLE_SETTINGS = Object.keys(EDITABLE_DEFAULTS) as (keyof EditableLeaveSettings)[]

/**
 * Chosen by the type of the default, so a new setting with a boolean default is covered without
 * another list.
 */
const SWITCHES = EDITABLE_SETTINGS.filter((key) => typeof DEFAULTS[key] === 'boolean')

/**
 * Later spreads win. The answer's nulls overwrite the defaults, and the lines after it repair the
 * switches and the frequency: a null allow_hourly_leave becomes true again, while a stored false
 * stays, because ?? replaces only null and undefined.
 */
export function normalizeLeaveSettings(answer?: LeaveSettingsAnswer): LeaveSettings {
  // The settings may be wrapped in a settings property or be the answer itself. With no answer the
  // result is the plain defaults.
  const source = answer?.settings || answer || {}
  // Codes that read as empty are dropped here, and the Set below removes repeats, so sick listed
  // twice is kept once.
  const documented = toList(source.attachment_required_leave_types_json).map(readLeaveTypeCode).filter(Boolean)
  return {
    ...DEFAULTS,
    ...source,
    ...Object.fromEntries(SWITCHES.map((key) => [key, source[key] ?? DEFAULTS[key]])),
    automatic_accrual_frequency: source.automatic_accrual_frequency || DEFAULTS.automatic_accrual_frequency,
    attachment_required_leave_types_json: [...new Set(documented)],
  }
}

/**
 * Gives both sides of the comparison the same keys, with undefined for a setting that is absent.
 */
const editablePart = (settings: StoredLeaveSettings): Partial<EditableLeaveSettings> =>
  Object.fromEntries(EDITABLE_SETTINGS.map((key) => [key, settings[key]]))

/**
 * Takes the edited settings first, but changedFields gets the saved ones first.
 */
export const leaveSettingsPatch = (edited: StoredLeaveSettings = {}, saved: StoredLeaveSettings = {}) =>
  changedFields(editablePart(saved), editablePart(edited))
