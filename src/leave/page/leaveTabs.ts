/*
 * Lists the leave page's tabs in display order; an entry with `needs` is offered only to users who
 * hold that right, the others to everybody.
 */
import type { LeaveRights } from './leaveRights'

export type LeaveTabKey = 'requests' | 'settings' | 'insights' | 'operations' | 'reports'

export const LEAVE_TABS: readonly { key: LeaveTabKey; label: string; needs?: keyof LeaveRights }[] = [
  { key: 'requests', label: 'Leave Requests' },
  { key: 'settings', label: 'Leave Settings', needs: 'canSeeSettings' },
  { key: 'insights', label: 'Leave Insights' },
  { key: 'operations', label: 'Leave Operations' },
  { key: 'reports', label: 'Leave Reports', needs: 'canSeeReports' },
]
