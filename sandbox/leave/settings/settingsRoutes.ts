// Reading and saving the company's leave settings and its two lists of policies.
import { isCalendarDate } from '@/core/dates/formatDate'
import { humanizeCode } from '@/core/format'
import { toList } from '@/core/toList'
import { EDITABLE_SETTINGS } from '@/leave/settings/company/leaveSettings'
import { DAY_COUNT_STRATEGIES, SMART_SHIFT_LEAVE_MODES } from '@/leave/settings/company/settingsOptions'
import type { EditableLeaveSettings } from '@/leave/settings/leaveSettingsApi'
import {
  ACCRUAL_FREQUENCIES,
  ACCRUAL_UNITS,
  BALANCE_POLICY_FIELDS,
  INSUFFICIENT_BALANCE_MODES,
} from '@/leave/settings/policies/balancePolicy'
import {
  ALLOWANCE_UNITS,
  ENTITLEMENT_POLICY_FIELDS,
  GRANT_METHODS,
  POLICY_YEAR_BASES,
  PRORATION_METHODS,
  START_BASES,
} from '@/leave/settings/policies/entitlementPolicy'
import { LEAVE_TYPES, leaveTypeLabel } from '@/leave/shared/leaveTypes'
import { changeLeavePolicies, leavePoliciesOf, leaveSettingsOf } from '../../business/leavePolicies'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { only } from '../../core/lists'
import { refuse } from '../../core/session'
import { leaveTypeOf } from './postingScope'

/**
 * Tells whether a value from a request body may be stored. Checks take unknown values because the
 * body's declared type is no proof of what was sent.
 */
type Check = (value: unknown) => boolean

const HOURS_A_YEAR = 8760
const isSwitch: Check = (value) => typeof value === 'boolean'
const oneOf = (codes: readonly unknown[]) => (value: unknown) => codes.includes(value)
/**
 * Both limits are allowed. Text such as "8" fails, as numbers are not converted, and NaN fails
 * both comparisons.
 */
const between = (min: number, max: number) => (value: unknown) =>
  typeof value === 'number' && value >= min && value <= max
const whole = (min: number, max: number) => (value: unknown) => Number.isInteger(value) && between(min, max)(value)
/**
 * Null is how a limit or date is cleared. Undefined is not the same and still has to pass the
 * inner check.
 */
const orNone = (check: Check) => (value: unknown) => value === null || check(value)
const isSmartShiftMode = oneOf(SMART_SHIFT_LEAVE_MODES.map(({ value }) => value))

/** Every field that is not listed is a switch. */
const CHECKS: Record<string, Check> = {
  default_day_count_strategy: oneOf(DAY_COUNT_STRATEGIES.map(({ value }) => value)),
  pending_leave_smart_shift_mode: isSmartShiftMode,
  approved_leave_smart_shift_mode: isSmartShiftMode,
  // An empty list passes, while a single unknown leave type fails the whole list.
  attachment_required_leave_types_json: (value) => Array.isArray(value) && value.every(oneOf(LEAVE_TYPES)),
  automatic_accrual_frequency: oneOf(ACCRUAL_FREQUENCIES),
  insufficient_balance_mode: oneOf(INSUFFICIENT_BALANCE_MODES),
  deduct_on: oneOf(['approval']),
  accrual_unit: oneOf(ACCRUAL_UNITS),
  accrual_rate: between(0, HOURS_A_YEAR),
  accrual_frequency: oneOf(ACCRUAL_FREQUENCIES),
  max_balance_hours: orNone(between(0, HOURS_A_YEAR)),
  allowance_amount: between(0, HOURS_A_YEAR),
  allowance_unit: oneOf(ALLOWANCE_UNITS),
  workday_hours: between(0.25, 24),
  grant_method: oneOf(GRANT_METHODS),
  policy_year_basis: oneOf(POLICY_YEAR_BASES),
  policy_year_start_month: whole(1, 12),
  policy_year_start_day: whole(1, 31),
  start_basis: oneOf(START_BASES),
  custom_effective_date: orNone(isCalendarDate),
  proration_method: oneOf(PRORATION_METHODS),
  proration_cutoff_day: orNone(whole(1, 31)),
  waiting_period_days: whole(0, 3650),
  carryover_limit_hours: orNone(between(0, HOURS_A_YEAR)),
}

/**
 * Looks at the fields that are there and asks for none, so a partial save is possible. For
 * example, waiting_period_days passes with 30 and fails with 30.5, and carryover_enabled, having
 * no check of its own, must be true or false. The object comes back unchanged, which lets callers
 * wrap it around their selection.
 */
function checked<Changes extends object>(changes: Changes, subject: string) {
  for (const [field, value] of Object.entries(changes))
    if (!(CHECKS[field] ?? isSwitch)(value)) refuse(400, `${subject}: check “${humanizeCode(field)}”.`)
  return changes
}

/**
 * Spread after the checked changes wherever it is used, so the stamp of who saved and when comes
 * from the session and not from the body.
 */
const savedBy = ({ me, now }: Pick<StaffRequest, 'me' | 'now'>) => ({
  updated_by: me.id,
  updated_by_name: me.full_name,
  updated_at: now,
})

/**
 * The kind serves three times: in the path, to pick the half of the policies to read, and as the
 * key under which changes are saved. The constant types keep it from widening to any string.
 */
const POLICY_LISTS = [
  { kind: 'balance', fields: BALANCE_POLICY_FIELDS },
  { kind: 'entitlement', fields: ENTITLEMENT_POLICY_FIELDS },
] as const

export function settingsRoutes(hr: StaffRoutes, backend: Backend) {
  hr.get('/manager/leave-settings', (request) => ({ settings: leaveSettingsOf(request) }))
  hr.put<EditableLeaveSettings>('/manager/leave-settings', (request) => {
    // Checking comes first, so a refused request does not leave behind a new settings row.
    const changes = checked(only(request.body, EDITABLE_SETTINGS), 'Leave settings')
    // A company without a settings row gets an empty one on its first save, which the next line
    // then fills.
    const { id } = request.rows('leave_settings')[0] ?? request.add('leave_settings', {})
    request.change('leave_settings', id, { ...changes, ...savedBy(request) })
    return { settings: leaveSettingsOf(request) }
  })

  for (const { kind, fields } of POLICY_LISTS) {
    const path = `/manager/leave-${kind}-policies`
    // One policy for each leave type, in the fixed order of LEAVE_TYPES and not in the order of
    // the request.
    const listOf = (company_id: number) => ({
      company_id,
      policies: LEAVE_TYPES.map((type) => leavePoliciesOf(backend, company_id, type)[kind]),
    })
    hr.get(path, ({ company }) => listOf(company.id))
    hr.put<{ policies: Record<string, unknown>[] }>(path, (request) => {
      // All are checked before any is stored.
      const entries = toList(request.body.policies).map((entry) => {
        // An unknown leave type refuses the whole request, as nothing has been stored at this
        // point. The type's label then tells the user which policy holds the bad field.
        const type = leaveTypeOf(entry)
        return { type, changes: checked(only(entry, fields), leaveTypeLabel(type)) }
      })
      // Only the half named by the kind is passed on.
      for (const { type, changes } of entries)
        changeLeavePolicies(backend, request.company.id, type, { [kind]: { ...changes, ...savedBy(request) } })
      // The answer is the full list read back, even if the request changed a single policy.
      return listOf(request.company.id)
    })
  }
}
