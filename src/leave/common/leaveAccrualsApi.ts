// Leave accruals: the dry run, the posting and the history of runs.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import type { PostingConfirmation, PostingRow, PostingScope } from '../settings/postings/postings'

/**
 * Preview and posting both take this scope, so the same values can be dry-run first and then
 * posted.
 */
export interface AccrualScope extends PostingScope {
  period_start?: string
  period_end?: string
}

/**
 * Shared by proposed and posted rows, which differ in the name of their hours field and in the
 * ledger entry ids.
 */
interface AccrualRow extends PostingRow {
  /** The policy's cap cut the accrual, by `capped_amount` hours. */
  max_balance_applied?: boolean
  capped_amount?: number
  /**
   * Null and absent are both allowed, so test for a number before comparing hours with it.
   */
  max_balance_hours?: number | null
}

export interface ProposedAccrualRow extends AccrualRow {
  proposed_accrual_hours?: number
}

export interface PostedAccrualRow extends AccrualRow {
  id?: number
  posted_accrual_hours?: number
  /** The same entry: a posting's answer names it in the first way, a stored run in the second. */
  created_ledger_entry_id?: number | null
  /**
   * Read both names when linking a row to its ledger entry, as either may be missing or null.
   */
  ledger_entry_id?: number | null
}

export interface LeaveAccrualPreview {
  summary?: {
    employees_considered?: number
    employees_receiving_accrual?: number
    employees_skipped?: number
    total_proposed_accrual_hours?: number
    total_capped_hours?: number
  }
  rows?: ProposedAccrualRow[]
}

interface PostedAccrualSummary {
  total_posted_accrual_hours?: number
  total_capped_hours?: number
  employees_posted?: number
  employees_skipped?: number
}

export interface LeaveAccrualPostResult {
  /**
   * True marks an answer for a run that had been posted before; withReplay sets it to false when
   * its own second try finds the posting.
   */
  idempotent_replay?: boolean
  summary?: PostedAccrualSummary
  rows?: PostedAccrualRow[]
}

/**
 * Used for list entries and for a single run alike, so code that reads `rows` must allow for their
 * absence.
 */
export interface LeaveAccrualRun {
  id: number
  leave_type?: string
  period_start?: string | null
  period_end?: string | null
  status?: 'posted' | 'partial' | 'skipped' | 'failed'
  trigger_type?: 'manual' | 'scheduled'
  idempotency_key?: string | null
  started_at?: string | null
  completed_at?: string | null
  error_message?: string | null
  summary?: PostedAccrualSummary
  /** Only in a run's details. */
  rows?: PostedAccrualRow[]
}

const ACCRUALS = '/manager/leave-balance-accruals'

export const previewLeaveAccruals = (scope: AccrualScope) =>
  bodyOf(apiClient.post<LeaveAccrualPreview>(`${ACCRUALS}/preview`, scope))

/**
 * Sends the preview's scope fields together with the confirmation, in one flat body.
 */
export const postLeaveAccrualRun = (posting: AccrualScope & PostingConfirmation) =>
  bodyOf(apiClient.post<LeaveAccrualPostResult>(`${ACCRUALS}/post`, posting))

/** The newest first. */
async function listLeaveAccrualRuns(params: { limit?: number } = {}): Promise<LeaveAccrualRun[]> {
  const { data } = await apiClient.get<{ runs?: LeaveAccrualRun[] } | null>(`${ACCRUALS}/runs`, { params })
  // A null body and a body without `runs` both end as a list, so callers can map over the result
  // directly.
  return toList(data?.runs)
}

const getLeaveAccrualRun = (id: number) => bodyOf(apiClient.get<LeaveAccrualRun>(`${ACCRUALS}/runs/${pathSegment(id)}`))

/** Every loaded list of runs, for `invalidates`. */
export const allLeaveAccrualRunQueries = { queryKey: ['leave-accrual-runs'] }

/**
 * The limit is part of the key, so lists of 10 and of 20 runs are cached apart, while their common
 * first element lets one invalidation reach both.
 */
export const leaveAccrualRunsQuery = (limit: number) =>
  queryOptions({
    queryKey: [...allLeaveAccrualRunQueries.queryKey, limit],
    queryFn: () => listLeaveAccrualRuns({ limit }),
  })

/**
 * The first key element differs from that of the lists, and React Query compares elements whole:
 * invalidating the lists leaves a loaded run as it is.
 */
export const leaveAccrualRunQuery = (id: number) =>
  queryOptions({ queryKey: ['leave-accrual-run', id], queryFn: () => getLeaveAccrualRun(id) })
