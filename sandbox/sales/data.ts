import type { CommissionLedgerEntry } from '@/sales/commissions/commissionLedger'
import type { CommissionRule } from '@/sales/commissions/commissionRule'
import type { PlanKey, SalesDeal } from '@/sales/deals/salesDeal'
import type { PayoutBatch } from '@/sales/payouts/payoutBatch'
import type { SalesRep } from '@/sales/reps/salesRep'

type Filled<Record> = { [Field in keyof Record]-?: NonNullable<Record[Field]> }

export interface StoredRep extends Filled<SalesRep> {
  /** What the rep signs in with; its address and whether it is disabled follow this record (`updateRep`). */
  account_id: number
}

export interface StoredDeal extends Required<SalesDeal> {
  plan_key: PlanKey
  status: 'created' | 'invited' | 'activated' | 'paying' | 'canceled'
  /** Opens the prospect's sign-up page; never part of an answer but within the link. */
  invite_token: string
  subscription_status: 'trialing' | 'active' | 'past_due' | 'canceled' | null
  invoices_paid: number
  last_paid_at: string | null
  created_at: string
}

export type StoredRule = Filled<CommissionRule>

export interface StoredLedgerEntry extends CommissionLedgerEntry {
  currency: string
  status: 'payable' | 'held_dispute' | 'paid'
  batch_id: number | null
}

declare module '../core/store' {
  interface Tables {
    sales_reps: StoredRep
    sales_deals: StoredDeal
    commission_rules: StoredRule
    commission_ledger: StoredLedgerEntry
    payout_batches: PayoutBatch
  }
}

/** The demo reps: rep@demo.test, a colleague, the AI caller, and one who has left. */
export const DEMO_REPS = { remy: 1, priya: 2, ai: 3, former: 4 } as const

/** What a month of each plan is invoiced at, in US cents. */
export const PLAN_CENTS: Record<PlanKey, number> = { starter: 1999, pro: 4999, business: 11999 }
