import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import type { SalesDeal } from './salesDeal'

/** Sent as typed: the back end judges both. */
export interface TypedDeal {
  sales_rep_id: string
  plan_key: string
}

export const adminDealsQuery = queryOptions({
  queryKey: ['platform-admin', 'sales-deals'],
  queryFn: async () => listIn<SalesDeal>(await bodyOf(platformAdminApi.get('/sales/deals')), 'deals'),
})

export const adminDealsApi = {
  create: (deal: TypedDeal) => platformAdminApi.post('/sales/deals', deal),
  inviteLink: async (id: number) =>
    (await bodyOf(platformAdminApi.post<{ invite_link?: string } | null>(`/sales/deals/${id}/invite-link`)))
      ?.invite_link,
}
