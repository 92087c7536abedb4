import { addDays, daysBetween, formatDate } from '@/core/dates/formatDate'
import { formatLeaveHours } from '@/leave/shared/leaveNumbers'
import type { LeaveRequest } from '@/leave/shared/leaveRequest'
import type { Shift } from '@/scheduling/shared/shift'
import { timeStatusColor } from '../timeStatusColor'

/** One calendar day of a leave request, or a shift that leave has replaced. */
export interface LeaveDayEntry extends Pick<Shift, 'date' | 'leave_type' | 'leave_subtype' | 'leave_status'> {
  id: string | number
  /** The shift and the hours that it is for; without them, the whole day. */
  shift_id?: number | null
  start_time?: string | null
  end_time?: string | null
  /** What of the day it takes, where that is not all of it or one shift: "11:00–15:00", "4h". */
  part?: string
}

function partOf({ duration_mode, start_time, end_time, approved_hours, requested_hours, shift_id }: LeaveRequest) {
  if (duration_mode === 'full_day' || shift_id) return ''
  if (start_time && end_time) return `${start_time.slice(0, 5)}–${end_time.slice(0, 5)}`
  const hours = Number(approved_hours ?? requested_hours)
  return hours > 0 ? formatLeaveHours(hours) : ''
}

function daysOf(request: LeaveRequest): LeaveDayEntry[] {
  const { id, start_date, end_date, status, leave_type, leave_subtype, shift_id, start_time, end_time } = request
  const first = start_date.slice(0, 10)
  const part = partOf(request)
  const length = Math.max(0, daysBetween(first, end_date.slice(0, 10)) + 1) || 0
  return Array.from({ length }, (_, offset) => {
    const date = addDays(first, offset)
    const extent = { shift_id, start_time, end_time, part }
    return { id: `leave-${id}-${date}`, date, leave_type, leave_subtype, leave_status: status, ...extent }
  })
}

/** The days of leave of every status, by date. */
export const leaveDaysOf = (requests: readonly LeaveRequest[], shifts: readonly Shift[]): LeaveDayEntry[] =>
  [
    ...shifts.filter(({ on_leave }) => on_leave).map((shift) => ({ ...shift, shift_id: shift.id })),
    ...requests.flatMap(daysOf),
  ].sort((a, b) => (a.date ?? '').localeCompare(b.date ?? ''))

/** Whoever has two shifts on a day may be away for one of them, and still has to work the other. */
export function isLeaveFrom({ clock_in, clock_out, ...shift }: Shift, day: LeaveDayEntry): boolean {
  const { date, shift_id, start_time, end_time } = day
  if (date !== shift.date) return false
  if (shift_id) return shift_id === shift.id
  if (!start_time || !end_time || !clock_in || !clock_out) return true
  // Both are wall times: what follows the minutes of a shift's does not count.
  return `${date}T${start_time}` < clock_out.slice(0, 16) && clock_in.slice(0, 16) < `${date}T${end_time}`
}

const statusOf = ({ leave_status }: LeaveDayEntry) => leave_status?.toLowerCase() || 'approved'

/** A request that is pending, refused or withdrawn frees nobody from work. */
export const isOnLeave = (day: LeaveDayEntry) => statusOf(day) === 'approved'

/** Whether leave for the whole of a shift is asked for already: a second request would be refused. */
export const hasLeaveFor = (shift: Shift, days: readonly LeaveDayEntry[]) =>
  days.some((day) => !day.part && ['pending', 'approved'].includes(statusOf(day)) && isLeaveFrom(shift, day))

/** "Thu, Jan 6". The days of all years are listed together: last January's, seen in December, must not read as the next. */
export const formatLeaveDay = ({ date = '' }: LeaveDayEntry, today: string) =>
  formatDate(date, 'UTC', {
    weekday: 'short',
    month: 'short',
    day: 'numeric',
    year: Math.abs(daysBetween(today, date)) > 180 ? 'numeric' : undefined,
  })

export function leaveChipOf(day: LeaveDayEntry) {
  const { leave_type, leave_subtype } = day
  const status = statusOf(day)
  const kind = [leave_type || 'Leave', leave_subtype].filter(Boolean).join(' – ')
  const label = [`Leave: ${kind} (${status})`, day.part].filter(Boolean).join(', ')
  return { label, color: timeStatusColor(status) }
}
