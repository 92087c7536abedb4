/*
 * Pins how `toCents` reads typed amounts: which comma is a decimal sign, how half cents round, and
 * what gives 0.
 */
import { expect, test } from 'vitest'
import { toCents } from './cents'

test.each([
  [undefined, 0],
  ['', 0],
  ['abc', 0],
  ['$7', 700],
  ['12.5', 1250],
  [12.345, 1235],
  ['1.005', 101],
  ['0.004', 0],
  ['12,5', 1250],
  ['12,50 €', 1250],
  ['1,234', 123400],
  ['1,234.50', 123450],
  ['1.234,50', 123450],
  ['۱٬۲۳۴٫۵۰', 123450],
  ['۱۰،۵۰', 1050],
  ['-3', -300],
  ['1-2', 0],
])('%o is %d cents', (typed, cents) => expect(toCents(typed)).toBe(cents))
