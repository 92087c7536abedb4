import type { Cell } from './csv'
import { saveFile } from './saveFile'

/** Saves rows, the head first, as an XLSX file. Texts stay texts, so none can run as a formula. */
export async function saveWorkbook(name: string, rows: readonly (readonly Cell[])[], sheet = 'Sheet1') {
  const { default: writeXlsxFile } = await import('write-excel-file/universal')
  const [head = [], ...body] = rows
  const data = [
    head.map((value) => ({ value: String(value), fontWeight: 'bold' as const })),
    ...body.map((row) => row.map((cell) => cell ?? null)),
  ]
  const width = (column: number) =>
    Math.min(50, 2 + Math.max(...rows.slice(0, 200).map((row) => String(row[column] ?? '').length)))
  const columns = head.map((_, column) => ({ width: width(column) }))
  saveFile(await writeXlsxFile(data, { sheet, columns, stickyRowsCount: 1 }).toBlob(), name)
}
