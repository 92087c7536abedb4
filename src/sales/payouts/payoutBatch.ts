import { formatDateTime } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { type CommissionLedgerEntry, formatShortAmount } from '../commissions/commissionLedger'

export const BATCH_STATUSES = ['draft', 'approved', 'paid', 'void'] as const

type BatchStatus = (typeof BATCH_STATUSES)[number]

/** What one rep is paid for one month. The money leaves outside the system; the batch records it. */
export interface PayoutBatch {
  id: number
  sales_rep_id: number
  period_start: string
  period_end: string
  total_payable_cents: number
  currency: string
  status: BatchStatus
  approved_at: string | null
  paid_at: string | null
  paid_method: string | null
  reference: string | null
  notes: string | null
}

export interface BatchDetail {
  batch: PayoutBatch
  entries: CommissionLedgerEntry[]
  entries_count: number
}

export const periodOf = ({ period_start, period_end }: PayoutBatch) => `${period_start} → ${period_end}`

/** When and how a batch was paid, in one line. */
export const paymentOf = ({ paid_at, paid_method, reference }: PayoutBatch) =>
  `Paid: ${formatDateTime(paid_at)} • Method: ${paid_method || NO_VALUE} • Ref: ${reference || NO_VALUE}`

/** The line to paste into the payment. */
export const payoutSummary = (batch: PayoutBatch, rep: string) =>
  [
    `Rep: ${rep}`,
    `Period: ${periodOf(batch)}`,
    `Total: ${formatShortAmount(batch.total_payable_cents, batch.currency)}`,
    `Ref: ${batch.reference || NO_VALUE}`,
  ].join(' | ')

export const batchPath = (id: number) => `/admin/sales/payouts/${id}`
