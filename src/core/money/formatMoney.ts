import { getDisplayCurrency, normalizeCurrencyCode } from './currency'

interface MoneyOptions {
  locale?: string
  currencyDisplay?: Intl.NumberFormatOptions['currencyDisplay']
  minimumFractionDigits?: number
  maximumFractionDigits?: number
}

// Tables show thousands of amounts, and making a formatter costs far more than using one.
const formatters = new Map<string, Intl.NumberFormat>()

function formatter(currency: string, { locale = 'en-US', ...digits }: MoneyOptions): Intl.NumberFormat {
  const key = `${locale} ${currency} ${JSON.stringify(digits)}`
  const known = formatters.get(key)
  if (known) return known
  const format = { currencyDisplay: 'symbol', minimumFractionDigits: 2, maximumFractionDigits: 2, ...digits } as const
  const made = new Intl.NumberFormat(locale, { ...format, style: 'currency', currency })
  formatters.set(key, made)
  return made
}

/** An amount in major units with its currency, by default the tenant's. */
export function formatMoney(amount: unknown, currency?: unknown, options: MoneyOptions = {}): string {
  const code = normalizeCurrencyCode(currency) || getDisplayCurrency()
  const number = Number(amount ?? 0)
  if (Number.isNaN(number)) return `${code} 0.00`
  try {
    return formatter(code, options).format(number)
  } catch {
    return `${code} ${number.toFixed(2)}`
  }
}

export const formatCents = (cents: unknown, currency?: unknown, options?: MoneyOptions): string =>
  formatMoney(Number(cents ?? 0) / 100, currency, options)

/** The catalog's short form of a price: "$" and the plain number in US dollars, the full form in any other currency. */
export function formatDollars(amount: unknown, currency?: unknown): string {
  const code = normalizeCurrencyCode(currency) || getDisplayCurrency()
  const number = Number(amount ?? 0)
  return code === 'USD' && Number.isFinite(number) ? `$${number.toFixed(2)}` : formatMoney(amount, code)
}

/** The unit in a label such as "Price ($)": the sign for US dollars, else the code of the tenant's currency. */
export const currencySign = () => (getDisplayCurrency() === 'USD' ? '$' : getDisplayCurrency())
