/*
 * Collects a rep's payable ledger entries into a payout batch and moves that batch through its
 * statuses. A ledger entry belongs to a batch through its batch_id, which also keeps it out of
 * later batches. Changing a batch therefore means changing its entries as well.
 */
import type { DateTime } from 'luxon'
import type { PayoutBatch } from '@/sales/payouts/payoutBatch'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { refuse } from '../core/session'
import type { StoredLedgerEntry } from './data'

export const entriesOf = ({ store }: Backend, { id }: PayoutBatch) =>
  store.table('commission_ledger').list(({ batch_id }) => batch_id === id)

/** Gathers what a rep can be paid up to the end of a month, with whatever earlier months carried forward. */
export function generateBatch({ store }: Backend, repId: number, month: DateTime, currency: string): PayoutBatch {
  const batches = store.table('payout_batches')
  const ledger = store.table('commission_ledger')
  const period_start = month.startOf('month').toISODate() ?? ''
  const period_end = month.endOf('month').toISODate() ?? ''
  // One batch per rep and month, whatever the currency. A void batch does not count, so the month
  // can be generated again.
  if (
    batches.find(
      (batch) => batch.sales_rep_id === repId && batch.period_start === period_start && batch.status !== 'void',
    )
  )
    refuse(409, 'batch_exists')

  // There is no lower bound, so unpaid entries of earlier months come along. The first ten
  // characters of created_at are its date, which compares correctly as text.
  const entries = ledger.list(
    (entry) =>
      entry.sales_rep_id === repId &&
      entry.status === 'payable' &&
      !entry.batch_id &&
      entry.currency === currency &&
      entry.created_at.slice(0, 10) <= period_end,
  )
  if (!entries.length) refuse(400, 'no_payable_entries')
  const total_payable_cents = sum(entries, ({ amount_cents }) => amount_cents)
  // Entries of 5000 and -6000 cents sum to -1000 and are refused. Nothing has been written yet, so
  // they stay free for a later month.
  if (total_payable_cents <= 0) refuse(400, 'net_total_non_positive')

  const batch = batches.insert({
    sales_rep_id: repId,
    period_start,
    period_end,
    total_payable_cents,
    currency,
    status: 'draft',
    approved_at: null,
    paid_at: null,
    paid_method: null,
    reference: null,
    notes: null,
  })
  // Comes after the insert because the entries need the new batch's id.
  for (const { id } of entries) ledger.update(id, { batch_id: batch.id })
  return batch
}

/**
 * Voiding frees the entries for another batch while they stay payable. Approving has no line here
 * and leaves them as they are.
 */
const ENTRY_CHANGES: Partial<Record<PayoutBatch['status'], Partial<StoredLedgerEntry>>> = {
  paid: { status: 'paid' },
  void: { batch_id: null },
}

/** Takes a batch to its next status, and its entries with it. */
export function moveBatch(
  backend: Backend,
  batch: PayoutBatch,
  changes: Pick<PayoutBatch, 'status'> & Partial<PayoutBatch>,
) {
  // A draft may take any step, including straight to paid. An approved batch can only be paid, and
  // paid or void ones are final.
  const isAllowed = batch.status === 'draft' || (batch.status === 'approved' && changes.status === 'paid')
  if (!isAllowed) refuse(409, `This batch is already ${batch.status}.`)
  for (const { id } of entriesOf(backend, batch))
    backend.store.table('commission_ledger').update(id, ENTRY_CHANGES[changes.status] ?? {})
  return backend.store.table('payout_batches').update(batch.id, changes) as PayoutBatch
}
