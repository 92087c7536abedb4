/*
 * Builds file responses in four formats. The CSV, PDF, XLSX and ZIP helpers each produce their
 * text or bytes and hand them to fileAnswer, which adds the headers. The XLSX and ZIP libraries
 * are imported only when such a file is asked for.
 */
import { type Cell, toCsv } from '@/core/files/csv'
import { type PdfDocument, tablePdf } from './tablePdf'

type Rows = readonly (readonly Cell[])[]

export function fileAnswer(
  name: string,
  type: string,
  content: string | ArrayBuffer | Uint8Array,
  disposition = 'attachment',
) {
  // "Zoë.pdf" becomes "Zo_.pdf" for the plain filename, which also keeps quotes and line breaks
  // out of the header; filename* carries the full name, percent-encoded.
  const plainName = name.replace(/[^\w. -]/g, '_')
  const headers = {
    'Content-Type': type,
    'Content-Disposition': `${disposition}; filename="${plainName}"; filename*=UTF-8''${encodeURIComponent(name)}`,
  }
  return new Response(typeof content === 'string' ? content : new Uint8Array(content), { headers })
}

export const csvAnswer = (name: string, rows: Rows) => fileAnswer(name, 'text/csv; charset=utf-8', toCsv(rows))

export const pdfAnswer = async (name: string, document: PdfDocument) =>
  fileAnswer(name, 'application/pdf', await tablePdf(document))

export async function xlsxAnswer(name: string, rows: Rows) {
  const { default: writeXlsxFile } = await import('write-excel-file/node')
  const bytes = await writeXlsxFile(rows.map((row) => row.map((cell) => cell ?? null))).toBuffer()
  return fileAnswer(name, 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', bytes)
}

export async function zipAnswer(name: string, files: Record<string, ArrayBuffer>) {
  const { zipSync } = await import('fflate')
  const entries = Object.entries(files).map(([file, bytes]) => [file, new Uint8Array(bytes)])
  return fileAnswer(name, 'application/zip', zipSync(Object.fromEntries(entries)))
}
