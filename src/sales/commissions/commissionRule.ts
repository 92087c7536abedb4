import { NO_VALUE } from '@/core/format'

/** One version of the commission terms. It is never changed: new terms are a new rule. */
export interface CommissionRule {
  id: number
  version?: number | null
  close_bonus_pct?: number | null
  recurring_pct?: number | null
  months_cap?: number | null
  is_active?: boolean
  created_at?: string | null
}

/** The form's values: null while a field is empty, NaN while it holds no number. */
export type RuleTerms = Record<'version' | 'close_bonus_pct' | 'recurring_pct' | 'months_cap', number | null>

const versionOf = ({ version }: CommissionRule) => version ?? 0

export const termsText = ({ close_bonus_pct, recurring_pct, months_cap }: CommissionRule | RuleTerms) =>
  `Close bonus: ${close_bonus_pct ?? 0}% • Recurring: ${recurring_pct ?? 0}% • Months cap: ${months_cap ?? NO_VALUE}`

export const activeRule = (rules: readonly CommissionRule[]) => rules.find(({ is_active }) => is_active)

/** Active rules first, then the newest. */
export const sortRules = (rules: readonly CommissionRule[]) =>
  [...rules].sort((a, b) => Number(Boolean(b.is_active)) - Number(Boolean(a.is_active)) || versionOf(b) - versionOf(a))

/** The next version, on the terms that hold now. */
export function nextRuleTerms(rules: readonly CommissionRule[]): RuleTerms {
  const active = activeRule(rules)
  return {
    version: Math.max(0, ...rules.map(versionOf)) + 1,
    close_bonus_pct: active?.close_bonus_pct ?? 40,
    recurring_pct: active?.recurring_pct ?? 20,
    months_cap: active?.months_cap ?? 12,
  }
}

const isWithin = (value: number | null, min = Number.NEGATIVE_INFINITY, max = Number.POSITIVE_INFINITY) =>
  value !== null && Number.isFinite(value) && value >= min && value <= max

/** An empty field is no 0: the rule would be active at once, and for good. */
export function ruleProblem(terms: RuleTerms): string | undefined {
  if (!isWithin(terms.version)) return 'Version must be a number.'
  if (!isWithin(terms.close_bonus_pct, 0, 100)) return 'Close bonus percent must be between 0 and 100.'
  if (!isWithin(terms.recurring_pct, 0, 100)) return 'Recurring percent must be between 0 and 100.'
  return isWithin(terms.months_cap, 0) ? undefined : 'Months cap must be 0 or greater.'
}
