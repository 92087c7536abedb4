import { readTimestamp } from './formatInZone'
import { zonedTimestamp } from './wallClock'

const HALF_YEAR_MS = 182.625 * 86_400_000
/** The next season's rules and those of the last years. */
const HALF_YEARS = [1, -1, -2, -3, -4]

const offsetOf = (timestamp: string | null) => timestamp?.match(/T.+([+-]\d\d:\d\d)$/)?.[1]

/**
 * A server's timestamp on a zone's clock: "2026-12-28T10:00:00.000-08:00"; null for none, and for a zone that is none.
 * Countries change their clocks' rules, and a browser may learn of it years before or after the server. So an offset
 * that the zone has in some season and that the timestamp states itself counts more than what the browser works out.
 */
export function statedTimestamp(timestamp: string | null | undefined, zone?: string): string | null {
  const moment = timestamp ? readTimestamp(timestamp) : null
  const known = moment && zonedTimestamp(moment, zone)
  if (!moment || !known) return null
  const [, reading, hours, minutes = '00'] = timestamp?.trim().match(/^(.+[T ].+)([+-]\d\d):?(\d\d)?$/) ?? []
  const offset = `${hours}:${minutes}`
  // Zero is how many servers write UTC, whatever zone they speak of.
  if (!reading || /^.00:00$/.test(offset) || offset === offsetOf(known)) return known
  const isOfZone = HALF_YEARS.some(
    (count) => offsetOf(zonedTimestamp(new Date(moment.getTime() + count * HALF_YEAR_MS), zone)) === offset,
  )
  return isOfZone ? `${readTimestamp(reading)?.toISOString().slice(0, -1)}${offset}` : known
}

/** The same as the value of a date-and-time input: "2026-12-28T10:00"; empty for none. */
export const statedWallTime = (timestamp: string | null | undefined, zone?: string): string =>
  statedTimestamp(timestamp, zone)?.slice(0, 16) ?? ''
