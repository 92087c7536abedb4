/*
 * Holds the plan form's rules without any rendering. A stored plan, or none, becomes a complete
 * form plan through planFormOf; the other functions then derive patches, hints and the permission
 * to save from that plan. An amount can be a number, an empty string or null, and the last two
 * both mean "not given".
 */
import type { PlanCountry, RetirementPlan } from '../shared/retirementPlan'

/**
 * Declared "as const" so that the names form a union type, which PlanFields uses to restrict its
 * amount inputs.
 */
export const PLAN_AMOUNTS = [
  'employee_contrib_percent_default',
  'employee_contrib_flat_default',
  'annual_employee_limit',
  'employer_match_percent',
] as const

const EMPTY_PLAN: RetirementPlan = {
  id: null,
  plan_type: '401k_traditional',
  employee_contrib_method: 'percent',
  employee_contrib_percent_default: '',
  employee_contrib_flat_default: '',
  annual_employee_limit: '',
  enable_ytd_caps: false,
  employer_match_percent: '',
}

/**
 * Has no id, so laying it over a saved plan keeps that plan's id. The blank amounts are deliberate
 * entries: they clear a flat default or a match entered before.
 */
export const RECOMMENDED_DEFAULTS: Omit<RetirementPlan, 'id'> = {
  plan_type: '401k_traditional',
  employee_contrib_method: 'percent',
  employee_contrib_percent_default: 5,
  employee_contrib_flat_default: '',
  annual_employee_limit: 23_000,
  enable_ytd_caps: true,
  employer_match_percent: '',
}

/** The company profile lists Québec in the place of a country. */
export const planCountryOf = (countryCode?: string | null): PlanCountry =>
  /^(ca|qc$)/i.test(countryCode ?? '') ? 'ca' : 'us'

/**
 * Spreading null adds nothing, so no plan gives EMPTY_PLAN. The two selects are set after the
 * spread because a stored null or empty string would otherwise replace their defaults and leave
 * them without a valid option.
 */
export const planFormOf = (stored: Partial<RetirementPlan> | null): RetirementPlan => ({
  ...EMPTY_PLAN,
  ...stored,
  plan_type: stored?.plan_type || EMPTY_PLAN.plan_type,
  employee_contrib_method: stored?.employee_contrib_method || EMPTY_PLAN.employee_contrib_method,
})

/** What changes with the method: only its own default keeps a value. */
export const methodChanges = (
  plan: RetirementPlan,
  method: RetirementPlan['employee_contrib_method'],
): Partial<RetirementPlan> => ({
  employee_contrib_method: method,
  employee_contrib_percent_default: method === 'percent' ? plan.employee_contrib_percent_default || 5 : '',
  employee_contrib_flat_default: method === 'flat' ? plan.employee_contrib_flat_default || '' : '',
})

/**
 * Zero is given: a match of 0 is an entry, while a blank one is not.
 */
const isGiven = (amount: unknown) => amount !== '' && amount !== null

/**
 * A limit is demanded only while caps are on, for without one there is nothing to stop at.
 */
export const lacksLimit = (plan: RetirementPlan) => plan.enable_ytd_caps && !isGiven(plan.annual_employee_limit)

export function limitHint(plan: RetirementPlan): string {
  if (lacksLimit(plan)) return 'Annual limit required when caps are enabled.'
  return plan.enable_ytd_caps
    ? 'Contributions pause automatically when this limit is reached.'
    : 'Caps off means Korvanta will not stop contributions at the annual limit.'
}

/**
 * NaN is ruled out first, because isGiven would accept it. A new plan needs at least one amount;
 * one with an id may be saved with all of them blank, which is how amounts are cleared.
 */
export function canSavePlan(plan: RetirementPlan): boolean {
  const amounts = PLAN_AMOUNTS.map((name) => plan[name])
  return !amounts.some(Number.isNaN) && (Boolean(plan.id) || amounts.some(isGiven))
}
