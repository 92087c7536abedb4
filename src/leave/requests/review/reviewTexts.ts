// The words and tones of a request's balance impact and of its linked shift.
import type { StatusColor } from '@/core/ui/StatusChip'
import { leaveWarningCode, summarizeLeaveRequestReadiness } from '../../shared/leaveReadiness'
import { isWithdrawableLeave, type LeavePolicyAction } from '../../shared/leaveRequest'
import { formatLeaveTimestamp, type LinkedShiftRestoration, type ManagedLeave } from '../managedLeave'

const POLICY_ACTIONS: Record<LeavePolicyAction, string> = {
  within_balance: 'Within balance',
  warn: 'Insufficient balance warning',
  insufficient_warn: 'Insufficient balance warning',
  block: 'Approval blocked by balance policy',
  insufficient_block: 'Approval blocked by balance policy',
  split_to_unpaid: 'Approve available paid hours only',
  allow_negative: 'Negative balance allowed',
  unpaid_no_deduction: 'Unpaid leave, no balance deduction',
  not_balance_managed: 'Not balance-managed',
}

/**
 * A code without wording here is shown with spaces for its underscores, so 'needs_second_look'
 * reads 'needs second look'. A missing or empty action gives the general label.
 */
export const leavePolicyActionLabel = (action?: string): string =>
  action ? (POLICY_ACTIONS[action as LeavePolicyAction] ?? action.replaceAll('_', ' ')) : 'Balance impact'

/**
 * Either the flag or the id is enough. As a type guard it also rules out null, so callers can hand
 * the value straight to the label functions below.
 */
export const hasLinkedShift = (restoration?: LinkedShiftRestoration | null): restoration is LinkedShiftRestoration =>
  Boolean(restoration?.has_linked_shift || restoration?.linked_shift_id)

/**
 * The status is asked first: a shift that is already back reads as restored, whatever restorable
 * says.
 */
export function linkedShiftRestorationLabel({ status, restorable }: LinkedShiftRestoration): string {
  if (status === 'restored') return 'Original shift restored'
  return restorable ? 'Restoration available' : 'Restoration blocked'
}

/**
 * This goes by has_linked_shift alone. Without that flag the tone stays neutral, even if a status
 * is set.
 */
export function shiftRestorationTone({ has_linked_shift, status, restorable }: LinkedShiftRestoration): StatusColor {
  if (!has_linked_shift) return 'default'
  return status === 'restored' || restorable ? 'success' : 'warning'
}

/**
 * One known clock time is enough for a range, and the other end then shows what
 * formatLeaveTimestamp makes of a missing time. With neither, the day stands alone.
 */
export function originalShiftLabel({ original_shift: shift }: LinkedShiftRestoration): string {
  const day = shift?.date || 'Date not available'
  if (!shift?.clock_in && !shift?.clock_out) return day
  // Where a formatted time begins with the same day, that part is cut, so the day is named once:
  // '2026-06-12 09:00' would become '09:00' beside the day '2026-06-12'.
  const [start, end] = [shift.clock_in, shift.clock_out].map((time) =>
    formatLeaveTimestamp(time).replace(`${day} `, ''),
  )
  return `${day} · ${start} - ${end}`
}

export const cancelLabel = (request: ManagedLeave) =>
  isWithdrawableLeave(request) ? 'Cancel request' : 'Cancel approved leave'

/** The shifts that an approval leaves without anybody, as far as the request tells of them; empty for none. */
export function uncoveredShiftsText(request: ManagedLeave): string {
  const { shift_restoration: linked } = request
  // Codes are matched by their ending, so the same warning counts whatever stands before it.
  const overlaps = summarizeLeaveRequestReadiness(request).warnings.filter((warning) =>
    leaveWarningCode(warning).endsWith('_leave_overlaps_shift'),
  )
  // Without a linked shift the first entry is false, and the filter drops it. Two entries A and B
  // read 'Needs cover: A; B'.
  const shifts = [
    hasLinkedShift(linked) && originalShiftLabel(linked),
    ...overlaps.map(({ message }) => message || 'A shift is scheduled during this leave.'),
  ].filter(Boolean)
  return shifts.length ? `Needs cover: ${shifts.join('; ')}` : ''
}
