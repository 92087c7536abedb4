import type { CsvRecord } from '@/core/files/csv'
import { readCsv } from '@/core/files/csv'
import { COLUMN_ALIASES } from './leadImport'

function columnName(written: string): string {
  const name = written.toLowerCase().replace(/\s+/g, '_')
  return COLUMN_ALIASES.get(name) ?? name
}

/** The rows of a lead file; those that cannot become a lead carry their `problem`. */
export const readLeadRows = (text: string): CsvRecord[] =>
  readCsv(text, columnName).records.map((record) => ({
    ...record,
    problem: record.problem ?? (record.values.company_name ? undefined : 'No company_name'),
  }))
