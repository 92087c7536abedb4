/*
 * Covers writing cells that a spreadsheet could take for formulas, and reading text with blank
 * rows, either separator and unclosed quotes.
 */
import { expect, test } from 'vitest'
import { readCsv, toCsv } from './csv'

// A leading minus is not enough to earn the apostrophe: -12.5 is a number and stays bare, while
// -1+cmd is not.
test.each([
  ['=SUM(A1)', `"'=SUM(A1)"`],
  ['+1 555', `"'+1 555"`],
  ['@here', `"'@here"`],
  ['-1+cmd', `"'-1+cmd"`],
  ['=1\n2', `"'=1\n2"`],
  ['-12.5', '-12.5'],
  [-3, '-3'],
  ['a "b", c', '"a ""b"", c"'],
])('the cell %j is written as %j', (cell, written) => {
  expect(toCsv([[cell]])).toBe(written)
})

test('rows are read under their columns and keep the numbers that a spreadsheet shows', () => {
  // The header counts as row 1. The row with only a comma is dropped but still counted, so Jun
  // keeps row 4.
  const { columns, records } = readCsv('\ufeffName , City\r\n"Voss, Ida", Oslo\r\n,\r\nJun\r\n"Open', (name) =>
    name.toLowerCase(),
  )
  expect(columns).toEqual(['name', 'city'])
  expect(records).toEqual([
    { row: 2, values: { name: 'Voss, Ida', city: 'Oslo' } },
    { row: 4, values: { name: 'Jun', city: '' } },
    { row: 5, values: { name: 'Open', city: '' }, problem: expect.any(String) },
  ])
})

test('a missing quotation mark spoils its own row, and semicolons part the cells as well', () => {
  const { records } = readCsv('Name;Total\r\n"Ida;1\r\n"Two\r\nlines";12,50\r\nJun "J";3\r\n"Bob;4\r\nAnn;5')
  expect(records.map(({ values, problem }) => [values.Name, values.Total, Boolean(problem)])).toEqual([
    ['Ida', '1', true],
    ['Two\r\nlines', '12,50', false],
    ['Jun "J"', '3', false],
    ['Bob', '4', true],
    ['Ann', '5', false],
  ])
})
