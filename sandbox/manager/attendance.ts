/*
 * Turns shifts and their punches into two views for managers: the state of today's team, and a
 * written summary of each past week. Both start from stored shifts and share the test for a missed
 * break and the sums of worked hours. The live view leaves out shifts covered by leave and
 * compares each one with the current time, while the summaries use only shifts that were punched
 * out before this week's Monday.
 */
import { countOf } from '@/core/format'
import type { AttendanceSummary } from '@/manager/attendance_summaries/attendanceSummaries'
import type { TeamStatusRow } from '@/manager/operations/overviewSignals'
import { leaveFinder } from '../business/leaveOverlaps'
import { breakMinutesTaken, type StoredShift, scheduledHours, workedHours } from '../business/schedule'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy, round, sum, within } from '../core/lists'
import { daysLater, minutes, mondayOf } from '../core/zoneDay'

const GRACE = minutes(10)
const ABSENT_AFTER = minutes(60)
/** Eight hours, and a quarter for the punches. */
const FULL_DAY_HOURS = 8.25
const FULL_WEEK_HOURS = 40

/**
 * A shift still running is not judged, since the break may yet be taken.
 */
const missedBreak = (shift: StoredShift) => Boolean(shift.punch_out) && breakMinutesTaken(shift) < shift.break_minutes
/**
 * Exactly ten minutes after the start is still on time.
 */
const cameLate = ({ punch_in, start }: StoredShift) => punch_in && Date.parse(punch_in.at) - Date.parse(start) > GRACE

/**
 * Punches decide before the clock does. Without any, a shift that starts at 09:00 is scheduled up
 * to 09:10, late after that and absent after 10:00. With an end at 17:00, punching out at 16:50
 * completes the shift and at 16:49 counts as leaving early.
 */
function statusAt(present: number, { punch_in, punch_out, breaks, start, end }: StoredShift) {
  if (punch_out) return Date.parse(end) - Date.parse(punch_out.at) > GRACE ? 'early_leave' : 'completed'
  if (punch_in) return breaks.some((pause) => !pause.end) ? 'on_break' : 'clocked_in'
  const overdue = present - Date.parse(start)
  if (overdue > ABSENT_AFTER) return 'absent'
  return overdue > GRACE ? 'late' : 'scheduled'
}

/** A row for each of today's shifts, with the hours and approvals of its employee's week. A punch from another address than the team's usual one is an anomaly. */
export function teamStatus({ rows, today, now }: StaffRequest): TeamStatusRow[] {
  const monday = mondayOf(today)
  const leaveOf = leaveFinder({ rows })
  // The whole week is loaded, as overtime, approval and the usual address need more than today.
  // Unassigned and cancelled shifts are left out.
  const week = rows(
    'shifts',
    (shift) =>
      shift.recruiter_id &&
      shift.status !== 'cancelled' &&
      within(shift.date, monday, daysLater(monday, 6)) &&
      !leaveOf(shift),
  )
  const weeks = groupBy(week, ({ recruiter_id }) => recruiter_id)
  const addresses = groupBy(
    week.flatMap(({ punch_in }) => punch_in ?? []),
    ({ ip }) => ip,
  )
  // The address with the most punch-ins this week. In a tie the one met first wins, as the sort
  // keeps the order of equals.
  const usualAddress = [...addresses].sort(([, a], [, b]) => b.length - a.length)[0]?.[0]
  return week
    .filter(({ date }) => date === today)
    .map((shift) => {
      // Shifts not yet worked count with their scheduled hours towards the overtime risk: 30
      // worked and 12 still planned make 42, above the limit of 40.
      const ownWeek = weeks.get(shift.recruiter_id) ?? []
      // Approval looks at finished shifts only and stays undefined while there are none, which is
      // different from not approved.
      const clocked = ownWeek.filter(({ punch_out }) => punch_out)
      return {
        recruiter_id: shift.recruiter_id,
        status: statusAt(Date.parse(now), shift),
        missed_break: missedBreak(shift),
        overtime_risk: sum(ownWeek, (one) => workedHours(one) || scheduledHours(one)) > FULL_WEEK_HOURS,
        anomalies: [shift.punch_in, shift.punch_out].filter((punch) => punch && punch.ip !== usualAddress).length,
        approved: clocked.length ? clocked.every(({ status }) => status === 'approved') : undefined,
        hours_week: round(sum(ownWeek, workedHours)),
      }
    })
}

function summaryOf(monday: string, shifts: StoredShift[]): AttendanceSummary {
  const raw_metrics = {
    shift_count: shifts.length,
    missed_breaks: shifts.filter(missedBreak).length,
    late_clockins: shifts.filter(cameLate).length,
    overtime_shifts: shifts.filter((shift) => workedHours(shift) > FULL_DAY_HOURS).length,
  }
  // A count of zero is falsy and is filtered out, so only real findings become sentences.
  const findings = [
    raw_metrics.late_clockins && `${countOf(raw_metrics.late_clockins, 'shift')} began late.`,
    raw_metrics.missed_breaks && `A break was missed or cut short on ${countOf(raw_metrics.missed_breaks, 'shift')}.`,
    raw_metrics.overtime_shifts && `${countOf(raw_metrics.overtime_shifts, 'shift')} ran past eight hours.`,
  ].filter(Boolean)
  const worked = `The team worked ${countOf(Math.round(sum(shifts, workedHours)), 'hour')} in ${countOf(shifts.length, 'shift')}.`
  // The Monday's digits make a number that stays the same between requests: 2024-03-04 becomes
  // 20240304.
  return {
    id: Number(monday.replaceAll('-', '')),
    period_start: monday,
    period_end: daysLater(monday, 6),
    summary_text: `${worked} ${findings.join(' ') || 'Everybody was on time and took their breaks.'}`,
    raw_metrics,
  }
}

/** One for each finished week in which somebody worked, the latest first. */
export function attendanceSummaries({ rows, today, query }: StaffRequest): AttendanceSummary[] {
  const thisMonday = mondayOf(today)
  const weeks = groupBy(
    rows('shifts', ({ punch_out, date }) => punch_out && date < thisMonday),
    ({ date }) => mondayOf(date),
  )
  // ISO dates sort as text. A limit that is missing, zero or not a number gives twelve weeks.
  return [...weeks]
    .sort(([a], [b]) => b.localeCompare(a))
    .slice(0, Number(query.limit) || 12)
    .map(([monday, shifts]) => summaryOf(monday, shifts))
}
