import type { Employee } from '@/manager/shared/employee'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import {
  amountOf,
  mapFields,
  PAYROLL_ONE_OFF_FIELDS,
  type PayFrequency,
  type PayrollRecord,
  RECURRING_DEDUCTION_FIELDS,
} from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { frequencyFor, PAY_FREQUENCY_LABELS } from '../periods/payPeriods'
import {
  defaultVacationPercent,
  type PayrollRegion,
  payrollRegionStates,
  vacationInGrossByDefault,
} from '../shared/payrollRegions'

/** What the period selector shows. */
export interface PayrollChoice {
  employee: Employee | null
  region: PayrollRegion
  /** The province or the state; empty until it is known, since the taxes follow from it. */
  code: string
  startDate: string
  endDate: string
  payFrequency: PayFrequency
  /** The month in which the page was opened, for as long as no period is chosen. */
  month: string
}

type Terms = 'region' | 'code' | 'payFrequency'

/** What a choice follows from. */
export interface PayrollBasis extends Omit<PayrollChoice, Terms> {
  company?: CompanyProfile
  /** Chosen by hand, for this employee alone; also by an address, which may hold anything. */
  picked: { [Term in Terms]?: string | null } & {
    /** An address names it with the days, and it ends with them, as if they had been previewed. */
    isForDays?: boolean
  }
  /** What was finalized for the period. */
  paid?: FinalizedPayrollRow | null
  /** The employee's payroll before: these days may be the rest of its period. */
  paidBefore?: FinalizedPayrollRow
}

const firstOf = <Name extends string>(names: Record<Name, unknown>, ...given: (string | null | undefined)[]) =>
  given.find((one): one is Name => Object.hasOwn(names, one ?? ''))

const companyProvince = (company?: CompanyProfile) =>
  company?.province_code || (company?.country_code === 'QC' ? 'QC' : company?.address_state)

/** The employee's own province or state, else the company's, as far as it lies in the region. */
function codeIn(region: PayrollRegion, employee: Employee | null, company?: CompanyProfile): string {
  const codes = payrollRegionStates[region]
  const known = [employee?.province, companyProvince(company), codes.length === 1 && codes[0]]
  return known.find((code) => code && codes.includes(code)) || ''
}

export function placeOf(employee: Employee | null, company?: CompanyProfile): Pick<PayrollChoice, 'region' | 'code'> {
  const { country, province } = employee ?? {}
  const isAmerican = /^usa?$/i.test((country || company?.country_code || '').trim())
  const region = isAmerican ? 'us' : (province || companyProvince(company)) === 'QC' ? 'qc' : 'ca'
  return { region, code: province || codeIn(region, employee, company) }
}

/** By hand, else as the period was finalized, else as the profile, the company and the days have it by now. */
export function choiceOf({ company, picked, paid, paidBefore, ...chosen }: PayrollBasis): PayrollChoice {
  const own = placeOf(chosen.employee, company)
  const region = firstOf(payrollRegionStates, picked.region, paid?.region) ?? own.region
  const code = [picked.code, paid?.province].find((one) => one && payrollRegionStates[region].includes(one))
  return {
    ...chosen,
    region,
    code: code || (region === own.region ? own.code : codeIn(region, chosen.employee, company)),
    payFrequency:
      firstOf(PAY_FREQUENCY_LABELS, picked.payFrequency, paid?.pay_frequency) ??
      frequencyFor(chosen.startDate, chosen.endDate, company, firstOf(PAY_FREQUENCY_LABELS, paidBefore?.pay_frequency)),
  }
}

export const lacksCode = ({ region, code }: Pick<PayrollChoice, 'region' | 'code'>) =>
  !code && payrollRegionStates[region].length > 0

/** The fields by which a record and a request name their run. They always come from the selector. */
export const runFieldsOf = ({ employee, region, code, startDate, endDate, payFrequency, month }: PayrollChoice) =>
  ({
    recruiter_id: employee?.id,
    region,
    province: code,
    state: region === 'us' ? code : undefined,
    start_date: startDate || undefined,
    end_date: endDate || undefined,
    pay_frequency: payFrequency,
    // A December that is paid, or corrected, in January stays December's.
    month: startDate.slice(0, 7) || month,
  }) satisfies PayrollRecord

/** What every new pay takes from the employee's profile. */
export const profileAmounts = (employee: Employee | null) => ({
  rate: amountOf(employee?.hourly_rate),
  ...mapFields(RECURRING_DEDUCTION_FIELDS, (name) => amountOf(employee?.[`default_${name}`])),
})

/** What a pay holds before anybody has entered anything. */
export const usualInputs = ({ region, code, employee }: PayrollChoice) => ({
  vacation_percent: defaultVacationPercent(region, code),
  include_vacation_in_gross: vacationInGrossByDefault(region),
  ...mapFields(PAYROLL_ONE_OFF_FIELDS, () => 0),
  ...profileAmounts(employee),
})
