/*
 * Checks how names are written in a PDF, first through pdfText alone and then in a whole file from
 * tablePdf.
 */
import { expect, test } from 'vitest'
import { pdfLiteral, pdfText } from './pdfText'
import { tablePdf } from './tablePdf'

test.each([
  ['Paweł Wójcik', 'Pawel Wójcik'],
  ['Zoë Dvořák – 9:30\u202fPM, €5', 'Zoë Dvorák – 9:30 PM, €5'],
  ['سارا', '????'],
])('a PDF writes "%s" as "%s"', (name, written) => {
  expect(pdfText(name)).toBe(written)
})

test('a PDF names people in its title, lines and tables', async () => {
  const name = 'Paweł (Zoë)'
  const file = await tablePdf({ title: name, lines: [name], tables: [['Name'], [name]].map((row) => [row]) })
  expect(
    Buffer.from(file)
      .toString('latin1')
      .match(/\(Pawel \\\(Zoë\\\)\)/g),
  ).toHaveLength(3)
  // ë is 0xeb, which is 353 in octal; the brackets are 050 and 051.
  expect(pdfLiteral(name)).toBe('Pawel \\050Zo\\353\\051')
})
