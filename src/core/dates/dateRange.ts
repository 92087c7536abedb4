import { addDays, isCalendarDate } from './formatDate'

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

const MONTHS = { month: 1, quarter: 3, year: 12 }

const firstOf = (year: number, month: number) => new Date(Date.UTC(year, month)).toISOString().slice(0, 10)

/** The day, week (from Monday), month, quarter or year of today, or the one `offset` further on. */
export const period =
  (unit: 'day' | 'week' | keyof typeof MONTHS, offset = 0) =>
  (today: string): DateRange => {
    if (!isCalendarDate(today)) return { from: '', to: '' }
    if (unit === 'day') return lastDays(1)(addDays(today, offset))
    if (unit === 'week') return lastDays(7)(addDays(today, 7 * offset + ((7 - new Date(today).getUTCDay()) % 7)))
    const [year = 0, month = 1] = today.split('-').map(Number)
    const months = MONTHS[unit]
    const first = (Math.floor((month - 1) / months) + offset) * months
    return { from: firstOf(year, first), to: addDays(firstOf(year, first + months), -1) }
  }

export const isReversed = ({ from, to }: DateRange) => Boolean(from && to) && from > to

/** Only such a range is worth a request. */
export const isCompleteRange = (range: DateRange) => Boolean(range.from && range.to) && !isReversed(range)
