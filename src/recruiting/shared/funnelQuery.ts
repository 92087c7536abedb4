/*
 * Loads the candidate funnel and turns its record of counts by stage into rows.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'

export interface FunnelRow {
  stage: string
  candidates: number
}

export class MissingFunnelError extends Error {}

/** How many candidates stand at each stage, in the back end's order. */
export const funnelQuery = queryOptions({
  queryKey: ['candidate-funnel'],
  async queryFn(): Promise<FunnelRow[]> {
    const { funnel } = await bodyOf(apiClient.get<{ funnel?: unknown }>('/manager/funnel'))
    // Keeps a malformed answer from passing as an empty funnel.
    if (!isRecord(funnel)) throw new MissingFunnelError('The answer holds no funnel.')
    // "7" becomes 7; null or unreadable text becomes 0.
    return Object.entries(funnel).map(([stage, count]) => ({ stage, candidates: Number(count) || 0 }))
  },
})
