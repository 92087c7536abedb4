// A few plain rates, to the cent: net = gross − deductions + reimbursement. No real tax is worked out like this.
import {
  amountOf,
  type Levy,
  mapFields,
  PAYROLL_ONE_OFF_FIELDS,
  type PayFrequency,
  RECURRING_DEDUCTION_FIELDS,
} from '@/payroll/common/payrollRecord'
import { noIncomeTaxStates, type PayrollRegion } from '@/payroll/shared/payrollRegions'
import { round, sum } from '../core/lists'
import type { Figures, Hours, Inputs, Run } from './data'
import { deferralOf, type RetirementTerms } from './retirement'

/**
 * Turns annual amounts into the share of one pay period: 52,000 a year is 2,000 biweekly.
 */
export const PERIODS_A_YEAR: Record<PayFrequency, number> = {
  weekly: 52,
  biweekly: 26,
  'semi-monthly': 24,
  monthly: 12,
}

const PREMIUM = 1.5
const BASIC_PERSONAL_AMOUNT = 15_600
const PROVINCIAL_TAX_PERCENT = 5.05
const EMPLOYER_EI_FACTOR = 1.4

/**
 * Pairs must stand in rising order of income, since `incomeTaxOf` ends a bracket where the next
 * pair begins and leaves the last one open. An empty list gives no tax.
 */
type Steps = [annualIncomeFrom: number, rate: number][]
const CANADIAN_STEPS: Steps = [
  [0, 0.15],
  [52_000, 0.205],
]
const FEDERAL_STEPS: Record<PayrollRegion, Steps> = {
  ca: CANADIAN_STEPS,
  qc: CANADIAN_STEPS,
  us: [
    [0, 0.1],
    [13_000, 0.12],
    [52_000, 0.22],
  ],
  other: [],
}

/**
 * A name added here is both worked out in `contributionsOf` and withheld in `calculate`, because
 * both go through this list.
 */
const CONTRIBUTIONS = ['cpp', 'qpp', 'ei', 'rqap', 'fica', 'medicare'] as const satisfies Levy[]
type Contribution = (typeof CONTRIBUTIONS)[number]
const CONTRIBUTION_PERCENTS: Record<PayrollRegion, Partial<Record<Contribution, number>>> = {
  ca: { cpp: 5.95, ei: 1.64 },
  qc: { qpp: 6.4, ei: 1.31, rqap: 0.494 },
  us: { fica: 6.2, medicare: 1.45 },
  other: {},
}

/**
 * The two left out act elsewhere: the credit lowers federal tax, and the reimbursement is added to
 * net pay after the deductions.
 */
export const TAXABLE_EXTRAS = PAYROLL_ONE_OFF_FIELDS.filter(
  (name) => name !== 'tax_credit' && name !== 'non_taxable_reimbursement',
)

/** What a calculation needs to know of the employee and of their year so far. */
export interface Circumstances extends RetirementTerms {
  /**
   * Basic personal amount already applied by the year's earlier runs. The caller has to carry it
   * along and start again from 0 in a new year.
   */
  bpaUsed: number
}

/**
 * True for an American run outside `noIncomeTaxStates`. `incomeTaxOf` gives state tax as 0
 * whatever the state, so the figures of such a run hold none.
 */
export const isRawRun = ({ region, province }: Run) => region === 'us' && !noIncomeTaxStates.has(province)

/**
 * Takes a percent, not a fraction: 1,000 at 5.95 gives 59.50.
 */
const percentOf = (amount: number, percent: unknown) => round((amount * amountOf(percent)) / 100)

function earningsOf(hours: Hours, inputs: Inputs) {
  // A missing input counts as 0, and each is rounded before it enters a sum, so the parts shown
  // add up to the totals.
  const entered = mapFields([...PAYROLL_ONE_OFF_FIELDS, ...RECURRING_DEDUCTION_FIELDS], (name) =>
    round(inputs[name] ?? 0),
  )
  const { rate = 0, vacation_percent = 0, include_vacation_in_gross } = inputs
  const regular_pay = round(hours.regular_hours * rate)
  const overtime_pay = round(hours.overtime_hours * rate * PREMIUM)
  const holiday_pay = round(hours.holiday_hours * rate * PREMIUM)
  const wages = regular_pay + overtime_pay + holiday_pay
  // Vacation pay accrues on wages alone, not on bonuses or other extras. At a rate of 20, 80
  // regular and 5 overtime hours give 1,600 + 150 = 1,750, and 4 percent of that is 70.
  const vacation_pay_calculated = percentOf(wages, vacation_percent)
  // An amount entered by the manager wins even when it is 0, as `??` passes over only null and
  // undefined.
  const vacation_pay = round(inputs.vacation_pay ?? vacation_pay_calculated)
  const extras = sum(TAXABLE_EXTRAS, (name) => entered[name])
  return {
    ...entered,
    rate,
    regular_pay,
    overtime_pay,
    holiday_pay,
    vacation_percent,
    vacation_pay,
    vacation_pay_calculated,
    include_vacation_in_gross,
    gross_pay: round(wages + extras + (include_vacation_in_gross ? vacation_pay : 0)),
  }
}

function incomeTaxOf({ region, pay_frequency }: Run, income: number, credit: number, bpaUsed: number) {
  const periods = PERIODS_A_YEAR[pay_frequency]
  const bpa_annual = region === 'ca' || region === 'qc' ? BASIC_PERSONAL_AMOUNT : 0
  // The smallest of three limits holds: the period's share, what is left of the year, and the
  // income. Biweekly the share is 600; with 15,300 already used, only 300 is applied. An overdrawn
  // year gives 0.
  const bpa_applied = round(Math.max(0, Math.min(bpa_annual / periods, bpa_annual - bpaUsed, income)))
  const taxable = Math.max(0, income - bpa_applied)
  const federal_brackets = FEDERAL_STEPS[region].map(([from, rate], index, steps) => {
    const next = steps[index + 1]
    return { from: round(from / periods), to: next ? round(next[0] / periods) : null, rate }
  })
  // Each bracket taxes only the slice of income between its ends, and one that starts above the
  // income gives 0. Biweekly in the US, 2,500 is taxed as 500 × 0.1 + 1,500 × 0.12 + 500 × 0.22 =
  // 340.
  const owed = sum(
    federal_brackets,
    ({ from, to, rate }) => Math.max(0, Math.min(taxable, to ?? taxable) - from) * rate,
  )
  // The credit can bring federal tax down to 0 but no further; what is left of it is neither paid
  // out nor set against provincial tax.
  const federal_tax_amount = round(Math.max(0, owed - credit))
  const provincial_tax_percent = region === 'ca' ? PROVINCIAL_TAX_PERCENT : 0
  const provincial_tax_amount = percentOf(taxable, provincial_tax_percent)
  return {
    bpa_annual,
    bpa_applied,
    bpa_remaining: round(Math.max(0, bpa_annual - bpaUsed - bpa_applied)),
    federal_brackets,
    federal_tax_amount,
    federal_tax_percent: income > 0 ? round((federal_tax_amount / income) * 100, 3) : 0,
    provincial_tax_amount,
    provincial_tax_percent,
    state_tax_amount: 0,
    state_tax_percent: 0,
    tax: round(federal_tax_amount + provincial_tax_amount),
  }
}

function contributionsOf({ region }: Run, gross: number, { profile }: Circumstances) {
  const isExempt: Partial<Record<Contribution, unknown>> = { cpp: profile.cpp_exempt, ei: profile.ei_exempt }
  // Levies are taken on the whole gross, before any savings. The employer pays the same as the
  // employee except for EI: 2,000 at 1.64 percent is 32.80, and the employer's part 45.92.
  const entries = CONTRIBUTIONS.flatMap((name) => {
    const percent = isExempt[name] ? 0 : (CONTRIBUTION_PERCENTS[region][name] ?? 0)
    const amount = percentOf(gross, percent)
    return [
      [`${name}_percent`, percent],
      [`${name}_amount`, amount],
      [`${name}_employer`, name === 'ei' ? round(amount * EMPLOYER_EI_FACTOR) : amount],
    ]
  })
  return Object.fromEntries(entries) as Record<`${Contribution}_${'percent' | 'amount' | 'employer'}`, number>
}

function savingsOf(run: Run, gross: number, circumstances: Circumstances) {
  const { profile } = circumstances
  const isCanadian = run.region === 'ca' || run.region === 'qc'
  const deferral = deferralOf(run, gross, circumstances)
  const usWages = run.region === 'us' ? gross : 0
  // A Roth deferral is withheld like the other kind but does not lower taxable income. With 100
  // deferred from 2,000, tax is worked out on 2,000 for Roth and on 1,900 otherwise.
  const beforeTax = deferral.isRoth ? 0 : deferral.applied
  const rrsp_percent = isCanadian ? amountOf(profile.rrsp_percent) : 0
  const rrsp_employer_percent = isCanadian ? amountOf(profile.rrsp_employer_percent) : 0
  return {
    rrsp_percent,
    rrsp_employer_percent,
    rrsp: percentOf(gross, rrsp_percent),
    rrsp_employer: percentOf(gross, rrsp_employer_percent),
    retirement: deferral.applied,
    retirement_employer: deferral.match,
    retirement_cap_warning: deferral.capWarning,
    us_401k_employee_applied: deferral.applied,
    us_401k_employer_applied: deferral.match,
    w2_box12_d: beforeTax,
    taxable_wages_federal: round(usWages - beforeTax),
    taxable_wages_ss: usWages,
    taxable_wages_medicare: usWages,
  }
}

export function calculate(run: Run, hours: Hours, inputs: Inputs, circumstances: Circumstances): Figures {
  const earnings = earningsOf(hours, inputs)
  const gross = earnings.gross_pay
  const savings = savingsOf(run, gross, circumstances)
  // Savings have to be known before income tax, because RRSP and pre-tax deferrals come off the
  // income that is taxed.
  const income = gross - savings.rrsp - savings.w2_box12_d
  const incomeTax = incomeTaxOf(run, income, earnings.tax_credit, circumstances.bpaUsed)
  const contributions = contributionsOf(run, gross, circumstances)
  // Employer shares stay out, as they cost the employee nothing. `savings.retirement` is the full
  // deferral, Roth or not.
  const total_deductions = round(
    incomeTax.tax +
      sum(CONTRIBUTIONS, (name) => contributions[`${name}_amount`]) +
      sum(RECURRING_DEDUCTION_FIELDS, (name) => earnings[name]) +
      savings.rrsp +
      savings.retirement,
  )
  const net_pay = round(gross - total_deductions + earnings.non_taxable_reimbursement)
  return { ...hours, ...earnings, ...savings, ...incomeTax, ...contributions, total_deductions, net_pay }
}
