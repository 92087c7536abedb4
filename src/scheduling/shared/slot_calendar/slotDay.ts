import { DateTime } from 'luxon'
import { formatLocalTime } from '@/core/dates/timezoneUtils'
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import { localStore } from '@/core/storage'
import type { Timed } from './crowdedDays'

/** The zone that was stored for the user, else the browser's. */
export function userZone(): string {
  const stored = localStore.get('timezone')
  return resolveTimezone(isKnownTimezone(stored) ? stored : '')
}

/** "HH:mm" in the browser's zone. */
export const localClock = (instant: number) => formatLocalTime(new Date(instant))

export const localSpan = ({ startMs, endMs }: Timed) => `${localClock(startMs)}–${localClock(endMs)}`

/** "Wed, May 1" */
export const shortDay = (date: string) => DateTime.fromISO(date).toFormat('ccc, LLL d')

/** Without a count, while the slots are not known, the day alone. */
export const dayHeading = (date: string, count?: number) =>
  count === undefined ? shortDay(date) : `${shortDay(date)} — ${count} slot(s)`

/** The parts that are there, as one text. */
export const joined = (separator: string, parts: unknown[]) => parts.filter(Boolean).join(separator)
