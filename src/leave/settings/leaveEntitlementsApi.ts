// Granting a saved allowance to current employees: the preview and its apply.
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { GrantMethod } from './policies/entitlementPolicy'
import type { PostingConfirmation, PostingRow, PostingScope } from './postings/postings'

export type EntitlementApplyMode = 'initialize_missing_only' | 'apply_selected_only'

export type LeaveEntitlementImpactType =
  | 'initialize'
  | 'partial_initialize'
  | 'top_up'
  | 'skip_existing_balance'
  | 'conflict_existing_manual_balance'
  | 'blocked_by_waiting_period'
  | 'not_assigned'
  | 'would_create_first_accrual'
  | 'no_change'

/**
 * Both additions are optional, so a preview can be requested without choosing a date or a mode.
 */
export interface EntitlementScope extends PostingScope {
  effective_date?: string
  action_mode?: EntitlementApplyMode
}

/**
 * Extends the preview's scope, so the same filters can be sent again with the confirmation and the
 * chosen employees added.
 */
export interface EntitlementApply extends EntitlementScope, PostingConfirmation {
  selected_recruiter_ids: number[]
}

/**
 * Each added field is optional, so a row holding little more than a recruiter id is valid and
 * readers need a fallback.
 */
export interface LeaveEntitlementPreviewRow extends PostingRow {
  hire_date?: string | null
  eligible_now?: boolean
  eligibility_date?: string | null
  period_start?: string | null
  period_end?: string | null
  allowance_hours?: number
  grant_period_allowance_hours?: number | null
  proposed_ledger_delta_hours?: number
  impact_type?: LeaveEntitlementImpactType
  message?: string | null
}

export interface LeaveEntitlementPreview {
  summary?: { employees_postable?: number; employees_skipped?: number; total_proposed_ledger_delta_hours?: number }
  /**
   * May be missing or null, and both have to be handled before the grant method is read.
   */
  policy?: { grant_method?: GrantMethod } | null
  rows?: LeaveEntitlementPreviewRow[]
}

export interface LeaveEntitlementApplyResult {
  idempotent_replay?: boolean
  summary?: { total_posted_hours?: number; employees_posted?: number }
}

/**
 * Uses POST so that the scope travels in the request body.
 */
export const previewLeaveEntitlements = (scope: EntitlementScope) =>
  bodyOf(apiClient.post<LeaveEntitlementPreview>('/manager/leave-entitlements/preview', scope))

/**
 * The selected ids are required here, so a call without them does not compile.
 */
export const commitLeaveEntitlements = (apply: EntitlementApply) =>
  bodyOf(apiClient.post<LeaveEntitlementApplyResult>('/manager/leave-entitlements/apply', apply))
