/*
 * Offers payrolls for download as CSV, XLSX or a ZIP of PDF payslips. The routes for finalized
 * payrolls select rows with the request's filter and refuse when none is left, while the last
 * route exports a saved draft instead. The spreadsheet routes pass their rows and a list of column
 * names to `payrollSheet`, so choosing columns is mostly a matter of editing those lists.
 */
import type { Cell } from '@/core/files/csv'
import { PAYROLL_ONE_OFF_FIELDS } from '@/payroll/common/payrollRecord'
import { PAYROLL_EXPORT_COLUMNS } from '@/payroll/exports/exportColumns'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { csvAnswer, xlsxAnswer, zipAnswer } from '../core/fileAnswers'
import { byId } from '../core/lists'
import { refuse } from '../core/session'
import { tablePdf } from '../core/tablePdf'
import { TAXABLE_EXTRAS } from './calculation'
import { EMPLOYER_TAXES, type Figures, type FinalizedPayroll, type Run } from './data'
import { latestPayrolls, payrollFilter } from './ledger'
import { payslipDocument, payslipFileName } from './payslip'

const PERIOD = ['employee_id', 'employee_name', 'region', 'province', 'start_date', 'end_date']
const SUMMARY_COLUMNS = [...PERIOD, 'hours_worked', 'gross_pay', 'total_deductions', 'net_pay']
/**
 * The set keeps a name that stands in several lists as one column, at its first place.
 */
export const FULL_COLUMNS = [
  ...new Set([
    ...PERIOD,
    ...['regular_hours', 'overtime_hours', 'holiday_hours', 'paid_leave_hours', 'unpaid_leave_hours'],
    ...PAYROLL_EXPORT_COLUMNS,
    ...PAYROLL_ONE_OFF_FIELDS,
    ...['medical_insurance', 'dental_insurance', 'life_insurance', 'union_dues', 'garnishment'],
    ...EMPLOYER_TAXES,
  ]),
]
/**
 * `external_employee_id` and `vacation_paid` are not fields of a payroll; `providerImport` adds
 * them to its rows.
 */
const PROVIDER_COLUMNS = [
  ...['external_employee_id', 'employee_name', 'start_date', 'end_date', 'pay_date', 'hours_worked'],
  ...['regular_pay', 'overtime_pay', 'holiday_pay', 'vacation_paid', ...TAXABLE_EXTRAS, 'gross_pay'],
]

/** Rows under the head of their columns, for `csvAnswer` or `xlsxAnswer`. */
export function payrollSheet(rows: readonly (Run & Figures)[], columns: readonly string[]): Cell[][] {
  const cellsOf = (row: Run & Figures) => {
    const values: Record<string, unknown> = { ...row, tax_amount: row.tax }
    // A column may use the short name of a levy: `cpp` finds no field of its own and reads
    // `cpp_amount`. A 0 is kept as a value, and a name that matches neither leaves the cell
    // undefined.
    return columns.map((name) => (values[name] ?? values[`${name}_amount`]) as Cell)
  }
  return [[...columns], ...rows.map(cellsOf)]
}

function askedRows(request: StaffRequest): FinalizedPayroll[] {
  const rows = latestPayrolls(request, payrollFilter(request, request.context))
  return rows.length ? rows : refuse(404, 'No finalized payroll was found for this period.')
}

function providerImport(request: StaffRequest) {
  const isAsked = payrollFilter(request, request.context)
  // Payrolls without gross pay are dropped before the check for ids, so they cannot hold up the
  // file.
  const rows = latestPayrolls(request, (row) => row.gross_pay > 0 && isAsked(row))
  if (!rows.length) refuse(400, 'no_provider_import_rows_after_filters')
  const staff = byId(request.rows('staff', ({ id }) => rows.some((row) => row.employee_id === id)))
  const employees = [...staff.values()]
    .filter(({ profile }) => !profile.external_payroll_employee_id)
    .map(({ id, full_name, email }) => ({ employee_id: id, employee_name: full_name, employee_email: email }))
  // One employee without a provider id stops the whole export, and the refusal lists all who lack
  // one so that they can be completed in one go.
  if (employees.length) refuse(400, { error: 'missing_external_employee_id', employees })
  // Vacation pay counts as paid only if it went into gross pay; otherwise the column would show
  // money that `gross_pay` does not contain.
  const paid = rows.map((row) => ({
    ...row,
    external_employee_id: staff.get(row.employee_id)?.profile.external_payroll_employee_id,
    vacation_paid: row.include_vacation_in_gross ? row.vacation_pay : 0,
  }))
  return csvAnswer('provider_import.csv', payrollSheet(paid, PROVIDER_COLUMNS))
}

export function exportRoutes(payroll: StaffRoutes) {
  payroll.get('/automation/payroll/export-finalized', (request) => {
    const { format } = request.query
    const sheet = payrollSheet(askedRows(request), FULL_COLUMNS)
    // Any format other than `xlsx`, or none, gives CSV.
    return format === 'xlsx' ? xlsxAnswer('finalized_payroll.xlsx', sheet) : csvAnswer('finalized_payroll.csv', sheet)
  })

  payroll.get('/automation/payroll/export-finalized-summary-csv', (request) =>
    csvAnswer('payroll_summary.csv', payrollSheet(askedRows(request), SUMMARY_COLUMNS)),
  )

  payroll.get('/automation/payroll/export-finalized-payslips-zip', async (request) => {
    const files: Record<string, ArrayBuffer> = {}
    // Files are keyed by name, so two payslips with the same name would leave only the later one
    // in the archive.
    for (const row of askedRows(request))
      files[payslipFileName(row)] = await tablePdf(payslipDocument(request.company, row))
    return zipAnswer('payslips.zip', files)
  })

  payroll.get('/automation/payroll/export-finalized-provider-csv', providerImport)

  payroll.get('/automation/payroll/export', (request) => {
    const isAsked = payrollFilter(request, request.context)
    const saved = request.rows('payroll_drafts', (draft) => draft.saved_at && isAsked(draft))
    // Only the draft saved last is exported, even if several match. The filter has already removed
    // unsaved ones, so the empty fallbacks just satisfy the types.
    const [newest = refuse(404, 'No payroll was saved for this month.')] = saved.sort(
      (one, other) => Date.parse(other.saved_at ?? '') - Date.parse(one.saved_at ?? ''),
    )
    // The caller can choose columns and their order by repeating `columns[]`; without it the full
    // set is used.
    return csvAnswer('payroll.csv', payrollSheet([newest], request.context.req.queries('columns[]') ?? FULL_COLUMNS))
  })
}
