/*
 * Tells employees their worked time, as a summary of the current week and as a history of chosen
 * days, in JSON or CSV. Both routes read the employee's own shifts and pass them to the same
 * totals, so that their figures follow one set of rules. Totals and entries are derived at each
 * request from the stored shifts and the company's time policy. The CSV rows are made from the
 * finished entries, not from the shifts.
 */
import type { TimeSummary } from '@/employee/my_time/timeClockApi'
import type { TimeEntry, TimeHistory } from '@/time/shared/timeEntry'
import type { TimeTrackingPolicy } from '@/time/shared/timeTrackingPolicy'
import { approvedHours, breakMinutesTaken, clockedHours, type StoredShift, workedHours } from '../business/schedule'
import type { StaffMember } from '../business/staff'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { holidayCountry, missingBreakMinutes, overtimeHours, timePolicyOf, WEEKLY_HOURS } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { csvAnswer } from '../core/fileAnswers'
import { round, sum } from '../core/lists'
import { daysLater, mondayOf, stated, wallClock } from '../core/zoneDay'
import { ownShifts } from './ownShifts'

/** Hours that were sent back do not count. */
const isCounted = ({ status }: StoredShift) => status !== 'rejected'

/**
 * Sums up the given shifts of one member, without those sent back. Overtime needs more than the
 * given shifts: it is worked out over their whole weeks, and then only the part that falls on the
 * given shifts is added up.
 */
export function totalsOf({ rows }: StaffRequest, member: StaffMember, all: StoredShift[], policy: TimeTrackingPolicy) {
  const shifts = all.filter(isCounted)
  // A week that the asked days cut through began before them.
  const weeks = new Set(shifts.map(({ date }) => mondayOf(date)))
  // Asked for Sunday 2026-05-10 alone, weeks holds 2026-05-04, and this finds the member's counted
  // shifts from that Monday to that Sunday. Without them, hours worked earlier in the week could
  // not push the Sunday into overtime.
  const ofWeeks = rows(
    'shifts',
    (shift) => shift.recruiter_id === member.id && isCounted(shift) && weeks.has(mondayOf(shift.date)),
  )
  const overtime = overtimeHours(holidayCountry(member), ofWeeks)
  return {
    hours_worked: round(sum(shifts, workedHours)),
    overtime_hours: round(sum(shifts, ({ id }) => overtime.get(id) ?? 0)),
    break_minutes: sum(shifts, breakMinutesTaken),
    missed_breaks: shifts.filter((shift) => missingBreakMinutes(shift, policy) > 0).length,
  }
}

/**
 * Tells one shift as a history entry. The clocked and the approved hours are kept apart, so that a
 * reader can prefer the approved ones. A missing punch becomes null, and a reason is given only
 * for a rejected shift.
 */
function entryOf(shift: StoredShift, policy: TimeTrackingPolicy): TimeEntry {
  const missing = missingBreakMinutes(shift, policy)
  return {
    id: shift.id,
    date: shift.date,
    period_label: `Week of ${mondayOf(shift.date)}`,
    timezone: shift.timezone,
    clock_in: stated(shift.punch_in?.at, shift.timezone) ?? null,
    clock_out: stated(shift.punch_out?.at, shift.timezone) ?? null,
    hours_worked: clockedHours(shift),
    hours_worked_rounded: approvedHours(shift),
    break_minutes: breakMinutesTaken(shift),
    break_non_compliant: missing > 0,
    break_missing_minutes: missing,
    status: shift.status,
    reason: shift.status === 'rejected' ? shift.rejection_reason : null,
    approved_by_name: shift.approved_by,
  }
}

function csvRow({ date, clock_in, clock_out, timezone, break_minutes, status, approved_by_name, ...entry }: TimeEntry) {
  // The entry's times carry an offset, so they are parsed back to an instant and written as date
  // and time on the shift's own wall clock. A missing time passes through unchanged.
  const local = (instant?: string | null) => {
    const clock = instant && wallClock(Date.parse(instant), timezone ?? 'UTC')
    return clock && `${clock.date} ${clock.start_time}`
  }
  // Approved hours go before clocked ones. Only null or undefined falls back, so an approved 0
  // stays 0.
  const hours = entry.hours_worked_rounded ?? entry.hours_worked
  // The order of these values must match CSV_HEAD, since nothing else ties a value to its column.
  return [date, local(clock_in), local(clock_out), hours, break_minutes, status, approved_by_name]
}

const CSV_HEAD = ['Date', 'Clock in', 'Clock out', 'Hours', 'Break minutes', 'Status', 'Approved by']

export function historyRoutes(employee: StaffRoutes, backend: Backend) {
  employee.get('/employee/time-summary', (request): TimeSummary => {
    const policy = timePolicyOf(backend, request.company.id)
    const monday = mondayOf(request.today)
    // Six days after Monday is Sunday, the last day of the week. Shifts that nobody clocked in for
    // are left out, so planned hours do not appear as worked.
    const worked = ownShifts(request, monday, daysLater(monday, 6)).filter(({ punch_in }) => punch_in)
    const totals = totalsOf(request, request.me, worked, policy)
    return {
      policy: {
        target_weekly_hours: WEEKLY_HOURS,
        required_break_minutes: policy.unpaid_break_minutes_over_6h,
        punch_location_mode: policy.punch_location_mode,
      },
      hours: { worked: totals.hours_worked, overtime: totals.overtime_hours },
      breaks: {
        taken: sum(worked, ({ breaks }) => breaks.length),
        missed: totals.missed_breaks,
        minutes: totals.break_minutes,
      },
      shifts: { count: worked.length },
    }
  })

  employee.get('/employee/time-history', (request): TimeHistory | Response => {
    const { start_date, end_date, status, format } = request.query
    const policy = timePolicyOf(backend, request.company.id)
    // The entries and the summary are made from this same list. Rejected shifts stay in the
    // entries, where their reason can be read, while totalsOf leaves them out of the sums.
    const shifts = ownShifts(request, start_date, end_date)
      .filter((shift) => !shift.leave_id && (!status || shift.status === status))
      .reverse()
    const entries = shifts.map((shift) => entryOf(shift, policy))
    if (format === 'csv') return csvAnswer('time_history.csv', [CSV_HEAD, ...entries.map(csvRow)])
    return { entries, summary: totalsOf(request, request.me, shifts, policy) }
  })
}
