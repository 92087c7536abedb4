/*
 * Compares chosen employees by their bookings over a recent span of days. The route collects the
 * bookings that started within the span, groups them by provider, and works out one set of figures
 * for each employee found. A personal goal rate is used as it is; without one the rate comes from
 * a default daily goal.
 */
import type { ComparisonRow } from '@/manager/comparison/comparison'
import type { Booking } from '../business/bookings'
import type { StaffRoutes } from '../business/staffRoutes'
import { groupBy, round, sum } from '../core/lists'
import { minutes } from '../core/zoneDay'
import { goalCompletion } from '../recruiting/staff/goals'

/** The goal of those who were set none. */
const BOOKINGS_GOAL_PER_DAY = 5

/**
 * An employee without bookings gets 0 instead of a division by zero.
 */
const percent = (part: number, whole: number) => (whole ? round((100 * part) / whole, 1) : 0)

/** A booking counts as converted once it is completed. */
function figuresOf(bookings: Booking[], ownGoalRate?: number) {
  const count = (wanted: Booking['status']) => bookings.filter(({ status }) => status === wanted).length
  const duration = sum(bookings, ({ start, end }) => (Date.parse(end) - Date.parse(start)) / minutes(1))
  // Days with at least one booking, by the date part of the start. Without an own goal, 4
  // completed bookings over 2 such days are measured against 10, which gives 40; the result is
  // capped at 100.
  const active_days = new Set(bookings.map(({ start }) => start.slice(0, 10))).size
  return {
    total_bookings: bookings.length,
    average_duration: Math.round(duration / (bookings.length || 1)),
    conversion_rate: percent(count('completed'), bookings.length),
    goal_completion_rate:
      ownGoalRate ?? Math.min(100, percent(count('completed'), active_days * BOOKINGS_GOAL_PER_DAY)),
    active_days,
    no_show_rate: percent(count('no_show'), bookings.length),
  }
}

export function comparisonRoutes(manager: StaffRoutes) {
  manager.get('/manager/recruiters/compare', ({ rows, query, context, now }): ComparisonRow[] => {
    // Without ids the set is empty and so is the answer.
    const ids = new Set(context.req.queries('ids[]')?.map(Number))
    const until = Date.parse(now)
    // The range is in days. If it is missing or zero, everything up to now counts.
    const from = Number(query.timeRange) ? until - minutes(Number(query.timeRange) * 24 * 60) : 0
    const bookings = groupBy(
      rows(
        'bookings',
        ({ provider_id, start }) => ids.has(provider_id) && Date.parse(start) >= from && Date.parse(start) <= until,
      ),
      ({ provider_id }) => provider_id,
    )
    const departments = rows('departments')
    return rows('staff', ({ id }) => ids.has(id)).map(({ id, first_name, last_name, department_id }) => ({
      id,
      first_name,
      last_name,
      department_name: departments.find((department) => department.id === department_id)?.name,
      ...figuresOf(bookings.get(id) ?? [], goalCompletion({ rows }, id)),
    }))
  })
}
