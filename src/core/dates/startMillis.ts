import { toZonedIso } from './timezoneUtils'

const exactMillis = (date: string, time: string, zone: string) => Date.parse(toZonedIso(date, time, zone) ?? '') || 0

const LAST_MINUTE = (24 * 60 - 1) * 60_000

/** Midnight of each day and zone that was asked for; null for a day on which the clocks change. */
const midnights = new Map<string, number | null>()

function midnightOf(date: string, zone: string) {
  const key = `${date} ${zone}`
  if (!midnights.has(key)) {
    const midnight = exactMillis(date, '00:00', zone)
    midnights.set(key, exactMillis(date, '23:59', zone) - midnight === LAST_MINUTE ? midnight : null)
  }
  return midnights.get(key)
}

/**
 * The instant of a wall-clock time in a zone; 0 when there is none. Asking for a zone's offset is slow and lists
 * order thousands of bookings, so each day is asked for once.
 */
export function startMillis(date: string | undefined, time: string | undefined, zone: string): number {
  if (!date || !time) return 0
  const midnight = midnightOf(date, zone)
  return midnight ? midnight + Date.parse(`1970-01-01T${time}Z`) || 0 : exactMillis(date, time, zone)
}
