import { isRecord } from '../isRecord'
import { localStore } from '../storage'

const DISPLAY_CURRENCIES = [
  'USD',
  'CAD',
  'EUR',
  'GBP',
  'AUD',
  'NZD',
  'JPY',
  'SGD',
  'HKD',
  'SEK',
  'DKK',
  'NOK',
  'CHF',
] as const
type DisplayCurrency = (typeof DISPLAY_CURRENCIES)[number]

const COUNTRIES: Record<DisplayCurrency, string> = {
  USD: 'US',
  // The tax settings name Québec in the place of a country.
  CAD: 'CA QC',
  GBP: 'GB',
  EUR: 'IE FR DE ES IT NL BE PT AT FI LU EE LV LT CY MT SK SI GR',
  AUD: 'AU',
  NZD: 'NZ',
  JPY: 'JP',
  SGD: 'SG',
  HKD: 'HK',
  SEK: 'SE',
  DKK: 'DK',
  NOK: 'NO',
  CHF: 'CH',
}

const COUNTRY_CURRENCY = Object.fromEntries(
  Object.entries(COUNTRIES).flatMap(([currency, countries]) =>
    countries.split(' ').map((country) => [country, currency]),
  ),
) as Record<string, DisplayCurrency>

/** The fields of a record that may name its currency, in the order in which they count. */
const CURRENCY_FIELDS = [
  'display_currency',
  'preferred_billing_currency',
  'billing_currency',
  'currency_code',
  'currency',
  'stripe_currency',
  'price_currency',
  'default_currency',
]
const CURRENCY_CONTAINERS = ['company', 'profile', 'settings', 'config', 'organization']

export const normalizeCurrencyCode = (value: unknown) => (typeof value === 'string' ? value.trim().toUpperCase() : '')

const isSupportedCurrency = (value: unknown) =>
  (DISPLAY_CURRENCIES as readonly string[]).includes(normalizeCurrencyCode(value))

export const currencyForCountry = (country: unknown): DisplayCurrency =>
  COUNTRY_CURRENCY[normalizeCurrencyCode(country)] ?? 'USD'

/** What this page has learned; until then an earlier visit's counts. */
let displayCurrency: DisplayCurrency | undefined

export function rememberDisplayCurrency(code: unknown) {
  const currency = normalizeCurrencyCode(code)
  if (!isSupportedCurrency(currency)) return
  displayCurrency = currency as DisplayCurrency
  if (localStore.get('company_currency') !== currency) localStore.set('company_currency', currency)
}

/** Another tab may show another business, and store its currency: this page's prices and invoices keep their own. */
export function getDisplayCurrency(): DisplayCurrency {
  if (displayCurrency) return displayCurrency
  const stored = normalizeCurrencyCode(localStore.get('company_currency'))
  return isSupportedCurrency(stored) ? (stored as DisplayCurrency) : 'USD'
}

/** The currency that a record names by a field, a nested company record or its country; empty when it names none. */
export function currencyFromRecord(record: unknown): string {
  if (!isRecord(record)) return ''
  const named = CURRENCY_FIELDS.map((field) => record[field]).find(isSupportedCurrency)
  if (named) return normalizeCurrencyCode(named)
  for (const container of CURRENCY_CONTAINERS) {
    const nested = currencyFromRecord(record[container])
    if (nested) return nested
  }
  const country = normalizeCurrencyCode(record.country_code) || normalizeCurrencyCode(record.tax_country_code)
  return country ? currencyForCountry(country) : ''
}

/** The first currency found in an answer of the back end. */
function currencyFromPayload(value: unknown): string {
  if (typeof value === 'string') return normalizeCurrencyCode(value)
  if (Array.isArray(value)) return firstCurrency(value)
  return isRecord(value) ? currencyFromRecord(value) || firstCurrency(Object.values(value)) : ''
}

function firstCurrency(values: unknown[]): string {
  for (const value of values) {
    const currency = currencyFromPayload(value)
    if (currency) return currency
  }
  return ''
}

export const rememberCurrencyFromPayload = (body: unknown) => rememberDisplayCurrency(currencyFromPayload(body))

/** The display currency of a company record, remembered for the screens that follow. */
export function resolveCompanyCurrency(company: unknown): DisplayCurrency {
  if (!company) return getDisplayCurrency()
  const currency = (currencyFromRecord(company) || 'USD') as DisplayCurrency
  rememberDisplayCurrency(currency)
  return currency
}

export function currencyOptions(language = 'en'): { code: DisplayCurrency; label: string }[] {
  return [...DISPLAY_CURRENCIES].sort().map((code) => ({ code, label: currencyLabel(code, language) }))
}

/** "CAD - Canadian Dollar" */
export function currencyLabel(code: string, language = 'en'): string {
  const name = currencyName(code, language)
  return name === code ? code : `${code} - ${name}`
}

function currencyName(code: string, language: string): string {
  try {
    return new Intl.DisplayNames([language], { type: 'currency' }).of(code) ?? code
  } catch {
    return code
  }
}
