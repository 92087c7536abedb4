// Shifts as time entries and roster rows, and approved leave as rows beside them.
import { leaveTypeLabel } from '@/leave/shared/leaveTypes'
import type { TimeEntryList } from '@/time/shared/timeEntriesApi'
import type { RosterEntry, TimeEntry } from '@/time/shared/timeEntry'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { leaveFinder, leaveOverlaps } from '../business/leaveOverlaps'
import {
  approvedHours,
  breakMinutesTaken,
  clockedHours,
  leaveHoursIn,
  type StoredLeave,
  type StoredShift,
  scheduledHours,
} from '../business/schedule'
import { type StaffMember, staffBrief } from '../business/staff'
import type { StaffRequest } from '../business/staffRoutes'
import { missingBreakMinutes, timePolicyOf } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { within } from '../core/lists'
import { stated } from '../core/zoneDay'
import { entryDetailer, plannedBreak } from './entryDetails'
import { staffScope } from './staffScope'

/**
 * A shift without a punch in is shown as 'assigned' whatever its stored status, and gets the two
 * flags for a missing punch. The rejection reason is passed on only while the stored status is
 * 'rejected'.
 */
export function timeEntryView(shift: StoredShift, member: StaffMember, policy: TimeTrackingPolicy): TimeEntry {
  const { punch_in, punch_out } = shift
  // Computed once, so that the minutes and the non-compliance flag can't disagree: 0 missing
  // minutes is compliant, 1 is not.
  const missingBreak = missingBreakMinutes(shift, policy)
  return {
    id: shift.id,
    recruiter_id: member.id,
    recruiter: staffBrief(member),
    date: shift.date,
    timezone: shift.timezone,
    status: punch_in ? shift.status : 'assigned',
    ...(!punch_in && { is_scheduled_only: true, missing_punch: true }),
    reason: shift.status === 'rejected' ? shift.rejection_reason : null,
    is_locked: shift.is_locked,
    clock_in: stated(punch_in?.at, shift.timezone) ?? null,
    clock_out: stated(punch_out?.at, shift.timezone) ?? null,
    scheduled_start: stated(shift.start, shift.timezone),
    scheduled_end: stated(shift.end, shift.timezone),
    scheduled_hours: scheduledHours(shift),
    hours_worked: clockedHours(shift),
    hours_worked_rounded: approvedHours(shift),
    break_minutes: breakMinutesTaken(shift),
    break_taken_minutes: breakMinutesTaken(shift),
    break_required_minutes: shift.break_minutes,
    break_missing_minutes: missingBreak,
    break_non_compliant: missingBreak > 0,
    approved_by_name: shift.approved_by,
  }
}

/** With the hours that fall into the range. */
function leaveEntryView(
  leave: StoredLeave,
  member: StaffMember,
  { start_date, end_date }: StaffRequest['query'],
): TimeEntry {
  // Only the hours are cut to the range; the dates and the label still describe the whole leave.
  // The hours go entirely to the paid or the unpaid field, so 16 hours of paid leave give 16 and
  // 0.
  const hours = leaveHoursIn(leave, start_date, end_date)
  return {
    // No number, which would be some shift's id.
    id: `leave-${leave.id}`,
    entry_type: 'leave',
    recruiter_id: member.id,
    recruiter: staffBrief(member),
    date: leave.start_date,
    date_label: leave.end_date === leave.start_date ? null : `${leave.start_date} to ${leave.end_date}`,
    timezone: member.timezone,
    status: leave.status,
    leave_label: leaveTypeLabel(leave.leave_type),
    reason: leave.reason,
    end_date: leave.end_date,
    start_time: leave.start_time,
    end_time: leave.end_time,
    is_paid_leave: leave.is_paid_leave,
    payroll_ready: leave.payroll_ready,
    requested_hours: leave.requested_hours,
    approved_hours: leave.approved_hours,
    hours_worked_rounded: hours,
    paid_leave_hours: leave.is_paid_leave ? hours : 0,
    unpaid_leave_hours: leave.is_paid_leave ? 0 : hours,
  }
}

/**
 * Elapsed break minutes are whole minutes rounded down: a break begun 150 seconds before now shows
 * 2. Without a running break the field is undefined, not 0.
 */
export function rosterView(shift: StoredShift, member: StaffMember, now: string): RosterEntry {
  const running = shift.breaks.find(({ end }) => !end)
  return {
    id: shift.id,
    recruiter_id: member.id,
    employee_name: member.full_name,
    profile_image_url: member.profile_image_url,
    clock_in: stated(shift.punch_in?.at, shift.timezone),
    timezone: shift.timezone,
    status: shift.status,
    break_in_progress: Boolean(running),
    break_elapsed_minutes: running && Math.floor((Date.parse(now) - Date.parse(running.start)) / 60_000),
    break_required_minutes: shift.break_minutes,
    break_slot: plannedBreak(shift),
  }
}

/** A shift becomes an entry with its first punch, or when it should have begun. The roster holds whoever is clocked in. */
export function listTimeEntries(backend: Backend, request: StaffRequest): TimeEntryList {
  const { query, rows, company, now } = request
  const { start_date, end_date, status } = query
  // One scope serves shifts, leave and roster, so the employee and department filters hold for all
  // three lists.
  const withMember = staffScope(request)
  const policy = timePolicyOf(backend, company.id)
  const detailsOf = entryDetailer(request, policy)
  const leaveOf = leaveFinder(request)
  // Asked only about shifts without a punch in. One whose start has come counts as due, unless it
  // was cancelled or rejected or leave is found for it, so an absence on leave doesn't look like a
  // missed punch.
  const isDue = (shift: StoredShift) =>
    !['cancelled', 'rejected'].includes(shift.status) && Date.parse(shift.start) <= Date.parse(now) && !leaveOf(shift)
  // The punch is tested first, so a shift that was worked stays listed even if it was later
  // rejected.
  const shifts = rows('shifts', (shift) => within(shift.date, start_date, end_date) && (shift.punch_in || isDue(shift)))
  // Two half-open tests find each leave that touches the range, not just those that begin in it.
  // For 10 to 16 June, leave from 8 to 12 June matches, because it ends after the 10th and begins
  // before the 16th.
  const leave = rows(
    'leave_requests',
    (one) =>
      one.status === 'approved' && within(one.end_date, start_date) && within(one.start_date, undefined, end_date),
  )
  const overlaps = leaveOverlaps(request, leave)
  const warningsOf = (one: StoredLeave) =>
    overlaps.worked(one) ? [{ code: 'approved_leave_overlaps_worked_time' }] : []
  // Shifts come before leave, and the stable sort below keeps that order among entries of the same
  // date.
  const entries = [
    ...withMember(shifts, (shift, member) => ({ ...timeEntryView(shift, member, policy), ...detailsOf(shift) })),
    ...withMember(leave, (one, member) => ({
      ...leaveEntryView(one, member, query),
      overlap_warnings: warningsOf(one),
    })),
  ]
  // The date range is not applied here, so a night shift that began yesterday and still runs is on
  // the roster even when only today is asked for.
  const clockedIn = rows('shifts', (shift) => shift.status === 'in_progress')
  // The status filter has to run on the finished views, since 'assigned' is set there for
  // unpunched shifts and need not be what is stored. The roster ignores this filter. Entries are
  // sorted by date with the latest first, and leave sorts by its first day, which may lie before
  // the range.
  return {
    time_entries: entries
      .filter((entry) => !status || entry.status === status)
      .sort((a, b) => String(b.date).localeCompare(String(a.date))),
    roster: withMember(clockedIn, (shift, member) => rosterView(shift, member, now)),
  }
}
