import { toCents } from '@/core/money/cents'
import { type Employee, employeeName } from '@/manager/shared/employee'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import { formatPayrollMoney } from '../../common/payrollFormat'
import type { FinalizedPayrollRow } from '../../ledger/finalizedPayrollRow'
import { placeOf } from '../../run/payrollChoice'

type Figure = number | string
type Id = number | string

export interface RecordOfEmployment {
  id: number
  /** Records name their employee in one of these three. */
  recruiter_id?: Id | null
  recruiterId?: Id | null
  recruiter?: Id | { id?: Id; name?: string } | null
  last_day?: string
  hours?: Figure
  pay?: Figure
  status?: string
  issued_at?: string | null
}

type RoeCountry = 'Canada' | 'USA'

export interface NewRoe {
  recruiter_id: string
  country: RoeCountry
  province: string
  employment_type: string
  last_day: string
  hours: Figure
  pay: Figure
  reason: string
  sin: string
  ei_deductions: boolean
  cpp_qpp_deductions: boolean
  income_tax_deductions: boolean
}

export interface RoeEmployeeSummary {
  employee?: Partial<Record<'name' | 'email' | 'role' | 'sin' | 'status' | 'province' | 'hire_date', string | null>>
  roe?: { last_day?: string | null; employment_type?: string | null } | null
  /** The latest pay. */
  paystub?: Partial<Record<'hours_worked' | 'gross_pay' | 'net_pay' | 'ei' | 'cpp', Figure | null>> | null
}

const roeProvinceOptions: Record<RoeCountry, readonly [string, ...string[]]> = {
  Canada: ['ON', 'QC', 'BC', 'AB', 'MB', 'NB', 'NL', 'NS', 'PE', 'SK'],
  USA: ['CA', 'TX', 'FL', 'WA', 'IL', 'NY', 'GA', 'PA', 'OH', 'NC'],
}

export function roeEmployeeId({ recruiter_id, recruiterId, recruiter }: RecordOfEmployment): number {
  return Number(recruiter_id ?? recruiterId ?? (typeof recruiter === 'object' ? recruiter?.id : recruiter))
}

/** Those that tell of the same end of the same employment. */
export const sameRoes = ({ recruiter_id, last_day }: NewRoe, roes: readonly RecordOfEmployment[] = []) =>
  roes.filter((roe) => last_day && roe.last_day === last_day && roeEmployeeId(roe) === Number(recruiter_id))

export function roeOwner(roe: RecordOfEmployment, directory: ReadonlyMap<number, Employee>): string {
  const employee = directory.get(roeEmployeeId(roe))
  return employee ? employeeName(employee) : String(roe.recruiter_id ?? '-')
}

type Payslip = Pick<FinalizedPayrollRow, 'start_date' | 'end_date' | 'hours_worked' | 'gross_pay'>

/**
 * The last day of the employee's earlier record, which has counted the payslips until then; empty without one. One that was
 * rejected, or has another day of the same pay period, is none: this one corrects it.
 */
export function earlierRoeDay(
  employeeId: number,
  lastDay: string,
  payslips: readonly Payslip[] = [],
  roes: readonly RecordOfEmployment[] = [],
) {
  const isEarlier = (day: string) =>
    day < lastDay && !payslips.some(({ start_date = '', end_date = '' }) => start_date <= day && lastDay <= end_date)
  const earlier = roes.filter(
    (roe) =>
      roe.status !== 'rejected' && roeEmployeeId(roe) === employeeId && (!lastDay || isEarlier(roe.last_day ?? '')),
  )
  return earlier.reduce((latest, { last_day = '' }) => (last_day > latest ? last_day : latest), '')
}

export const payslipsSince = (day: string, payslips: readonly Payslip[] = []) =>
  payslips.filter(({ start_date = '' }) => start_date > day)

/** What the payslips come to up to the last day paid, and the days that they cover; nothing without any. */
export function paidUntil(lastDay: string, payslips: readonly Payslip[] = []) {
  const paid = payslips.filter(({ start_date = '' }) => !lastDay || start_date <= lastDay)
  if (!paid.length) return null
  const total = (name: 'hours_worked' | 'gross_pay') =>
    paid.reduce((hundredths, payslip) => hundredths + toCents(payslip[name]), 0) / 100
  const days = paid.flatMap(({ start_date = '', end_date = '' }) => [start_date, end_date]).sort()
  return { hours: total('hours_worked'), pay: total('gross_pay'), from: days[0], to: days.at(-1), count: paid.length }
}

/** "1776.45 hours and $58259.33": what payroll comes to by now, where an ROE says otherwise. */
export function paidOtherwise(
  { last_day = '', hours, pay }: Pick<RecordOfEmployment, 'last_day' | 'hours' | 'pay'>,
  payslips?: readonly Payslip[],
): string {
  const paid = paidUntil(last_day, payslips)
  const agrees = !paid || (toCents(paid.hours) === toCents(hours) && toCents(paid.pay) === toCents(pay))
  return agrees ? '' : `${paid.hours} hours and ${formatPayrollMoney(paid.pay)}`
}

/** The new ROE as far as the records of the chosen employee and the company fill it. */
export function prefilledRoe(
  employee: Employee | undefined,
  summary?: RoeEmployeeSummary | null,
  company?: CompanyProfile,
): NewRoe {
  const province = summary?.employee?.province || employee?.province
  const { region, code } = placeOf(employee ? { ...employee, province } : null, company)
  const country = region === 'us' ? 'USA' : 'Canada'
  return {
    recruiter_id: String(employee?.id ?? ''),
    country,
    province: code || roeProvinceOptions[country][0],
    employment_type: summary?.roe?.employment_type || 'Full-time',
    last_day: '',
    hours: '',
    pay: '',
    reason: '',
    sin: summary?.employee?.sin ?? '',
    ei_deductions: true,
    cpp_qpp_deductions: true,
    income_tax_deductions: true,
  }
}

/** A country's places, with the employee's own when the list lacks it. */
export const provincesOf = (country: RoeCountry, prefilled: NewRoe): string[] => [
  ...new Set([...roeProvinceOptions[country], ...(country === prefilled.country ? [prefilled.province] : [])]),
]

export function countryChanges(country: RoeCountry, { province }: NewRoe): Partial<NewRoe> {
  const provinces = roeProvinceOptions[country]
  return { country, province: provinces.includes(province) ? province : provinces[0] }
}
