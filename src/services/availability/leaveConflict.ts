// The back end refuses availability that overlaps approved leave, and says which leave.

import { errorBody, errorMessage } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { overlapText } from './availabilityRow'

/**
 * The one mark by which a leave refusal is known. It has to equal the back end's code, or such a
 * refusal is treated as an ordinary error.
 */
export const LEAVE_OVERLAP_CODE = 'availability_overlaps_approved_leave'

export interface LeaveConflict {
  leave_id?: number | null
  leave_type?: string | null
  leave_status?: string | null
  overlap_minutes?: number | null
}

const ON_LEAVE =
  'This employee has approved time off during the selected availability window. Adjust the availability window or review the leave record first.'
/**
 * Of five conflicts, the first four are shown.
 */
const LISTED_CONFLICTS = 4

const overlapsLeave = (error: unknown) => errorBody(error).error_code === LEAVE_OVERLAP_CODE

/**
 * The back end's own message comes before the fixed text; the fallback serves errors of other
 * kinds only.
 */
export const availabilityErrorMessage = (error: unknown, fallback: string) =>
  overlapsLeave(error) ? errorBody(error).message || ON_LEAVE : errorMessage(error, fallback)

/**
 * Each missing part has a substitute, so a line keeps its four parts.
 */
const conflictLine = ({ leave_id, leave_type, leave_status, overlap_minutes }: LeaveConflict) =>
  [`Leave #${leave_id ?? '—'}`, leave_type || 'leave', leave_status || 'approved', overlapText(overlap_minutes)].join(
    ' · ',
  )

export function leaveConflictLines(error: unknown): string[] {
  // An empty list is also what makes SaveFailure choose its general alert.
  if (!overlapsLeave(error)) return []
  return listIn<LeaveConflict>(errorBody(error), 'leave_conflicts').slice(0, LISTED_CONFLICTS).map(conflictLine)
}
