/*
 * Sends the payroll requests and defines the cached reads. Generating, calculating, saving and
 * deleting are plain functions that callers run as actions, while the employee, the history and
 * the yearly totals are query options. The keys of the history and the totals begin with the
 * shared payroll key, so invalidating that key refreshes both after a change. The employee record
 * has a key of its own.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import type { Employee } from '@/manager/shared/employee'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import { computePayDate } from '../editor/payDate'
import type { PayrollRegion } from '../shared/payrollRegions'
import type { PayrollChoice } from './payrollChoice'

export interface PayslipHistoryRow {
  id: number
  /** Older entries have only their month. */
  start_date?: string | null
  end_date?: string | null
  month?: string
  region?: PayrollRegion
  net_pay?: number
  finalized?: boolean
}

type PayrollYtdTotals = Partial<Record<'gross_pay' | 'tax' | 'vacation_pay' | 'retirement', number>>

export async function generatePayroll(run: PayrollRecord): Promise<PayrollRecord> {
  const { data } = await apiClient.post<PayrollRecord & { payroll?: PayrollRecord }>(
    '/automation/payroll/generate',
    run,
  )
  // The record may arrive wrapped in `payroll` or bare, and both forms give the same result. An
  // empty body gives an empty record here, whereas `calculatePayroll` throws.
  return data?.payroll ?? (data || {})
}

/** An answer without a record is a failure: the old totals would otherwise pass for new ones. */
export async function calculatePayroll(record: PayrollRecord): Promise<PayrollRecord> {
  const { data } = await apiClient.post<unknown>('/payroll/calculate', record)
  if (!isRecord(data)) throw new UserError('The calculation came back empty.')
  return data
}

export async function savePayroll(record: PayrollRecord) {
  // Undefined, 0 and an empty string all count as missing. As the function is async, the error
  // reaches the caller as a rejected promise, before any request is sent.
  if (!record.recruiter_id || !record.start_date || !record.end_date)
    throw new UserError('Missing required payroll fields.')
  // `id` wins over `payroll_id`: with 7 and 5, 7 is sent. For a record with neither it is
  // undefined.
  await apiClient.post('/automation/payroll/save', { ...record, payroll_id: record.id ?? record.payroll_id })
}

/**
 * The entry is identified by employee, region, month and dates, and the row's `id` is not sent.
 * Null or empty dates become undefined, leaving the month to name the period.
 */
export function deletePayrollEntry(employeeId: number, { month, region, start_date, end_date }: PayslipHistoryRow) {
  const dates = { start_date: start_date || undefined, end_date: end_date || undefined }
  const params = { recruiter_id: employeeId, month, region, ...dates }
  return bodyOf(apiClient.delete<{ message?: string } | null>('/payroll/delete', { params }))
}

/**
 * The default of 0 lets a component call this before an employee is known, since the query stays
 * disabled until the id is truthy.
 */
export const employeeRecordQuery = (id = 0) =>
  queryOptions({
    queryKey: ['payroll-employee', id],
    // `id` is spread last, so the result carries the requested id whatever the answer contains.
    queryFn: async () => ({ ...(await bodyOf(apiClient.get<Employee>(`/api/recruiters/${pathSegment(id)}`))), id }),
    enabled: Boolean(id),
  })

export function payslipHistoryQuery({ employee, region, startDate, endDate, month }: PayrollChoice) {
  // Only a complete pair of dates counts. With a start but no end, the start is dropped and the
  // month is sent instead.
  const period = startDate && endDate ? { start_date: startDate, end_date: endDate } : { month }
  const params = { recruiter_id: employee?.id, region, ...period }
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'history', params],
    queryFn: async () => listIn<PayslipHistoryRow>((await apiClient.get('/payroll/history', { params })).data),
  })
}

const payrollYtd = (recruiter_id: number | undefined, year: number | string) =>
  bodyOf(apiClient.get<PayrollYtdTotals>('/payroll/ytd', { params: { recruiter_id, year } }))

/** A payroll counts in the year in which it is paid. */
export function payrollYtdQuery(choice: PayrollChoice, company?: CompanyProfile, pay_date?: string | null) {
  const { employee, startDate, endDate, month } = choice
  // If the period ends on 2024-12-28 and the computed pay date is 2025-01-03, the year is 2025.
  // Without a pay date the start date decides, then the month, so 2024-12 gives 2024.
  const year = (computePayDate({ end_date: endDate, pay_date }, company) || startDate || month).slice(0, 4)
  // The key holds the year and not the dates, so periods paid in the same year share one cached
  // total per employee.
  return queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'year-to-date', employee?.id, year],
    queryFn: () => payrollYtd(employee?.id, year),
  })
}
