import { DateTime, type DateTimeUnit } from 'luxon'
import { addDays } from './formatDate'

/** Two calendar dates, both included; either is empty while it is not chosen. */
export interface DateRange {
  from: string
  to: string
}

export interface RangePreset {
  label: string
  range: (today: string) => DateRange
}

export const lastDays =
  (days: number) =>
  (today: string): DateRange => ({ from: addDays(today, 1 - days), to: today })

/** The week (from Monday), month, quarter or year of today, or the one `offset` further on. */
export const period =
  (unit: Extract<DateTimeUnit, 'day' | 'week' | 'month' | 'quarter' | 'year'>, offset = 0) =>
  (today: string): DateRange => {
    const day = DateTime.fromISO(today, { zone: 'utc' }).plus({ [unit]: offset })
    return { from: day.startOf(unit).toISODate() ?? '', to: day.endOf(unit).toISODate() ?? '' }
  }

export const isReversed = ({ from, to }: DateRange) => Boolean(from && to) && from > to

/** Only such a range is worth a request. */
export const isCompleteRange = (range: DateRange) => Boolean(range.from && range.to) && !isReversed(range)
