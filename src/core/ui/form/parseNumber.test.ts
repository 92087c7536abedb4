/*
 * Pairs typed texts with the numbers expected of them; those in the spread list mix or misplace
 * signs and must give NaN.
 */
import { expect, test } from 'vitest'
import { parseNumber } from './parseNumber'

test.each([
  [' ', null],
  ['1.', 1],
  ['-.5', -0.5],
  ['12,50', 12.5],
  ['1,250', 1250],
  ['۱۵.۵', 15.5],
  ['１２', 12],
  ['۳۳٫۵۰', 33.5],
  ['１０。７５', 10.75],
  ['٢٠', 20],
  ['۱٬۲۰۰٫۵', 1200.5],
  ['1,250,000.5', 1_250_000.5],
  ['1 200', 1200],
  ['-1\u00a0250\u202f000,5', -1_250_000.5],
  ...['0,125', '0 125', '1 20', '1 2000', '12 345 6', '1.250,50', '12abc', '1e3', '0x10', '-', ',', '1.2.3'].map(
    (text) => [text, Number.NaN] as [string, number],
  ),
])('"%s" is %s', (typed, number) => {
  // `toBe` compares with `Object.is`, so NaN matches NaN.
  expect(parseNumber(typed)).toBe(number)
})
