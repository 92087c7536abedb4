/*
 * Holds the queries and calls through which the rep's earnings pages reach the back end, all of
 * them over salesRepApi. Lists go through listOf and single objects through fieldsOf before a page
 * sees them. Creating a deal shares its list loader with the deals query, and both ways of
 * inviting a prospect end in the same helper.
 */
import { queryOptions } from '@tanstack/react-query'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { UserError } from '@/core/http/errorMessage'
import { pathSegment } from '@/core/http/requestParts'
import type { CommissionLedgerEntry } from '../../commissions/commissionLedger'
import { fieldsOf, holdsFields, listOf } from '../../common/answers'
import type { SalesDeal, SalesRepSummary } from '../../deals/salesDeal'
import type { PayoutBatch } from '../../payouts/payoutBatch'
import { salesRepApi } from '../salesRepApi'
import type { RepCustomer } from './repFilters'

export interface Prospect {
  prospect_name: string
  prospect_email: string
}

export type NewDeal = Prospect & { plan_key: string }

/**
 * The name is both the field handed to listOf and the second part of the query key. The ledger is
 * therefore cached under "entries" and the payouts under "batches", which matters to code that
 * invalidates them.
 */
const listQuery = <Item>(path: string, name: string) =>
  queryOptions({ queryKey: ['sales-rep', name], queryFn: () => listOf<Item>(salesRepApi.get(path), name) })

const loadDeals = remembered(() => listOf<SalesDeal>(salesRepApi.get('/deals'), 'deals'))

export const repDealsQuery = queryOptions({ queryKey: ['sales-rep', 'deals'], queryFn: () => loadDeals() })
export const repCustomersQuery = listQuery<RepCustomer>('/customers', 'customers')
export const repLedgerQuery = listQuery<CommissionLedgerEntry>('/ledger', 'entries')
export const repPayoutsQuery = listQuery<PayoutBatch>('/payouts', 'batches')

export const repSummaryQuery = queryOptions({
  queryKey: ['sales-rep', 'summary'],
  queryFn: () => fieldsOf<SalesRepSummary>(salesRepApi.get('/summary')),
})

async function invite(id: number, step: string, body?: object) {
  const answer = salesRepApi.post(`/deals/${pathSegment(id)}/${step}`, body)
  // An answer without a link becomes an empty string, so callers get a text either way.
  return (await fieldsOf<{ invite_link: string }>(answer)).invite_link ?? ''
}

export const repDealsApi = {
  // createOrFind gets the request, the list loader and a test that knows the deal by the submitted
  // fields.
  create: (deal: NewDeal) =>
    createOrFind<SalesDeal, unknown>(
      () => salesRepApi.post('/deals', deal),
      loadDeals,
      (made) => holdsFields(made, deal),
    ),
  inviteLink: ({ id }: SalesDeal) => invite(id, 'invite-link'),
  async sendInviteEmail({ id, prospect_name, prospect_email }: SalesDeal) {
    // Checked before any request is sent; as the method is async, the caller sees a rejected
    // promise.
    if (!prospect_email) throw new UserError('Please set prospect email before sending.')
    return invite(id, 'send-invite-email', { prospect_name, prospect_email })
  },
}
