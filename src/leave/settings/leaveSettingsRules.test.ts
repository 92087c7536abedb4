/*
 * Checks the pure rules behind the leave settings: completing loosely stored records, reducing
 * edits to a patch, wording a policy, building posting keys and labeling preview rows. Most cases
 * turn on values that are easily confused, such as blank, null, zero and false. The settings and
 * policy tests follow the page's path, normalizing a stored answer first and then comparing an
 * edited copy with it. Nothing here sends a request, and the tests share no changing state.
 */
import { expect, test } from 'vitest'
import { LEAVE_TYPES } from '../shared/leaveTypes'
import { leaveSettingsPatch, normalizeLeaveSettings } from './company/leaveSettings'
import { entitlementImpactStatus } from './entitlements/entitlementImpact'
import type { LeaveEntitlementPreviewRow } from './leaveEntitlementsApi'
import { defaultLeaveBalancePolicy } from './policies/balancePolicy'
import { defaultLeaveEntitlementPolicy, type LeaveEntitlementPolicy } from './policies/entitlementPolicy'
import {
  leaveEntitlementPoliciesPatch,
  normalizeLeaveBalancePolicies,
  normalizeLeaveEntitlementPolicies,
} from './policies/policySets'
import { leavePolicySummaryChips, leavePolicySummaryLine } from './policies/policySummary'
import {
  accrualPostingKey,
  entitlementApplyKey,
  INITIAL_ACCRUAL_FILTERS,
  INITIAL_ENTITLEMENT_FILTERS,
} from './postings/postingFilters'
import type { PostingRow } from './postings/postings'

test('loosely stored settings are completed, and only editable changes are sent', () => {
  // The cast lets values through that the types forbid, since stored data may hold them.
  const saved = normalizeLeaveSettings({
    settings: {
      allow_hourly_leave: null,
      allow_multi_day_leave: false,
      automatic_accrual_frequency: '',
      default_day_count_strategy: null,
      attachment_required_leave_types_json: [' Sick', 'sick', '', null, 'FAMILY'],
    } as never,
  })
  // A null switch takes its default of true, but a stored false must survive, so a plain
  // truthiness fallback would fail here. The null strategy is kept rather than replaced. Five list
  // entries shrink to two once they are trimmed, lowercased and freed of blanks and repeats.
  expect(saved).toMatchObject({
    allow_hourly_leave: true,
    allow_multi_day_leave: false,
    automatic_accrual_frequency: 'monthly',
    default_day_count_strategy: null,
    attachment_required_leave_types_json: ['sick', 'family'],
  })
  // Two keys differ from the saved record, but the name of the last editor is not editable and
  // must not be sent.
  expect(leaveSettingsPatch({ ...saved, count_weekends: true, updated_by_name: 'Ann' }, saved)).toEqual({
    count_weekends: true,
  })
})

test('a list of policies is completed and ordered, without unknown types', () => {
  // The 1 has to become true, and the cap of 0 has to stay a real cap instead of counting as
  // blank.
  const vacation = { leave_type: ' Vacation ', balance_managed: 1, accrual_frequency: '', max_balance_hours: 0 }
  const { policies } = normalizeLeaveBalancePolicies({ policies: [{ leave_type: 'unpaid' }, vacation] as never })
  // The unknown type disappears and the missing ones are filled in, in the fixed order. That makes
  // index 1 below vacation.
  expect(policies.map(({ leave_type }) => leave_type)).toEqual(LEAVE_TYPES)
  expect(policies[1]).toMatchObject({ balance_managed: true, accrual_frequency: 'none', max_balance_hours: 0 })
})

// In the first case '8.0' equals the default 8 as a number, blank equals null, and a changed
// allowance_hours is not sent, so nothing remains. A blank cap is sent as null while 0 stays 0,
// but a blank allowance amount becomes 0.
test.each<[Partial<LeaveEntitlementPolicy>, object | null]>([
  [{ workday_hours: '8.0', custom_effective_date: '', allowance_hours: 99 }, null],
  [{ carryover_limit_hours: '' }, { carryover_limit_hours: null }],
  [{ carryover_limit_hours: 0 }, { carryover_limit_hours: 0 }],
  [{ allowance_amount: '' }, { allowance_amount: 0 }],
])('the edit %o sends %o', (edit, sent) => {
  const stored = { leave_type: 'vacation', allowance_amount: 5, carryover_limit_hours: 40 } as const
  const saved = normalizeLeaveEntitlementPolicies({ policies: [{ ...stored, custom_effective_date: null }] })
  // The edit is spread last so that it wins. The defaults and stored values beneath it match the
  // saved side, which leaves the edit as the only source of differences.
  const edited = { policies: [{ ...defaultLeaveEntitlementPolicy('vacation'), ...stored, ...edit }] }
  expect(leaveEntitlementPoliciesPatch(edited, saved)).toEqual(
    sent ? { policies: [{ leave_type: 'vacation', ...sent }] } : {},
  )
})

test('a policy in words', () => {
  const balance = defaultLeaveBalancePolicy('sick')
  const paid = { ...defaultLeaveEntitlementPolicy('sick'), paid_entitlement_enabled: true, carryover_enabled: true }
  const labels = (changes: object) =>
    leavePolicySummaryChips({ ...paid, ...changes }, balance).map(({ label }) => label)
  // Carryover without a limit is named without a figure, while the limit of 0 below must show as
  // "max 0h".
  expect(labels({})).toEqual(expect.arrayContaining(['Allowance amount missing', 'Carryover on']))
  expect(labels({ carryover_limit_hours: 0 })).toContain('Carryover on: max 0h')
  // The blank workday is read as 8 hours in the sentence.
  expect(
    leavePolicySummaryLine({ ...paid, allowance_amount: 5, allowance_unit: 'days', workday_hours: '' }, balance),
  ).toBe('5 days/year · 8h standard workday · no waiting period')
})

test('the keys name the scope and who is due, and a grant also what', () => {
  const accrualKey = (...due: PostingRow[]) =>
    accrualPostingKey({ ...INITIAL_ACCRUAL_FILTERS, department_id: 4, as_of_date: '2025-03-31' }, due)
  // The recruiter id does not appear in the readable part, so the digits at the end have to tell
  // the due employees apart.
  expect(accrualKey({ recruiter_id: 7 })).toMatch(/^manual-accrual:vacation:4:all-employees:2025-03-31:no-end:\d+$/)
  // A changed balance must leave an accrual key as it is, whereas another employee must change it.
  expect(accrualKey({ recruiter_id: 7, current_balance_hours: 8 })).toBe(accrualKey({ recruiter_id: 7 }))
  expect(accrualKey({ recruiter_id: 8 })).not.toBe(accrualKey({ recruiter_id: 7 }))
  const due = {
    recruiter_id: 7,
    period_start: '2026-01-01',
    current_balance_hours: 0,
    proposed_ledger_delta_hours: 120,
  }
  const keyOf = (changes: object) => entitlementApplyKey(INITIAL_ENTITLEMENT_FILTERS, [{ ...due, ...changes }])
  expect(keyOf({})).toMatch(/^entitlement-vacation-all-departments-all-employees-asof-default-effective-default-\d+$/)
  // The first two rows are identical and must share a key. A new period, another employee and a
  // new balance each need their own, so five rows give four keys.
  const keys = [{}, {}, { period_start: '2027-01-01' }, { recruiter_id: 8 }, { current_balance_hours: 120 }].map(keyOf)
  expect(new Set(keys).size).toBe(4)
})

// A specific reason takes precedence over the plain 'Skipped' label, and being skipped takes
// precedence over the proposed hours: the same 8 hours read 'Needs initialization' only when the
// row is not skipped.
test.each<[Partial<LeaveEntitlementPreviewRow>, string]>([
  [{ impact_type: 'blocked_by_waiting_period', skipped: true }, 'Eligibility pending'],
  [{ skip_reason: 'existing_balance', skipped: true }, 'Already initialized'],
  [{ impact_type: 'would_create_first_accrual', skipped: true }, 'Accrual preview only'],
  [{ proposed_ledger_delta_hours: 8, skipped: true }, 'Skipped'],
  [{ proposed_ledger_delta_hours: 8 }, 'Needs initialization'],
  [{}, 'No action needed'],
])('the row %o reads "%s"', (row, label) => {
  expect(entitlementImpactStatus({ recruiter_id: 1, ...row }).label).toBe(label)
})
