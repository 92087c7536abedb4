/*
 * Keeps a deal's life from creation through invitation to paid invoices. A deal starts as
 * "created", becomes "invited" when its link is first handed out, and "paying" with its first
 * invoice. Each payment can add commission entries to the ledger for the rep who owns the deal.
 */
import { randomUUID } from 'node:crypto'
import type { PlanKey, SalesDeal } from '@/sales/deals/salesDeal'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { isoNow } from '../platform_admin/data'
import { PLAN_CENTS, type StoredDeal, type StoredLedgerEntry } from './data'

/**
 * Looks at own keys only, so an inherited name such as "toString" is refused like any unknown
 * plan.
 */
export const planKey = (value: unknown) =>
  Object.hasOwn(PLAN_CENTS, String(value)) ? (value as PlanKey) : refuse(400, 'plan_key_invalid')

/**
 * The given fields are spread last and so override the defaults.
 */
export const addDeal = (
  backend: Backend,
  fields: Pick<StoredDeal, 'sales_rep_id' | 'plan_key'> & Partial<StoredDeal>,
) =>
  backend.store.table('sales_deals').insert({
    prospect_name: null,
    prospect_email: null,
    status: 'created',
    company_id: null,
    deal_type: 'new',
    invite_sent_count: 0,
    invite_sent_at: null,
    invite_token: randomUUID(),
    subscription_status: null,
    invoices_paid: 0,
    last_paid_at: null,
    created_at: isoNow(backend),
    ...fields,
  })

export const dealView = ({ invite_token: _, ...deal }: StoredDeal): SalesDeal => deal

/** The prospect's sign-up link. From now on the deal counts as invited. */
export function inviteLink({ store, apiOrigin }: Backend, { id, status, invite_token }: StoredDeal): string {
  // Only a new deal moves on; asking for the link again does not set a paying deal back.
  if (status === 'created') store.table('sales_deals').update(id, { status: 'invited' })
  return `${apiOrigin}/invitation/${invite_token}`
}

/** The customer pays a month: the close bonus once, and the recurring share up to the cap, under the active rule. */
export function payInvoice(backend: Backend, dealId: number, paidAt = isoNow(backend)) {
  const { store } = backend
  const deal = store.table('sales_deals').get(dealId) as StoredDeal
  const invoices_paid = deal.invoices_paid + 1
  store
    .table('sales_deals')
    .update(dealId, { status: 'paying', subscription_status: 'active', invoices_paid, last_paid_at: paidAt })

  const rule = store.table('commission_rules').find(({ is_active }) => is_active)
  // Without an active rule the invoice still counts, but nobody earns on it.
  if (!rule) return
  // A share of 0 percent writes no entry. At 20 percent, a "pro" month earns 4999 * 20 / 100 =
  // 999.8, rounded to 1000 cents.
  const earn = (type: StoredLedgerEntry['type'], percent: number) =>
    percent > 0 &&
    store.table('commission_ledger').insert({
      sales_rep_id: deal.sales_rep_id,
      deal_id: dealId,
      company_id: deal.company_id ?? 0,
      stripe_invoice_id: `in_sandbox_${dealId}_${invoices_paid}`,
      type,
      amount_cents: Math.round((PLAN_CENTS[deal.plan_key] * percent) / 100),
      currency: 'usd',
      status: 'payable',
      batch_id: null,
      created_at: paidAt,
    })
  if (invoices_paid === 1 && deal.deal_type !== 'reactivation') earn('close_bonus', rule.close_bonus_pct)
  // With a cap of 12, the twelfth invoice still earns and the thirteenth does not.
  if (invoices_paid <= rule.months_cap) earn('recurring', rule.recurring_pct)
}
