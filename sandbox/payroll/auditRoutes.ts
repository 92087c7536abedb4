// Both audits are read from the finalized rows: each version is an entry, and its difference from the one before is the edit.
import type { PayrollAuditEntry, PayrollEditLogEntry } from '@/payroll/audit/payrollAuditApi'
import { PAYROLL_ONE_OFF_FIELDS, RECURRING_DEDUCTION_FIELDS } from '@/payroll/common/payrollRecord'
import type { StaffRoutes } from '../business/staffRoutes'
import { pdfAnswer } from '../core/fileAnswers'
import { isOn, only, pageOf } from '../core/lists'
import type { FinalizedPayroll, Tenant } from './data'
import { payrollFilter } from './ledger'
import { payslipDocument } from './payslip'

/**
 * Limits the edit log alone: a changed number outside this list still shows in the audit's
 * diff_json.
 */
const LOGGED_FIELDS: readonly string[] = [
  ...PAYROLL_ONE_OFF_FIELDS,
  ...RECURRING_DEDUCTION_FIELDS,
  ...['rate', 'hours_worked', 'vacation_percent', 'gross_pay', 'net_pay'],
]
/**
 * These numbers belong to the version and not to the pay, so a correction would otherwise list
 * them as changed figures.
 */
const BOOKKEEPING = ['id', 'version', 'previous_id', 'finalized_by_id']

/**
 * Newest first. Equal times give 0, and the higher id then decides, which keeps the order fixed
 * from page to page.
 */
const lastFinalizedFirst = (one: FinalizedPayroll, other: FinalizedPayroll) =>
  Date.parse(other.finalized_at) - Date.parse(one.finalized_at) || other.id - one.id

/** The figures that a correction changed. */
function changesOf({ find }: Tenant, row: FinalizedPayroll) {
  // Looks up the version before, so callers pass only rows that have a previous_id.
  const before: Record<string, unknown> = { ...find('finalized_payrolls', row.previous_id) }
  // Walks the new row's numbers, so changed text is not reported. A net_pay corrected from 900 to
  // 950 gives ['net_pay', { old: 900, new: 950 }].
  return Object.entries(row)
    .filter(([name, value]) => typeof value === 'number' && value !== before[name] && !BOOKKEEPING.includes(name))
    .map(([name, value]) => [name, { old: before[name], new: value }] as const)
}

/**
 * A first version has nothing to be compared with, so its diff_json is null. The snapshot leaves
 * out figures that are 0.
 */
const entryOf = (tenant: Tenant, row: FinalizedPayroll): PayrollAuditEntry => ({
  ...only(row, ['id', 'employee_id', 'region', 'start_date', 'end_date', 'finalized_by_email', 'finalized_by_id']),
  action: row.previous_id ? 'overwrite' : 'finalize',
  created_at: row.finalized_at,
  snapshot_json: {
    ...only(row, ['employee_name', 'start_date', 'end_date', 'province', 'pay_date', 'include_vacation_in_gross']),
    ...Object.fromEntries(
      Object.entries(row).filter(([name, value]) => typeof value === 'number' && value && name !== 'company_id'),
    ),
  },
  diff_json: row.previous_id ? Object.fromEntries(changesOf(tenant, row)) : null,
})

const editsOf = (tenant: Tenant, row: FinalizedPayroll): PayrollEditLogEntry[] =>
  changesOf(tenant, row)
    .filter(([field]) => LOGGED_FIELDS.includes(field))
    .map(([field, change]) => ({
      edited_by: row.finalized_by_email,
      recruiter_name: row.employee_name,
      month: row.month,
      field,
      old_value: String(change.old),
      new_value: String(change.new),
      edited_at: row.finalized_at,
    }))

export function auditRoutes(payroll: StaffRoutes) {
  payroll.get('/automation/payroll/audit', (request) => {
    const isAsked = payrollFilter(request, request.context)
    const overwritesOnly = isOn(request.query.overwrites_only)
    const rows = request.rows('finalized_payrolls', (row) => isAsked(row) && (!overwritesOnly || row.previous_id))
    const { items, pagination } = pageOf(rows.sort(lastFinalizedFirst), request.query, 50)
    // Entries are made after paging, so the earlier versions are looked up just for the rows on
    // this page.
    return { rows: items.map((row) => entryOf(request, row)), page: pagination.page, total_rows: pagination.total }
  })

  // The id is that of one finalized row, so the payslip shows that version even when a later one
  // has replaced it.
  payroll.get('/automation/payroll/audit/:id/pdf', ({ find, params, company }) =>
    pdfAnswer(`payroll_${params.id}.pdf`, payslipDocument(company, find('finalized_payrolls', params.id))),
  )

  payroll.get('/payroll/audit-history', (request) => {
    // Keeping rows with a previous_id meets the need of changesOf. One correction gives a log line
    // for each logged field that changed, and none when other figures alone moved.
    const corrections = request.rows('finalized_payrolls', (row) => row.previous_id).sort(lastFinalizedFirst)
    return { logs: corrections.flatMap((row) => editsOf(request, row)) }
  })
}
