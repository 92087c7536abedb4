/*
 * Builds the comparison as a PDF in the browser and hands it to the user as a file. A heading and
 * the range come first, then a table of all figures, then a second table whose empty right column
 * is painted with bars. Both tables share one set of options and script hooks, made for this one
 * document.
 */
import { saveFile } from '@/core/files/saveFile'
import { employeeName } from '../shared/employee'
import { CHART_TITLE, type ComparisonRow, departmentOf } from './comparison'
import { everyScript } from './pdfScripts'

/**
 * Heading and cell stand together: the table's head is read from the keys and its body from the
 * values, in the same order, so a new entry adds a complete column.
 */
const COLUMNS: Record<string, (row: ComparisonRow) => string | number> = {
  Employee: (row) => employeeName(row),
  Department: departmentOf,
  'Total Bookings': (row) => row.total_bookings,
  'Avg Duration': (row) => `${row.average_duration} min`,
  'Conversion Rate': (row) => `${row.conversion_rate}%`,
  'Goal Completion': (row) => `${row.goal_completion_rate}%`,
  'Active Days': (row) => row.active_days,
  'No-Show Rate': (row) => `${row.no_show_rate}%`,
}

/** In millimeters. */
const MARGIN = 14
/**
 * The bars start after the margin of 14 and the name column of 36, at 50. A full bar ends at 170,
 * which leaves 26 up to the right margin of a page 210 wide for its label.
 */
const LONGEST_BAR = 120

/** The figures and their bars as text and shapes, on as many A4 pages as they need. */
export async function exportEmployeeComparisonPdf(rows: readonly ComparisonRow[], days: string) {
  // Both libraries are loaded when an export is asked for, not with the page.
  const [{ jsPDF }, { autoTable }] = await Promise.all([import('jspdf'), import('jspdf-autotable')])
  const pdf = new jsPDF()
  const scripts = everyScript(pdf)
  const table = { ...scripts, margin: MARGIN, styles: { fontSize: 8 }, headStyles: { fillColor: '#334155' } }
  pdf.setFontSize(16).text('Employee comparison', MARGIN, 18)
  pdf.setFontSize(10).text(days, MARGIN, 24)
  autoTable(pdf, {
    ...table,
    startY: 28,
    head: [Object.keys(COLUMNS)],
    body: rows.map((row) => Object.values(COLUMNS).map((cell) => cell(row))),
  })

  // One scale serves both figures: with 240 bookings as the largest value, 240 draws 120 mm and a
  // rate of 60 draws 30 mm. The floor of 1 prevents a division by zero when every figure is 0.
  const largest = Math.max(1, ...rows.flatMap((row) => [row.total_bookings, row.conversion_rate]))
  function drawBar(x: number, y: number, value: number, color: string, label: string) {
    const width = (LONGEST_BAR * Math.max(0, value)) / largest
    pdf.setFillColor(color).rect(x, y, width, 3, 'F')
    pdf.setFontSize(7).text(label, x + width + 1.5, y + 2.4)
  }
  autoTable(pdf, {
    ...table,
    rowPageBreak: 'avoid',
    head: [[{ content: CHART_TITLE, colSpan: 2 }]],
    body: rows.map((row) => [employeeName(row), '']),
    bodyStyles: { minCellHeight: 10, valign: 'middle' },
    columnStyles: { 0: { cellWidth: 36 } },
    didDrawCell(data) {
      // This hook replaces the one spread in from the shared options, so it has to call that one
      // itself. Otherwise names that were turned into pictures would stay blank in this table.
      scripts.didDrawCell?.(data)
      const {
        section,
        column,
        row: { index },
        cell: { x, y },
      } = data
      const row = rows[index]
      // The hook also runs for the heading, whose row index 0 would otherwise pick the first
      // employee, and for the name column.
      if (section !== 'body' || column.index !== 1 || !row) return
      // Both bars are 3 mm high and end 4.7 and 8.3 mm below the cell's top, so they fit the
      // minimum height of 10. A lower row would let them run into the next one.
      drawBar(x, y + 1.7, row.total_bookings, '#1976d2', `${row.total_bookings} bookings`)
      drawBar(x, y + 5.3, row.conversion_rate, '#43a047', `${row.conversion_rate}% conversion`)
    },
  })
  saveFile(pdf.output('arraybuffer'), 'employee-comparison.pdf', 'application/pdf')
}
