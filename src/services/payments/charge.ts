// Charging a client's saved card: the card, the amount to propose, and the request.
import { UserError } from '@/core/http/errorMessage'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { amountMissing, amountOwed, derivePaymentStatus } from '../common/bookingPayment'
import { bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'

type Expiry = number | string | null

export interface SavedCard {
  /** The provider's id of the payment method. */
  id: string
  card?: { brand?: string | null; last4?: string | null; exp_month?: Expiry; exp_year?: Expiry } | null
}

export interface ManagerChargeRequest {
  appointment_id: number
  client_id?: number
  payment_method_id: string
  amount: number
  amount_cents: number
  amount_override?: number
  amount_override_cents?: number
  extra_amount: number
  extra_amount_cents: number
  tip_amount: number
  tip_amount_cents: number
  currency: string
  reason: string
  description: string
}

/** What another screen has prepared; amounts are in major units, and `amount` holds the other two. */
export interface ChargePrefill {
  intent?: string
  amount?: number | null
  extra?: number | null
  tip?: number | null
  note?: string
}

/** `texts` is `useTexts(paymentTexts)` on a translated screen, here and below. */
export function cardLabel({ card }: SavedCard, { charge: texts } = paymentTexts.english): string {
  const expiry = `${card?.exp_month || '??'}/${card?.exp_year || '????'}`
  return `${card?.brand?.toUpperCase() || texts.card}  ${card?.last4 || '????'}  ${fill(texts.expiry, { date: expiry })}`
}

/** What a link asks for, else what is on its way, else what the client owes: for a missed appointment that is the fee. */
export function proposedAmount(visit: ManagerBooking, noShowFee: number, { intent, amount }: ChargePrefill = {}) {
  const { pendingBalance, pendingTip } = derivePaymentStatus(visit).money
  const isMissed = bookingStatusCode(visit.status) === 'no_show'
  // Without an intent it is a no-show fee, which another desk may have taken meanwhile.
  const asked = intent ? amount : amount && amountMissing(visit, amount)
  return asked ?? (pendingBalance || pendingTip || (isMissed ? noShowFee : amountOwed(visit)) || null)
}

/** The prepared charge with another amount. Whoever pays less gives less of a tip, then takes less of the extra. */
export function withAmount(prefill: ChargePrefill = {}, amount: number | null): ChargePrefill {
  const [extra, tip] = [toCents(prefill.extra), toCents(prefill.tip)]
  const less = Math.max(0, toCents(prefill.amount) - toCents(amount))
  const offTip = Math.min(tip, less)
  // A negative extra is a discount, and stays.
  const offExtra = Math.min(Math.max(0, extra), less - offTip)
  return { ...prefill, amount, extra: (extra - offExtra) / 100, tip: (tip - offTip) / 100 }
}

/** Throws a `UserError` for a charge that cannot be made. */
export function chargeRequest(
  booking: ManagerBooking,
  charge: ChargePrefill & { cardId?: string; currency: string },
  texts = paymentTexts.english,
): ManagerChargeRequest {
  const { noCard, noAmount } = texts.charge.refusals
  const cents = toCents(charge.amount)
  if (!charge.cardId) throw new UserError(noCard)
  if (cents <= 0) throw new UserError(noAmount)
  const reason = charge.note?.trim() || 'manager_charge'
  return {
    appointment_id: booking.id,
    client_id: booking.client?.id,
    payment_method_id: charge.cardId,
    amount: cents / 100,
    amount_cents: cents,
    ...(charge.intent === 'collect' && { amount_override: cents / 100, amount_override_cents: cents }),
    extra_amount: toCents(charge.extra) / 100,
    extra_amount_cents: toCents(charge.extra),
    tip_amount: toCents(charge.tip) / 100,
    tip_amount_cents: toCents(charge.tip),
    currency: charge.currency.toLowerCase(),
    reason,
    description: reason,
  }
}
