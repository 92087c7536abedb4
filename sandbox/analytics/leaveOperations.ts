/*
 * Sorts the leave it is given into the lists that a manager works through, and counts some of
 * them. Pending and approved leave go separate ways, and leave of any other status appears in no
 * list. Pending leave is checked against bookings, approved leave against availability, and each
 * overlap found becomes a row of its own.
 */
import type { LeaveOperationList, LeaveOperationRow } from '@/analytics/shared/leaveOperationRow'
import { leaveOverlaps } from '../business/leaveOverlaps'
import type { StoredLeave } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { wallClock } from '../core/zoneDay'
import type { Team } from './team'

/** The work that some leave asks of a manager. Clients are offered no slot that lies in approved leave. */
export function leaveOperations(request: StaffRequest, leave: StoredLeave[], team: Team) {
  const overlaps = leaveOverlaps(request, leave)
  const pending = leave.filter(({ status }) => status === 'pending')
  const approved = leave.filter(({ status }) => status === 'approved')
  // Turns a stored instant into the date and time fields of a row, in the company's time zone.
  const clock = (instant: string) => wallClock(Date.parse(instant), request.company.timezone)

  const whose = ({ id, recruiter_id, leave_type }: StoredLeave) => ({
    leave_id: id,
    recruiter_id,
    employee_name: team.who(recruiter_id).employee,
    leave_type,
  })
  const asRow = (one: StoredLeave) => ({ ...whose(one), start_date: one.start_date, end_date: one.end_date })
  const slots = approved.flatMap((one) =>
    overlaps.slots(one).map(({ id, date, start_time, end_time }) => ({
      ...whose(one),
      availability_id: id,
      date,
      start_time,
      end_time,
      message: 'Availability during approved leave.',
    })),
  )

  // Approved leave lands in exactly one of ready_for_payroll and estimated_review, depending on
  // payroll_ready. Pending leave that overlaps two bookings gives two conflict rows. The time of a
  // booking's end is read from start_time as well, because wallClock uses that name for whichever
  // instant it gets.
  const lists: Record<LeaveOperationList, LeaveOperationRow[]> = {
    pending_leave: pending.map(asRow),
    ready_for_payroll: approved.filter((one) => one.payroll_ready).map(asRow),
    estimated_review: approved.filter((one) => !one.payroll_ready).map(asRow),
    availability_still_open: [],
    blocked_availability: slots,
    booking_conflicts: pending.flatMap((one) =>
      overlaps.bookings(one).map(({ id, start, end, client_name }) => ({
        ...whose(one),
        ...clock(start),
        end_time: clock(end).start_time,
        appointment_id: id,
        message: `Booked by ${client_name}.`,
      })),
    ),
  }
  const counts = {
    booking_conflict_count: lists.booking_conflicts.length,
    availability_still_open_count: lists.availability_still_open.length,
    blocked_availability_count: lists.blocked_availability.length,
  }
  return { lists, counts }
}
