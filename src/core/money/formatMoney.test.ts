/*
 * Checks the text shown for amounts in major units and in cents, with the fallbacks for unreadable
 * input.
 */
import { expect, test } from 'vitest'
import { rememberDisplayCurrency } from './currency'
import { formatCents, formatDollars, formatMoney } from './formatMoney'

// These calls run while the table is built, before any test, so each names its currency. DOLLARS
// is no three-letter code: `Intl` throws, and the plain form is used.
test.each([
  [formatMoney(1234.5, 'USD'), '$1,234.50'],
  [formatMoney('45.5', ' cad '), 'CA$45.50'],
  [formatMoney(5, 'JPY'), '¥5.00'],
  [formatMoney(5, 'JPY', { minimumFractionDigits: 0 }), '¥5'],
  [formatMoney(null, 'USD'), '$0.00'],
  [formatMoney('abc', 'USD'), 'USD 0.00'],
  [formatMoney(7, 'DOLLARS'), 'DOLLARS 7.00'],
  [formatCents(1999, 'usd'), '$19.99'],
  [formatCents(undefined, 'usd'), '$0.00'],
  [formatDollars(1234.5, 'USD'), '$1234.50'],
  [formatDollars(undefined, 'USD'), '$0.00'],
  [formatDollars(12.5, 'EUR'), '€12.50'],
])('%s', (shown, expected) => {
  expect(shown).toBe(expected)
})

test('without a currency the amount is in the one of the tenant', () => {
  rememberDisplayCurrency('GBP')
  expect([formatMoney(1, ''), formatCents(100), formatDollars(1)]).toEqual(['£1.00', '£1.00', '£1.00'])
})
