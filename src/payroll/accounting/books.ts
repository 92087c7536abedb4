/*
 * Tells what each accounting service holds of a payroll, by weighing the finalized ledger row
 * against the export fields on the payroll itself. `SERVICES` supplies the field names under which
 * either source keeps its answer, so the functions need no branch per service.
 */
import type { PayrollRecord } from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import type { AccountingProvider } from './accountingRecords'

export const SERVICES = {
  xero: { name: 'Xero', prefix: 'xero', synced: 'synced_xero', journal: 'xero_manual_journal_id' },
  quickbooks: { name: 'QuickBooks', prefix: 'qb', synced: 'synced_quickbooks', journal: 'quickbooks_journal_id' },
} as const

/** What the books hold of a payroll now. A journal of a payroll that is not synced is an earlier version's. */
export function booksOf(provider: AccountingProvider, payroll: PayrollRecord, finalized: FinalizedPayrollRow | null) {
  const { prefix, synced, journal } = SERVICES[provider]
  const journalId = finalized?.[journal] ?? payroll[`${prefix}_journal_id`]
  const said = payroll[`${prefix}_export_status`] || 'pending'
  // The ledger's flag outranks the payroll's own word, and an explicit false counts: with
  // `synced_xero` false, a payroll saying `success` with journal MJ-1012 becomes `outdated`, and
  // without a journal `pending`. Only a missing row or flag lets `said` decide. Other words, such
  // as `error`, pass through with their message.
  if (finalized?.[synced] ?? said === 'success') return { status: 'success', journalId, exportError: null }
  const waiting = journalId ? 'outdated' : 'pending'
  const status = said === 'success' || said === 'pending' ? waiting : said
  return { status, journalId, exportError: payroll[`${prefix}_export_error`] }
}

/** "Xero journal MJ-1012" */
export const postedJournals = (row: FinalizedPayrollRow) =>
  Object.values(SERVICES).flatMap(({ name, journal }) => (row[journal] ? [`${name} journal ${row[journal]}`] : []))
