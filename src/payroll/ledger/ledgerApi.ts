/*
 * Loads the payroll ledger page by page for its list, gathers finalized payslips across pages, and
 * starts the export of a file. One LedgerFilter drives both the list and the export, and its
 * finalizedOnly flag picks the endpoint in each. The payslip gatherer takes plain dates instead
 * and filters and sorts what it gets before handing it on.
 */
import { queryOptions, skipToken } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import type { Employee } from '@/manager/shared/employee'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import { pageOfList, readRowsPage, setFilters } from '../common/pagedQueries'
import { downloadFile } from '../common/payrollFiles'
import { isPreviewOnly } from '../shared/payrollRegions'
import type { FinalizedPayrollRow } from './finalizedPayrollRow'

export interface LedgerFilter extends StaffChoice, DateRange {
  finalizedOnly: boolean
  region: string
  month: string
}

export const LEDGER_PAGE_SIZE = 50

/**
 * Shared by the list and the export, so that a file is narrowed by the same four fields as the
 * rows on screen.
 */
const narrowingOf = ({ employeeId, region, month, departmentId }: LedgerFilter) =>
  setFilters({ recruiter_id: employeeId, region, month, department_id: departmentId })

async function loadRawPayroll(filter: LedgerFilter, page: number) {
  const params = {
    page,
    page_size: LEDGER_PAGE_SIZE,
    latest_only: true,
    start_date: filter.from,
    end_date: filter.to,
    finalized_only: filter.finalizedOnly || undefined,
    ...narrowingOf(filter),
  }
  const path = filter.finalizedOnly ? '/automation/payroll/raw' : '/automation/payroll/raw-preview'
  return readRowsPage((await apiClient.get<{ rows?: FinalizedPayrollRow[] }>(path, { params })).data)
}

/** Asks nothing without a filter. */
export const ledgerQuery = (filter: LedgerFilter | null, page: number) =>
  queryOptions({
    ...pageOfList('ledger', { filter }, { page }),
    queryFn: filter ? () => loadRawPayroll(filter, page) : skipToken,
  })

export const LONGEST_PERIOD_DAYS = 31
export const FIRST_DAY_OF_ALL = '1970-01-01'
const PAYSLIPS_A_REQUEST = 500

/** All finalized payslips whose periods end within the dates, of one employee or of everybody, the latest last. */
export async function payslipsEndingIn(from: string, to: string, recruiter_id: number | null = null) {
  // A payslip that ends on the first day may have begun weeks before it, so the request reaches
  // back 31 days: from 2024-03-31 it asks from 2024-02-29. The filter below drops the extra ones.
  const dates = { start_date: addDays(from, -LONGEST_PERIOD_DAYS), end_date: to }
  const params = { ...setFilters({ recruiter_id }), ...dates, finalized_only: true, latest_only: true }
  const payslips: FinalizedPayrollRow[] = []
  for (let page = 1; ; page++) {
    const { data } = await apiClient.get<{ rows?: FinalizedPayrollRow[] }>('/automation/payroll/raw', {
      params: { ...params, page_size: PAYSLIPS_A_REQUEST, page },
    })
    const { rows, total } = readRowsPage(data)
    payslips.push(...rows)
    // With a total of 1200 the third page ends the loop. An empty page ends it too, so a total
    // that is never reached cannot keep it asking.
    if (!rows.length || payslips.length >= total) break
  }
  // A payslip without an end date counts as '' here and is dropped. The text comparison relies on
  // year-first dates.
  return payslips
    .filter(({ end_date = '' }) => end_date >= from)
    .sort((one, other) => (one.end_date ?? '').localeCompare(other.end_date ?? ''))
}

export function exportRawPayroll(filter: LedgerFilter, format: 'csv' | 'xlsx') {
  const path = filter.finalizedOnly ? '/automation/payroll/export-finalized' : '/automation/payroll/export-preview'
  const params = { start_date: filter.from, end_date: filter.to, format, ...narrowingOf(filter), summary: 'true' }
  return downloadFile(path, `payroll_raw.${format}`, params)
}

export const hasPreviewOnly = (region: string, employee?: Employee & { state?: string }) =>
  isPreviewOnly(region, employee?.state || employee?.province || '')
