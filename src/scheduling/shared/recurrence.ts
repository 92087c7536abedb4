import { addDays, daysBetween, formatDate } from '@/core/dates/formatDate'
import { weekdayOf } from './weekdays'

export interface Recurrence {
  /** The first date that may be kept. */
  date: string
  recurringDays: readonly string[]
  repeatMode: 'weeks' | 'until'
  repeatWeeks: number | null
  repeatUntil: string
}

export const clampWeeks = (weeks: number) => Math.min(52, Math.max(1, Math.trunc(weeks) || 1))

export const REPEAT_MODES: { value: Recurrence['repeatMode']; label: string }[] = [
  { value: 'weeks', label: 'Repeat for N weeks' },
  { value: 'until', label: 'Repeat until date' },
]

/** Follows the words of a success: weeks are easily mistyped. */
export const bookableUntil = (date = '') => ` Last day: ${formatDate(date)}.`

/** The calendar dates of a recurrence, ascending. Without chosen days it repeats on the first date's weekday. */
export function expandRecurringDates({ date, recurringDays, repeatMode, repeatWeeks, repeatUntil }: Recurrence) {
  const weekdays = recurringDays.length ? recurringDays : [weekdayOf(date)]
  const length =
    repeatMode === 'until' && repeatUntil ? daysBetween(date, repeatUntil) + 1 : 7 * clampWeeks(repeatWeeks || 2)
  return Array.from({ length }, (_, day) => addDays(date, day)).filter((day) => weekdays.includes(weekdayOf(day)))
}
