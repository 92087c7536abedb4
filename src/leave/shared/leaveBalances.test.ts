/*
 * Checks the plain functions behind leave balances: reading an answer into a summary, wording and
 * coloring a balance card, coercing typed policy fields, and formatting or measuring hours. Most
 * cases are small tables of inputs beside the exact result. One fixture is read in both shapes
 * that an answer may take, so the two have to give the same summary.
 */
import { expect, test } from 'vitest'
import { coerceBalancePolicyField } from '../settings/policies/balancePolicy'
import { coerceEntitlementPolicyField, GRANT_METHODS, grantMethodLabel } from '../settings/policies/entitlementPolicy'
import { balancePolicyCaption, balanceStatusTone, normalizeLeaveBalances } from './leaveBalances'
import { formatLeaveHours, hoursBetween } from './leaveNumbers'
import { LEAVE_TYPES } from './leaveTypes'

const sent = {
  recruiter_id: 7,
  balances: [{ leave_type: ' Vacation ', balance_hours: 12, eligible_now: false }, { leave_type: 'unpaid' }],
  ledger: [{ leave_type: 'jury_duty', delta_hours: -8 }, { leave_type: 'Unpaid' }],
}

// The second case nests the whole summary under `balances`, which the reader has to unwrap first.
test.each([sent, { balances: sent }])('every leave type gets a balance, and unpaid leave none', (answer) => {
  const { recruiter_id, balances, ledger } = normalizeLeaveBalances(answer)
  expect(recruiter_id).toBe(7)
  expect(balances.map(({ leave_type }) => leave_type)).toEqual(LEAVE_TYPES)
  // The first type has no row, so it gets 0 hours and counts as eligible. The second takes its 12
  // from `balance_hours`, as no `current_balance_hours` was sent.
  expect(balances.slice(0, 2)).toMatchObject([
    { current_balance_hours: 0, eligible_now: true },
    { current_balance_hours: 12, eligible_now: false },
  ])
  // An array has to match in length too, so this also shows that the `Unpaid` entry was dropped.
  expect(ledger).toMatchObject([{ label: 'Jury duty', delta_hours: -8, source_type: 'manual_adjustment' }])
})

const policy_summary = { grant_method: 'annual_front_load', workday_hours: 7.5 }

test.each([
  [{ balance_hours: 8 }, 'Manual or not balance-managed', 'default'],
  [{ balance_managed: true, balance_hours: 0 }, 'balance-managed', 'warning'],
  [
    { balance_managed: true, balance_hours: 8, policy_summary },
    'annual front load · 7.5h standard workday · balance-managed',
    'success',
  ],
])('the card of %j says "%s"', (balance, caption, tone) => {
  expect([balancePolicyCaption(balance), balanceStatusTone(balance)]).toEqual([caption, tone])
})

test('a blank cap is sent as none, a blank amount as 0, and typed numbers as numbers', () => {
  expect(['', '0', '120'].map((cap) => coerceBalancePolicyField('max_balance_hours', cap))).toEqual([null, 0, 120])
  expect(coerceBalancePolicyField('accrual_rate', '')).toBe(0)
  const fields = ['carryover_limit_hours', 'custom_effective_date', 'waiting_period_days'] as const
  expect(fields.map((field) => coerceEntitlementPolicyField(field, ''))).toEqual([null, null, 0])
})

test("options are labeled by their table, else by their code's words", () => {
  expect(GRANT_METHODS.slice(1, 3).map(grantMethodLabel)).toEqual(['Annual front-load', 'Monthly accrual'])
})

test('hours are whole or have two decimals, and never come from a backward span', () => {
  expect([7.5, '8', 2.333, 7.999, null, 'x'].map(formatLeaveHours)).toEqual(['7.50h', '8h', '2.33h', '8h', '0h', '0h'])
  // From 09:00 to 12:30 is 210 minutes, so 3.5; 08:00 gives -60 minutes, which is raised to 0.
  expect(['2025-03-10T12:30', '2025-03-10T08:00', 'x'].map((end) => hoursBetween('2025-03-10T09:00', end))).toEqual([
    3.5, 0, 0,
  ])
})
