import { toCents } from '@/core/money/cents'
import {
  type CartLine,
  cartLineTotal,
  isDeliveredLine,
  isServiceLine,
  type LineAddon,
  type ServiceLine,
} from '../basket/cartLine'
import { type ShippingRate, shippingCents } from './delivery/delivery'

/** What a line costs before coupon and tip. A package's credit covers the service itself, never its add-ons. */
export const checkoutLineTotal = (line: CartLine): number =>
  cartLineTotal(isServiceLine(line) && line.client_package_id ? { ...line, price: 0 } : line)

/** A share of a price is rounded where it arises, so that the lines add up to their total. */
const inWholeCents = (amount: number) => toCents(amount) / 100

export function serviceLineDiscount(line: CartLine): number {
  if (!isServiceLine(line) || line.client_package_id || !line.couponApplied || !line.coupon) return 0
  const { discount_percent, discount_fixed } = line.coupon
  const total = checkoutLineTotal(line)
  if (Number(discount_percent) > 0) return inWholeCents((total * Number(discount_percent)) / 100)
  return Number(discount_fixed) > 0 ? Math.min(Number(discount_fixed), total) : 0
}

const tipOf = (line: ServiceLine) => Math.max(0, inWholeCents(Number(line.tip_amount)))

/** The tip of a line as a request states it: 0 where tips are not offered, whatever the line holds. */
export const requestedTip = (line: ServiceLine, tipsOffered: boolean): number => (tipsOffered ? tipOf(line) : 0)

/**
 * Brings a percentage tip up to date; it is taken before the coupon, and of the full price where a package pays. Runs after
 * every change of what a line costs.
 */
export function recomputePercentTip(line: ServiceLine): ServiceLine {
  if (line.tip_mode !== 'percent') return line
  return { ...line, tip_amount: Math.max(0, ((line.tip_value || 0) / 100) * cartLineTotal(line)) }
}

export const withPercentTip = (line: ServiceLine, percent: number): ServiceLine =>
  recomputePercentTip({ ...line, tip_mode: 'percent', tip_value: percent })

export const withTipAmount = (line: ServiceLine, amount: number): ServiceLine => ({
  ...line,
  tip_mode: 'amount',
  tip_amount: Math.max(0, amount),
})

export const withoutCoupon = (line: ServiceLine): ServiceLine =>
  recomputePercentTip({ ...line, couponApplied: false, coupon: null })

/**
 * The same appointment at the time and with the provider of another line, for that one's price; what was chosen stays. The
 * payment page to which the earlier time was taken along knows nothing of the new one.
 */
export function movedServiceLine(line: ServiceLine, to: ServiceLine): ServiceLine {
  const { id, price, duration, allow_packages, artist_id, artist_name } = to
  const { date, start_time, timezone, hold_started_at } = to
  const service = { id, price, duration, allow_packages, artist_id, artist_name }
  const time = { date, start_time, timezone, hold_started_at }
  return recomputePercentTip({ ...line, ...service, ...time, checkout_session: undefined, is_deposit: undefined })
}

/** Takes an add-on, or leaves it out again. */
export function toggleAddon(line: ServiceLine, addon: LineAddon): ServiceLine {
  const others = line.addons.filter(({ id }) => id !== addon.id)
  const ids = line.addon_ids.filter((id) => id !== addon.id)
  const isTaken = ids.length < line.addon_ids.length
  return recomputePercentTip({
    ...line,
    addon_ids: isTaken ? ids : [...ids, addon.id as number],
    addons: isTaken ? others : [...others, addon],
  })
}

/** What a service line comes to, as its last row says. */
export const serviceLineDue = (line: ServiceLine, tipsOffered: boolean): number =>
  Math.max(0, checkoutLineTotal(line) - serviceLineDiscount(line)) + (tipsOffered ? tipOf(line) : 0)

export interface CheckoutTotals {
  subtotal: number
  discount: number
  tips: number
  shipping: number
  /** In whole cents, so that a sum that comes to nothing is 0. */
  total: number
}

const sum = <L>(lines: L[], amount: (line: L) => number) => lines.reduce((total, line) => total + amount(line), 0)

export function checkoutTotals(
  lines: CartLine[],
  { tipsOffered, shippingRate }: { tipsOffered: boolean; shippingRate?: ShippingRate | null },
): CheckoutTotals {
  const services = lines.filter(isServiceLine)
  const others = lines.filter((line) => !isServiceLine(line))
  const discount = sum(services, serviceLineDiscount)
  const tips = tipsOffered ? sum(services, tipOf) : 0
  const shipping = lines.some(isDeliveredLine) ? shippingCents(shippingRate) / 100 : 0
  const servicesTotal = sum(services, checkoutLineTotal)
  const othersTotal = sum(others, checkoutLineTotal)
  const total = Math.max(0, servicesTotal - discount) + tips + othersTotal + shipping
  return { subtotal: servicesTotal + othersTotal, discount, tips, shipping, total: Number(total.toFixed(2)) }
}
