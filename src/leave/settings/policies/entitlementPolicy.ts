// The company's paid allowance for a leave type: the policy record, its defaults, its options and its editable fields.
import { numberOrNull } from '../../shared/leaveNumbers'
import { type LeaveType, labelsWith, leaveTypeLabel } from '../../shared/leaveTypes'

export const ALLOWANCE_UNITS = ['hours', 'days'] as const
export const GRANT_METHODS = ['opening_balance', 'annual_front_load', 'monthly_accrual', 'biweekly_accrual'] as const
export const POLICY_YEAR_BASES = ['calendar_year', 'company_policy_year', 'anniversary_year'] as const
export const START_BASES = ['hire_date', 'custom_effective_date'] as const
export const PRORATION_METHODS = ['prorate_first_period', 'start_next_cycle', 'full_period', 'cutoff_day'] as const

type AllowanceUnit = (typeof ALLOWANCE_UNITS)[number]
export type GrantMethod = (typeof GRANT_METHODS)[number]
type PolicyYearBasis = (typeof POLICY_YEAR_BASES)[number]
type StartBasis = (typeof START_BASES)[number]
type ProrationMethod = (typeof PRORATION_METHODS)[number]

/** Such an allowance comes through accrual postings, never as one grant. */
export const accruesOverTime = (method?: GrantMethod) => method === 'monthly_accrual' || method === 'biweekly_accrual'

export const grantMethodLabel = labelsWith<GrantMethod>({
  opening_balance: 'Opening balance setup',
  annual_front_load: 'Annual front-load',
})
export const policyYearBasisLabel = labelsWith<PolicyYearBasis>({ anniversary_year: 'Employee anniversary year' })
export const startBasisLabel = labelsWith<StartBasis>({ hire_date: 'Employee hire date' })
export const prorationMethodLabel = leaveTypeLabel

/** Number fields hold the typed text while they are edited. */
interface EntitlementRules {
  enabled: boolean
  paid_entitlement_enabled: boolean
  /** A policy year's allowance, in `allowance_unit`. */
  allowance_amount: number | string
  allowance_unit: AllowanceUnit
  /** Converts an allowance in days to hours. */
  workday_hours: number | string
  grant_method: GrantMethod
  policy_year_basis: PolicyYearBasis
  policy_year_start_month: number | string
  policy_year_start_day: number | string
  start_basis: StartBasis
  custom_effective_date: string
  proration_method: ProrationMethod
  /** Whoever is hired on or before this day of the month gets the current period. */
  proration_cutoff_day: number | string
  waiting_period_days: number | string
  applies_to_new_hires: boolean
  carryover_enabled: boolean
  /** Empty for no cap. */
  carryover_limit_hours: number | string
}

export interface LeaveEntitlementPolicy extends EntitlementRules {
  leave_type: LeaveType
  /** As the back end converted it. */
  allowance_hours: number
}

export const NO_ALLOWANCE = {
  enabled: false,
  paid_entitlement_enabled: false,
  allowance_amount: 0,
  allowance_unit: 'hours',
  workday_hours: 8,
  grant_method: 'opening_balance',
  policy_year_basis: 'calendar_year',
  start_basis: 'hire_date',
  proration_method: 'prorate_first_period',
  waiting_period_days: 0,
  applies_to_new_hires: false,
} as const

const NO_ENTITLEMENT: EntitlementRules = {
  ...NO_ALLOWANCE,
  policy_year_start_month: 1,
  policy_year_start_day: 1,
  custom_effective_date: '',
  proration_cutoff_day: '',
  carryover_enabled: false,
  carryover_limit_hours: '',
}

export const defaultLeaveEntitlementPolicy = (leave_type: LeaveType): LeaveEntitlementPolicy => ({
  leave_type,
  ...NO_ENTITLEMENT,
  allowance_hours: 0,
})

/** The only fields that are compared and sent. */
export const ENTITLEMENT_POLICY_FIELDS = Object.keys(NO_ENTITLEMENT) as EntitlementPolicyField[]

export type EntitlementPolicyField = keyof EntitlementRules

/** An edited value as it is compared and sent. */
export function coerceEntitlementPolicyField(field: EntitlementPolicyField, value: unknown): unknown {
  switch (field) {
    case 'allowance_amount':
    case 'workday_hours':
    case 'policy_year_start_month':
    case 'policy_year_start_day':
    case 'waiting_period_days':
      return numberOrNull(value) ?? 0
    case 'carryover_limit_hours':
    case 'proration_cutoff_day':
      return numberOrNull(value)
    case 'custom_effective_date':
      return value || null
    default:
      return value
  }
}
