/*
 * Holds the settings of the queue cards on the operations dashboard. For each card they name the
 * summary figure for the chip, the list whose rows are grouped, the type, label and tone given to
 * those groups, and where its button leads. A new entry is enough for a new card, as long as its
 * groupType is known to operationGroups.
 */
import type { LeaveOperationList } from '@/analytics/shared/leaveOperationRow'
import type { SummaryField } from '../insights/insightFigures'
import type { LeaveInsightTone } from '../insights/insightLooks'
import type { LeaveRequestFilters } from '../requests/leaveRequestFilters'

/**
 * One card's settings, read by LeaveOperationQueueCard and, for the button, by TargetButton.
 */
export interface OperationQueue {
  title: string
  help: string
  /** The summary's figure, which may be more than the list holds. */
  count: SummaryField
  /**
   * Also the card's React key, so no two queues may share a list.
   */
  list: LeaveOperationList
  /**
   * Selects the sentence and the way rows are keyed in operationGroups. It is not always the
   * list's name: the list "availability_still_open" has the type "availability_open".
   */
  groupType: string
  tone: LeaveInsightTone
  /**
   * "leave" opens the requests on this page, while the other two lead to other pages, subject to
   * the user's rights.
   */
  target: 'leave' | 'payroll' | 'availability'
  /** What the list of requests is to show, where that is none that wait. */
  requests?: Partial<LeaveRequestFilters>
}

/**
 * The order here is the order on screen. The page's tests find the "Open leave requests" buttons
 * by counting from the end, so moving a queue with the target "leave" changes which one they
 * press.
 */
export const OPERATION_QUEUES: OperationQueue[] = [
  {
    title: 'Pending leave',
    help: 'Requests waiting for manager decision.',
    count: 'pending_leave_requests',
    list: 'pending_leave',
    groupType: 'pending_leave',
    tone: 'warning',
    target: 'leave',
  },
  {
    title: 'Ready for payroll',
    help: 'Approved payroll-ready hours in this range.',
    count: 'payroll_ready_leave_requests',
    list: 'ready_for_payroll',
    groupType: 'ready_for_payroll',
    tone: 'success',
    target: 'payroll',
  },
  {
    title: 'Estimated for review',
    help: 'Leave records where hours or readiness should be confirmed.',
    count: 'preview_only_estimated_leave_requests',
    list: 'estimated_review',
    groupType: 'estimated_review',
    tone: 'purple',
    target: 'leave',
    requests: { status: 'approved', payroll_ready: 'false' },
  },
  {
    title: 'Availability still open',
    help: 'Approved leave with availability slots still present.',
    count: 'availability_still_open_count',
    list: 'availability_still_open',
    groupType: 'availability_open',
    tone: 'warning',
    target: 'availability',
  },
  {
    title: 'Booked appointment conflicts',
    help: 'Pending leave that cannot be approved until bookings are resolved.',
    count: 'booking_conflict_count',
    list: 'booking_conflicts',
    groupType: 'booking_conflict',
    tone: 'danger',
    target: 'leave',
  },
  {
    title: 'Blocked availability rows',
    help: 'Availability rows kept for audit but blocked by approved leave.',
    count: 'blocked_availability_count',
    list: 'blocked_availability',
    groupType: 'blocked_availability',
    tone: 'info',
    target: 'availability',
  },
]
