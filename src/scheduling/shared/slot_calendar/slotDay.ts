import { formatDate } from '@/core/dates/formatDate'
import { statedWallTime } from '@/core/dates/statedTime'

const DAY = 86_400_000

/** Anything with a place on a calendar: wall-clock times, in the milliseconds that UTC would have for them. */
export interface Timed {
  startMs: number
  endMs: number
}

interface Placeable {
  date?: string
  start_time?: string
  end_time?: string
  start?: string
  end?: string
}

const readingMs = (reading: string) => Date.parse(`${reading}Z`)

/**
 * Where an item stands on a calendar: at its own date and times, and only without them where a zone's clock shows its
 * timestamps. The start is NaN when it cannot be read.
 */
export function placeOnClock({ date, start_time, end_time, start, end }: Placeable, zone: string): Timed {
  const startMs = readingMs(date && start_time ? `${date}T${start_time}` : statedWallTime(start, zone))
  const endMs = readingMs(date && end_time ? `${date}T${end_time}` : statedWallTime(end, zone)) || startMs
  return { startMs, endMs: endMs < startMs ? endMs + DAY : endMs }
}

/** "yyyy-MM-ddTHH:mm" */
export const wallClock = (moment: number) => new Date(moment).toISOString().slice(0, 16)

/** "09:00–09:30" */
export const timesText = ({ startMs, endMs }: Timed) =>
  [startMs, endMs].map((moment) => wallClock(moment).slice(11)).join('–')

/** "Wed, May 1" */
export const shortDay = (date: string) => formatDate(date, 'UTC', { weekday: 'short', month: 'short', day: 'numeric' })

/** Without a count, while the slots are not known, the day alone. */
export const dayHeading = (date: string, count?: number) =>
  count === undefined ? shortDay(date) : `${shortDay(date)} — ${count} slot(s)`

/** The parts that are there, as one text. */
export const joined = (separator: string, parts: unknown[]) => parts.filter(Boolean).join(separator)
