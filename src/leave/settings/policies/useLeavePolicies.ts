/*
 * Loads the balance and entitlement policies as one cached record, gives a card an edited copy of
 * it through `useEditor`, and saves the lists that differ. The same patch functions decide whether
 * the copy is dirty and what is sent, so the two answers agree. A save stores entitlement first
 * and balance second, putting each answer into the query cache and then into the edited copy.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { type LeaveType, leaveTypeLabel } from '../../shared/leaveTypes'
import {
  getLeaveBalancePolicies,
  getLeaveEntitlementPolicies,
  saveLeaveBalancePolicies,
  saveLeaveEntitlementPolicies,
} from '../leaveSettingsApi'
import { useEditor } from '../useEditor'
import type { LeaveBalancePolicy } from './balancePolicy'
import type { LeaveEntitlementPolicy } from './entitlementPolicy'
import {
  type LeavePolicies,
  leaveBalancePoliciesPatch,
  leaveEntitlementPoliciesPatch,
  mapPolicies,
  mistypedLeaveType,
  normalizeLeaveBalancePolicies,
  normalizeLeaveEntitlementPolicies,
  type OfLeaveType,
  type PolicySet,
} from './policySets'

const TEXTS = {
  saved: 'Leave allowances and balance rules saved.',
  loadFailure: 'Unable to load leave allowance policies.',
  saveFailure: 'Unable to save leave allowances and balance rules.',
}

/** A card shows a policy of each list, so the two load and fail as one. */
async function loadLeavePolicies(): Promise<LeavePolicies> {
  const [balance, entitlement] = await Promise.all([getLeaveBalancePolicies(), getLeaveEntitlementPolicies()])
  return {
    balance: normalizeLeaveBalancePolicies(balance),
    entitlement: normalizeLeaveEntitlementPolicies(entitlement),
  }
}

const leavePoliciesQuery = queryOptions({ queryKey: ['leave-policies'], queryFn: loadLeavePolicies })

const patchesOf = (edited: LeavePolicies, saved: LeavePolicies) => ({
  entitlement: leaveEntitlementPoliciesPatch(edited.entitlement, saved.entitlement),
  balance: leaveBalancePoliciesPatch(edited.balance, saved.balance),
})

/** The other types keep their identity, so that their cards are not drawn anew. */
const withChanges = <Set extends PolicySet<OfLeaveType>>(set: Set, leaveType: LeaveType, changes?: object) =>
  mapPolicies(set, (policy) => (changes && policy.leave_type === leaveType ? { ...policy, ...changes } : policy))

export interface PolicyChanges {
  balance?: Partial<LeaveBalancePolicy>
  entitlement?: Partial<LeaveEntitlementPolicy>
}

export function useLeavePolicies() {
  const queryClient = useQueryClient()

  /** Each list is taken over as soon as it is stored: the first stays saved when the second fails. */
  async function saveLeaveAllowancePolicies(
    sent: LeavePolicies,
    saved: LeavePolicies,
    takeOver: (stored: LeavePolicies, sent: LeavePolicies) => void,
  ) {
    // Checked over both lists before the first request, so a mistyped number in one list also
    // keeps the other from being stored.
    const mistyped = mistypedLeaveType(sent)
    if (mistyped)
      throw new UserError(`${leaveTypeLabel(mistyped)}: a number field holds something that is not a number.`)

    // The newest stored record, which grows list by list. Once entitlement is stored, it holds the
    // new entitlement beside the old balance. The balance step builds on that; starting from
    // `saved` again would put the old entitlement back into the cache.
    let known = saved
    function takeOverList<Kind extends keyof LeavePolicies>(kind: Kind, stored: LeavePolicies[Kind]) {
      const before = known
      known = { ...before, [kind]: stored }
      queryClient.setQueryData(leavePoliciesQuery.queryKey, known)
      // The list not yet stored goes in as it was before this step, not as typed. The editor
      // merges from what it is told was sent, so a typed balance still counts as an unsaved edit
      // after entitlement is stored, and survives if the balance request then fails.
      takeOver(known, { ...before, [kind]: sent[kind] })
    }

    const { entitlement, balance } = patchesOf(sent, saved)
    if (entitlement.policies)
      takeOverList('entitlement', normalizeLeaveEntitlementPolicies(await saveLeaveEntitlementPolicies(entitlement)))
    if (balance.policies)
      takeOverList('balance', normalizeLeaveBalancePolicies(await saveLeaveBalancePolicies(balance)))
  }

  const policies = useEditor<LeavePolicies>({
    query: useQuery(leavePoliciesQuery),
    texts: TEXTS,
    // A patch without `policies` means an unchanged list, the same test by which saving skips a
    // request.
    differs: (edited, saved) => Object.values(patchesOf(edited, saved)).some((patch) => patch.policies),
    send: saveLeaveAllowancePolicies,
  })

  const { edit } = policies
  // Keeps its identity between renders because `edit` does. Changes with only `balance` leave the
  // policies in the entitlement list as the same objects.
  const setPolicyFields = useCallback(
    (leaveType: LeaveType, changes: PolicyChanges) =>
      edit(({ balance, entitlement }) => ({
        balance: withChanges(balance, leaveType, changes.balance),
        entitlement: withChanges(entitlement, leaveType, changes.entitlement),
      })),
    [edit],
  )
  return { ...policies, setPolicyFields }
}

export type EditedPolicies = ReturnType<typeof useLeavePolicies>
