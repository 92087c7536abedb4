/*
 * Puts into words how the price of a visit changed between two states of its booking. Both states
 * give a price to compare, but what is left to pay or was overpaid is read from the newer one
 * alone.
 */
import { localizedMoney } from '@/core/i18n/localizedMoney'
import type { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { fill } from '@/core/i18n/useTexts'
import { amountLeft, amountOverpaid, toldPrice } from '../common/bookingPayment'
import type { ManagerBooking } from '../shared/managerBooking'
import { bookingCurrency } from './amountBuilder'

/** What another service has done to the money of a visit; empty where that is as before. */
export function priceChange(
  before: ManagerBooking,
  now: ManagerBooking,
  texts: (typeof bookingsTexts)['english']['edit'],
): string {
  const [price, newPrice] = [toldPrice(before), toldPrice(now)]
  if (price === null || newPrice === null || price === newPrice) return ''
  const money = (amount: number) => localizedMoney(amount, bookingCurrency(now))
  const [left, overpaid] = [amountLeft(now), amountOverpaid(now)]
  // Null and 0 are dropped by the filter. A change from 60 to 80 with 20 left and nothing overpaid
  // gives two sentences, joined by a space.
  return [
    fill(texts.priceChange, { before: money(price), after: money(newPrice) }),
    left && fill(texts.priceOwed, { amount: money(left) }),
    overpaid && fill(texts.priceOver, { amount: money(overpaid) }),
  ]
    .filter(Boolean)
    .join(' ')
}
