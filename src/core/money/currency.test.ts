// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest'
import { localStore } from '../storage'
import {
  currencyForCountry,
  currencyFromRecord,
  currencyOptions,
  getDisplayCurrency,
  rememberCurrencyFromPayload,
  rememberDisplayCurrency,
  resolveCompanyCurrency,
} from './currency'

// The remembered currency is module state that outlives a test, so it is set back to USD. That
// call may also write to the store, so the key has to be removed after it.
beforeEach(() => {
  rememberDisplayCurrency('USD')
  localStore.remove('company_currency')
})

// The order of the fields decides, not that of the record: `display_currency` beats `currency`. A
// nested company beats the country, so EUR wins over JPY.
test.each([
  [{ currency: 'xyz', currency_code: ' cad ' }, 'CAD'],
  [{ currency: 'eur', display_currency: 'gbp' }, 'GBP'],
  [{ country_code: 'JP' }, 'JPY'],
  [{ company: { currency: 'eur' }, country_code: 'JP' }, 'EUR'],
  [{ tax_country_code: 'QC' }, 'CAD'],
  [{ country_code: 'MX' }, 'USD'],
  [{ currency: 'xyz' }, ''],
])('%j names "%s"', (record, currency) => expect(currencyFromRecord(record)).toBe(currency))

test('a country outside the table counts as US dollars', () => {
  expect([' fr ', 'MX', ''].map(currencyForCountry)).toEqual(['EUR', 'USD', 'USD'])
})

test('amounts are shown in the currency that the back end named last', () => {
  rememberCurrencyFromPayload([{ currency: 'GBP' }, { currency: 'CAD' }])
  expect(getDisplayCurrency()).toBe('GBP')
  // 'Saved' is read as the code SAVED, which is not supported, so GBP stays.
  rememberCurrencyFromPayload({ message: 'Saved' })
  expect(getDisplayCurrency()).toBe('GBP')
  localStore.set('company_currency', 'SEK')
  expect(getDisplayCurrency(), 'while another tab shows another business').toBe('GBP')
})

test("an earlier visit's currency gives way to the company's", () => {
  localStore.set('company_currency', 'CAD')
  // The company names no currency, so it counts as USD and the stored CAD is not consulted.
  expect(resolveCompanyCurrency({ name: 'Bella' })).toBe('USD')
  expect(getDisplayCurrency()).toBe('USD')
})

test('currencies are offered by name in alphabetical order', () => {
  const options = currencyOptions()
  expect(options).toHaveLength(13)
  expect([options[0], options.at(-1)]).toEqual([
    { code: 'AUD', label: 'AUD - Australian Dollar' },
    { code: 'USD', label: 'USD - US Dollar' },
  ])
})
