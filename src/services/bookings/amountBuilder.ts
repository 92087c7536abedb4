// What to collect for a booking: its own amount, an extra and a tip, counted in whole cents.
import { toCents } from '@/core/money/cents'
import { getDisplayCurrency, normalizeCurrencyCode } from '@/core/money/currency'
import type { ManagerBooking } from '../shared/managerBooking'

export const TIP_CHOICES = ['0', '10', '15', '20', 'custom'] as const

/** In major units, as the fields hold them: null when empty, NaN when mistyped. Both count as 0. */
export interface AmountInput {
  base: number | null
  extra: number | null
  tipChoice: (typeof TIP_CHOICES)[number]
  customTip: number | null
}

/** In cents. */
export interface Amounts {
  base: number
  extra: number
  tip: number
  total: number
}

export const bookingCurrency = ({ currency }: ManagerBooking) => normalizeCurrencyCode(currency) || getDisplayCurrency()

/** The booking's own amount, and only without one the list price; null when neither is above 0. */
export function baseAmount({ total_price, total, amount, price, service, base_price }: ManagerBooking): number | null {
  const candidates = [total_price, total, amount, price, service?.base_price, service?.price, base_price]
  return candidates.map(Number).find((candidate) => candidate > 0) ?? null
}

export const startingAmounts = (booking: ManagerBooking): AmountInput => ({
  base: baseAmount(booking),
  extra: null,
  tipChoice: '0',
  customTip: null,
})

export function buildAmounts(input: AmountInput): Amounts {
  const [base, extra] = [toCents(input.base), toCents(input.extra)]
  const wanted =
    input.tipChoice === 'custom' ? toCents(input.customTip) : ((base + extra) * Number(input.tipChoice)) / 100
  const tip = Math.max(0, Math.round(wanted))
  return { base, extra, tip, total: Math.max(0, base + extra + tip) }
}
