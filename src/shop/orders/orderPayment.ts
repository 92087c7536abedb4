import { withRefund } from '@/booking/shared/parcel'
import { toCents } from '@/core/money/cents'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { lowerCode } from './orderCodes'
import type { ProductOrder, ProductOrderAnswer } from './productOrder'

const CAPTURED = ['paid', 'succeeded', 'captured']
const REFUNDED = ['partially_refunded', 'refunded']
const TELLING = [...REFUNDED, 'failed', 'pending', 'processing', 'requires_payment_method', 'card_on_file']

/** An order tells of its payment in several places; money that came in outweighs all but a refund. */
export function derivePaymentStatus(order: Partial<ProductOrder>) {
  const codes = [order.payment_status, order.status, ...(order.payments ?? []).map(({ status }) => status)]
    .map(lowerCode)
    .filter(Boolean)
  const hasCardOnFile = Boolean(order.card_on_file) || codes.includes('card_on_file')
  const paidish = Boolean(order.paid) || codes.some((code) => code === 'complete' || CAPTURED.includes(code))
  const told = codes.find((code) => TELLING.includes(code)) ?? codes[0] ?? (hasCardOnFile ? 'card_on_file' : 'pending')
  return { status: paidish && !REFUNDED.includes(told) ? 'paid' : told, paidish, hasCardOnFile }
}

const present = (value: unknown, convert: (number: number) => number = Number) =>
  value === null || value === undefined ? undefined : convert(Number(value))

/** Every order passes through here before a screen reads it. */
export function normalizeProductOrder(order: ProductOrderAnswer): ProductOrder {
  const { status, paidish, hasCardOnFile } = derivePaymentStatus(order)
  return withRefund({
    ...order,
    payment_status: status,
    // The label belongs to the status that was sent.
    payment_status_label: status === lowerCode(order.payment_status) ? order.payment_status_label : undefined,
    paid: paidish,
    card_on_file: hasCardOnFile,
    total_amount:
      present(order.total_amount ?? order.total) ??
      present(order.stripe_total_cents, (cents) => cents / 100) ??
      present(order.stripe_total),
    stripe_subtotal_cents: order.stripe_subtotal_cents ?? present(order.stripe_subtotal, toCents),
    stripe_tax_cents: order.stripe_tax_cents ?? present(order.stripe_tax, toCents),
  })
}

/** What was paid beside the items; undefined where the payment's sums are not known. */
export function shippingCents({ stripe_subtotal_cents, items }: ProductOrder) {
  const goods = (items ?? []).reduce((sum, { total_price }) => sum + toCents(total_price), 0)
  return present(stripe_subtotal_cents, (subtotal) => Math.max(0, subtotal - goods))
}

export const hasStripeCapture = ({ payment_intent_id, payments }: ProductOrder) =>
  Boolean(payment_intent_id) ||
  (payments ?? []).some(
    ({ provider, status }) => lowerCode(provider) === 'stripe' && CAPTURED.includes(lowerCode(status)),
  )

/** In major units; undefined when the back end gives no figure to tell it by. */
export function remainingRefundable({ outstanding_amount, total_cents, refunded_cents }: ProductOrder) {
  if (typeof outstanding_amount === 'number') return outstanding_amount
  return present(total_cents, (total) => Math.max(0, total - (refunded_cents ?? 0)) / 100)
}

/** The currency that an order names itself; empty when it names none. */
export const ownCurrency = (order: ProductOrder) => normalizeCurrencyCode(order.stripe_currency || order.currency)

export const orderCurrency = (order: ProductOrder, workspaceCurrency: string) =>
  ownCurrency(order) ||
  normalizeCurrencyCode(order.payments?.find(({ currency }) => currency)?.currency) ||
  workspaceCurrency

export const rowCurrency = (order: ProductOrder, workspaceCurrency: string) =>
  normalizeCurrencyCode(order.currency) || workspaceCurrency
