// A booking as the payments page lists it, and the page's filter, search and order.
import { formatWallClockInZone } from '@/core/dates/formatDates'
import { toCents } from '@/core/money/cents'
import { normalizeCurrencyCode } from '@/core/money/currency'
import { formatMoney } from '@/core/money/formatMoney'
import { toList } from '@/core/toList'
import { derivePaymentStatus } from '../common/bookingPayment'
import { type BookingProductOrder, bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'
import type { PaymentTransaction } from '../shared/paymentTransaction'
import { startMillis } from '../shared/startMillis'
import { millisOf, summarizeTransactions, transactionTime } from './transactions'

export const TIME_PATTERN = 'yyyy-LL-dd hh:mm a (z)'

/** In major units. */
interface PaymentTotals {
  capturedBalance: number
  capturedTips: number
  pending: number
  refunded: number
  /** Milliseconds of the latest movement; 0 without one. */
  latestActivity: number
}

export interface PaymentRow extends PaymentTotals {
  booking: ManagerBooking
  zone: string
  date?: string
  startTime?: string
  paymentStatus: string
  /** The booking's own; empty when it names none. */
  currency: string
  searchText: string
}

/** The movements of the payment that moved last. */
function currentPayment(payments: PaymentTransaction[]) {
  const groups = new Map<string, { movements: PaymentTransaction[]; latest: number }>()
  for (const movement of payments) {
    const key = movement.provider_ref || movement.providerRef || movement.stripe_payment_intent_id || ''
    const { movements = [], latest = 0 } = groups.get(key) ?? {}
    const time = millisOf(transactionTime(movement))
    groups.set(key, { movements: [...movements, movement], latest: Math.max(latest, time) })
  }
  return [...groups.values()].sort((a, b) => b.latest - a.latest)[0]
}

function withOrder(totals: PaymentTotals, order: BookingProductOrder): PaymentTotals {
  const total = Number(order.total_amount ?? order.total ?? order.grand_total) || 0
  const tip = Math.max(0, Number(order.tip_total ?? order.tip) || 0)
  const refunded = Number(order.refunded_total ?? order.refund_total) || 0
  const { paid, status } = derivePaymentStatus({ product_order: order })
  const wasPaid = paid || status.endsWith('refunded') || refunded > 0
  const money = wasPaid
    ? { capturedBalance: Math.max(0, total - tip), capturedTips: tip }
    : { pending: Math.max(totals.pending, total) }
  return {
    ...totals,
    ...(total > 0 && money),
    refunded: Math.max(totals.refunded, refunded),
    latestActivity: Math.max(totals.latestActivity, millisOf(order.updated_at || order.paid_at || order.created_at)),
  }
}

function paymentTotals(payments: PaymentTransaction[], start: () => number): PaymentTotals {
  const all = summarizeTransactions(payments)
  const current = currentPayment(payments)
  const latest = current?.movements.length === payments.length ? all : summarizeTransactions(current?.movements)
  return {
    capturedBalance: latest.capturedBalance || all.capturedBalance,
    capturedTips: latest.capturedTip || all.capturedTip,
    pending: all.pendingBalance + all.pendingTip,
    refunded: all.refundedAny,
    latestActivity: current?.latest || start(),
  }
}

export function toPaymentRow(booking: ManagerBooking): PaymentRow {
  const { id, client, service, recruiter, appointment_timezone, appointmentTimezone, timezone } = booking
  const ownZone = appointment_timezone || appointmentTimezone || timezone
  const zone = ownZone || booking.recruiterTimezone || recruiter?.timezone || booking.companyTimezone || 'UTC'
  const date = booking.local_date || booking.localDate || booking.date
  const startTime = booking.local_start_time || booking.start_time_local || booking.start_time
  const order = booking.product_order ?? booking.productOrder
  const totals = paymentTotals(toList(booking.payments), () => startMillis(date, startTime, zone))
  return {
    ...(order ? withOrder(totals, order) : totals),
    booking,
    zone,
    date,
    startTime,
    paymentStatus: derivePaymentStatus(booking).status,
    currency: normalizeCurrencyCode(booking.currency || order?.currency),
    searchText: [client?.full_name, client?.email, service?.name, id].join('\n').toLowerCase(),
  }
}

/** The latest activity first. */
export const toPaymentRows = (bookings: ManagerBooking[]) =>
  bookings.map(toPaymentRow).sort((a, b) => b.latestActivity - a.latestActivity)

export const whenLabel = ({ date, startTime, zone }: PaymentRow) =>
  formatWallClockInZone(date, startTime, zone, TIME_PATTERN)

export function paymentSummary(row: PaymentRow, currency: string): string {
  const money = (amount: number) => formatMoney(amount, currency)
  const captured = (toCents(row.capturedBalance) + toCents(row.capturedTips)) / 100
  const tip = row.capturedTips > 0 ? ` (Tip ${money(row.capturedTips)})` : ''
  const when = whenLabel(row)
  const parts = [
    captured > 0 ? `Captured ${money(captured)}${tip}` : 'No captures',
    row.pending > 0 && `Pending ${money(row.pending)}`,
    row.refunded > 0 && `Refunded ${money(row.refunded)}`,
    when && `When ${when}`,
  ]
  return parts.filter(Boolean).join(' | ')
}

export const STATUS_FILTERS = {
  all: 'All statuses',
  paid: 'Paid',
  pending: 'Pending',
  card_on_file: 'Card on file',
  unpaid: 'Unpaid',
  partially_refunded: 'Partially refunded',
  refunded: 'Refunded',
  no_show: 'No-show',
}

export type StatusFilter = keyof typeof STATUS_FILTERS

export function hasStatus({ booking, paymentStatus }: PaymentRow, filter: StatusFilter): boolean {
  if (filter === 'all') return true
  if (filter === 'no_show') return bookingStatusCode(booking.status) === 'no_show'
  return paymentStatus === filter || (filter === 'refunded' && paymentStatus === 'partially_refunded')
}

/** People write a booking's number with its "#". */
export const withoutHash = (typed: string) => typed.trim().replace(/^#\s*(?=\d)/, '')

export function filterPaymentRows(rows: PaymentRow[], filter: StatusFilter, search: string) {
  const wanted = withoutHash(search).toLowerCase()
  return rows.filter((row) => hasStatus(row, filter) && row.searchText.includes(wanted))
}

/** The currency in which a booking's money moves: that of its transactions, else its own, else the given one. */
export const moneyCurrency = (row: PaymentRow, transactions: PaymentTransaction[] | undefined, fallback: string) =>
  transactions?.map(({ currency }) => normalizeCurrencyCode(currency)).find(Boolean) || row.currency || fallback
