import { DateTime } from 'luxon'
import { readTimestamp } from '@/core/dates/formatInZone'
import { parseDateString } from '@/core/dates/parseDateText'
import {
  formatInZone,
  isKnownTimezone,
  normalizeTimezone,
  resolveTimezone,
  toZonedIso,
} from '@/core/dates/timezoneUtils'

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

/** Dates stand beside calendars, which show the months of this one in every language. */
const calendar = 'gregory'
const LONG_DATE = { calendar, weekday: 'long', month: 'short', day: 'numeric', year: 'numeric' } as const
const CLOCK = { hour: 'numeric', minute: '2-digit' } as const

/** The zone of the person who looks at the screen. */
export const viewerTimezone = (): string => resolveTimezone()

/** The one way in which screens write an instant; null when there is none. Without a usable zone it is the viewer's. */
export function momentInZone(instant: MaybeText, zone?: MaybeText): ZonedMoment | null {
  const moment = instant ? readTimestamp(instant) : null
  if (!moment) return null
  const named = normalizeTimezone(zone)
  const shown = isKnownTimezone(named) ? named : viewerTimezone()
  const local = DateTime.fromJSDate(moment, { zone: shown })
  return {
    zone: shown,
    date: local.toISODate() ?? '',
    time: local.toISOTime()?.slice(0, 5) ?? '',
    longDate: formatInZone(instant, shown, LONG_DATE),
    clock: formatInZone(instant, shown, CLOCK),
  }
}

/** What tells when an appointment starts: an instant, or a wall-clock time in the appointment's own zone. */
export interface AppointmentTime {
  start_utc?: MaybeText
  date?: MaybeText
  start_time?: MaybeText
  timezone?: MaybeText
}

export const startInstant = ({ start_utc, date, start_time, timezone }: AppointmentTime): string | null =>
  start_utc || toZonedIso(date, start_time, timezone || viewerTimezone())

/** When an appointment starts, on the clock of its own zone. */
export const appointmentMoment = (appointment: AppointmentTime): ZonedMoment | null =>
  momentInZone(startInstant(appointment), appointment.timezone)

/** A "yyyy-MM-dd" day in words: "Sunday, Mar 8, 2026". */
export const formatLongDate = (date: MaybeText): string => (date ? formatInZone(date, 'UTC', LONG_DATE) : '')

/** A "yyyy-MM-dd" day in digits, as the browser's locale writes it. */
export function formatPickerDate(text: MaybeText): string {
  if (!text) return '—'
  const [year, month, day] = text.split('-')
  const date = parseDateString(`${year}-${Number(month) || 1}-${Number(day) || 1}`)
  return date?.toLocaleDateString(undefined, { calendar, year: 'numeric', month: '2-digit', day: '2-digit' }) ?? text
}

function write(moment: Date | null, zone: MaybeText, pattern: string): string {
  const shown = normalizeTimezone(zone) || viewerTimezone()
  return DateTime.fromJSDate(moment ?? new Date(Number.NaN), { zone: shown }).toFormat(pattern)
}

const wallClock = (date: string, time: string, zone: string) => new Date(toZonedIso(date, time, zone) ?? Number.NaN)

/** A booking's stored date and time, moved to the viewer's clock. */
export function formatSlotInViewerZone(
  date: MaybeText,
  time: MaybeText,
  zone?: MaybeText,
  pattern = 'yyyy-LL-dd - HH:mm (ZZZZ)',
): string {
  return date && time ? write(wallClock(date, time, zone || 'UTC'), '', pattern) : '-'
}

/** The same as the values of a date field and a time field. */
export function slotToViewerLocal(date: MaybeText, time: MaybeText, zone?: MaybeText) {
  const moment = date && time ? momentInZone(toZonedIso(date, time, zone || 'UTC')) : null
  return { dateLocal: moment?.date ?? '', timeLocal: moment?.time ?? '' }
}

/** A booking's stored date and time on its own clock. */
export function formatWallClockInZone(
  date: MaybeText,
  time: MaybeText,
  zone?: MaybeText,
  pattern = 'ccc, LLL d, yyyy - hh:mm a (z)',
): string {
  const shown = zone || viewerTimezone()
  return date && time ? write(wallClock(date, time, shown), shown, pattern) : ''
}

export const formatTimestampInZone = (
  timestamp: MaybeText,
  pattern = 'yyyy-LL-dd hh:mm a (z)',
  zone?: MaybeText,
): string => (timestamp ? write(readTimestamp(timestamp), zone, pattern) : '')

/** An instant for lists of events, in the browser's zone and way of writing: "Mar 7, 2025, 2:30:05 PM". */
export function formatIsoMediumWithSeconds(timestamp: MaybeText): string {
  const style = { calendar, dateStyle: 'medium', timeStyle: 'medium', timeZone: viewerTimezone() } as const
  return (timestamp && readTimestamp(timestamp)?.toLocaleString(undefined, style)) || (timestamp ?? '')
}

export const formatIsoInViewerZone = (timestamp: MaybeText, pattern = 'yyyy-LL-dd HH:mm (ZZZZ)'): string =>
  formatTimestampInZone(timestamp, pattern)
