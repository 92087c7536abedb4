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

const companyProvince = (company?: CompanyProfile) =>
  company?.province_code || (company?.country_code === 'QC' ? 'QC' : company?.address_state)

/** The employee's own province or state, else the company's, as far as it lies in the region. */
export function codeIn(region: PayrollRegion, employee: Employee | null, company?: CompanyProfile): string {
  const codes = payrollRegionStates[region]
  const known = [employee?.province, companyProvince(company), codes.length === 1 && codes[0]]
  return known.find((code) => code && codes.includes(code)) || ''
}

export function placeOf(employee: Employee, company?: CompanyProfile): Pick<PayrollChoice, 'region' | 'code'> {
  const { country, province } = employee
  const isAmerican = /^usa?$/i.test((country || company?.country_code || '').trim())
  const region = isAmerican ? 'us' : (province || companyProvince(company)) === 'QC' ? 'qc' : 'ca'
  return { region, code: province || codeIn(region, employee, company) }
}

/** The region and province that an address names, else the employee's own. */
export function placeIn(address: URLSearchParams, employee: Employee, company?: CompanyProfile) {
  const region = (address.get('region') ?? '') as PayrollRegion
  if (!Object.hasOwn(payrollRegionStates, region)) return placeOf(employee, company)
  return { region, code: codeIn(region, { ...employee, province: address.get('province') ?? '' }, company) }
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
