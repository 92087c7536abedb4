// The arithmetic on a booking's money movements. Sums are made in whole cents, so that 0.10 + 0.20 is 0.30.
import { readTimestamp } from '@/core/dates/formatInZone'
import { toCents } from '@/core/money/cents'
import { isFailedRefund, type PaymentTransaction } from '../shared/paymentTransaction'

const BALANCE_KINDS = ['balance', 'service', 'product', 'deposit', 'no_show']
const CAPTURED = ['captured', 'succeeded', 'paid']
const PENDING = ['pending', 'authorized']

const code = (text: string | null | undefined) => text?.toLowerCase() ?? ''
/** An amount that is no number counts as none. */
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

const isRefund = (transaction: PaymentTransaction) =>
  code(transaction.type) === 'refund' && !isFailedRefund(transaction)

const isOfTip = ({ bucket, metadata, refund_bucket }: PaymentTransaction) =>
  code(bucket || metadata?.bucket || refund_bucket) === 'tip'

/** What a refund leaves to be paid again: nothing where it returned a tip, or where nobody told what it forgave. */
const owedAgain = (refund: PaymentTransaction) =>
  typeof refund.forgiven === 'number' && !isOfTip(refund) ? centsOf(refund) - toCents(refund.forgiven) : 0

const sumCents = (transactions: readonly PaymentTransaction[], centsIn = centsOf) =>
  transactions.reduce((sum, transaction) => sum + centsIn(transaction), 0)

export function summarizeTransactions(transactions: readonly PaymentTransaction[] = []): TransactionSummary {
  const taken = (kinds: string[], statuses: string[]) =>
    sumCents(transactions.filter(({ type, status }) => kinds.includes(code(type)) && statuses.includes(code(status))))
  const captured = taken(BALANCE_KINDS, CAPTURED)
  const refunds = transactions.filter(isRefund)
  return {
    capturedBalance: captured / 100,
    pendingBalance: taken(BALANCE_KINDS, PENDING) / 100,
    capturedTip: taken(['tip'], CAPTURED) / 100,
    pendingTip: taken(['tip'], PENDING) / 100,
    refundedAny: sumCents(refunds) / 100,
    refundedTip: sumCents(refunds.filter(isOfTip)) / 100,
    paidPrice: (captured - sumCents(refunds, owedAgain)) / 100,
  }
}

/** What the business has of a client's money after refunds. */
export const heldCents = (money: Pick<TransactionSummary, 'capturedBalance' | 'capturedTip' | 'refundedAny'>) =>
  toCents(money.capturedBalance) + toCents(money.capturedTip) - toCents(money.refundedAny)

/** The refund dialog's view of a booking, in major units. */
interface CollectedTotals extends TransactionSummary {
  lastTip: number
}

/** Of two tips at one time the later in the list counts, and one without a time always does. */
function lastTipOf(transactions: readonly PaymentTransaction[]): number {
  let [cents, latest] = [0, 0]
  const tips = transactions.filter(({ type, amount }) => code(type) === 'tip' && Number.isFinite(Number(amount ?? 0)))
  for (const tip of tips) {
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
    ...summary,
    capturedBalance: summary.capturedBalance || summary.pendingBalance,
    capturedTip: summary.capturedTip || summary.pendingTip,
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
