/*
 * Reads the deals, creates one and requests an invite link through the platform admin client. The
 * query and the creation share a single loader, so both read the same list.
 */
import { queryOptions } from '@tanstack/react-query'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import type { SalesDeal } from './salesDeal'

/** Sent as typed: the back end judges both. */
export interface TypedDeal {
  sales_rep_id: string
  plan_key: string
}

const loadDeals = remembered(async () => listIn<SalesDeal>(await bodyOf(platformAdminApi.get('/sales/deals')), 'deals'))

export const adminDealsQuery = queryOptions({
  queryKey: ['platform-admin', 'sales-deals'],
  // The wrapper keeps the context that the query library passes in from reaching the loader.
  queryFn: () => loadDeals(),
})

export const adminDealsApi = {
  // A deal counts as the same when rep and plan both agree. The typed rep id is text, so it is
  // converted first: "17" matches a deal whose rep is 17.
  create: (deal: TypedDeal) =>
    createOrFind<SalesDeal, unknown>(
      () => platformAdminApi.post('/sales/deals', deal),
      loadDeals,
      ({ sales_rep_id, plan_key }) => sales_rep_id === Number(deal.sales_rep_id) && plan_key === deal.plan_key,
    ),
  inviteLink: async (id: number) =>
    (await bodyOf(platformAdminApi.post<{ invite_link?: string } | null>(`/sales/deals/${id}/invite-link`)))
      ?.invite_link,
}
