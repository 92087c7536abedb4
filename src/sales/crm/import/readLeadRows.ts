import Papa from 'papaparse'
import type { CsvRecord } from '@/core/files/csv'
import { isMisread, readCsv } from '@/core/files/csv'
import { COLUMN_ALIASES } from './leadImport'

function columnName(written: string): string {
  const name = written.toLowerCase().replace(/\s+/g, '_')
  return COLUMN_ALIASES.get(name) ?? name
}

function leadProblem({ company_name, phone }: CsvRecord['values']): string | undefined {
  if (!company_name) return 'No company_name'
  // Its rep sees a masked number, and would close the lead as a wrong one.
  if (isMisread(phone))
    return `The spreadsheet has turned the phone number into ${phone}. Format that column as text and enter it again.`
}

/** The rows of a lead file; those that cannot become a lead carry their `problem`. */
export const readLeadRows = (text: string): CsvRecord[] =>
  readCsv(text, columnName).records.map((record) => ({
    ...record,
    problem: record.problem ?? leadProblem(record.values),
  }))

/** The file as it is sent. The back end asks only for a company's name, and would take the other bad rows too. */
export async function withoutBadRows(file: File): Promise<File> {
  const text = await file.text()
  const bad = new Set(readLeadRows(text).flatMap(({ row, problem }) => (problem ? row : [])))
  if (!bad.size) return file
  const { columns, records } = readCsv(text)
  const data = records.filter(({ row }) => !bad.has(row)).map(({ values }) => columns.map((name) => values[name]))
  // Not by `toCsv`, which takes "+14165550140" for a formula.
  return new File([Papa.unparse([columns, ...data])], file.name, { type: file.type })
}
