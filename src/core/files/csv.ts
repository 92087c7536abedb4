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

interface CsvRow {
  cells: string[]
  problem?: string
}

const SPOILED = 'A quotation mark in this row is missing, or one too many.'

/** A quotation mark that never closes would take all that follows into its cell: it spoils its own line alone. */
function readRows(text: string): CsvRow[] {
  const [head = ''] = text.split(/\r|\n/, 1)
  const { delimiter } = Papa.parse(head, { delimitersToGuess: [',', ';', '\t'] }).meta
  const rows: CsvRow[] = []
  for (let rest = text; rest; ) {
    let end = 0
    Papa.parse<string[]>(rest, {
      delimiter,
      step({ data: cells, errors, meta }, parser) {
        if (errors.length) return parser.abort()
        rows.push({ cells })
        end = meta.cursor
      },
    })
    const [spoiled = '', line = ''] = rest.slice(end).match(/^([^\r\n]*)(\r\n|\r|\n)?/) ?? []
    if (spoiled) rows.push({ cells: line.replaceAll('"', '').split(delimiter), problem: SPOILED })
    rest = rest.slice(end + spoiled.length)
  }
  return rows
}

/** Whether a spreadsheet took a number's digits for an amount: 7.30002E+15, whose last digits are gone, or 14165550298.00. */
export const isMisread = (value = '') => /^\d([.,]\d+)?E\+\d+$|^\d+[.,]0+$/i.test(value)

/** Reads CSV text whose first row names the columns, also with the semicolons that many spreadsheets write; empty rows are passed over. */
export function readCsv(
  text: string,
  columnName = (name: string) => name,
): { columns: string[]; records: CsvRecord[] } {
  const [head, ...rows] = readRows(text.replace(/^\ufeff/, ''))
  const columns = (head?.cells ?? []).map((name) => columnName(name.trim()))
  const records = rows.flatMap(({ cells, problem }, index): CsvRecord[] => {
    if (cells.every((cell) => !cell.trim())) return []
    const values = Object.fromEntries(columns.map((name, column) => [name, cells[column]?.trim() ?? '']))
    return [{ row: index + 2, values, problem }]
  })
  return { columns, records }
}
