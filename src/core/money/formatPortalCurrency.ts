import { normalizeCurrencyCode } from './currency'

/** An amount in the currency of its own record, as the browser's locale writes it. */
export function formatPortalCurrency(amount: unknown, currency?: unknown): string {
  const value = Number.isFinite(Number(amount ?? 0)) ? Number(amount ?? 0) : 0
  const code = normalizeCurrencyCode(currency) || 'USD'
  const digits = { minimumFractionDigits: 2, maximumFractionDigits: 2 }
  try {
    return new Intl.NumberFormat(undefined, { style: 'currency', currency: code, ...digits }).format(value)
  } catch {
    return `${new Intl.NumberFormat(undefined, digits).format(value)} ${code}`
  }
}
