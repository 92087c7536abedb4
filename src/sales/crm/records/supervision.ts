/*
 * Types the figures and queues that supervisors see, and turns two of the answers into something
 * to show. The label tables decide both the wording and the order of what they describe.
 * filledBuckets groups the queue under those labels, while bulkQaMessage reduces the counts of a
 * bulk review to a banner type and a sentence.
 */
import { listIn } from '@/core/http/listIn'
import type { BannerType } from '../../common/banner'
import type { QaReviewState, SalesLead } from './salesLead'

/** Labels by metric, in the order of their cards. */
export const CRM_SUMMARY_METRICS = {
  total: 'Total Leads',
  callbacks_due: 'Callbacks Due',
  overdue_callbacks: 'Overdue Callbacks',
  stale_assigned: 'Stale Assigned',
  attempt_limited: 'Attempt-Limited',
  retry_cooldown_blocked: 'Retry Cooldown Blocked',
  company_throttle_active: 'Company Throttle Active',
  qa_mismatch_count: 'QA Mismatch',
  qa_unresolved_count: 'QA Unresolved',
  qa_acknowledged_count: 'QA Acknowledged',
  qa_resolved_count: 'QA Resolved',
  overloaded_reps: 'Overloaded Reps',
  converted: 'Converted',
  duplicate: 'Duplicate',
  suppressed: 'Suppressed',
  assigned: 'Assigned',
} as const

export type CrmMetric = keyof typeof CRM_SUMMARY_METRICS

/**
 * The soft cap arrives among the metrics but has no label, so it is added here instead of becoming
 * a CrmMetric.
 */
export type CrmLeadSummary = Partial<Record<CrmMetric | 'soft_cap_active_assigned_leads', number>>

export interface RepProductivityRow {
  rep_id: number
  full_name?: string | null
  email?: string | null
  active_assigned_count?: number
  attempts_today?: number
  /** Another name under which `attempts_today` may come. */
  attempted_today?: number
  calls_connected?: number
  callbacks_due?: number
  stale_assigned?: number
  productivity_score?: number
  fairness_state?: string | null
}

export interface RepProductivityReport {
  rep_productivity?: RepProductivityRow[]
  generated_at?: string | null
}

/**
 * filledBuckets walks this table, so its order holds whatever the order of keys in the answer, and
 * a bucket not named here is not shown.
 */
const SUPERVISOR_QUEUE_BUCKETS = {
  overdue_callbacks: 'Overdue Callbacks',
  stale_assigned: 'Stale Assigned',
  attempt_limited: 'Attempt-Limited',
  retry_cooldown_blocked: 'Retry Cooldown Blocked',
  company_throttle_active: 'Company Throttle Active',
  qa_unresolved: 'QA Unresolved',
  overloaded_rep_leads: 'Overloaded Rep Leads',
} as const

export type SupervisorBucket = keyof typeof SUPERVISOR_QUEUE_BUCKETS

/**
 * The lead's id comes as lead_id. Leaving out id makes the compiler refuse an entry where a
 * SalesLead is expected.
 */
export interface SupervisorQueueEntry extends Omit<SalesLead, 'id'> {
  lead_id: number
  assigned_rep_name?: string | null
  stale_escalation_reason?: string | null
}

export interface SupervisorQueue {
  generated_at?: string | null
  queue?: Partial<Record<SupervisorBucket, SupervisorQueueEntry[]>>
}

/**
 * Empty buckets are dropped after labelling: if only stale_assigned has entries, the result is a
 * single group labelled Stale Assigned.
 */
export const filledBuckets = ({ queue }: SupervisorQueue) =>
  Object.entries(SUPERVISOR_QUEUE_BUCKETS)
    .map(([key, label]) => ({ label, entries: listIn<SupervisorQueueEntry>(queue, key) }))
    .filter(({ entries }) => entries.length)

export interface BulkQaResult {
  updated_count?: number
  blocked?: unknown[]
}

/**
 * The order of the checks matters. With nothing updated the answer is an error even if leads were
 * blocked, so the warning can rely on at least one update: 2 updated and [7] blocked reads as 2
 * updated and 1 blocked.
 */
export function bulkQaMessage(state: QaReviewState, result: BulkQaResult): [BannerType, string] {
  const updated = result.updated_count ?? 0
  const blocked = listIn(result, 'blocked').length
  if (!updated) return ['error', `No leads were updated for QA ${state}.`]
  if (blocked) return ['warning', `${updated} lead(s) updated and ${blocked} blocked during bulk QA ${state}.`]
  return ['success', `${updated} lead(s) updated for QA ${state}.`]
}
