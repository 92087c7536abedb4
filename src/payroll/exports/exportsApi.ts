/*
 * Builds the payroll download requests and the query for the expense report. The finalized exports
 * share one scope of region, dates, department and employees, from which both the parameters and
 * the file name are made; the raw export works from the editor's record instead and saves it
 * first. The expense report is loaded as a cached query and can be saved as CSV by a new request
 * or as JSON from the data already loaded.
 */
import { queryOptions, skipToken } from '@tanstack/react-query'
import { saveFile } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { downloadFile } from '../common/payrollFiles'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import { savePayroll } from '../run/payrollApi'
import type { PayrollExpenseReport } from './expenseReport'
import { PAYROLL_EXPORT_COLUMNS } from './exportColumns'

type Params = URLSearchParams | Record<string, unknown>

const download = (path: string, params: Params, fileName: string) =>
  downloadFile(`/automation/payroll/${path}`, fileName, params)

export interface ExportFilter {
  region: string
  start_date: string
  end_date: string
  department_id: number | null
}

export interface ExportScope extends ExportFilter {
  /** Empty for everybody. */
  employeeIds: readonly number[]
}

/**
 * For example payroll_summary_ca_2026-01-01_2026-01-15.csv; employees and department do not show
 * in the name.
 */
const fileNameOf = (stem: string, { region, start_date, end_date }: ExportFilter, extension: string) =>
  `${stem}_${region}_${start_date}_${end_date}.${extension}`

/** Repeats `employee_ids` under its plain name, where the HTTP client would add brackets. */
function finalizedExportParams({ region, start_date, end_date, department_id, employeeIds }: ExportScope) {
  const params = new URLSearchParams({ region, start_date, end_date })
  // Null means no department filter, so the parameter is left out instead of being sent as the
  // text "null".
  if (department_id) params.append('department_id', String(department_id))
  for (const id of employeeIds) params.append('employee_ids', String(id))
  return params
}

/**
 * Takes what is fixed for an export and returns the function that takes the scope, so the entries
 * below can be called alike by kind.
 */
const finalizedExport = (path: string, stem: string, extension: string) => (scope: ExportScope) =>
  download(path, finalizedExportParams(scope), fileNameOf(stem, scope, extension))

export const finalizedExports = {
  summary: finalizedExport('export-finalized-summary-csv', 'payroll_summary', 'csv'),
  payslips: finalizedExport('export-finalized-payslips-zip', 'payslips', 'zip'),
  provider: finalizedExport('export-finalized-provider-csv', 'provider_import', 'csv'),
  // This endpoint takes the employees as recruiter_id, so they are split off and the rest of the
  // scope is passed on as it is, in a plain object and not in URLSearchParams.
  accountant: ({ employeeIds, ...filter }: ExportScope) =>
    download(
      'export-finalized',
      { recruiter_id: employeeIds, ...filter, format: 'csv' },
      fileNameOf('finalized_payroll', filter, 'csv'),
    ),
}

/**
 * Derived from the keys, so a new export here makes the records keyed by it elsewhere fail to
 * type-check until they have an entry.
 */
export type FinalizedExport = keyof typeof finalizedExports

/** Saves the working record, then downloads it. */
export async function exportRawPayroll(record: PayrollRecord) {
  const { recruiter_id, month, region, start_date, end_date } = record
  // Must finish before the download, whose parameters name the employee, month and region but
  // carry none of the edited amounts. If saving fails, nothing is downloaded.
  await savePayroll(record)
  const params = { recruiter_id, month, region, format: 'csv', columns: PAYROLL_EXPORT_COLUMNS }
  await download('export', params, `payroll_raw_${recruiter_id}_${start_date}_${end_date}.csv`)
}

const EXPENSE_REPORT = 'company-expense-report'
/**
 * The choice "all" is no region of its own here and is sent as null; the file name still says
 * "all".
 */
const reportParams = (filter: ExportFilter) => ({ ...filter, region: filter.region === 'all' ? null : filter.region })
const reportName = (filter: ExportFilter, extension: string) => fileNameOf('company_payroll_expense', filter, extension)

async function loadExpenseReport(filter: ExportFilter) {
  const path = `/automation/payroll/${EXPENSE_REPORT}`
  // A query function must not resolve to undefined, so an empty answer becomes null.
  return (await apiClient.get<PayrollExpenseReport | null>(path, { params: reportParams(filter) })).data || null
}

/** Asks nothing without a filter. */
export const expenseReportQuery = (filter: ExportFilter | null) =>
  queryOptions({
    queryKey: [...allPayrollQueries.queryKey, 'expenses', filter],
    queryFn: filter ? () => loadExpenseReport(filter) : skipToken,
  })

export const downloadExpenseReportCsv = (filter: ExportFilter) =>
  download(EXPENSE_REPORT, { ...reportParams(filter), format: 'csv' }, reportName(filter, 'csv'))

/**
 * Writes the report that is passed in without asking the server; the filter serves just for the
 * file name.
 */
export const downloadExpenseReportJson = (report: PayrollExpenseReport, filter: ExportFilter) =>
  saveFile(JSON.stringify(report, null, 2), reportName(filter, 'json'), 'application/json')
