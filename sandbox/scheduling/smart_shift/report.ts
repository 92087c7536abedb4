/*
 * Reports who can be scheduled on which days of a planning range. availabilityReport first turns
 * the coverage rows into spans for each day, then runs each person's leave and availability checks
 * over them and lists the days on which nothing is possible. The overall totals are counted from
 * those personal items, so they come last.
 */
import type { AvailabilityReport, PlanningRange } from '@/scheduling/shared/smartShiftRecords'
import { smartShiftWeekdayIndex } from '@/scheduling/shared/weekdays'
import type { CoverageRowForm } from '@/scheduling/smart_shift/coverage'
import type { StaffRequest } from '../../business/staffRoutes'
import { sum } from '../../core/lists'
import { spanOf } from '../shiftPlanning'
import { availabilityIn, isBlocking } from './availability'
import { knownZone, plannedDays } from './suggest'

export interface ReportBody {
  range: PlanningRange
  recruiter_ids: number[]
  coverage: CoverageRowForm[]
}

const ON_LEAVE = { code: 'leave', message: 'The employee is on leave.' }

/** A day that needs cover is blocked for whoever can take none of its rows. */
export function availabilityReport(request: StaffRequest<ReportBody>): AvailabilityReport {
  const { range, recruiter_ids = [], coverage = [] } = request.body
  // Refuses a missing or empty range, so first and last below are real dates.
  const days = plannedDays(range)
  const [first = '', last = ''] = [days[0], days.at(-1)]
  const timezone = knownZone(range?.timezone || request.company.timezone)
  // A row with a missing time or another weekday asks for nothing on that date. A row without a
  // zone takes the report's.
  const spansOn = (date: string) =>
    coverage
      .filter((row) => row.start_time && row.end_time && row.days_of_week.includes(smartShiftWeekdayIndex(date)))
      .map((row) => spanOf(date, row.start_time, row.end_time, knownZone(row.timezone || timezone)))
  // Days without a span are dropped, so they count neither as schedulable nor as blocked. With
  // five days left and two of them blocked, three are schedulable.
  const needed = days.map((date) => ({ date, spans: spansOn(date) })).filter(({ spans }) => spans.length)
  const availabilityOf = availabilityIn(request)

  const items = request
    .rows('staff', ({ id }) => recruiter_ids.includes(id))
    .map((member) => {
      const { rules, preference, refusal, leaveConflicts, ...dated } = availabilityOf(member)
      // Both ends are included; calendar dates of this form sort as text.
      const exceptions = dated.exceptions.filter(({ date }) => date >= first && date <= last)
      const missing_by_date = needed.flatMap(({ date, spans }) => {
        // Blocking leave is named before any other reason. Leave that only warns falls through to
        // the person's rules and exceptions.
        const reasons = spans.map((span) => (isBlocking(leaveConflicts(span)) ? ON_LEAVE : refusal(span)))
        // One possible span keeps the day open. When all fail, the reason given is that of the
        // first span, even if the others failed differently.
        return reasons[0] && reasons.every(Boolean) ? { date, ...reasons[0] } : []
      })
      // Leave counts when it touches the range at all, and pending leave counts too.
      const summary = {
        rules_count: rules.length,
        exceptions_count: exceptions.length,
        leave_count: dated.leave.filter(({ start_date, end_date }) => start_date <= last && end_date >= first).length,
        schedulable_days: needed.length - missing_by_date.length,
        blocked_days: missing_by_date.length,
      }
      const who = { recruiter_id: member.id, name: member.full_name, email: member.email }
      return {
        ...who,
        availability_override: Boolean(member.availability_override),
        summary,
        rules,
        exceptions,
        preference,
        missing_by_date,
      }
    })

  // An exception inside the range is enough to count here, even one that takes time away.
  const with_availability = items.filter(({ rules, exceptions }) => rules.length || exceptions.length).length
  const summary = {
    employees: items.length,
    with_availability,
    without_availability: items.length - with_availability,
    availability_override_enabled: items.filter((item) => item.availability_override).length,
    blocked_days_total: sum(items, (item) => item.summary.blocked_days),
    date_span_days: days.length,
    range_start: first,
    range_end: last,
    timezone,
  }
  return { summary, items }
}
