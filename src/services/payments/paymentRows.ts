// A booking as the payments page lists it, and the page's filter, search and order.
import { formatWallClockInZone } from '@/core/dates/datePatterns'
import { dayIn } from '@/core/dates/formatDate'
import { withPlainDays } from '@/core/dates/readTyped'
import { startMillis } from '@/core/dates/startMillis'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { longDate, timeInLanguage } from '@/core/i18n/localizedTime'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill } from '@/core/i18n/useTexts'
import { latinDigits } from '@/core/latinDigits'
import { toCents } from '@/core/money/cents'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { holdsPhrase, plainText } from '@/core/search'
import { toList } from '@/core/toList'
import { amountOwed, derivePaymentStatus } from '../common/bookingPayment'
import { type BookingProductOrder, bookingStatusCode, isComing, type ManagerBooking } from '../shared/managerBooking'
import type { PaymentTransaction } from '../shared/paymentTransaction'
import { heldCents, millisOf, summarizeTransactions, type TransactionSummary, transactionTime } from './transactions'

export const TIME_PATTERN = 'yyyy-LL-dd hh:mm a (z)'

/** In major units. */
interface PaymentTotals extends Pick<TransactionSummary, 'capturedBalance' | 'capturedTip' | 'refundedAny'> {
  pending: number
  /** Milliseconds of the latest movement; 0 without one. */
  latestActivity: number
}

export interface PaymentRow extends PaymentTotals {
  booking: ManagerBooking
  zone: string
  date?: string
  startTime?: string
  /** In milliseconds, where no money has moved that could order the row. */
  startsAt: number
  paymentStatus: string
  /** In major units; null also while a payment is under way, which would else be taken twice. */
  owed: number | null
  hasCardOnFile: boolean
  /** The booking's own; empty when it names none. */
  currency: string
  searchText: string
}

function withOrder(totals: PaymentTotals, order: BookingProductOrder): PaymentTotals {
  const total = Number(order.total_amount ?? order.total ?? order.grand_total) || 0
  const tip = Math.max(0, Number(order.tip_total ?? order.tip) || 0)
  const refunded = Number(order.refunded_total ?? order.refund_total) || 0
  const { paid, status } = derivePaymentStatus({ product_order: order })
  const wasPaid = paid || status.endsWith('refunded') || refunded > 0
  const money = wasPaid
    ? { capturedBalance: Math.max(0, total - tip), capturedTip: tip }
    : { pending: Math.max(totals.pending, total) }
  return {
    ...totals,
    ...(total > 0 && money),
    refundedAny: Math.max(totals.refundedAny, refunded),
    latestActivity: Math.max(totals.latestActivity, millisOf(order.updated_at || order.paid_at || order.created_at)),
  }
}

/** The texts are those of the language that the page shows, so that a search finds what stands there. */
export function toPaymentRow(booking: ManagerBooking, { codes } = paymentTexts.english): PaymentRow {
  const { id, client, service, recruiter, appointment_timezone, appointmentTimezone, timezone } = booking
  const ownZone = appointment_timezone || appointmentTimezone || timezone
  const zone = ownZone || booking.recruiterTimezone || recruiter?.timezone || booking.companyTimezone || 'UTC'
  const date = booking.local_date || booking.localDate || booking.date
  const startTime = booking.local_start_time || booking.start_time_local || booking.start_time
  const order = booking.product_order ?? booking.productOrder
  const { status: paymentStatus, cardOnFile, money } = derivePaymentStatus(booking)
  const payments = toList<PaymentTransaction>(booking.payments)
  function tillLines(payment: PaymentTransaction) {
    const { method } = payment
    if (!method) return []
    const day = dayIn(millisOf(transactionTime(payment)), zone)
    const word = wordOf(method, codes, method)
    return [`${method} ${day}`, ...[day, timeInLanguage(day, day), longDate(day)].map((shown) => `${word} ${shown}`)]
  }
  const ofPayments = {
    ...money,
    pending: money.pendingBalance + money.pendingTip,
    latestActivity: Math.max(0, ...payments.map((payment) => millisOf(transactionTime(payment)))),
  }
  const totals = order ? withOrder(ofPayments, order) : ofPayments
  return {
    ...totals,
    booking,
    zone,
    date,
    startTime,
    startsAt: totals.latestActivity ? 0 : startMillis(date, startTime, zone),
    paymentStatus,
    owed: ['pending', 'processing'].includes(paymentStatus) ? null : amountOwed(booking),
    hasCardOnFile: cardOnFile,
    currency: normalizeCurrencyCode(booking.currency || order?.currency),
    searchText: plainText(
      client?.full_name,
      client?.email,
      service?.name,
      id,
      date,
      date && timeInLanguage(date, date),
      longDate(date),
      ...payments.flatMap(tillLines),
    ),
  }
}

/** The latest activity first; then the bookings for which no money has moved, by their start. */
export const toPaymentRows = (bookings: ManagerBooking[], texts = paymentTexts.english) =>
  bookings
    .map((booking) => toPaymentRow(booking, texts))
    .sort((a, b) => b.latestActivity - a.latestActivity || b.startsAt - a.startsAt)

export const isRefundable = (row: PaymentRow) =>
  heldCents(row) > 0 || ['paid', 'partially_refunded'].includes(row.paymentStatus)

/** A missed visit is not owed, but its fee can be charged, also once a card was declined. */
export const isChargeable = ({ booking, paymentStatus, owed, hasCardOnFile }: PaymentRow) =>
  hasCardOnFile &&
  bookingStatusCode(booking.status) !== 'cancelled' &&
  (owed !== null || ['card_on_file', 'failed', 'requires_payment_method'].includes(paymentStatus))

export const whenLabel = ({ date, startTime, zone }: PaymentRow) =>
  timeInLanguage(
    formatWallClockInZone(date, startTime, zone, TIME_PATTERN),
    date && startTime && `${date}T${startTime}`,
    'UTC',
  )

/** The word for a code of the back end's, else what is to stand in its place. */
export const wordOf = (code: string | null | undefined, words: Record<string, string>, other: string) =>
  words[code?.toLowerCase() ?? ''] ?? other

/** `texts` is `useTexts(paymentTexts)` on a translated screen. */
export function paymentSummary(row: PaymentRow, currency: string, { summary: texts, codes } = paymentTexts.english) {
  const money = (text: string, amount: number) => fill(text, { amount: localizedMoney(amount, currency) })
  const captured = (toCents(row.capturedBalance) + toCents(row.capturedTip)) / 100
  const tip = row.capturedTip > 0 ? ` ${money(texts.tip, row.capturedTip)}` : ''
  const when = whenLabel(row)
  const payments = toList<PaymentTransaction>(row.booking.payments)
  const ways = [...new Set(payments.flatMap(({ method }) => method || []))]
  const heldBy = (way: string) => heldCents(summarizeTransactions(payments.filter((one) => one.method === way))) / 100
  const parts = [
    captured > 0 ? money(texts.captured, captured) + tip : texts.none,
    ...(ways.length > 1 ? ways.map((way) => money(`${wordOf(way, codes, way)} {{amount}}`, heldBy(way))) : []),
    row.pending > 0 && money(texts.pending, row.pending),
    row.refundedAny > 0 && money(texts.refunded, row.refundedAny),
    captured > 0 && row.owed && money(texts.owed, row.owed),
    when && fill(texts.when, { when }),
  ]
  return parts.filter(Boolean).join(' | ')
}

export const STATUS_FILTERS = [
  'all',
  'paid',
  'partly_paid',
  'pending',
  'card_on_file',
  'unpaid',
  'partially_refunded',
  'refunded',
  'no_show',
] as const

export type StatusFilter = (typeof STATUS_FILTERS)[number]

export function hasStatus({ booking, paymentStatus, owed }: PaymentRow, filter: StatusFilter): boolean {
  if (filter === 'all') return true
  if (filter === 'no_show') return bookingStatusCode(booking.status) === 'no_show'
  if (filter === 'unpaid') return owed !== null && paymentStatus !== 'partly_paid' && !isComing(booking)
  return paymentStatus === filter || (filter === 'refunded' && paymentStatus === 'partially_refunded')
}

/** People write a booking's number with what stands before it: "#1177", "Запись № 1177". */
export const withoutHash = (typed: string) =>
  latinDigits(typed)
    .trim()
    .replace(/^(\p{L}+\s+)?([#№]|شماره)\s*(?=\d)/u, '')

/** What was typed, as the rows' texts have it. */
export const searchedText = (typed: string) => plainText(withPlainDays(withoutHash(typed)))

export function filterPaymentRows(rows: PaymentRow[], filter: StatusFilter, search: string) {
  // As one phrase: "cash 2026-12-29" means a payment of that day, not of a booking of that day.
  const wanted = searchedText(search)
  return rows.filter((row) => hasStatus(row, filter) && holdsPhrase(row.searchText, wanted))
}

/** The currency in which a booking's money moves: that of its transactions, else its own, else the given one. */
export const moneyCurrency = (row: PaymentRow, transactions: PaymentTransaction[] | undefined, fallback: string) =>
  transactions?.map(({ currency }) => normalizeCurrencyCode(currency)).find(Boolean) || row.currency || fallback
