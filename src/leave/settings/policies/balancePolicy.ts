// How a leave type's balance behaves: the policy record, its defaults, its options and its editable fields.
import { numberOrNull } from '../../shared/leaveNumbers'
import { type LeaveType, leaveTypeLabel } from '../../shared/leaveTypes'

export const INSUFFICIENT_BALANCE_MODES = ['warn', 'block', 'split_to_unpaid', 'allow_negative'] as const
export const ACCRUAL_FREQUENCIES = ['none', 'weekly', 'biweekly', 'semimonthly', 'monthly', 'annually'] as const
export const ACCRUAL_UNITS = ['hours'] as const

export type InsufficientBalanceMode = (typeof INSUFFICIENT_BALANCE_MODES)[number]
export type AccrualFrequency = (typeof ACCRUAL_FREQUENCIES)[number]

export const accrualFrequencyLabel = leaveTypeLabel

/** Number fields hold the typed text while they are edited. */
export interface BalanceRules {
  /** Approved paid leave of this type deducts from the employee's balance. */
  balance_managed: boolean
  insufficient_balance_mode: InsufficientBalanceMode
  deduct_on: 'approval'
  accrual_enabled: boolean
  accrual_unit: (typeof ACCRUAL_UNITS)[number]
  accrual_rate: number | string
  accrual_frequency: AccrualFrequency
  /** Empty for no cap. */
  max_balance_hours: number | string
  /** Stored only: approval follows `insufficient_balance_mode`. */
  allow_negative_balance: boolean
}

export interface LeaveBalancePolicy extends BalanceRules {
  leave_type: LeaveType
  updated_by: number | null
  updated_by_name: string
  updated_at: string | null
}

export const UNTRACKED: BalanceRules = {
  balance_managed: false,
  insufficient_balance_mode: 'warn',
  deduct_on: 'approval',
  accrual_enabled: false,
  accrual_unit: 'hours',
  accrual_rate: 0,
  accrual_frequency: 'none',
  max_balance_hours: '',
  allow_negative_balance: false,
}

export const defaultLeaveBalancePolicy = (leave_type: LeaveType): LeaveBalancePolicy => ({
  leave_type,
  ...UNTRACKED,
  updated_by: null,
  updated_by_name: '',
  updated_at: null,
})

/** The only fields that are compared and sent. */
export const BALANCE_POLICY_FIELDS = Object.keys(UNTRACKED) as BalancePolicyField[]

export type BalancePolicyField = keyof BalanceRules

/** An edited value as it is compared and sent. */
export function coerceBalancePolicyField(field: BalancePolicyField, value: unknown): unknown {
  if (field === 'max_balance_hours') return numberOrNull(value)
  return field === 'accrual_rate' ? (numberOrNull(value) ?? 0) : value
}
