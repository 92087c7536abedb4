// Three starting points for the whole of the settings. Applying one changes the edited copies and saves nothing.
import type { LeaveType } from '../../shared/leaveTypes'
import type { EditableLeaveSettings } from '../leaveSettingsApi'
import { type BalanceRules, UNTRACKED } from '../policies/balancePolicy'
import { NO_ALLOWANCE } from '../policies/entitlementPolicy'
import { type LeavePolicies, mapPolicies } from '../policies/policySets'
import { EDITABLE_DEFAULTS } from './leaveSettings'

/**
 * A preset joins texts for the panel with the values to apply. The summary is written by hand and
 * nothing ties it to settings or policyFor, so a change in those needs a matching change in the
 * text.
 */
export interface LeaveSetupPreset {
  label: string
  tagline: string
  description: string
  summary: readonly string[]
  nextStep?: string
  /**
   * A complete set and not just the differences, so no editable setting is left undecided by a
   * preset.
   */
  settings: EditableLeaveSettings
  /**
   * Asked once for each balance policy. The answer is laid over the edited policy, so the fields
   * it holds are overwritten and those it lacks are kept.
   */
  policyFor: (leaveType: LeaveType) => BalanceRules
}

/**
 * Builds a policyFor: the first call fixes the tracked types and their extra rules, the second
 * takes one leave type. With vacation and sick tracked at a monthly frequency, vacation gets
 * UNTRACKED overlaid with balance_managed true and accrual_frequency monthly, while personal gets
 * UNTRACKED as it is. For such a type the && yields false, and spreading false adds nothing.
 * Starting from UNTRACKED also means that a type tracked under one preset is untracked again when
 * the next one does not list it.
 */
const tracking = (types: LeaveType[], rules?: Partial<BalanceRules>) => (leaveType: LeaveType) => ({
  ...UNTRACKED,
  ...(types.includes(leaveType) && { balance_managed: true, ...rules }),
})

/**
 * Each preset spreads EDITABLE_DEFAULTS and names only its departures, so a changed default
 * reaches all three unless they override it. Standard departs in one setting, the
 * manager-confirmed hours, whereas advanced also moves the pending mode from warn to block and
 * lists two documented types. None of them sets automatic_accruals_enabled, so applying a preset
 * takes the default of false. Simple passes an empty list to tracking, which leaves every leave
 * type untracked. Entitlements do not differ by preset: withPresetPolicies lays the same
 * NO_ALLOWANCE over each of them.
 */
export const leaveSetupPresets: Record<'simple' | 'standard' | 'advanced', LeaveSetupPreset> = {
  simple: {
    label: 'Simple',
    tagline: 'Best for smaller or lighter-process teams that want safe manual controls.',
    description:
      'Keeps request options conservative, uses approval as payroll-hours confirmation, and leaves balances/accruals mostly manual.',
    summary: [
      'Hourly and partial-day requests off by default; full-day, multi-day, and shift-linked leave remain available.',
      'Approved leave blocks Smart Shift; pending leave warns.',
      'Approving leave confirms payroll-ready hours from safe request/computed values; the extra payroll-hours review is off.',
      'Track balance usage is off for every leave type, so paid leave can still be approved without balance checks.',
      'Scheduled accrual automation stays off.',
    ],
    settings: {
      ...EDITABLE_DEFAULTS,
      allow_hourly_leave: false,
      allow_partial_day_leave: false,
      allow_employee_paid_unpaid_selection: false,
    },
    policyFor: tracking([]),
  },
  standard: {
    label: 'Standard',
    tagline: 'Recommended for growing teams that need flexible requests and clear manager controls.',
    description:
      'Supports modern time-off requests, keeps payroll readiness manager-confirmed, and makes vacation/sick balances operational.',
    summary: [
      'Hourly, partial-day, multi-day, and shift-linked requests are available.',
      'Approved leave blocks Smart Shift; pending leave warns.',
      'Vacation and sick leave become balance-managed with manager warnings for shortages.',
      'Scheduled accrual automation stays off; manual dry run/posting remains available.',
    ],
    settings: { ...EDITABLE_DEFAULTS, require_manager_confirmed_hours_for_payroll_ready: true },
    policyFor: tracking(['vacation', 'sick'], { accrual_frequency: 'monthly' }),
  },
  advanced: {
    label: 'Advanced',
    tagline: 'Best for larger or more policy-heavy teams that want stronger operating controls.',
    description:
      'Turns on stricter review controls and balance tracking for common leave types. Managers still enter real allowance amounts, accrual rates, and carryover caps manually.',
    summary: [
      'All request modes stay available for detailed manager review.',
      'Approved leave blocks Smart Shift; pending leave blocks to reduce scheduling risk.',
      'Vacation, sick, personal, and compassionate leave become balance-managed.',
      'Shortages are blocked for tracked leave types; sick and compassionate leave are marked as documentation-expected.',
      'Paid allowances, accrual rates, carryover caps, auto-apply to new hires, and scheduled automation stay manual/off.',
    ],
    nextStep:
      "Next step after applying Advanced: enter each leave type's real allowance amount, then use Preview employee impact before applying ledger-backed balances.",
    settings: {
      ...EDITABLE_DEFAULTS,
      pending_leave_smart_shift_mode: 'block',
      attachment_required_leave_types_json: ['sick', 'compassionate'],
      require_manager_confirmed_hours_for_payroll_ready: true,
    },
    policyFor: tracking(['vacation', 'sick', 'personal', 'compassionate'], { insufficient_balance_mode: 'block' }),
  },
}

/** No preset knows a company's real allowances; carryover and the dates of the policy year stay as they are. */
export const withPresetPolicies = (edited: LeavePolicies, { policyFor }: LeaveSetupPreset): LeavePolicies => ({
  balance: mapPolicies(edited.balance, (policy) => ({ ...policy, ...policyFor(policy.leave_type) })),
  entitlement: mapPolicies(edited.entitlement, (policy) => ({ ...policy, ...NO_ALLOWANCE })),
})
