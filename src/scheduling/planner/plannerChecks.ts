// What stands against a planned shift: the employee's availability, approved leave, and the hours of the week.
import { DateTime } from 'luxon'
import { period } from '@/core/dates/dateRange'
import { type DecoratedShift, entryLocalDate } from '../common/decorateShift'
import type { ShiftTimes } from '../fields/ShiftTimeFields'
import { total } from '../insights/shiftFacts'
import { plannedSpan, scheduledHours } from '../shared/shiftTimes'
import { weekdayOf } from '../shared/weekdays'
import type { PlannerAvailability, PlannerLeaveBlock } from './plannerApi'

const WEEKLY_LIMIT_MINUTES = 40 * 60

export interface PlanningContext {
  /** The zone whose clock the form shows. */
  zone: string
  availability?: PlannerAvailability
  leave: readonly PlannerLeaveBlock[]
  /** The employee's loaded shifts, less the one that is being edited. */
  shifts: readonly DecoratedShift[]
}

/** The planner's own lists tell times on a zone's clock; one without an offset is that clock's already. */
export const plannerMoment = (text: string, zone: string) => DateTime.fromISO(text.replace(' ', 'T'), { zone })

/** "yyyy-MM-ddTHH:mm" */
export const plannerClock = (text: string, zone: string) => plannerMoment(text, zone).toFormat("yyyy-MM-dd'T'HH:mm")

function isUnavailable({ date, startTime, endTime }: ShiftTimes, { days, time }: PlannerAvailability = {}) {
  if (days && !days.includes(weekdayOf(date))) return true
  const [opens, closes] = time?.split('-').map((part) => part.trim()) ?? []
  if (!opens || !closes) return false
  const [window, shift] = [plannedSpan(date, opens, closes, 'UTC'), plannedSpan(date, startTime, endTime, 'UTC')]
  return Boolean(window && shift && (shift.start < window.start || shift.end > window.end))
}

/** A night belongs to the day on which it begins. */
function overlapsLeave({ date, startTime, endTime }: ShiftTimes, { leave, zone }: PlanningContext) {
  const span = plannedSpan(date, startTime, endTime > startTime ? endTime : '00:00', zone)
  return leave.some(
    ({ from, to }) =>
      span && plannerMoment(from, zone).toMillis() < span.end && plannerMoment(to, zone).toMillis() > span.start,
  )
}

function exceedsWeek({ date }: ShiftTimes, plans: readonly ShiftTimes[], { shifts, zone }: PlanningContext) {
  const { from, to } = period('week')(date)
  const isInWeek = (day: string) => day >= from && day <= to
  const stored = total(shifts, (shift) => isInWeek(entryLocalDate(shift)) && scheduledHours(shift) * 60)
  const planned = total(plans, (plan) => {
    const span = isInWeek(plan.date) && plannedSpan(plan.date, plan.startTime, plan.endTime, zone)
    return span ? (span.end - span.start) / 60_000 : 0
  })
  return Math.round(stored + planned) > WEEKLY_LIMIT_MINUTES
}

/** The text of the first check that refuses these shifts; empty when they pass. */
export function shiftConflictWarnings(plans: readonly ShiftTimes[], context: PlanningContext): string {
  if (plans.some((plan) => isUnavailable(plan, context.availability)))
    return '⛔ Employee not available during selected hours.'
  if (plans.some((plan) => overlapsLeave(plan, context))) return '⚠️ Shift overlaps with approved leave.'
  return plans.some((plan) => exceedsWeek(plan, plans, context)) ? '⚠️ Weekly hour limit exceeded.' : ''
}
