/*
 * Saves batches, or the entries of one batch, as a CSV file. Both exports share one routine, which
 * puts the record's id first under a name of its own and then the listed fields. One field list
 * sets the order of the head and of the rows, so the two cannot drift apart.
 */
import { type Cell, toCsv } from '@/core/files/csv'
import { saveFile } from '@/core/files/saveFile'
import type { CommissionLedgerEntry } from '../commissions/commissionLedger'
import type { PayoutBatch } from './payoutBatch'

const BATCH_FIELDS = [
  'sales_rep_id',
  'period_start',
  'period_end',
  'total_payable_cents',
  'status',
  'paid_at',
  'paid_method',
  'reference',
] as const

const ENTRY_FIELDS = [
  'deal_id',
  'company_id',
  'stripe_invoice_id',
  'type',
  'amount_cents',
  'currency',
  'created_at',
] as const

/** A bare head over rows whose every value is quoted. */
function save<Field extends string>(
  name: string,
  idColumn: string,
  fields: readonly Field[],
  records: readonly ({ id: number } & Partial<Record<Field, Cell>>)[],
) {
  // Null and missing values become empty cells, while an amount of 0 stays 0.
  const rows = records.map((record) => [record.id, ...fields.map((field) => record[field] ?? '')])
  // The head is joined by hand, as `toCsv` is told to quote all it gets.
  const lines = [[idColumn, ...fields].join(','), toCsv(rows, { quoteAll: true, newline: '\n' })]
  saveFile(lines.join('\n'), name, 'text/csv;charset=utf-8;')
}

export const saveBatchesCsv = (batches: readonly PayoutBatch[]) =>
  save('sales_payout_batches.csv', 'batch_id', BATCH_FIELDS, batches)

export const saveEntriesCsv = (batchId: string, entries: readonly CommissionLedgerEntry[]) =>
  save(`payout_batch_${batchId}_entries.csv`, 'entry_id', ENTRY_FIELDS, entries)
