/*
 * Checks the pure helpers for rule terms and money texts, without a page or a back end.
 */
import { expect, test } from 'vitest'
import { formatLedgerAmount, formatPayoutAmount, formatShortAmount } from './commissionLedger'
import { nextRuleTerms, ruleProblem, sortRules } from './commissionRule'

const DEFAULTS = { version: 1, close_bonus_pct: 40, recurring_pct: 20, months_cap: 12 }

test('a new rule follows the highest version, on the active rule’s terms', () => {
  const rules = [
    { id: 1, version: 7, close_bonus_pct: 50 },
    { id: 2, version: 3, close_bonus_pct: 35, recurring_pct: 0, is_active: true },
    { id: 3, version: 9 },
  ]
  expect(nextRuleTerms([])).toEqual(DEFAULTS)
  // The version is 9 + 1, although rule 3 is not active. The active rule gives 35 and its 0, which
  // ?? keeps, and its missing cap becomes 12.
  expect(nextRuleTerms(rules)).toEqual({ version: 10, close_bonus_pct: 35, recurring_pct: 0, months_cap: 12 })
  expect(sortRules(rules).map(({ version }) => version)).toEqual([3, 9, 7])
})

// Each row overrides DEFAULTS. 100 and 0 are allowed bounds, and the row with two problems gets
// the message of the first check.
test.each([
  [{ close_bonus_pct: 100, months_cap: 0 }, undefined],
  [{ version: null, close_bonus_pct: -1 }, 'Version must be a number.'],
  [{ close_bonus_pct: 100.5 }, 'Close bonus percent must be between 0 and 100.'],
  [{ recurring_pct: null }, 'Recurring percent must be between 0 and 100.'],
  [{ months_cap: Number.NaN }, 'Months cap must be 0 or greater.'],
])('%o: %s', (terms, problem) => expect(ruleProblem({ ...DEFAULTS, ...terms })).toBe(problem))

// A missing currency counts as dollars, yet adds no code after the amount.
test.each([
  [123456, 'usd', ['1234.56 USD', '$1234.56 USD', '$1234.56']],
  [-250, 'eur', ['-2.50 EUR', '-2.50 EUR', '-2.50 EUR']],
  [null, null, ['0.00', '$0.00', '$0.00']],
])('%s cents in %s', (cents, currency, texts) => {
  expect([formatLedgerAmount, formatPayoutAmount, formatShortAmount].map((format) => format(cents, currency))).toEqual(
    texts,
  )
})
