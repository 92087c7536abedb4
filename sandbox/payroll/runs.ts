// From a request's record to a calculated run, and back to the record that the editor holds.
import {
  amountOf,
  isVacationInGross,
  mapFields,
  PAYROLL_ONE_OFF_FIELDS,
  type PayrollRecord,
  RECURRING_DEDUCTION_FIELDS,
} from '@/payroll/common/payrollRecord'
import { payrollRegionStates } from '@/payroll/shared/payrollRegions'
import type { StaffRequest } from '../business/staffRoutes'
import { only, round } from '../core/lists'
import { refuse } from '../core/session'
import { type Circumstances, calculate, isRawRun, PERIODS_A_YEAR } from './calculation'
import {
  type Figures,
  type Hours,
  type Inputs,
  isSameRun,
  type PayrollDraft,
  type Run,
  type Tenant,
  yearOf,
} from './data'
import { latestOf, latestPayrolls, totalOf } from './ledger'
import { payDateOf } from './payDate'
import { timeWorked, totalHours } from './timeWorked'

/** Drafts are numbered apart from finalized payrolls, so that a "payroll id" names one of either. */
export const FIRST_DRAFT_ID = 500_001

export function readRun(request: StaffRequest<unknown>, body: PayrollRecord): Run {
  const member = request.find('staff', body.recruiter_id)
  const { region = 'ca', pay_frequency = 'biweekly', start_date = '', end_date = '' } = body
  if (!Object.hasOwn(payrollRegionStates, region)) refuse(400, 'Unknown payroll region.')
  if (!Object.hasOwn(PERIODS_A_YEAR, pay_frequency)) refuse(400, 'Unknown pay frequency.')
  if (end_date && start_date > end_date) refuse(400, 'The period ends before it starts.')
  const run: Run = {
    employee_id: member.id,
    employee_name: member.full_name,
    region,
    province: (region === 'us' && body.state) || body.province || member.province,
    start_date,
    end_date,
    month: body.month || start_date.slice(0, 7),
    pay_frequency,
  }
  // A correction belongs to the tax year in which it was paid, whatever the company's rule is by now.
  return { ...run, pay_date: latestOf(request, run)?.pay_date ?? payDateOf(request.company, run) }
}

export const runOf = (row: Run): Run =>
  only(row, [
    ...(['employee_id', 'employee_name', 'region', 'province', 'start_date', 'end_date'] as const),
    ...(['pay_date', 'month', 'pay_frequency'] as const),
  ])

export function requirePeriod(run: Run): Run {
  return run.start_date && run.end_date ? run : refuse(400, 'A start and an end date are required.')
}

/** A missing amount is 0. `vacation_pay` is taken as it stands. */
export const readInputs = (body: PayrollRecord): Inputs => ({
  ...mapFields(
    [...PAYROLL_ONE_OFF_FIELDS, ...RECURRING_DEDUCTION_FIELDS, 'rate', 'vacation_percent', 'vacation_pay'],
    (name) => amountOf(body[name]),
  ),
  include_vacation_in_gross: isVacationInGross(body),
})

/** What a manager decided in a stored run. Vacation pay that only followed from the wages follows from them anew. */
export const decidedInputs = (row: Figures): Inputs => ({
  ...readInputs(row),
  ...(row.vacation_pay === row.vacation_pay_calculated && { vacation_pay: undefined }),
})

export function retirementTermsOf({ rows, find }: Tenant, employeeId: number) {
  return {
    profile: find('staff', employeeId).profile,
    plan: rows('retirement_plans', ({ country }) => country === 'us')[0],
    elections: rows('retirement_elections', ({ employee_id }) => employee_id === employeeId),
  }
}

function circumstancesOf(tenant: Tenant, run: Run): Circumstances {
  const others = latestPayrolls(
    tenant,
    (row) => row.employee_id === run.employee_id && yearOf(row) === yearOf(run) && !isSameRun(row, run),
  )
  const earlier = others.filter(({ start_date }) => start_date < run.start_date)
  const terms = retirementTermsOf(tenant, run.employee_id)
  const finalized = latestOf(tenant, run)
  return {
    ...terms,
    // A correction withholds at the rate of the payroll that it replaces.
    profile: { ...terms.profile, ...(finalized && only(finalized, ['rrsp_percent', 'rrsp_employer_percent'])) },
    bpaUsed: totalOf(earlier, 'bpa_applied'),
    deferred: totalOf(others, 'us_401k_employee_applied'),
  }
}

/** The demo's older payrolls have outlived their shifts, and can still be corrected: also by leave approved since. */
const withPresentLeave = ({ regular_hours, overtime_hours, holiday_hours, paid_leave_hours }: Hours, now: Hours) =>
  totalHours({
    ...now,
    regular_hours: round(regular_hours - paid_leave_hours + now.paid_leave_hours),
    overtime_hours,
    holiday_hours,
  })

/** The run's figures as they are now. The hours are never the caller's. */
export function calculateRun(tenant: Tenant, run: Run, inputs: Inputs) {
  const { hours, leave, hasShifts } = timeWorked(tenant, run)
  const finalized = hasShifts ? undefined : latestOf(tenant, run)
  const paidHours = finalized ? withPresentLeave(finalized, hours) : hours
  const figures = calculate(run, paidHours, inputs, circumstancesOf(tenant, run))
  return { figures, leave }
}

export const draftOf = ({ rows }: Tenant, run: Run) => rows('payroll_drafts', (draft) => isSameRun(draft, run))[0]

export function keepDraft(tenant: Tenant, run: Run, figures: Figures, saved_at?: string): PayrollDraft {
  const draft = draftOf(tenant, run)
  const fields = { ...figures, ...run, saved_at: saved_at ?? draft?.saved_at ?? null }
  return draft ? tenant.change('payroll_drafts', draft.id, fields) : tenant.add('payroll_drafts', fields)
}

export const rawModeWarning = ({ province }: Run) =>
  `State withholding for ${province} is not supported. This is a raw preview: it can be exported, but not finalized.`

/** A calculated run as the editor's record. */
export function recordOf(run: Run, { figures, leave }: ReturnType<typeof calculateRun>): PayrollRecord {
  const { employee_id, ...period } = run
  const isRaw = isRawRun(run)
  return {
    ...figures,
    ...leave,
    ...period,
    recruiter_id: employee_id,
    ...(run.region === 'us' && { state: run.province }),
    ...(figures.bpa_annual > 0 && { flags: only(figures, ['bpa_annual', 'bpa_applied', 'bpa_remaining']) }),
    payroll_mode: isRaw ? 'raw' : 'full',
    state_withholding_supported: !isRaw,
    warnings: isRaw ? [rawModeWarning(run)] : [],
  }
}
