// A tenant's leave settings and its two policies for each leave type. What was never saved reads as its default.

import { normalizeLeaveSettings } from '@/leave/settings/company/leaveSettings'
import type { StoredLeaveSettings } from '@/leave/settings/leaveSettingsApi'
import { defaultLeaveBalancePolicy, type LeaveBalancePolicy } from '@/leave/settings/policies/balancePolicy'
import { defaultLeaveEntitlementPolicy, type LeaveEntitlementPolicy } from '@/leave/settings/policies/entitlementPolicy'
import type { LeaveType } from '@/leave/shared/leaveTypes'
import type { Backend } from '../core/backend'
import { round } from '../core/lists'
import { refuse } from '../core/session'
import { daysLater } from '../core/zoneDay'
import type { StoredLeave } from './schedule'
import type { StaffMember } from './staff'
import type { StaffRequest } from './staffRoutes'

/** Stored, a number is a number; the named fields may be null for "none". */
type AsStored<Policy, Optional extends keyof Policy> = {
  /**
   * A field whose type admits any number loses its string alternative, so `number | string`
   * becomes `number`. A union of literals such as 'days' | 'hours' fails the `number extends` test
   * and stays whole.
   */
  [Field in keyof Policy]:
    | (number extends Policy[Field] ? Exclude<Policy[Field], string> : Policy[Field])
    | (Field extends Optional ? null : never)
}

export type BalancePolicy = AsStored<LeaveBalancePolicy, 'max_balance_hours'>
export type EntitlementPolicy = AsStored<
  LeaveEntitlementPolicy,
  'carryover_limit_hours' | 'proration_cutoff_day' | 'custom_effective_date'
>

/**
 * Serves both as a request's changes and as what a row stores, so a saved row may lack fields;
 * `leavePoliciesOf` fills them in on reading.
 */
export interface PolicyChanges {
  balance?: Partial<BalancePolicy>
  entitlement?: Partial<EntitlementPolicy>
}

declare module '../core/store' {
  interface Tables {
    leave_settings: OfTenant & StoredLeaveSettings
    leave_policies: OfTenant & PolicyChanges & { leave_type: string }
  }
}

export const leaveSettingsOf = ({ rows }: Pick<StaffRequest, 'rows'>) =>
  normalizeLeaveSettings(rows('leave_settings')[0])

/** Refuses a kind of request that the company has turned off. */
export function refuseUnsupportedLeave(
  request: Pick<StaffRequest, 'rows'>,
  { duration_mode, start_date, end_date }: Partial<StoredLeave>,
) {
  const settings = leaveSettingsOf(request)
  // Each entry is false or a label, and the first label is the one reported: an hourly request
  // over two days, with both kinds off, is refused as Hourly. Pass both dates or neither, since a
  // single one differs from undefined and counts as multi-day.
  const turnedOff = [
    duration_mode === 'hourly' && !settings.allow_hourly_leave && 'Hourly',
    duration_mode === 'partial_day' && !settings.allow_partial_day_leave && 'Partial-day',
    duration_mode === 'shift_linked' && !settings.allow_shift_linked_leave && 'Shift-linked',
    start_date !== end_date && !settings.allow_multi_day_leave && 'Multi-day',
  ].find(Boolean)
  if (turnedOff) refuse(400, `${turnedOff} leave requests are turned off for this company.`)
}

/**
 * Goes to the whole store and not through a request's `rows`, so it has to match the company
 * itself.
 */
const savedPolicies = ({ store }: Backend, company_id: number, leave_type: string) =>
  store.table('leave_policies').find((row) => row.company_id === company_id && row.leave_type === leave_type)

export function leavePoliciesOf(backend: Backend, company_id: number, leave_type: string) {
  const saved = savedPolicies(backend, company_id, leave_type)
  const type = leave_type as LeaveType
  // Later spreads win: the type's defaults, then null for "none", then what was saved. A saved
  // null therefore also replaces a default.
  const balance = { ...defaultLeaveBalancePolicy(type), max_balance_hours: null, ...saved?.balance } as BalancePolicy
  const entitlement = {
    ...defaultLeaveEntitlementPolicy(type),
    carryover_limit_hours: null,
    proration_cutoff_day: null,
    custom_effective_date: null,
    ...saved?.entitlement,
  } as EntitlementPolicy
  // Turns the allowance into hours: 10 days of 8 hours give 80, and 80 hours stay 80. The result
  // is set after the spread, so it always follows from the amount and unit.
  const hoursPerUnit = entitlement.allowance_unit === 'days' ? entitlement.workday_hours : 1
  return {
    balance,
    entitlement: { ...entitlement, allowance_hours: round(entitlement.allowance_amount * hoursPerUnit) },
  }
}

export function changeLeavePolicies(backend: Backend, company_id: number, leave_type: string, changes: PolicyChanges) {
  const table = backend.store.table('leave_policies')
  const saved = savedPolicies(backend, company_id, leave_type) ?? table.insert({ company_id, leave_type })
  // Merges field by field, so changing one policy keeps the other and the fields that were not
  // sent. Leave a key out to keep its value; null is stored as null.
  table.update(saved.id, {
    balance: { ...saved.balance, ...changes.balance },
    entitlement: { ...saved.entitlement, ...changes.entitlement },
  })
}

/** The day from which a policy counts for an employee: never before they were hired. */
export function policyStartOf({ start_basis, custom_effective_date }: EntitlementPolicy, { hire_date }: StaffMember) {
  // Any other basis falls back to the hire date. The dates compare as ISO text: for a hire on
  // 2027-03-01, a custom date of 2027-01-01 is passed over and 2027-06-01 is used.
  const custom = start_basis === 'custom_effective_date' ? custom_effective_date : null
  return custom && custom > hire_date ? custom : hire_date
}

/** The day on which the waiting period ends; null when there is none. */
export function eligibilityDateOf(policy: EntitlementPolicy, member: StaffMember) {
  const start = policyStartOf(policy, member)
  // The wait applies to paid entitlement alone. 30 days from 2027-03-01 end on 2027-03-31; without
  // a start date the answer is null as well.
  const waits = policy.paid_entitlement_enabled && policy.waiting_period_days > 0
  return waits && start ? daysLater(start, policy.waiting_period_days) : null
}
