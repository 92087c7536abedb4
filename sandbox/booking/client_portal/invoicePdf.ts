/*
 * Builds the PDF as one string: numbered objects, a table of their offsets, then a trailer.
 * Lengths and offsets count characters, so each must be written as one byte.
 */
import { pdfLiteral } from '../../core/pdfText'

/** A one-page PDF file with a few lines of text. */
export function invoicePdf(lines: string[]): string {
  // Lines start at height 760 and step down by 26, without wrapping or a second page.
  const text = `BT /F1 16 Tf 60 760 Td 26 TL ${lines.map((line) => `(${pdfLiteral(line)}) Tj T*`).join(' ')} ET`
  // Order matters: references such as 4 0 R name a position in this list, counted from 1.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ]
  let file = '%PDF-1.4\n'
  const places = objects.map((object, index) => {
    // Taken before the object is appended; the first one starts at 9, after the header.
    const place = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`
  // The table is not yet part of file, so its length is where the table starts.
  return `${file}${table}trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`
}
