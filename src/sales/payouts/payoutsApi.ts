import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { filledIn, platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import { loadSalesReps } from '../reps/salesRepsApi'
import type { BatchRequest } from './batchRequest'
import type { BatchDetail, PayoutBatch } from './payoutBatch'
import type { PayoutFilters } from './payoutFilters'

export interface PaymentRecord {
  paid_method: string
  reference: string
  notes: string
}

const allPayoutQueries = { queryKey: ['platform-admin', 'payouts'] }

/** For `useAction`: every list and every batch is read anew. */
export const reloadsPayouts = { invalidates: [allPayoutQueries] }

const onePath = (id: number | string) => `/sales/payouts/${pathSegment(id)}`

/** The batches, newest first, with the reps that name them. */
export function payoutListQuery({ repId, year, month, status }: PayoutFilters) {
  const params = filledIn({ rep_id: repId, year, month, status })
  return queryOptions({
    queryKey: [...allPayoutQueries.queryKey, params],
    async queryFn() {
      const [list, reps] = await Promise.all([
        bodyOf(platformAdminApi.get('/sales/payouts', { params })),
        loadSalesReps(),
      ])
      return { batches: listIn<PayoutBatch>(list, 'batches').sort((a, b) => (b.id ?? 0) - (a.id ?? 0)), reps }
    },
  })
}

async function loadBatch(id: number | string): Promise<BatchDetail> {
  const answer = await bodyOf(platformAdminApi.get<BatchDetail>(onePath(id)))
  const entries = answer.entries ?? []
  return { batch: answer.batch, entries, entries_count: answer.entries_count ?? entries.length }
}

export const batchQuery = (id: string) =>
  queryOptions({
    queryKey: [...allPayoutQueries.queryKey, id],
    queryFn: () => loadBatch(id),
  })

/** For `useAction`: a step of a batch. A paid one that is said to have failed would be paid again. */
const batchStep =
  <Input = void>(path: string, status: string) =>
  (id: number) => ({
    mutationFn: (body: Input) => platformAdminApi.post(`${onePath(id)}/${path}`, body || undefined),
    findDone: async () => (await loadBatch(id)).batch.status === status,
    ...reloadsPayouts,
  })

export const payoutsApi = {
  generate: ({ repId, year, month, currency }: BatchRequest) =>
    bodyOf(
      platformAdminApi.post<{ batch?: PayoutBatch } | null>('/sales/payouts/generate', {
        sales_rep_id: repId,
        year: Number(year),
        month: Number(month),
        currency: currency.trim().toLowerCase() || 'usd',
      }),
    ),
  approval: batchStep('approve', 'approved'),
  payment: batchStep<PaymentRecord>('mark-paid', 'paid'),
  voiding: batchStep('void', 'void'),
}
