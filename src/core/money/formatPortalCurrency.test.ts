/*
 * Checks the usual format, zero for an unreadable amount, and the fallback for an invalid code.
 */
import { expect, test } from 'vitest'
import { formatPortalCurrency } from './formatPortalCurrency'

test.each([
  [12.5, 'cad', 'CA$12.50'],
  ['much', undefined, '$0.00'],
  [3, 'doubloons', '3.00 DOUBLOONS'],
])('%s in %s reads %s', (amount, currency, text) => expect(formatPortalCurrency(amount, currency)).toBe(text))
