// Instants and wall-clock times of shifts: reading them, moving them into a zone, and lengths in hours.
import { addDays } from '@/core/dates/formatDate'
import { readTimestamp } from '@/core/dates/formatInZone'
import { statedTimestamp } from '@/core/dates/statedTime'
import { toZonedIso } from '@/core/dates/timezoneUtils'
import { resolveTimezone } from '@/core/dates/zones'
import type { Shift } from './shift'

type MaybeText = string | null | undefined

const MINUTE = 60_000
const HOUR = 60 * MINUTE

/** The zone of a shift that names none and whose employee names none. */
export const defaultShiftZone = resolveTimezone()

export interface ZonedEmployee {
  id: number
  timezone?: string | null
}

export const employeeZone = (employeeId: number | null | undefined, employees: readonly ZonedEmployee[]): string =>
  employees.find(({ id }) => id === employeeId)?.timezone || defaultShiftZone

export const utcMillis = (timestamp: MaybeText): number | null => readTimestamp(timestamp)?.getTime() ?? null

const wallTimeToUtcMillis = (date: MaybeText, time: MaybeText, zone?: MaybeText): number | null =>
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
  const text = statedTimestamp(timestamp, zone || defaultShiftZone)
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

export interface WallSpan {
  /** Wall-clock texts: "2025-03-10T22:00". */
  start: string
  end: string
}

/** The wall clock of a planned shift; an end that is not after the start lies on the next day. */
export const wallSpan = (date: string, startTime: string, endTime: string): WallSpan => ({
  start: `${date}T${startTime}`,
  end: `${endTime > startTime ? date : addDays(date, 1)}T${endTime}`,
})

/** The same as instants. */
export function plannedSpan(date: string, startTime: string, endTime: string, zone?: MaybeText) {
  const start = wallTimeToUtcMillis(date, startTime, zone)
  if (start === null) return null
  const end = wallTimeToUtcMillis(isoWallDate(wallSpan(date, startTime, endTime).end), endTime, zone)
  return end === null ? null : { start, end }
}

/** The shift's start and end as instants. */
export const shiftSpan = ({ clock_in, clock_out }: Pick<Shift, 'clock_in' | 'clock_out'>): [number, number] => [
  utcMillis(clock_in) ?? 0,
  utcMillis(clock_out) ?? 0,
]

const millisBetween = (start: number | null, end: number | null) =>
  start === null || end === null ? 0 : Math.max(0, end - start)

function unpaidBreak({ break_paid, break_minutes, break_start, break_end, break_policy }: Partial<Shift>): number {
  if (break_paid) return 0
  const minutes = break_minutes || break_policy?.length_minutes
  return minutes ? minutes * MINUTE : millisBetween(utcMillis(break_start), utcMillis(break_end))
}

/** The scheduled hours that are paid, with all their decimals. */
export function shiftHours(shift: Partial<Shift>): number {
  const start = utcMillis(shift.clock_in) ?? utcMillis(shift.scheduled_clock_in)
  const end = utcMillis(shift.clock_out) ?? utcMillis(shift.scheduled_clock_out)
  return Math.max(0, millisBetween(start, end) - unpaidBreak(shift)) / HOUR
}

/** The same, and none for a cancelled shift. */
export const scheduledHours = (shift: Partial<Shift>) => (shift.status === 'cancelled' ? 0 : shiftHours(shift))

/** What time off in a shift's place is proposed to take. */
export const defaultTimeOffHours = (shift: Partial<Shift>) => Math.round(shiftHours(shift) * 100) / 100
