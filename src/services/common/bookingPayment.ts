// What was paid for a booking and what is left to pay, its payment status with label and chip colors.

import { humanizeCode } from '@/core/format'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { toCents } from '@/core/money/cents'
import { toList } from '@/core/toList'
import type { StatusColor } from '@/core/ui/StatusChip'
import { heldCents, summarizeTransactions, type TransactionSummary } from '../payments/transactions'
import { bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'

type PaymentStatus = keyof typeof paymentStatusTexts.english

export interface BookingPayment {
  /** A `PaymentStatus`, or a code of the back end's that is passed through. */
  status: string
  paid: boolean
  cardOnFile: boolean
  money: TransactionSummary
}

/** A deposit counts once it comes to the whole price. */
const PAID = ['paid', 'succeeded', 'captured', 'complete', 'deposit_paid', 'covered_by_package']
const REFUNDED = ['partially_refunded', 'refunded']
const UNSETTLED = ['failed', 'pending', 'processing', 'requires_payment_method']

function rawStatuses({ payment_status, product_order, payments }: Partial<ManagerBooking>): string[] {
  // A tip pays nothing of the price, and clients may leave one by a link before the visit is paid.
  const ofPayments = toList(payments).flatMap(({ type, status }) => (type?.toLowerCase() === 'tip' ? [] : status))
  const all = [payment_status, product_order?.payment_status, product_order?.status, ...ofPayments]
  return all.flatMap((status) => (status ? [status.toLowerCase()] : []))
}

type Priced = Partial<ManagerBooking>

const firstAbove0 = (amounts: unknown[]) => amounts.map(Number).find((amount) => amount > 0) ?? null

/** What the booking itself says that it costs. */
export const ownAmount = ({ total_price, total, amount, price }: Priced) =>
  firstAbove0([total_price, total, amount, price])

/** The booking's own amount, and only without one the list price; null when neither is above 0. */
export const baseAmount = (booking: Priced): number | null =>
  ownAmount(booking) ?? firstAbove0([booking.service?.base_price, booking.service?.price, booking.base_price])

/** What is left of that amount to pay, in major units; null when that is nothing. */
export function amountLeft(booking: Priced): number | null {
  const { status, money } = derivePaymentStatus(booking)
  // Also by a package, which leaves no payment.
  if (status === 'paid') return null
  return Math.max(0, toCents(baseAmount(booking)) - toCents(money.paidPrice)) / 100 || null
}

/** What is held for the visit itself more than it costs, in major units; negative when that is less. */
function heldAbove(booking: Priced, price: number): number {
  const { capturedBalance, refundedAny, refundedTip } = derivePaymentStatus(booking).money
  return (toCents(capturedBalance) - toCents(refundedAny) + toCents(refundedTip) - toCents(price)) / 100
}

/** Null where nobody tells it. A visit that was changed to a free service costs nothing, whatever was paid before. */
export const toldPrice = (booking: Priced) =>
  ownAmount(booking) ?? (booking.amount === 0 && baseAmount(booking) === null && !isOver(booking) ? 0 : null)

/** What was paid above the price and is still held: cash was taken, say, while the client paid by card. */
export function amountOverpaid(booking: Priced, price = toldPrice(booking)): number {
  return price === null ? 0 : Math.max(0, heldAbove(booking, price))
}

/** How much less is held for the visit than this price or fee. */
export const amountMissing = (booking: Priced, price: number) => Math.max(0, -heldAbove(booking, price))

/** What an offline payment records: the rest or, with nothing left to pay, what was forgiven and is now paid after all. */
export const amountOffline = (booking: Priced): number | null =>
  amountLeft(booking) ?? (amountMissing(booking, ownAmount(booking) ?? 0) || null)

const isOver = ({ status }: Priced) => ['cancelled', 'no_show'].includes(bookingStatusCode(status))

/** A visit that does not take place is not owed; what it costs all the same is for the staff to say. */
export const amountOwed = (booking: Priced) => (isOver(booking) ? null : amountLeft(booking))

/**
 * A deposit or another part was paid. Price and payments say so where both are known: a visit that was changed to a dearer
 * service may still be stored as paid.
 */
function isPartlyPaid(booking: Priced, { paidPrice }: TransactionSummary): boolean {
  const status = booking.payment_status?.toLowerCase()
  // What was captured for a missed visit is its fee, and a credit pays whatever price is told.
  if (isOver(booking) || status === 'covered_by_package') return false
  const price = toldPrice(booking)
  if (status === 'deposit_paid') return price === null || paidPrice < price
  return !booking.product_order && paidPrice > 0 && paidPrice < (price ?? 0)
}

/** A rest that is owed outranks a refund, a refund a payment, and a payment attempts that failed or are under way. */
export function derivePaymentStatus(booking: Priced): BookingPayment {
  const raw = rawStatuses(booking)
  const firstOf = (codes: string[]) => raw.find((status) => codes.includes(status))
  const cardOnFile = Boolean(booking.card_on_file) || raw.includes('card_on_file')
  const money = summarizeTransactions(toList(booking.payments))
  const isPart = isPartlyPaid(booking, money)
  const paid = !isPart && Boolean(booking.paid || booking.product_order?.paid || firstOf(PAID))
  const isRestOwed = isPart && heldCents(money) > 0
  const status =
    paid || isPart
      ? (!isRestOwed && firstOf(REFUNDED)) || (isPart ? 'partly_paid' : 'paid')
      : (firstOf([...REFUNDED, ...UNSETTLED]) ?? raw[0] ?? (cardOnFile ? 'card_on_file' : 'unpaid'))
  return {
    status: status === 'refunded' && heldCents(money) > 0 ? 'partially_refunded' : status,
    paid,
    cardOnFile,
    money,
  }
}

/** The status to show; empty where nothing was paid and nothing is owed, as for a free visit or a missed one. */
export const shownPaymentStatus = (booking: Priced, { status } = derivePaymentStatus(booking)): string =>
  status === 'unpaid' && amountOwed(booking) === null ? '' : status

/** `texts` is `useTexts(paymentStatusTexts)` on a translated screen. */
export function paymentStatusLabel(status?: string | null, texts = paymentStatusTexts.english): string {
  const code = (status || 'unpaid').toLowerCase()
  return texts[code as PaymentStatus] ?? humanizeCode(code, { titleCase: true })
}

const PAYMENT_COLORS: Record<string, StatusColor> = {
  paid: 'success',
  partly_paid: 'warning',
  card_on_file: 'primary',
  pending: 'warning',
  processing: 'warning',
  partially_refunded: 'info',
  refunded: 'info',
  failed: 'error',
  requires_payment_method: 'error',
}

export const bookingPaymentChipColor = (status?: string | null): StatusColor =>
  PAYMENT_COLORS[status?.toLowerCase() ?? ''] ?? 'default'

const FIXED_COLORS: Record<StatusColor, { bgcolor: string; color: string; borderColor: string }> = {
  success: { bgcolor: '#dcfce7', color: '#14532d', borderColor: '#86efac' },
  primary: { bgcolor: '#dbeafe', color: '#1e3a8a', borderColor: '#93c5fd' },
  warning: { bgcolor: '#ffedd5', color: '#7c2d12', borderColor: '#fdba74' },
  info: { bgcolor: '#e0f2fe', color: '#075985', borderColor: '#7dd3fc' },
  error: { bgcolor: '#fee2e2', color: '#7f1d1d', borderColor: '#fca5a5' },
  default: { bgcolor: '#f1f5f9', color: '#0f172a', borderColor: '#cbd5e1' },
}

/** The payment chip of the bookings table, which keeps its colors in every palette. */
export const paymentChipSx = (status?: string | null) => ({
  border: '1px solid',
  fontWeight: 800,
  ...FIXED_COLORS[bookingPaymentChipColor(status)],
})

const INVOICE_COLORS: Record<string, StatusColor> = {
  paid: 'success',
  refunded: 'info',
  partial_refund: 'info',
  void: 'info',
  failed: 'error',
  canceled: 'error',
}

/** The color of a payment link's invoice. */
export const manualInvoiceStatusColor = (status?: string | null): StatusColor =>
  INVOICE_COLORS[status?.toLowerCase() ?? ''] ?? 'warning'
