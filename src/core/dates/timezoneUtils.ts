import { readTimestamp } from './formatInZone'
import { instantOnClock, zonedTimestamp } from './wallClock'
import { normalizeTimezone } from './zones'

type MaybeText = string | null | undefined

const twoDigits = (number: number) => String(number).padStart(2, '0')

/** "yyyy-MM-dd" of the date in the browser's zone. */
export const formatLocalDate = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`

/** "HH:mm" of the time in the browser's zone. */
export const formatLocalTime = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`

/** The timestamp, with the zone's offset, of a date and a wall-clock time in a zone; null when there is no such time. */
export function toZonedIso(date: MaybeText, time: MaybeText, zone?: MaybeText): string | null {
  const text = `${date}T${time}`
  if (!/^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?$/.test(text)) return null
  const named = normalizeTimezone(zone) || undefined
  const moment = instantOnClock(text, named)
  return moment && zonedTimestamp(moment, named)
}

/** A timestamp as the value of a date-and-time input that shows the zone's wall clock. */
export function isoToZonedInput(timestamp: MaybeText, zone: MaybeText = 'UTC'): string {
  const moment = timestamp ? readTimestamp(timestamp) : null
  if (!moment) return ''
  return zonedTimestamp(moment, normalizeTimezone(zone) || 'UTC')?.slice(0, 16) ?? ''
}

/** The UTC timestamp of a date-and-time input that holds the zone's wall clock. */
export function zonedInputToUtcIso(input: MaybeText, zone: MaybeText = 'UTC'): string | null {
  const text = String(input ?? '').trim()
  if (!/^\d{4}-\d\d-\d\dT\d\d:\d\d$/.test(text)) return null
  return instantOnClock(text, normalizeTimezone(zone) || 'UTC')?.toISOString() ?? null
}
