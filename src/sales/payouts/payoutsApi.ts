/*
 * Reads payout batches and sends the requests that change them. The queries share the start of
 * their keys, so one invalidation reaches the lists and the single batches alike. Each change
 * comes with a way to look up whether it took effect: generating searches the list for a draft,
 * and a step reads the batch's status again.
 */
import { queryOptions } from '@tanstack/react-query'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { filledIn, platformAdminApi } from '@/platform_admin/shared/platformAdminApi'
import { fieldsOf } from '../common/answers'
import { loadSalesReps } from '../reps/salesRepsApi'
import type { BatchRequest } from './batchRequest'
import type { BatchDetail, PayoutBatch } from './payoutBatch'
import type { PayoutFilters } from './payoutFilters'

export interface PaymentRecord {
  paid_method: string
  reference: string
  notes: string
}

/**
 * Query keys match by their beginning, so this one covers those that end in filters as well as
 * those that end in an id.
 */
const allPayoutQueries = { queryKey: ['platform-admin', 'payouts'] }

/** For `useAction`: every list and every batch is read anew. */
export const reloadsPayouts = { invalidates: [allPayoutQueries] }

const onePath = (id: number | string) => `/sales/payouts/${pathSegment(id)}`

const loadBatches = remembered(async (params: object) =>
  listIn<PayoutBatch>(await bodyOf(platformAdminApi.get('/sales/payouts', { params })), 'batches'),
)

/** The batches, newest first, with the reps that name them. */
export function payoutListQuery({ repId, year, month, status }: PayoutFilters) {
  // The filled-in filters make up both the request and the key, so each combination is cached on
  // its own.
  const params = filledIn({ rep_id: repId, year, month, status })
  return queryOptions({
    queryKey: [...allPayoutQueries.queryKey, params],
    async queryFn() {
      const [batches, reps] = await Promise.all([loadBatches(params), loadSalesReps()])
      // Descending by id; a batch without one counts as 0 and so goes last.
      return { batches: batches.sort((a, b) => (b.id ?? 0) - (a.id ?? 0)), reps }
    },
  })
}

async function loadBatch(id: number | string): Promise<BatchDetail> {
  const answer = await bodyOf(platformAdminApi.get<BatchDetail>(onePath(id)))
  const entries = answer.entries ?? []
  // A count in the answer wins over the number of entries, which stands in only when the count is
  // missing.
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
    // A step is done once the batch, loaded again, has the status it leads to: 'mark-paid' is done
    // when it reads 'paid'.
    findDone: async () => (await loadBatch(id)).batch.status === status,
    ...reloadsPayouts,
  })

export const payoutsApi = {
  generate({ repId, currency, ...typed }: BatchRequest) {
    // '02' and ' 2 ' both become 2, but an empty field would become 0, so callers check the period
    // first.
    const period = { year: Number(typed.year), month: Number(typed.month) }
    // The search is limited to the same rep and month, and accepts only a draft as the batch just
    // made.
    return createOrFind(
      async () => {
        // ' EUR ' is sent as 'eur', and a blank field as 'usd'.
        const request = { ...period, sales_rep_id: repId, currency: currency.trim().toLowerCase() || 'usd' }
        const answer = platformAdminApi.post('/sales/payouts/generate', request)
        return (await fieldsOf<{ batch: PayoutBatch }>(answer)).batch
      },
      () => loadBatches({ ...period, rep_id: repId }),
      ({ status }) => status === 'draft',
      loadBatches.ids,
    )
  },
  approval: batchStep('approve', 'approved'),
  payment: batchStep<PaymentRecord>('mark-paid', 'paid'),
  voiding: batchStep('void', 'void'),
}
