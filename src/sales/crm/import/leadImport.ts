/*
 * Defines the columns and aliases of a lead file, and words and orders the results of its import.
 */
import { LEAD_TEXT_NAMES } from '../records/salesLead'

export interface LeadImportForm {
  file: File | null
  sales_rep_id: string
  source: string
}

export interface LeadImportBatch {
  id: number
  filename?: string | null
  imported_count?: number
  duplicate_count?: number
  suppressed_count?: number
}

/**
 * The order counts: the sample file is written in it, and its first name is taken to be the
 * required one.
 */
export const LEAD_COLUMNS: string[] = [...LEAD_TEXT_NAMES, 'priority']

/** Other names that a file may give its columns. */
export const COLUMN_ALIASES = new Map([
  ['company', 'company_name'],
  ['business_name', 'company_name'],
  ['contact', 'contact_name'],
  ['name', 'contact_name'],
  ['phone_number', 'phone'],
  ['domain', 'website'],
])

/**
 * A reply without a batch, or with counts missing, reads as zeros.
 */
export const describeImport = (batch?: LeadImportBatch) =>
  `Imported ${batch?.imported_count ?? 0} leads, marked ${batch?.duplicate_count ?? 0} duplicate, suppressed ${batch?.suppressed_count ?? 0}.`

export const describeBatch = ({ imported_count = 0, duplicate_count = 0, suppressed_count = 0 }: LeadImportBatch) =>
  `${imported_count} imported • ${duplicate_count} duplicate • ${suppressed_count} suppressed`

/**
 * Drops an older entry of the same id: batch 5 put before 7, 5, 3 gives 5, 7, 3.
 */
export const withBatchFirst = (batches: readonly LeadImportBatch[], batch: LeadImportBatch) => [
  batch,
  ...batches.filter(({ id }) => id !== batch.id),
]
