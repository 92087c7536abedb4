import type { TipChoice } from '@/booking/shared/tipChoices'
// What to collect for a booking: its own amount, an extra and a tip, counted in whole cents.
import { toCents } from '@/core/money/cents'
import { getDisplayCurrency, normalizeCurrencyCode } from '@/core/money/currency'
import { amountLeft } from '../common/bookingPayment'
import type { ManagerBooking } from '../shared/managerBooking'

/** In major units, as the fields hold them: null when empty, NaN when mistyped. */
export interface AmountInput {
  base: number | null
  extra: number | null
  tipChoice: TipChoice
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

export const startingAmounts = (booking: ManagerBooking): AmountInput => ({
  base: amountLeft(booking),
  extra: null,
  tipChoice: '0',
  customTip: null,
})

/** Null while a field is mistyped: nothing is then charged or asked for. */
export function buildAmounts({ tipChoice, ...input }: AmountInput): Amounts | null {
  const customTip = tipChoice === 'custom' ? input.customTip : null
  if ([input.base, input.extra, customTip].some(Number.isNaN)) return null
  const [base, extra] = [toCents(input.base), toCents(input.extra)]
  const wanted = tipChoice === 'custom' ? toCents(customTip) : ((base + extra) * Number(tipChoice)) / 100
  const tip = Math.max(0, Math.round(wanted))
  return { base, extra, tip, total: Math.max(0, base + extra + tip) }
}
