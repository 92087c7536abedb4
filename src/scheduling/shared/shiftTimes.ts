// Instants and wall-clock times of shifts: reading them, moving them into a zone, and lengths in hours.
import { addDays } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { zonedTimestamp } from '@/core/dates/wallClock'
import { resolveTimezone } from '@/core/dates/zones'
import type { Shift } from './shift'

type MaybeText = string | null | undefined

const HOUR = 3_600_000

/** The zone of a shift that names none and whose employee names none. */
export const defaultShiftZone = resolveTimezone()

export interface ZonedEmployee {
  id: number
  timezone?: string | null
}

export const employeeZone = (employeeId: number | null | undefined, employees: readonly ZonedEmployee[]): string =>
  employees.find(({ id }) => id === employeeId)?.timezone || defaultShiftZone

export const utcMillis = (timestamp: MaybeText): number | null => readTimestamp(timestamp)?.getTime() ?? null

export const wallTimeToUtcMillis = (date: MaybeText, time: MaybeText, zone?: MaybeText): number | null =>
  utcMillis(toZonedIso(date, time, zone || defaultShiftZone))

// A large business's month has ten thousand shifts at a few hundred times, and asking a zone for its offset is slow.
const zonedTexts = new Map<string, string | null>()
const MOST_REMEMBERED = 10_000

/** The same instant with the zone's offset: "2025-03-10T09:00:00.000-04:00". */
export function toZoneIso(timestamp: MaybeText, zone?: MaybeText): string | null {
  if (!timestamp) return null
  const key = `${timestamp} ${zone}`
  const known = zonedTexts.get(key)
  if (known !== undefined) return known
  const moment = readTimestamp(timestamp)
  const text = moment && zonedTimestamp(moment, zone || defaultShiftZone)
  if (zonedTexts.size >= MOST_REMEMBERED) zonedTexts.clear()
  zonedTexts.set(key, text)
  return text
}

/** "HH:mm" of an ISO text in its own offset. */
export const isoWallTime = (iso: MaybeText): string => iso?.slice(11, 16) ?? ''

/** "yyyy-MM-dd" of an ISO text in its own offset. */
export const isoWallDate = (iso: MaybeText): string => iso?.slice(0, 10) ?? ''

/** "HH:mm" for a form, of a time text or of a shift's `_display` field, which holds the shift's own wall clock. */
export function timeOfDay(value: MaybeText): string {
  if (!value) return ''
  return value.includes('T') && readTimestamp(value) ? isoWallTime(value) : value.slice(0, 5)
}

/** The instants of a planned shift; an end that is not after the start lies on the next day. */
export function plannedSpan(date: string, startTime: string, endTime: string, zone?: MaybeText) {
  const start = wallTimeToUtcMillis(date, startTime, zone)
  if (start === null) return null
  const end = wallTimeToUtcMillis(endTime > startTime ? date : addDays(date, 1), endTime, zone)
  return end === null ? null : { start, end }
}

/** The scheduled length, with all its decimals. */
export function shiftHours(shift: Partial<Shift>): number {
  const start = utcMillis(shift.clock_in) ?? utcMillis(shift.scheduled_clock_in)
  const end = utcMillis(shift.clock_out) ?? utcMillis(shift.scheduled_clock_out)
  return start === null || end === null ? 0 : Math.max(0, end - start) / HOUR
}

/** The wall-clock length as a form's text: "8", "7.75"; empty while a value is missing. */
export function defaultTimeOffHours(date: string, startTime: string, endTime: string): string {
  // UTC has no clock changes, so every manager gets the same hours, wherever the browser stands.
  const span = plannedSpan(date, startTime, endTime, 'UTC')
  return span ? String(Math.round(((span.end - span.start) * 100) / HOUR) / 100) : ''
}
