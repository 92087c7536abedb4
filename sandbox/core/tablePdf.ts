import type { Cell } from '@/core/files/csv'
import { pdfText } from './pdfText'

export interface PdfDocument {
  title: string
  /** Lines under the title. */
  lines?: readonly string[]
  /** Each table's rows, the head first. */
  tables?: readonly (readonly (readonly Cell[])[])[]
  landscape?: boolean
}

const MARGIN = 40

/** A plain document of a title, some lines and tables that run over as many pages as they need. */
export async function tablePdf({ title, lines = [], tables = [], landscape }: PdfDocument): Promise<ArrayBuffer> {
  const [{ jsPDF }, { autoTable }] = await Promise.all([import('jspdf'), import('jspdf-autotable')])
  const pdf = new jsPDF({ unit: 'pt', format: 'letter', orientation: landscape ? 'landscape' : 'portrait' })
  pdf.setFontSize(16).text(pdfText(title), MARGIN, 50)
  const texts = (row: readonly Cell[]) => row.map((cell) => pdfText(String(cell ?? '')))
  autoTable(pdf, {
    startY: 60,
    margin: MARGIN,
    theme: 'plain',
    styles: { cellPadding: { vertical: 2 } },
    body: lines.map((line) => [pdfText(line)]),
  })
  for (const [head = [], ...body] of tables)
    autoTable(pdf, {
      margin: MARGIN,
      styles: { fontSize: 8 },
      headStyles: { fillColor: '#334155' },
      head: [texts(head)],
      body: body.map(texts),
    })
  return pdf.output('arraybuffer')
}
