// Whether somebody can work a span of time, by their rules, exceptions and leave.
import type { LeaveConflict } from '@/scheduling/shared/smartShiftRecords'
import { smartShiftWeekdayIndex } from '@/scheduling/shared/weekdays'
import { leaveSettingsOf } from '../../business/leavePolicies'
import { coversDate } from '../../business/schedule'
import type { StaffMember } from '../../business/staff'
import type { StaffRequest } from '../../business/staffRoutes'
import { groupBy, sum } from '../../core/lists'
import { daysLater } from '../../core/zoneDay'
import { type Span, spanOf } from '../shiftPlanning'

/**
 * The shape that rules, exceptions and leave share, so that hoursOn can turn each of them into a
 * span.
 */
interface Hours {
  start_time: string | null
  end_time: string | null
  timezone?: string
}

/**
 * Disjoint or merely touching spans would give a negative or zero length, which the outer maximum
 * turns into 0. A shift from 22:00 to 06:00 shares 360 minutes with the whole next day.
 */
const overlapMinutes = (a: Span, b: Span) =>
  Math.max(0, Math.min(Date.parse(a.end), Date.parse(b.end)) - Math.max(Date.parse(a.start), Date.parse(b.start))) /
  60_000

/** A record without times takes its whole day. */
const hoursOn = (date: string, zone: string, hours: Hours) =>
  spanOf(date, hours.start_time ?? '00:00', hours.end_time ?? '00:00', hours.timezone || zone)

/** A night shift reaches into the next day. */
const datesOf = ({ date }: Span) => [date, daysLater(date, 1)]

/** Reads the tenant's tables once, and gives what they hold about each employee. */
export function availabilityIn({ rows }: Pick<StaffRequest, 'rows'>) {
  const byEmployee = <Row extends { recruiter_id?: number }>(all: Row[]) =>
    groupBy(all, ({ recruiter_id }) => recruiter_id)
  // Grouped once up front, so that checking many people and spans does not go through the tables
  // again.
  const allRules = byEmployee(rows('availability_rules'))
  const allExceptions = byEmployee(rows('availability_exceptions'))
  // Leave in any other status plays no part in planning.
  const allLeave = byEmployee(rows('leave_requests', ({ status }) => status === 'approved' || status === 'pending'))
  const settings = leaveSettingsOf({ rows })

  // People without records get empty lists, so the checks below need no special case.
  return ({ id, scheduling_preference }: StaffMember) => {
    const [rules = [], exceptions = [], leave = []] = [allRules.get(id), allExceptions.get(id), allLeave.get(id)]

    /** Why the employee's own inputs rule a span out, if they do. */
    function refusal(span: Span) {
      // A shift from 22:00 on the 5th to 06:00 on the 6th has to respect an exception on the 6th
      // too.
      const dated = exceptions.filter(({ date }) => datesOf(span).includes(date))
      // An extra window counts only on the day the span starts, and adds to the weekly rules.
      const extra = dated.filter(
        ({ date, exception_type }) => exception_type === 'available_window' && date === span.date,
      )
      const away = dated.filter(({ exception_type }) => exception_type !== 'available_window')
      const weekly = rules.filter(({ day_of_week }) => day_of_week === smartShiftWeekdayIndex(span.date))
      // One window has to hold the whole span: 07:00 to 12:00 and 12:00 to 20:00 do not add up to
      // cover 10:00 to 14:00. Text comparison works because both sides come from spanOf.
      const holds = (window: Span) => window.start <= span.start && window.end >= span.end
      // Absence is tested first, so it wins over a rule or window that covers the same hours. An
      // exception on the next day only matters when the span reaches into it.
      if (away.some((one) => overlapMinutes(span, hoursOn(one.date, span.timezone, one))))
        return { code: 'exception', message: 'The employee is unavailable on this date.' }
      // Somebody with neither rules nor extra windows ends up here for every span.
      if (![...weekly, ...extra].some((hours) => holds(hoursOn(span.date, span.timezone, hours))))
        return { code: 'no_availability', message: 'No availability covers the requested hours.' }
      return undefined
    }

    const leaveConflicts = (span: Span): LeaveConflict[] =>
      leave.flatMap((one) => {
        const isPending = one.status === 'pending'
        // Pending and approved leave each have their own setting, so one may block while the other
        // only warns.
        const mode = isPending ? settings.pending_leave_smart_shift_mode : settings.approved_leave_smart_shift_mode
        const days = datesOf(span).filter((date) => coversDate(one, date))
        // Each day of leave is measured separately, so leave on the 6th takes 360 minutes from a
        // shift that runs from 22:00 on the 5th to 06:00.
        const overlap_minutes = sum(days, (date) => overlapMinutes(span, hoursOn(date, span.timezone, one)))
        if (mode === 'ignore' || !overlap_minutes) return []
        // Partial leave without a start time is measured from midnight, and time_unspecified tells
        // the reader that the overlap rests on that assumption.
        return {
          leave_type: one.leave_type,
          leave_status: one.status,
          overlap_minutes,
          blocking: mode === 'block',
          reason: isPending ? 'pending_leave_warning' : 'approved_leave',
          time_unspecified: one.duration_mode === 'partial_day' && !one.start_time,
        }
      })

    return { rules, exceptions, leave, preference: scheduling_preference ?? null, refusal, leaveConflicts }
  }
}

/**
 * One blocking conflict is enough; an empty list blocks nothing.
 */
export const isBlocking = (conflicts: LeaveConflict[]) => conflicts.some(({ blocking }) => blocking)
