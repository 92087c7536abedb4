/*
 * Decides which customers, deals and payout batches pass the filters of a rep's pages. The
 * functions are pure and work on loaded rows, and a row must meet all the conditions at once.
 */
import { matchesSearch } from '@/core/search'
import type { SalesDeal } from '../../deals/salesDeal'
import type { PayoutBatch } from '../../payouts/payoutBatch'

/** A tenant that subscribed through one of the rep's links. */
export interface RepCustomer {
  id: number
  name: string
  slug: string
  email?: string | null
  plan_key?: string | null
  subscription_status?: string | null
  last_paid_at?: string | null
}

/**
 * Only the customer's status is lowercased, so the filter must already be in lower case. A
 * customer without a status passes under "all" alone.
 */
export const hasSubscription = ({ subscription_status }: RepCustomer, filter: string) =>
  filter === 'all' || subscription_status?.toLowerCase() === filter

export const customerPasses = (customer: RepCustomer, { filter, query }: { filter: string; query: string }) =>
  hasSubscription(customer, filter) &&
  matchesSearch(query, customer.name, customer.slug, customer.email, customer.plan_key)

export const dealPasses = (deal: SalesDeal, { query, statusFilter }: { query: string; statusFilter: string }) =>
  (!statusFilter || deal.status === statusFilter) && matchesSearch(query, deal.prospect_name, deal.prospect_email)

/**
 * The period is compared as text that starts with the year. Month "3" becomes "-03-", which
 * "2024-03-01" contains and "2024-05-03" does not, as the closing dash keeps the day from
 * matching. An empty year passes because every text starts with an empty one.
 */
export const batchPasses = (batch: PayoutBatch, { status, year, month }: Record<'status' | 'year' | 'month', string>) =>
  (!status || batch.status === status) &&
  batch.period_start.startsWith(year) &&
  (!month || batch.period_start.includes(`-${month.padStart(2, '0')}-`))
