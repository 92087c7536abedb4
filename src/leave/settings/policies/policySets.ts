// The two lists of per-type policies: reading an answer into a complete list, and what a save sends.
import { toList } from '@/core/toList'
import { LEAVE_TYPES, type LeaveType, readLeaveTypeCode } from '../../shared/leaveTypes'
import type { PoliciesPatch, StoredBalancePolicies, StoredEntitlementPolicies } from '../leaveSettingsApi'
import {
  BALANCE_POLICY_FIELDS,
  coerceBalancePolicyField,
  defaultLeaveBalancePolicy,
  type LeaveBalancePolicy,
} from './balancePolicy'
import {
  coerceEntitlementPolicyField,
  defaultLeaveEntitlementPolicy,
  ENTITLEMENT_POLICY_FIELDS,
  type LeaveEntitlementPolicy,
} from './entitlementPolicy'

export interface OfLeaveType {
  leave_type: LeaveType
}

export interface PolicySet<Policy> {
  policies: Policy[]
}

export interface LeavePolicies {
  balance: PolicySet<LeaveBalancePolicy>
  entitlement: PolicySet<LeaveEntitlementPolicy>
}

/** The kind of a field's default says how it is read: a switch by its truth, a code unless empty, the rest unless null. */
function readField(sent: unknown, fallback: unknown) {
  // Missing and null take the default; anything else is reduced to true or false.
  if (typeof fallback === 'boolean') return Boolean(sent ?? fallback)
  // With the default 'warn', an empty string reads as 'warn'. With an empty default, as for a cap,
  // only null or missing is replaced: a cap of 0 stays 0, where `||` would turn it into "no cap".
  return typeof fallback === 'string' && fallback ? sent || fallback : (sent ?? fallback)
}

/**
 * Gives exactly one policy per known leave type, in the order of `LEAVE_TYPES`, whatever was sent.
 */
function completeList<Policy extends OfLeaveType>(
  sent: Record<string, unknown>[] | undefined,
  defaultsOf: (leaveType: LeaveType) => Policy,
): Policy[] {
  // If a type occurs twice, the later entry wins. Entries whose code is not a known type are never
  // looked up and so drop out.
  const byType = new Map(toList(sent).map((entry) => [readLeaveTypeCode(entry?.leave_type), entry]))
  return LEAVE_TYPES.map((leave_type) => {
    const [defaults, entry] = [defaultsOf(leave_type), byType.get(leave_type)]
    const fields = Object.entries(defaults).map(([name, fallback]) => [name, readField(entry?.[name], fallback)])
    // The order matters: fields without a default survive from the entry, the read fields override
    // it, and `leave_type` comes last so that the known code replaces the spelling that was sent.
    return { ...entry, ...Object.fromEntries(fields), leave_type }
  })
}

export const normalizeLeaveBalancePolicies = (body: StoredBalancePolicies | null) => ({
  policies: completeList(body?.policies, defaultLeaveBalancePolicy),
})

export const normalizeLeaveEntitlementPolicies = (body: StoredEntitlementPolicies | null) => ({
  policies: completeList(body?.policies, defaultLeaveEntitlementPolicy),
})

/**
 * Gives undefined both when the set has no list yet and when the type is not in it.
 */
export const policyOf = <Policy extends OfLeaveType>(set: Partial<PolicySet<Policy>>, leaveType: LeaveType) =>
  set.policies?.find(({ leave_type }) => leave_type === leaveType)

export const mapPolicies = <Set extends PolicySet<OfLeaveType>>(
  set: Set,
  change: (policy: Set['policies'][number]) => Set['policies'][number],
): Set => ({ ...set, policies: set.policies.map(change) })

/**
 * Takes a policy kind's defaults, fields and coercion, and returns the function that compares an
 * edited set with the saved one.
 */
const patchBuilder =
  <Policy extends OfLeaveType, Field extends keyof Policy & string>(
    defaultsOf: (leaveType: LeaveType) => Policy,
    fields: readonly Field[],
    coerce: (field: Field, value: unknown) => unknown,
  ) =>
  (edited: Partial<PolicySet<Policy>> = {}, saved: Partial<PolicySet<Policy>> = {}): PoliciesPatch<Field> => {
    const policies = toList(edited.policies).flatMap((policy) => {
      const { leave_type } = policy
      // A type that was never saved is compared with its defaults, so leaving it untouched sends
      // nothing.
      const reference = policyOf(saved, leave_type) ?? defaultsOf(leave_type)
      // Both sides are coerced before comparing, so an edited value counts as a change only if it
      // would be sent differently: a cap held as empty text equals one saved as null. NaN differs
      // even from itself, so it always counts as changed.
      const changes = fields
        .map((field) => [field, coerce(field, policy[field])] as const)
        .filter(([field, value]) => value !== coerce(field, reference[field]))
      // Raising only a cap to 80 gives the leave type and `max_balance_hours: 80`; an unchanged
      // policy gives an empty list, which `flatMap` removes.
      return changes.length ? { leave_type, ...(Object.fromEntries(changes) as Record<Field, unknown>) } : []
    })
    // With no changes at all the patch is an empty object, without a `policies` key.
    return policies.length ? { policies } : {}
  }

export const leaveBalancePoliciesPatch = patchBuilder(
  defaultLeaveBalancePolicy,
  BALANCE_POLICY_FIELDS,
  coerceBalancePolicyField,
)

export const leaveEntitlementPoliciesPatch = patchBuilder(
  defaultLeaveEntitlementPolicy,
  ENTITLEMENT_POLICY_FIELDS,
  coerceEntitlementPolicyField,
)

/** The first leave type with a mistyped number. JSON would send that as null, which for a cap means "no cap". */
export const mistypedLeaveType = ({ balance, entitlement }: LeavePolicies) =>
  [...entitlement.policies, ...balance.policies].find((policy) => Object.values(policy).some(Number.isNaN))?.leave_type
