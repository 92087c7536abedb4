/*
 * Turns a period's gross pay into the employee's deferral and the employer's match. A percentage
 * or flat amount is chosen first, then held within the gross pay, then within what the year's
 * limit leaves. The caller supplies what was deferred elsewhere in the year, as nothing is looked
 * up or stored here.
 */
import { amountOf } from '@/payroll/common/payrollRecord'
import { round } from '../core/lists'
import type { Run, StoredRetirementElection, StoredRetirementPlan } from './data'

export interface RetirementTerms {
  /** The staff record's `profile`. */
  profile: Record<string, unknown>
  plan?: StoredRetirementPlan
  /** The newest comes last, and may not have begun. */
  elections: StoredRetirementElection[]
  /** What the year's other payrolls have deferred. */
  deferred: number
}

function choiceOf(run: Run, plan: StoredRetirementPlan, elections: StoredRetirementElection[]) {
  // Dates compare as text, and an election without a start date counts as begun. With starts of
  // 2030-01-01 and 2030-07-01, a run that ends on 2030-06-30 takes the first.
  const election = elections.findLast(({ effective_start_date }) => (effective_start_date ?? '') <= run.end_date)
  // A percentage of 0 is still a choice and keeps the plan's default away; only an election with
  // neither amount falls through.
  if (election && (election.contrib_percent ?? election.contrib_flat) !== null)
    return { percent: election.contrib_percent, flat: election.contrib_flat, isRoth: election.contrib_type === 'roth' }
  return {
    percent: plan.employee_contrib_method === 'percent' ? plan.employee_contrib_percent_default : null,
    flat: plan.employee_contrib_flat_default,
    isRoth: plan.plan_type === '401k_roth',
  }
}

/** The period's 401(k): the election, else the plan's default, up to the annual limit. Nothing without a plan. */
export function deferralOf(run: Run, gross: number, { profile, plan, elections, deferred }: RetirementTerms) {
  if (run.region !== 'us' || !plan) return { applied: 0, match: 0, isRoth: false, capWarning: null }
  const { percent, flat, isRoth } = choiceOf(run, plan, elections)
  const asked = percent === null ? amountOf(flat) : (gross * amountOf(percent)) / 100
  const desired = round(Math.max(0, Math.min(gross, asked)))
  const limit = plan.enable_ytd_caps && plan.annual_employee_limit
  // With a limit of 1000, 900 deferred and 150 desired, 100 remains, so 100 is applied and the
  // warning reports the difference.
  const remaining_cap = limit ? round(Math.max(0, limit - deferred)) : desired
  const applied = Math.min(desired, remaining_cap)
  const matchPercent = amountOf(profile.retirement_employer_percent) || amountOf(plan.employer_match_percent)
  return {
    applied,
    match: Math.min(applied, round((gross * matchPercent) / 100)),
    isRoth,
    capWarning: applied < desired ? { desired, applied, remaining_cap } : null,
  }
}
