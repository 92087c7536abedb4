/*
 * Defines the one query that both candidate searches share: its cache key, its request and the
 * fields of a candidate that the results use. The caller decides when to search by changing the
 * filters or the attempt, and undefined filters keep it idle.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { Candidate } from '../candidate_profile/candidate'

export type FoundCandidate = Pick<
  Candidate,
  'id' | 'name' | 'email' | 'job_applied' | 'status' | 'conversion_status' | 'resume_url' | 'resume_filename'
>

/** Empty texts are sent too. */
export interface CandidateFilters {
  /**
   * Optional because the panel has no field for it.
   */
  q?: string
  status: string
  job_applied: string
  /**
   * A picked employee's id on the search page, free text in the panel.
   */
  recruiter_id?: string | number
}

/** `attempt` counts the searches, so that the same one is sent again. */
export const candidateSearchQuery = (params: CandidateFilters | undefined, attempt: number) =>
  queryOptions({
    queryKey: ['candidate-search', params, attempt],
    queryFn: async () =>
      listIn<FoundCandidate>(
        await bodyOf(apiClient.get('/manager/candidate-search', { params: { ...params } })),
        'candidates',
      ),
    enabled: Boolean(params),
  })
