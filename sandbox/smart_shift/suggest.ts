/*
 * Plans shifts greedily: it walks the days, the coverage and its slots in order, ranks the people
 * who may take a slot and gives its seats to the best of them. The pool is built once, and a
 * person's busy list holds the stored shifts plus the seats given so far, so an earlier choice
 * limits later ones and is not taken back. Suggestions are returned together with warnings;
 * nothing is stored here.
 */
import { isKnownTimezone } from '@/core/dates/zones'
import type { PlanningRange, SmartShiftSuggestRequest, SuggestionWarning } from '@/scheduling/shared/smartShiftRecords'
import { smartShiftWeekdayIndex } from '@/scheduling/shared/weekdays'
import { daysOf } from '@/scheduling/smart_shift/planningRange'
import type { StaffRequest } from '../business/staffRoutes'
import { groupBy, round, sum } from '../core/lists'
import { refuse } from '../core/session'
import { daysLater } from '../core/zoneDay'
import { type Span, spanOf } from '../scheduling/shiftPlanning'
import { availabilityIn, isBlocking } from './availability'
import type { StoredSuggestion } from './data'

/**
 * Negative when until lies before from, which isTooClose relies on.
 */
const hoursBetween = (from: string, until: string) => (Date.parse(until) - Date.parse(from)) / 3_600_000
const hoursOf = ({ start, end }: Span) => hoursBetween(start, end)

export function plannedDays(range: PlanningRange | undefined): string[] {
  const days = range ? daysOf(range) : []
  return days.length ? days : refuse(400, 'The planning range must end after its start, within a year.')
}

export const knownZone = (zone: string) => (isKnownTimezone(zone) ? zone : refuse(400, `"${zone}" is no time zone.`))

/** Gives each seat to whoever may take it and has the fewest hours in that week. */
export function suggest(
  request: Pick<StaffRequest, 'rows'>,
  { range, coverage, filters, options }: SmartShiftSuggestRequest,
) {
  const availabilityOf = availabilityIn(request)
  const shifts = groupBy(
    request.rows('shifts', ({ status }) => status !== 'cancelled'),
    ({ recruiter_id }) => recruiter_id,
  )
  const pool = request
    .rows('staff', ({ id, status }) => status === 'active' && filters.include_recruiter_ids.includes(id))
    .map((member) => ({ member, ...availabilityOf(member), busy: [...(shifts.get(member.id) ?? [])] as Span[] }))
  const suggestions: StoredSuggestion[] = []
  const warnings: SuggestionWarning[] = []

  // Gives a list of one or none, so that flatMap drops whoever cannot take the span.
  function offer(person: (typeof pool)[number], span: Span, times: { start_time: string; end_time: string }) {
    const { member, preference, busy } = person
    const weekday = smartShiftWeekdayIndex(span.date)
    // Weekday 0 is Monday: on weekday 2 the week runs from 2 days before to 4 days after.
    const [monday, sunday] = [daysLater(span.date, -weekday), daysLater(span.date, 6 - weekday)]
    const worked = sum(
      busy.filter(({ date }) => date >= monday && date <= sunday),
      hoursOf,
    )
    const most = preference?.max_hours_per_week ?? filters.max_weekly_hours_default
    const rest = preference?.min_hours_between_shifts ?? filters.min_rest_hours_default
    // For spans that do not overlap, the larger difference is the gap between them. For
    // overlapping ones both are negative, so they count as too close even when rest is 0.
    const isTooClose = (other: Span) =>
      Math.max(hoursBetween(other.end, span.start), hoursBetween(span.end, other.start)) < rest
    const isOutsideHours =
      times.start_time < (preference?.earliest_start ?? '') || times.end_time > (preference?.latest_end ?? '24:00')
    if (person.refusal(span) || isOutsideHours || worked + hoursOf(span) > most || busy.some(isTooClose)) return []

    // Leave is checked last, so a warning concerns only somebody who could have worked otherwise.
    const conflicts = person.leaveConflicts(span)
    if (isBlocking(conflicts)) {
      warnings.push({ recruiter_id: member.id, date: span.date, ...times, leave_conflicts: conflicts })
      return []
    }
    const isPreferred = Boolean(preference?.preferred_days.includes(weekday))
    // With 10 of 40 hours worked, 0.9 × 0.75 = 0.675; a preferred day lifts this to 0.775, and
    // leave that does not block lowers that to 0.475.
    const score = round(0.9 * (1 - worked / most) + (isPreferred ? 0.1 : 0) - (conflicts.length ? 0.3 : 0))
    const reasons = ['available', `${round(worked, 1)}h planned this week`, ...(isPreferred ? ['preferred day'] : [])]
    return [{ person, score: Math.max(0, score), reasons, conflicts }]
  }

  for (const date of plannedDays(range))
    for (const { coverage_id, location_id, role_key, days_of_week, timezone, shifts: slots } of coverage)
      for (const { headcount, break_policy, ...times } of days_of_week.includes(smartShiftWeekdayIndex(date))
        ? slots
        : []) {
        const span = spanOf(date, times.start_time, times.end_time, knownZone(timezone))
        // A location is matched against the member's department_id, and role_key may be any part
        // of the role, whatever the case.
        const best = pool
          .filter(
            ({ member }) =>
              (!location_id || member.department_id === location_id) &&
              member.role.toLowerCase().includes(role_key?.toLowerCase() ?? ''),
          )
          .flatMap((person) => offer(person, span, times))
          .sort((a, b) => b.score - a.score)
        for (const { person, ...verdict } of best.slice(0, headcount)) {
          // Looked at before a seat is added, so the warning comes only when one more could have
          // been filled.
          if (suggestions.length === options.max_suggestions)
            return { suggestions, warnings: [...warnings, { message: 'max_suggestions reached.' }] }
          // Must come before the next slot is ranked, or this person could be given two shifts at
          // once.
          person.busy.push(span)
          const seat = {
            recruiter_id: person.member.id,
            date,
            ...times,
            timezone,
            location_id,
            coverage_id,
            break_policy,
          }
          suggestions.push({ suggestion_id: `s-${suggestions.length + 1}`, status: 'suggested', ...seat, ...verdict })
        }
      }
  return { suggestions, warnings }
}
