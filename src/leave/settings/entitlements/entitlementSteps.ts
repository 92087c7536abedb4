/*
 * Supplies the shared preview-then-post flow with the steps for entitlements. Preview and apply
 * build their payload from the same filters; apply then adds the ids of the eligible rows in the
 * preview it is given.
 */
import {
  commitLeaveEntitlements,
  type LeaveEntitlementApplyResult,
  type LeaveEntitlementPreview,
  previewLeaveEntitlements,
} from '../leaveEntitlementsApi'
import { announce } from '../notices'
import {
  buildEntitlementPreviewPayload,
  entitlementApplyKey,
  type EntitlementPreviewFilters as Filters,
  INITIAL_ENTITLEMENT_FILTERS,
} from '../postings/postingFilters'
import type { PostingSteps } from '../postings/usePreviewedPosting'
import { eligibleEntitlementRows } from './entitlementImpact'

const runEntitlementPreview = (filters: Filters) => previewLeaveEntitlements(buildEntitlementPreviewPayload(filters))

/**
 * Fields after the spread override the payload's own, which fixes action_mode whatever the filter
 * says. The key is computed from the filters and the due rows.
 */
function applyLeaveEntitlements(filters: Filters, preview: LeaveEntitlementPreview) {
  const due = eligibleEntitlementRows(preview)
  return commitLeaveEntitlements({
    ...buildEntitlementPreviewPayload(filters),
    action_mode: 'apply_selected_only',
    selected_recruiter_ids: due.map(({ recruiter_id }) => recruiter_id),
    confirm: true,
    idempotency_key: entitlementApplyKey(filters, due),
  })
}

export const entitlementSteps: PostingSteps<Filters, LeaveEntitlementPreview, LeaveEntitlementApplyResult> = {
  initialFilters: INITIAL_ENTITLEMENT_FILTERS,
  preview: runEntitlementPreview,
  // Uses the same filter as the apply step, so true means at least one id would be sent.
  hasPostableRows: (preview) => eligibleEntitlementRows(preview).length > 0,
  post: applyLeaveEntitlements,
  // A replay arrives as a normal reply, not an error, and is announced as information.
  announceResult: ({ idempotent_replay }) =>
    idempotent_replay
      ? announce('This entitlement apply was already completed for the same key.', 'info')
      : announce('Entitlement balances applied.', 'success'),
  previewsAgain: true,
  previewFailure: 'Unable to preview leave entitlements.',
  postFailure: 'Unable to apply entitlements.',
}
