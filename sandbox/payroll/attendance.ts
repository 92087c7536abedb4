/*
 * Builds a month's attendance calendar, with a mark or nothing for each person and day. Shifts and
 * approved leave are grouped by staff id once, and markOf then judges each day from one person's
 * lists. Dates are compared as YYYY-MM-DD text, which sorts in date order.
 */
import { type AttendanceCalendar, daysOfMonth } from '@/payroll/attendance/attendanceCalendar'
import { coversDate, type StoredLeave, type StoredShift } from '../business/schedule'
import { isActive } from '../business/staff'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy } from '../core/lists'
import { refuse } from '../core/session'

/** Present with a punch; on leave when it is approved; absent when a past shift has no punch. */
function markOf(date: string, today: string, shifts: readonly StoredShift[], leave: readonly StoredLeave[]) {
  const planned = shifts.filter((shift) => shift.date === date)
  if (planned.some(({ punch_in }) => punch_in)) return 'present'
  if (leave.some((request) => coversDate(request, date))) return 'leave'
  // Today is not yet missed: on 2024-05-10 an unpunched shift of 05-09 is absent, while one of
  // 05-10 stays unmarked.
  return planned.some(({ status }) => status !== 'rejected') && date < today ? 'absent' : undefined
}

export function attendanceCalendar({ rows, query: { month = '' }, today }: StaffRequest): AttendanceCalendar {
  if (!/^\d{4}-\d\d$/.test(month)) refuse(400, 'A month is required.')
  const byEmployee = <Row extends { recruiter_id: number | null }>(list: Row[]) =>
    groupBy(list, (row) => row.recruiter_id)
  const shifts = byEmployee(rows('shifts', ({ date, status }) => date.startsWith(month) && status !== 'cancelled'))
  const leave = byEmployee(rows('leave_requests', ({ status }) => status === 'approved'))

  const calendar: AttendanceCalendar = {}
  // People who are no longer active still appear in a month in which they had shifts.
  for (const { id, full_name } of rows('staff', (member) => isActive(member) || shifts.has(member.id))) {
    const marks = daysOfMonth(month).map((day) => {
      const date = `${month}-${String(day).padStart(2, '0')}`
      return [day, markOf(date, today, shifts.get(id) ?? [], leave.get(id) ?? [])]
    })
    // Names are the keys, so a second Sam, with id 7, becomes "Sam (#7)" and does not overwrite
    // the first.
    calendar[full_name in calendar ? `${full_name} (#${id})` : full_name] = Object.fromEntries(marks)
  }
  return calendar
}
