import { formatInZone, readTimestamp } from './formatInZone'
import { zonedTimestamp } from './wallClock'
import { isKnownTimezone, normalizeTimezone, resolveTimezone } from './zones'

type MaybeText = string | null | undefined

/** An instant as the clock of one zone shows it. Whoever shows a part of it names `zone` beside it. */
export interface ZonedMoment {
  zone: string
  /** "yyyy-MM-dd" and "HH:mm", for links and requests. */
  date: string
  time: string
  /** The same for people: "Sunday, Mar 8, 2026" and "11:00 AM". */
  longDate: string
  clock: string
}

const LONG_DATE = { weekday: 'long', month: 'short', day: 'numeric', year: 'numeric' } as const
const CLOCK = { hour: 'numeric', minute: '2-digit' } as const

/** The zone of the person who looks at the screen. */
export const viewerTimezone = (): string => resolveTimezone()

/** The one way in which screens write an instant; null when there is none. Without a usable zone it is the viewer's. */
export function momentInZone(instant: MaybeText, zone?: MaybeText): ZonedMoment | null {
  const moment = instant ? readTimestamp(instant) : null
  if (!moment) return null
  const named = normalizeTimezone(zone)
  const shown = isKnownTimezone(named) ? named : viewerTimezone()
  const local = zonedTimestamp(moment, shown) ?? ''
  return {
    zone: shown,
    date: local.slice(0, 10),
    time: local.slice(11, 16),
    longDate: formatInZone(instant, shown, LONG_DATE),
    clock: formatInZone(instant, shown, CLOCK),
  }
}

/**
 * A date and a time of day as they were told for a zone. They stay as told: whoever told them may know newer rules for that
 * zone's clock than this browser does.
 */
export function toldMoment(date: MaybeText, time: MaybeText, zone: string): ZonedMoment | null {
  const moment = momentInZone(`${date}T${time}`, 'UTC')
  return moment && { ...moment, zone: normalizeTimezone(zone) }
}

/** A "yyyy-MM-dd" day in words: "Sunday, Mar 8, 2026". */
export const formatLongDate = (date: MaybeText): string => (date ? formatInZone(date, 'UTC', LONG_DATE) : '')
