import type { Employee } from '@/manager/shared/employee'
import {
  amountOf,
  mapFields,
  type PayFrequency,
  type PayrollRecord,
  RECURRING_DEDUCTION_FIELDS,
} from '../common/payrollRecord'
import { defaultVacationPercent, type PayrollRegion, vacationInGrossByDefault } from '../shared/payrollRegions'

/** What the period selector shows. */
export interface PayrollChoice {
  employee: Employee | null
  region: PayrollRegion
  /** The province or the state. */
  code: string
  startDate: string
  endDate: string
  payFrequency: PayFrequency
  /** The month in which the page was opened; no control changes it. */
  month: string
}

export const DEFAULT_CODES: Record<PayrollRegion, string> = { ca: 'ON', qc: 'QC', us: 'CA', other: 'ON' }

export function placeOf({ country, province }: Employee): Pick<PayrollChoice, 'region' | 'code'> {
  if (/^usa?$/i.test(country?.trim() ?? '')) return { region: 'us', code: province || DEFAULT_CODES.us }
  return { region: province === 'QC' ? 'qc' : 'ca', code: province || DEFAULT_CODES.ca }
}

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
    month,
  }) satisfies PayrollRecord

export const vacationDefaultsOf = ({ region, code }: PayrollChoice) => ({
  vacation_percent: defaultVacationPercent(region, code),
  include_vacation_in_gross: vacationInGrossByDefault(region),
})

export const employeeDeductionDefaults = (employee: Employee | null) =>
  mapFields(RECURRING_DEDUCTION_FIELDS, (name) => amountOf(employee?.[`default_${name}`]))
