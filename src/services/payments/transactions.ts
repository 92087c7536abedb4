// The arithmetic on a booking's money movements. Sums are made in whole cents, so that 0.10 + 0.20 is 0.30.
import { readTimestamp } from '@/core/dates/formatInZone'
import { toCents } from '@/core/money/cents'
import type { PaymentTransaction } from '../shared/paymentTransaction'

const BALANCE_KINDS = ['balance', 'service', 'product', 'deposit', 'no_show']
const CAPTURED = ['captured', 'succeeded', 'paid']
const PENDING = ['pending', 'authorized']
/** Such a refund returned nothing, and may be issued again. */
const NOT_REFUNDED = ['failed', 'canceled', 'cancelled']

const code = (text: string | null | undefined) => text?.toLowerCase() ?? ''
const isNumeric = ({ amount }: PaymentTransaction) => Number.isFinite(Number(amount ?? 0))
const centsOf = ({ amount }: PaymentTransaction) => toCents(Math.abs(Number(amount ?? 0)))

export const transactionTime = ({ timestamp, created_at, updated_at }: PaymentTransaction) =>
  timestamp || created_at || updated_at || ''

export const millisOf = (timestamp: string | null | undefined) =>
  (timestamp && readTimestamp(timestamp)?.getTime()) || 0

/** In major units. */
export interface TransactionSummary {
  capturedBalance: number
  pendingBalance: number
  capturedTip: number
  pendingTip: number
  refundedAny: number
  refundedTip: number
  /** What of the price need not be paid any more: it was captured, and not given back to be paid again. */
  paidPrice: number
}

export function summarizeTransactions(transactions: readonly PaymentTransaction[] = []): TransactionSummary {
  const balance = { captured: 0, pending: 0 }
  const tip = { captured: 0, pending: 0 }
  const refunded = { any: 0, tip: 0, owedAgain: 0 }
  for (const transaction of transactions.filter(isNumeric)) {
    const [type, status, cents] = [code(transaction.type), code(transaction.status), centsOf(transaction)]
    const taken = type === 'tip' ? tip : BALANCE_KINDS.includes(type) && balance
    if (taken && CAPTURED.includes(status)) taken.captured += cents
    if (taken && PENDING.includes(status)) taken.pending += cents
    if (type !== 'refund' || NOT_REFUNDED.includes(status)) continue
    refunded.any += cents
    const { bucket, metadata, refund_bucket, forgiven } = transaction
    if (code(bucket || metadata?.bucket || refund_bucket) === 'tip') refunded.tip += cents
    else if (typeof forgiven === 'number') refunded.owedAgain += cents - toCents(forgiven)
  }
  return {
    capturedBalance: balance.captured / 100,
    pendingBalance: balance.pending / 100,
    capturedTip: tip.captured / 100,
    pendingTip: tip.pending / 100,
    refundedAny: refunded.any / 100,
    refundedTip: refunded.tip / 100,
    paidPrice: (balance.captured - refunded.owedAgain) / 100,
  }
}

/** What the business has of a client's money after refunds. */
export const heldCents = (money: Pick<TransactionSummary, 'capturedBalance' | 'capturedTip' | 'refundedAny'>) =>
  toCents(money.capturedBalance) + toCents(money.capturedTip) - toCents(money.refundedAny)

/** The refund dialog's view of a booking, in major units. */
interface CollectedTotals
  extends Pick<TransactionSummary, 'capturedBalance' | 'capturedTip' | 'refundedAny' | 'refundedTip'> {
  lastTip: number
}

/** Of two tips at one time the later in the list counts, and one without a time always does. */
function lastTipOf(transactions: readonly PaymentTransaction[]): number {
  let [cents, latest] = [0, 0]
  for (const tip of transactions.filter((one) => code(one.type) === 'tip' && isNumeric(one))) {
    const time = transactionTime(tip)
    const millis = millisOf(time)
    if (time && (!millis || millis < latest)) continue
    cents = centsOf(tip)
    latest = millis || latest
  }
  return cents / 100
}

export function collectedTotals(transactions: readonly PaymentTransaction[]): CollectedTotals {
  const summary = summarizeTransactions(transactions)
  return {
    capturedBalance: summary.capturedBalance || summary.pendingBalance,
    capturedTip: summary.capturedTip || summary.pendingTip,
    refundedAny: summary.refundedAny,
    refundedTip: summary.refundedTip,
    lastTip: lastTipOf(transactions),
  }
}

/** What can still be refunded, in cents. */
export interface Refundable {
  service: number
  tips: number
}

/** Tip refunds come off the tips; all others off the service first. */
export function refundableCents(totals: CollectedTotals): Refundable {
  const [balance, refunded] = [toCents(totals.capturedBalance), toCents(totals.refundedAny)]
  const left = Math.max(0, balance + toCents(totals.capturedTip) - refunded)
  const service = Math.min(left, Math.max(0, balance - (refunded - toCents(totals.refundedTip))))
  return { service, tips: left - service }
}

const OFFLINE = ['manual', 'offline', 'cash', 'terminal', 'etransfer', 'other']

/** The part of it that can go back to a card; the rest was paid offline. */
export function cardRefundable(transactions: readonly PaymentTransaction[]): Refundable {
  const byCard = transactions.filter(({ provider }) => !OFFLINE.includes(code(provider)))
  const left = refundableCents(collectedTotals(transactions))
  const card = refundableCents(collectedTotals(byCard))
  return { service: Math.min(left.service, card.service), tips: Math.min(left.tips, card.tips) }
}
