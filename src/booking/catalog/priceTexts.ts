import { formatDollars } from '@/core/money/formatMoney'
import type { SoldPackage } from './servicesCatalogApi'

/** A number, also one written as a text; nothing for what is absent or no number. */
function numberOf(value: unknown): number | undefined {
  const number = Number(value ?? Number.NaN)
  return value === '' || Number.isNaN(number) ? undefined : number
}

export function priceText(amount: unknown, currency: string | null): string {
  const price = numberOf(amount)
  return price === undefined ? 'N/A' : formatDollars(price, currency).replace(/^\$/, '💲')
}

export const durationText = (minutes: unknown): string => `⏱ ${numberOf(minutes) || '—'} min`

export const packageServiceName = ({ service }: SoldPackage): string => service?.name || 'Service package'

/** The package's own name, unless it only says that it is a package. */
export function packageTitle(bought: SoldPackage): string {
  const name = bought.name?.trim() ?? ''
  if (name && !/template|package/i.test(name)) return name
  return `${bought.session_qty}-Session ${packageServiceName(bought)} Pack`
}
