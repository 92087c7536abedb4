import Papa from 'papaparse'
import { saveFile } from './saveFile'

export type Cell = string | number | boolean | null | undefined

/** What a spreadsheet would run as a formula; a plain negative number is none. */
const FORMULA = /^(?!-\d+(\.\d+)?$)[=+\-@\t\r]/

/** Rows, the head first, as CSV text in which no cell can begin a formula. */
export const toCsv = (rows: readonly (readonly Cell[])[], { quoteAll = false, newline = '\r\n' } = {}) =>
  Papa.unparse(rows as Cell[][], { escapeFormulae: FORMULA, quotes: quoteAll, newline })

export const saveCsv = (name: string, rows: readonly (readonly Cell[])[], options?: Parameters<typeof toCsv>[1]) =>
  saveFile(toCsv(rows, options), name, 'text/csv;charset=utf-8')

export interface CsvRecord {
  /** Its place in the file as a spreadsheet counts: the head is row 1. */
  row: number
  /** Trimmed values by column name. */
  values: Record<string, string>
  /** Why the row cannot be trusted, such as a quote that never closes. */
  problem?: string
}

/** Reads CSV text whose first row names the columns; empty rows are passed over. */
export function readCsv(
  text: string,
  columnName = (name: string) => name,
): { columns: string[]; records: CsvRecord[] } {
  const { data, errors } = Papa.parse<string[]>(text, { delimiter: ',' })
  const [head = [], ...rows] = data
  const columns = head.map((name) => columnName(name.trim()))
  const records = rows.flatMap((cells, index): CsvRecord[] => {
    if (cells.every((cell) => !cell.trim())) return []
    const values = Object.fromEntries(columns.map((name, column) => [name, cells[column]?.trim() ?? '']))
    return [{ row: index + 2, values, problem: errors.find(({ row }) => row === index + 1)?.message }]
  })
  return { columns, records }
}
