// The company's leave settings and its two sets of per-type policies, as they are stored and patched.
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { LeaveType } from '../shared/leaveTypes'
import type { AccrualFrequency, BalancePolicyField, LeaveBalancePolicy } from './policies/balancePolicy'
import type { EntitlementPolicyField, LeaveEntitlementPolicy } from './policies/entitlementPolicy'

export type LeaveDayCountStrategy = 'business_days_only' | 'shift_days_only' | 'calendar_days' | 'explicit_hours_only'
export type SmartShiftLeaveMode = 'warn' | 'block' | 'ignore'

/**
 * These are the keys that an update may carry. A field moved in here from the wider record below
 * becomes one that putLeaveSettings accepts.
 */
export interface EditableLeaveSettings {
  allow_hourly_leave: boolean
  allow_partial_day_leave: boolean
  allow_multi_day_leave: boolean
  allow_shift_linked_leave: boolean
  allow_employee_paid_unpaid_selection: boolean
  default_day_count_strategy: LeaveDayCountStrategy
  count_weekends: boolean
  count_non_working_days: boolean
  pending_leave_smart_shift_mode: SmartShiftLeaveMode
  approved_leave_smart_shift_mode: SmartShiftLeaveMode
  /**
   * Stored lists can be untidy. The rules test shows ' Sick' and 'sick' becoming a single entry,
   * with blanks and null dropped.
   */
  attachment_required_leave_types_json: LeaveType[]
  require_manager_confirmed_hours_for_payroll_ready: boolean
  automatic_accruals_enabled: boolean
  automatic_accrual_frequency: AccrualFrequency
}

/**
 * Adds the run times and the record of the last update, which are read but are not part of an
 * update.
 */
export interface LeaveSettings extends EditableLeaveSettings {
  automatic_accrual_last_run_at: string | null
  automatic_accrual_next_run_at: string | null
  updated_by: number | null
  updated_by_name: string
  updated_at: string | null
}

/** An answer may lack any key. */
export type StoredLeaveSettings = Partial<LeaveSettings>

/**
 * The settings may lie at the top level or under a settings key, and the answer itself may be
 * null, so a reader has to allow for all three.
 */
export type LeaveSettingsAnswer = (StoredLeaveSettings & { settings?: StoredLeaveSettings | null }) | null

const SETTINGS = '/manager/leave-settings'

/**
 * Returns the answer as it came, possibly incomplete; normalizeLeaveSettings fills the gaps.
 */
export const getLeaveSettings = () => bodyOf(apiClient.get<LeaveSettingsAnswer>(SETTINGS))

/** Takes the changed keys and answers with the whole record. */
export const putLeaveSettings = (changes: Partial<EditableLeaveSettings>) =>
  bodyOf(apiClient.put<LeaveSettingsAnswer>(SETTINGS, changes))

/** A stored policy may lack any field, or hold null for it. */
type Stored<Policy> = { [Field in keyof Policy]?: Policy[Field] | null }

/**
 * Both the list and the fields in it may be missing, so it has to be completed before it is used
 * as a set of policies.
 */
export interface StoredBalancePolicies {
  policies?: Stored<LeaveBalancePolicy>[]
}

export interface StoredEntitlementPolicies {
  policies?: Stored<LeaveEntitlementPolicy>[]
}

/** For each changed leave type, its changed fields. */
export interface PoliciesPatch<Field extends string> {
  /**
   * The leave type says which policy a change belongs to. Field names are checked but values are
   * not, as they are typed unknown. Lowering only a vacation cap to zero sends leave_type
   * 'vacation' with carryover_limit_hours 0; without changes the patch is an empty object.
   */
  policies?: ({ leave_type: LeaveType } & Partial<Record<Field, unknown>>)[]
}

const BALANCE_POLICIES = '/manager/leave-balance-policies'
const ENTITLEMENT_POLICIES = '/manager/leave-entitlement-policies'

export const getLeaveBalancePolicies = () => bodyOf(apiClient.get<StoredBalancePolicies>(BALANCE_POLICIES))

/**
 * Takes only the differences, yet the answer has the same loose shape as the one from the getter
 * and needs the same completion.
 */
export const saveLeaveBalancePolicies = (patch: PoliciesPatch<BalancePolicyField>) =>
  bodyOf(apiClient.put<StoredBalancePolicies>(BALANCE_POLICIES, patch))

export const getLeaveEntitlementPolicies = () => bodyOf(apiClient.get<StoredEntitlementPolicies>(ENTITLEMENT_POLICIES))

export const saveLeaveEntitlementPolicies = (patch: PoliciesPatch<EntitlementPolicyField>) =>
  bodyOf(apiClient.put<StoredEntitlementPolicies>(ENTITLEMENT_POLICIES, patch))
