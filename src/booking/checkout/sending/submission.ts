import { type CartLine, isPackageLine, isProductLine, isServiceLine } from '../../basket/cartLine'
import { mixedCartText } from '../../basket/oneKind'
import type { CheckoutSettings } from '../checkoutSettings'

/** "off" takes no payment online; "capture" saves a card that the business charges later. */
type CheckoutPaymentMode = 'pay' | 'deposit' | 'capture' | 'off'

type PaymentSettings = Pick<CheckoutSettings, 'paymentsEnabled' | 'cardOnFileEnabled' | 'policyMode'>

/** Products and packages are always paid in full; services follow the tenant's policy. */
export function checkoutPaymentMode(settings: PaymentSettings, lines: CartLine[]): CheckoutPaymentMode {
  const { paymentsEnabled, cardOnFileEnabled, policyMode } = settings
  const hasGoods = lines.some((line) => !isServiceLine(line))
  if (paymentsEnabled) return policyMode === 'deposit' && !hasGoods ? 'deposit' : 'pay'
  return cardOnFileEnabled && !hasGoods ? 'capture' : 'off'
}

/** "book" makes the booking at once; the others lead to the hosted payment page. */
export type SubmitWay = 'book' | 'pay' | 'deposit' | 'capture'

/**
 * Which way a basket is submitted. Appointments that cost nothing are booked at once, whatever the policy. A tip for one that
 * a package pays for is no deposit, after which a rest would be due.
 */
export function submitWay(mode: CheckoutPaymentMode, lines: CartLine[], total: number, tips = 0): SubmitWay {
  const isFree = total <= 0 && lines.length > 0 && lines.every(isServiceLine)
  if (mode === 'off' || isFree) return 'book'
  return mode === 'deposit' && tips > 0 && total <= tips ? 'pay' : mode
}

/** True when the client's package credits pay for everything. */
export const isCoveredByPackages = (lines: CartLine[], total: number): boolean =>
  total <= 0 && lines.every(isServiceLine) && lines.some((line) => isServiceLine(line) && line.client_package_id)

interface Submission {
  way: SubmitWay
  lines: CartLine[]
  total: number
  paymentsEnabled: boolean
}

/** Why a basket cannot be submitted, in the client's words; empty when it can. */
export function submitRefusal({ way, lines, total, paymentsEnabled }: Submission): string {
  if (!lines.length) return 'Your cart is empty.'
  if (!paymentsEnabled && lines.some(isProductLine))
    return 'Online payments are disabled for this company. Products require online payment.'
  if (!paymentsEnabled && lines.some(isPackageLine)) return 'Package purchases require online payment.'
  const mixed = mixedCartText(lines)
  if (mixed) return mixed
  // Free appointments are booked at once: only goods come this far.
  return way !== 'book' && total <= 0
    ? 'No payment is due. What is free cannot be ordered online: please contact us.'
    : ''
}

/** What the submit button says. */
export function submitLabel(way: SubmitWay, lines: CartLine[], total: number): string {
  if (isCoveredByPackages(lines, total)) return 'Confirm booking'
  if (way === 'book') return lines.some(isProductLine) && !lines.some(isServiceLine) ? 'Place order' : 'Book'
  if (way === 'capture') return 'Save Card & Book'
  if (!lines.every(isServiceLine)) return 'Pay now'
  return way === 'deposit' ? 'Pay Deposit & Book' : 'Pay & Book'
}
