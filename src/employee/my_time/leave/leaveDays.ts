import { addDays, daysBetween } from '@/core/dates/formatDate'
import type { StatusColor } from '@/core/ui/StatusChip'
import type { LeaveRequest } from '@/leave/shared/leaveRequest'
import type { Shift } from '@/scheduling/shared/shift'

/** One calendar day of a leave request, or a shift that leave has replaced. */
export interface LeaveDayEntry extends Pick<Shift, 'date' | 'leave_type' | 'leave_subtype' | 'leave_status'> {
  id: string | number
}

function daysOf({ id, start_date, end_date, leave_type, leave_subtype, status }: LeaveRequest): LeaveDayEntry[] {
  const first = start_date.slice(0, 10)
  const length = Math.max(0, daysBetween(first, end_date.slice(0, 10)) + 1) || 0
  return Array.from({ length }, (_, offset) => {
    const date = addDays(first, offset)
    return { id: `leave-${id}-${date}`, date, leave_type, leave_subtype, leave_status: status }
  })
}

/** The days of leave of every status, by date. */
export const leaveDaysOf = (requests: readonly LeaveRequest[], shifts: readonly Shift[]): LeaveDayEntry[] =>
  [...shifts.filter(({ on_leave }) => on_leave), ...requests.flatMap(daysOf)].sort((a, b) =>
    (a.date ?? '').localeCompare(b.date ?? ''),
  )

const statusOf = ({ leave_status }: LeaveDayEntry) => leave_status?.toLowerCase() || 'approved'

/** A request that is pending, refused or withdrawn frees nobody from work. */
export const isOnLeave = (day: LeaveDayEntry) => statusOf(day) === 'approved'

const STATUS_COLORS: Record<string, StatusColor> = { approved: 'success', pending: 'warning' }

export function leaveChipOf(day: LeaveDayEntry) {
  const { leave_type, leave_subtype } = day
  const status = statusOf(day)
  const kind = [leave_type || 'Leave', leave_subtype].filter(Boolean).join(' – ')
  return { label: `Leave: ${kind} (${status})`, color: STATUS_COLORS[status] ?? 'error' }
}
