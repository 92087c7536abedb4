/*
 * Supplies the accrual side of the workflow that usePreviewedPosting runs: what to call, what
 * counts as postable and what to announce. Preview and post build their payload from the filters
 * with the same function, and the post adds the confirmation and the key.
 */
import { toList } from '@/core/toList'
import {
  allLeaveAccrualRunQueries,
  type LeaveAccrualPostResult,
  type LeaveAccrualPreview,
  postLeaveAccrualRun,
  previewLeaveAccruals,
} from '../../common/leaveAccrualsApi'
import { announce } from '../notices'
import {
  type AccrualFilters,
  accrualPostingKey,
  buildAccrualPayload,
  INITIAL_ACCRUAL_FILTERS,
} from '../postings/postingFilters'
import type { PostingSteps } from '../postings/usePreviewedPosting'

/**
 * Number reads hours that come as text: "1.5" passes, while "0.00", null and a missing value give
 * 0 or NaN and fail. The posting key is built from these rows too, so a change of this test also
 * changes what goes into the key.
 */
export const postableAccrualRows = ({ rows }: LeaveAccrualPreview) =>
  toList(rows).filter((row) => !row.skipped && Number(row.proposed_accrual_hours) > 0)

const postLeaveAccruals = (filters: AccrualFilters, preview: LeaveAccrualPreview) =>
  postLeaveAccrualRun({
    ...buildAccrualPayload(filters),
    confirm: true,
    idempotency_key: accrualPostingKey(filters, postableAccrualRows(preview)),
  })

export const accrualSteps: PostingSteps<AccrualFilters, LeaveAccrualPreview, LeaveAccrualPostResult> = {
  initialFilters: INITIAL_ACCRUAL_FILTERS,
  preview: (filters) => previewLeaveAccruals(buildAccrualPayload(filters)),
  hasPostableRows: (preview) => postableAccrualRows(preview).length > 0,
  post: postLeaveAccruals,
  // A replay is announced as a success as well, but in words that tell that nothing new was
  // posted.
  announceResult: ({ idempotent_replay }) =>
    announce(idempotent_replay ? 'Accrual posting was already completed for this key.' : 'Accruals posted.', 'success'),
  alsoInvalidates: [allLeaveAccrualRunQueries],
  previewFailure: 'Unable to run accrual preview.',
  postFailure: 'Unable to post accruals.',
}
