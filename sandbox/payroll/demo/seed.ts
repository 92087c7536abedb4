import type { PayFrequency } from '@/payroll/common/payrollRecord'
import { generatePayPeriods } from '@/payroll/periods/payPeriods'
import { CHAIN_ID, SUNRISE_ID } from '../../business/companies'
import { addLeave } from '../../business/schedule'
import type { StaffMember } from '../../business/staff'
import { tenantTables } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { chance } from '../../core/chance'
import { round } from '../../core/lists'
import { dayOf, daysLater } from '../../core/zoneDay'
import { calculate, PERIODS_A_YEAR } from '../calculation'
import { type FinalizedPayroll, type Hours, type Inputs, type Run, type Tenant, yearOf } from '../data'
import { addVersion } from '../ledger'
import { usualInputs } from '../runRoutes'
import { retirementTermsOf } from '../runs'
import { isPaidIn, timeOf, totalHours } from '../timeWorked'

const [MAYA, SOFIA, AMIRA, JUN, THEO, PAUL, NORA, VICTOR] = [1, 3, 4, 5, 7, 10, 11, 13]
/** The present period is open, and so is the one before it, whose hours are all there. */
const OPEN_DAYS = 14
/** How far back the demo's shifts go, in the small tenant and in the large one. */
const [SHIFT_DAYS, CHAIN_SHIFT_DAYS] = [91, 35]

const todayOf = ({ now }: Backend) => dayOf(now().toMillis(), 'America/Toronto').date

function periodsUntil(lastDay: string, today: string, frequency: PayFrequency) {
  const year = Number(today.slice(0, 4))
  return [year - 1, year].flatMap((one) => generatePayPeriods(frequency, one)).filter(({ end }) => end < lastDay)
}

/** The one American worked from Florida, where payroll can be finalized, until her move to New York. */
const runsOf = (member: StaffMember, periods: ReturnType<typeof periodsUntil>, pay_frequency: PayFrequency): Run[] =>
  periods
    .filter(({ end }) => end >= member.hire_date)
    .map(({ start, end }) => ({
      employee_id: member.id,
      employee_name: member.full_name,
      region: member.country === 'USA' ? 'us' : 'ca',
      province: member.country === 'USA' ? 'FL' : member.province,
      start_date: start,
      end_date: end,
      month: start.slice(0, 7),
      pay_frequency,
    }))

function madeUpHours({ employee_id, start_date, pay_frequency }: Run): Hours {
  const luck = chance(employee_id, Date.parse(start_date) / 86_400_000)
  const weeks = 52 / PERIODS_A_YEAR[pay_frequency]
  return totalHours({
    regular_hours: round(weeks * (28 + (employee_id % 5) * 2 + luck * 3), 1),
    overtime_hours: luck > 0.9 ? 3 : 0,
  })
}

/** Finalizes one employee's runs in order, carrying the year's sums along. */
function bookkeeper(tenant: Tenant, member: StaffMember, by: StaffMember) {
  const terms = retirementTermsOf(tenant, member.id)
  let year = { number: 0, bpaUsed: 0, deferred: 0 }
  return (run: Run, hours: Hours, extras: Partial<Inputs> = {}, correction?: Partial<Inputs>): FinalizedPayroll => {
    if (year.number !== yearOf(run)) year = { number: yearOf(run), bpaUsed: 0, deferred: 0 }
    const finalize = (inputs: Partial<Inputs>, day: number, previous?: FinalizedPayroll) => {
      const figures = calculate(run, hours, { ...usualInputs(member, run), ...inputs }, { ...terms, ...year })
      const at = `${daysLater(run.end_date, day)}T15:00:00.000Z`
      return addVersion(tenant, run, figures, { by, at, pay_date: run.end_date, previous })
    }
    const first = finalize(extras, 5)
    const row = correction ? finalize({ ...extras, ...correction }, 7, first) : first
    year.bpaUsed += row.bpa_applied
    year.deferred += row.us_401k_employee_applied
    return row
  }
}

/** Sick leave that was approved for a day on which Jun came in after all: it blocks that period. */
function seedLeaveBlocker(backend: Backend, tenant: Tenant, openFrom: string) {
  const [shift] = tenant.rows(
    'shifts',
    ({ recruiter_id, status, date }) => recruiter_id === JUN && status === 'approved' && date >= openFrom,
  )
  if (!shift) return
  addLeave(backend, {
    company_id: SUNRISE_ID,
    recruiter_id: JUN,
    leave_type: 'sick',
    reason: 'A cold coming on',
    start_date: shift.date,
    requested_hours: 8,
    approved_hours: 8,
    status: 'approved',
    payroll_ready: true,
    reviewer_name: 'Maya Okafor',
    reviewed_at: shift.start,
    created_at: shift.start,
  })
}

const PAY_TERMS: Record<number, object> = {
  [AMIRA]: { default_medical_insurance: 38.5, default_dental_insurance: 12, rrsp_percent: 4, rrsp_employer_percent: 2 },
  [THEO]: { default_union_dues: 22 },
}

/** Recurring deductions and the 401(k) plan. The payroll provider knows everybody but the newcomer, who has no SIN on file either. */
export function seedPayTerms(backend: Backend) {
  const { rows, change, add } = tenantTables(backend, SUNRISE_ID)
  for (const { id, profile } of rows('staff', (member) => member.id !== NORA)) {
    const numbers = { external_payroll_employee_id: `EMP-${1000 + id}`, insurance_number: `000 000 ${100 + id}` }
    change('staff', id, { profile: { ...numbers, ...PAY_TERMS[id], ...profile } })
  }
  add('retirement_plans', {
    country: 'us',
    plan_type: '401k_traditional',
    employee_contrib_method: 'percent',
    employee_contrib_percent_default: 5,
    employee_contrib_flat_default: null,
    annual_employee_limit: 23_000,
    enable_ytd_caps: true,
    employer_match_percent: 3,
  })
}

/** By employee, and by how many periods back. */
const CORRECTIONS: Record<number, Record<number, Partial<Inputs>>> = {
  [SOFIA]: { 0: { bonus: 150 } },
  [AMIRA]: { 2: { commission: 84.5 } },
  [JUN]: { 3: { shift_premium: 42 } },
}

/** Last year's and this year's biweekly payroll. Sofia's newest one was corrected by a bonus; Victor left on the way. */
export function seedSunrisePayrolls(backend: Backend) {
  const tenant = tenantTables(backend, SUNRISE_ID)
  const today = todayOf(backend)
  const periods = periodsUntil(daysLater(today, -OPEN_DAYS), today, 'biweekly')
  for (const member of tenant.rows('staff', ({ id }) => id <= VICTOR)) {
    const finalize = bookkeeper(tenant, member, tenant.find('staff', member.id % 2 ? PAUL : MAYA))
    const approved = tenant.rows('shifts', (shift) => shift.recruiter_id === member.id && shift.status === 'approved')
    const leave = tenant.rows('leave_requests', ({ recruiter_id }) => recruiter_id === member.id)
    const runs = runsOf(member, member.id === VICTOR ? periods.slice(0, -8) : periods, 'biweekly')
    for (const [index, run] of runs.entries()) {
      const paid = approved.filter(isPaidIn(run))
      const hasShifts = paid.length > 0 && run.end_date >= daysLater(today, -SHIFT_DAYS)
      const tip = member.department_id === 1 ? Math.round(60 + chance(member.id, index) * 120) : 0
      const correction = CORRECTIONS[member.id]?.[runs.length - 1 - index]
      finalize(run, hasShifts ? timeOf(run, approved, leave).hours : madeUpHours(run), { tip }, correction)
      for (const { id } of paid) tenant.change('shifts', id, { is_locked: true })
    }
  }
  seedLeaveBlocker(backend, tenant, daysLater(periods.at(-1)?.end ?? today, 1))
}

/** Everybody's monthly payroll, up to where the large tenant's shifts begin. The last two months were corrected. */
export function seedChainPayrolls(backend: Backend) {
  const tenant = tenantTables(backend, CHAIN_ID)
  const today = todayOf(backend)
  const periods = periodsUntil(daysLater(today, -CHAIN_SHIFT_DAYS), today, 'monthly')
  const [manager] = tenant.rows('staff', ({ is_manager }) => is_manager)
  for (const member of tenant.rows('staff', ({ hourly_rate }) => hourly_rate > 0)) {
    const finalize = bookkeeper(tenant, member, manager ?? member)
    const runs = runsOf(member, periods, 'monthly')
    const correction = { bonus: 50, commission: 20 + (member.id % 40), travel_allowance: 15 }
    for (const [index, run] of runs.entries())
      finalize(run, madeUpHours(run), {}, index >= runs.length - 2 ? correction : undefined)
  }
}
