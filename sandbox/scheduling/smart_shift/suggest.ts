/*
 * Fills the open seats of a coverage plan. suggest gathers the candidates and the seats already
 * taken, then walks through the slots day by day: offerOf rules people out and scores the rest,
 * and the best of them get the seats. A seat given is pushed onto that person's busy list at once,
 * which is how later slots see its hours and rest. The result is returned, not stored.
 */
import { isKnownTimezone } from '@/core/dates/zones'
import type { PlanningRange, SmartShiftSuggestRequest, SuggestionWarning } from '@/scheduling/shared/smartShiftRecords'
import { smartShiftWeekdayIndex } from '@/scheduling/shared/weekdays'
import { daysOf } from '@/scheduling/smart_shift/planningRange'
import { leaveFinder } from '../../business/leaveOverlaps'
import type { StaffRequest } from '../../business/staffRoutes'
import { byId, groupBy, round, sum } from '../../core/lists'
import { refuse } from '../../core/session'
import { daysLater } from '../../core/zoneDay'
import { type Span, spanOf } from '../shiftPlanning'
import { availabilityIn, isBlocking } from './availability'
import type { StoredSuggestion } from './data'

const hoursBetween = (from: string, until: string) => (Date.parse(until) - Date.parse(from)) / 3_600_000
const hoursOf = ({ start, end }: Span) => hoursBetween(start, end)

/**
 * Callers can rely on at least one day, as an absent or empty range is refused.
 */
export function plannedDays(range: PlanningRange | undefined): string[] {
  const days = range ? daysOf(range) : []
  return days.length ? days : refuse(400, 'The planning range must end after its start, within a year.')
}

/**
 * Returns the zone itself, so the check can sit inside an expression.
 */
export const knownZone = (zone: string) => (isKnownTimezone(zone) ? zone : refuse(400, `"${zone}" is no time zone.`))

/** The slots that the coverage rows ask for, day by day. */
const slotsOf = ({ range, coverage }: SmartShiftSuggestRequest) =>
  plannedDays(range).flatMap((date) =>
    coverage
      .filter(({ days_of_week }) => days_of_week.includes(smartShiftWeekdayIndex(date)))
      .flatMap(({ days_of_week, shifts, ...row }) => shifts.map((slot) => ({ date, ...row, ...slot }))),
  )

type Slot = ReturnType<typeof slotsOf>[number]

function candidates(request: Pick<StaffRequest, 'rows'>, ids: number[]) {
  const availabilityOf = availabilityIn(request)
  // Cancelled shifts cost neither hours nor rest.
  const shifts = groupBy(
    request.rows('shifts', ({ status }) => status !== 'cancelled'),
    ({ recruiter_id }) => recruiter_id,
  )
  // Each busy list is a fresh copy, because suggest adds planned spans to it.
  return request
    .rows('staff', ({ id, status }) => status === 'active' && ids.includes(id))
    .map((member) => ({ member, ...availabilityOf(member), busy: [...(shifts.get(member.id) ?? [])] as Span[] }))
}

type Candidate = ReturnType<typeof candidates>[number]

/**
 * A slot without a location or role takes anybody. The role matches as part of the text in any
 * case, so "cook" finds "Head Cook".
 */
const isWanted = ({ member }: Pick<Candidate, 'member'>, { location_id, role_key }: Slot) =>
  (!location_id || member.department_id === location_id) &&
  member.role.toLowerCase().includes(role_key?.toLowerCase() ?? '')

/**
 * Compares clock texts. A shift from 22:00 to 06:00 counts as ending at 24:00, so a latest end of
 * 23:00 rules it out, while having no preference lets it pass.
 */
const isOutsideHours = ({ preference }: Candidate, { start_time, end_time }: Slot) =>
  start_time < (preference?.earliest_start ?? '') ||
  (end_time > start_time ? end_time : '24:00') > (preference?.latest_end ?? '24:00')

/** The two halves of a split shift need no rest between them. */
function lacksRest({ preference, busy }: Candidate, span: Span, defaultRest: number) {
  const rest = preference?.min_hours_between_shifts ?? defaultRest
  return busy.some((other) => {
    // Only the order that really applies gives a positive gap. After a shift from 09:00 to 17:00,
    // a night from 22:00 to 06:00 gives 5 and -21, so 5. Overlapping spans give two negative
    // numbers.
    const gap = Math.max(hoursBetween(other.end, span.start), hoursBetween(span.end, other.start))
    // An allowed split lowers the limit to 0, which an overlap still fails because its gap is
    // negative.
    return gap < (preference?.allow_split_shifts && other.date === span.date ? 0 : rest)
  })
}

function hoursInWeek({ busy }: Candidate, day: string) {
  // Wednesday has index 2, so 6 March 2030 goes back to Monday the 4th. A shift counts fully in
  // the week of its start date, even when it runs past Sunday midnight.
  const monday = daysLater(day, -smartShiftWeekdayIndex(day))
  const sunday = daysLater(monday, 6)
  return sum(
    busy.filter(({ date }) => date >= monday && date <= sunday),
    hoursOf,
  )
}

/** How well a slot suits somebody; nothing when their rules, rest or weekly hours rule it out. */
function offerOf(person: Candidate, slot: Slot, span: Span, filters: SmartShiftSuggestRequest['filters']) {
  const { preference } = person
  if (!isWanted(person, slot) || isOutsideHours(person, slot) || person.refusal(span)) return []
  const planned = hoursInWeek(person, span.date)
  // A personal maximum goes before the default of the request.
  const most = preference?.max_hours_per_week ?? filters.max_weekly_hours_default
  // Reaching the maximum exactly is allowed: 32 planned hours and 8 more fit into 40. A maximum of
  // 0 stops here too, before the division below.
  if (planned + hoursOf(span) > most || lacksRest(person, span, filters.min_rest_hours_default)) return []

  // Blocked people are still returned, so that suggest can warn about them.
  const conflicts = person.leaveConflicts(span)
  const isPreferred = Boolean(preference?.preferred_days.includes(smartShiftWeekdayIndex(span.date)))
  // With 16 of 40 hours planned the score is 0.9 × 0.6 = 0.54; a preferred day makes it 0.64, and
  // a leave conflict then lowers it to 0.34.
  const score = round(0.9 * (1 - planned / most) + (isPreferred ? 0.1 : 0) - (conflicts.length ? 0.3 : 0))
  const reasons = ['available', `${round(planned, 1)}h planned this week`, ...(isPreferred ? ['preferred day'] : [])]
  return [{ person, score: Math.max(0, score), reasons, conflicts }]
}

/** Counts the seats of a slot that the candidates' departments have filled before, also with somebody who is no candidate. */
function seatsTaken({ rows }: Pick<StaffRequest, 'rows'>, pool: Candidate[]) {
  const departments = new Set(pool.map(({ member }) => member.department_id))
  // Includes colleagues who were not asked for, since their shifts fill seats as well.
  const team = byId(rows('staff', ({ department_id }) => departments.has(department_id)))
  const leaveOf = leaveFinder({ rows })
  // A shift whose employee is on leave leaves its seat open.
  const planned = groupBy(
    rows('shifts', (shift) => shift.status !== 'cancelled' && !leaveOf(shift)),
    ({ start, end }) => `${start} ${end}`,
  )
  // Start and end have to match exactly: a shift until 17:00 fills no seat of a slot that ends at
  // 18:00.
  return (slot: Slot, { start, end }: Span) =>
    (planned.get(`${start} ${end}`) ?? []).filter(({ recruiter_id }) => {
      const member = team.get(recruiter_id ?? 0)
      return member && isWanted({ member }, slot)
    }).length
}

/** Gives each seat that is still free and to come to whoever may take it and has the fewest hours in that week. */
export function suggest(request: Pick<StaffRequest, 'rows' | 'now'>, asked: SmartShiftSuggestRequest) {
  const pool = candidates(request, asked.filters.include_recruiter_ids)
  const takenOf = seatsTaken(request, pool)
  const suggestions: StoredSuggestion[] = []
  const warnings: SuggestionWarning[] = []

  for (const slot of slotsOf(asked)) {
    // Headcount and role are taken out because the rest is copied into the stored suggestion.
    const { headcount, role_key, ...seat } = slot
    const { date, start_time, end_time } = seat
    const span = spanOf(date, start_time, end_time, knownZone(slot.timezone))
    // Slots that have already begun are passed over without a warning.
    if (span.start < request.now) continue
    const offers = pool.flatMap((person) => offerOf(person, slot, span, asked.filters))
    // Warnings do not depend on free seats, so a slot that is already full can still give some.
    for (const { person, conflicts } of offers.filter((offer) => isBlocking(offer.conflicts)))
      warnings.push({ recruiter_id: person.member.id, date, start_time, end_time, leave_conflicts: conflicts })

    // The sort is stable, so equal scores keep the order of the pool.
    const best = offers.filter((offer) => !isBlocking(offer.conflicts)).sort((a, b) => b.score - a.score)
    // With a headcount of 3 and one seat taken, two people are chosen. The lower bound matters
    // when a slot is overfilled, as a negative end would make slice count from the back.
    for (const { person, ...verdict } of best.slice(0, Math.max(0, headcount - takenOf(slot, span)))) {
      // Tested before adding, so the warning appears only when a further suggestion would have
      // followed.
      if (suggestions.length === asked.options.max_suggestions)
        return { suggestions, warnings: [...warnings, { message: 'max_suggestions reached.' }] }
      // Has to happen before the next slot, or the same person could be given overlapping shifts
      // and too many hours.
      person.busy.push(span)
      // Numbered from s-1 in each run, so an id means something only together with its run.
      const suggestion_id = `s-${suggestions.length + 1}`
      suggestions.push({ suggestion_id, status: 'suggested', recruiter_id: person.member.id, ...seat, ...verdict })
    }
  }
  return { suggestions, warnings }
}
