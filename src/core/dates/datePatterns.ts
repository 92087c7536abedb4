import { DateTime } from 'luxon'
import { formatDate } from './formatDate'
import { formatInZone, readTimestamp } from './formatInZone'
import { parseDateString } from './parseDateText'
import { toZonedIso } from './timezoneUtils'
import { momentInZone, viewerTimezone } from './zonedMoment'
import { normalizeTimezone } from './zones'

type MaybeText = string | null | undefined

/** A "yyyy-MM-dd" day in digits. */
export function formatPickerDate(text: MaybeText): string {
  if (!text) return '—'
  const [year, month, day] = text.split('-')
  const date = parseDateString(`${year}-${Number(month) || 1}-${Number(day) || 1}`)
  return date ? formatDate(date, null, { year: 'numeric', month: '2-digit', day: '2-digit' }) : text
}

function write(moment: Date | null, zone: MaybeText, pattern: string): string {
  const shown = normalizeTimezone(zone) || viewerTimezone()
  return DateTime.fromJSDate(moment ?? new Date(Number.NaN), { zone: shown }).toFormat(pattern, {
    outputCalendar: 'gregory',
  })
}

const wallClock = (date: string, time: string, zone: string) => new Date(toZonedIso(date, time, zone) ?? Number.NaN)

/** A stored date and time, moved to the viewer's clock. */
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

/** A stored date and time on its own clock. */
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

/** An instant for lists of events, in the browser's zone: "Mar 7, 2025, 2:30:05 PM". */
export const formatIsoMediumWithSeconds = (timestamp: MaybeText): string =>
  readTimestamp(timestamp) ? formatInZone(timestamp, viewerTimezone()) : (timestamp ?? '')

export const formatIsoInViewerZone = (timestamp: MaybeText, pattern = 'yyyy-LL-dd HH:mm (ZZZZ)'): string =>
  formatTimestampInZone(timestamp, pattern)
