/*
 * Does the date arithmetic for planning ranges and for the ISO weeks that suggestions are grouped
 * by. Ranges include both ends, and `planningDayCount` is the one place that counts them. Weeks
 * are passed around as keys, which `suggestionWeekLabel` turns into text.
 */
import { DateTime } from 'luxon'
import { addDays, daysBetween, formatDate, isCalendarDate } from '@/core/dates/formatDate'
import type { PlanningRange } from '../shared/smartShiftRecords'

export const LONGEST_RANGE_DAYS = 366
const LONG_RANGE_DAYS = 31

/** Both ends count; null when either is no date. */
export const planningDayCount = ({ start_date, end_date }: PlanningRange): number | null =>
  isCalendarDate(start_date) && isCalendarDate(end_date) ? daysBetween(start_date, end_date) + 1 : null

export const isLongRange = (range: PlanningRange) => (planningDayCount(range) ?? 0) > LONG_RANGE_DAYS

/** None for a range that cannot be planned: a half-typed year spans centuries. */
export function daysOf(range: PlanningRange): string[] {
  // An invalid range counts as 0 days and gives an empty list. The length is checked before the
  // array is built.
  const length = planningDayCount(range) ?? 0
  return length > LONGEST_RANGE_DAYS ? [] : Array.from({ length }, (_, index) => addDays(range.start_date, index))
}

/**
 * One day is taken off because both ends count: two weeks from 2025-01-06 end on 2025-01-19.
 */
export const withWeeks = (range: PlanningRange, weeks: number): PlanningRange =>
  isCalendarDate(range.start_date) ? { ...range, end_date: addDays(range.start_date, weeks * 7 - 1) } : range

export const UNKNOWN_WEEK = 'unknown'

/** "2025-W03" */
export const suggestionWeekKey = (date: string): string =>
  DateTime.fromISO(date ?? '', { zone: 'utc' })
    .toISOWeekDate()
    ?.slice(0, 8) ?? UNKNOWN_WEEK

export function suggestionWeekLabel(weekKey: string): string {
  const [, week] = weekKey.match(/^\d{4}-W(\d\d)$/) ?? []
  // A key of another form, such as the one for unknown weeks, is its own label.
  if (!week) return weekKey || 'Week'
  // An ISO week without a day parses to its Monday: "2025-W03" gives 2025-01-13, so the label runs
  // from January 13 to 19.
  const monday = DateTime.fromISO(weekKey).toISODate()
  const shown = (date: string) => formatDate(date, 'UTC', { month: 'short', day: 'numeric' })
  return `Week ${Number(week)}${monday ? ` (${shown(monday)} - ${shown(addDays(monday, 6))})` : ''}`
}
