import { moneyInLanguage } from '@/core/i18n/localizedMoney'
import { formatDollars, formatMoney } from '@/core/money/formatMoney'

/** In the browser's locale; in the tenant's own currency when that is not US dollars. */
function inBrowserLocale(value: unknown): string {
  const amount = Number(value ?? 0)
  return Number.isFinite(amount) ? formatMoney(amount, undefined, { locale: navigator.language }) : formatDollars(0)
}

/** How an employee's hourly rate is written. */
export const formatUsd = moneyInLanguage(inBrowserLocale)
