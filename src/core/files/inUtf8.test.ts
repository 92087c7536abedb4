/*
 * Latin-1 writes é as the lone byte E9, which is broken UTF-8, so that case runs the windows-1252
 * fallback.
 */
import { expect, test } from 'vitest'
import { inUtf8 } from './inUtf8'

test.each(['utf8', 'latin1'] as const)('a file in %s keeps its accents', async (encoding) => {
  const file = new File([Buffer.from('Café Soleil', encoding)], 'leads.csv', { type: 'text/csv' })
  const read = await inUtf8(file)
  expect([await read.text(), read.name, read.type]).toEqual(['Café Soleil', 'leads.csv', 'text/csv'])
})
