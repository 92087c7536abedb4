import { formatCentsWithCurrency } from '../money/cents'
import { getDisplayCurrency, normalizeCurrencyCode } from '../money/currency'
import { formatCents, formatDollars, formatMoney } from '../money/formatMoney'
import { currentLanguage } from './currentLanguage'

/** An English form of amounts, for a translated screen: any other language writes them in its own way. */
export const moneyInLanguage =
  <Given extends [amount: unknown, currency?: unknown]>(english: (...given: Given) => string, fraction = 1) =>
  (...given: Given): string => {
    const locale = currentLanguage()
    if (locale === 'en') return english(...given)
    const [amount, currency] = given
    const code = normalizeCurrencyCode(currency) || getDisplayCurrency()
    // There are many dollars: only the business's own go by their sign.
    const currencyDisplay = code === getDisplayCurrency() ? 'narrowSymbol' : 'code'
    return formatMoney(Number(amount ?? 0) / fraction, code, { locale, currencyDisplay })
  }

/** A plain number, which English shows as it is stored. */
export const localizedNumber = (value: number) =>
  currentLanguage() === 'en' ? String(value) : value.toLocaleString(currentLanguage(), { useGrouping: false })

export const localizedMoney = moneyInLanguage(formatMoney as (amount: unknown, currency?: unknown) => string)
export const localizedDollars = moneyInLanguage(formatDollars)
export const localizedCents = moneyInLanguage(formatCents as (cents: unknown, currency?: unknown) => string, 100)
export const localizedCentsWithCurrency = moneyInLanguage(formatCentsWithCurrency, 100)
