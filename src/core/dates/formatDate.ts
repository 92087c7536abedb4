import { NO_VALUE } from '../format'
import { formatInZone, readTimestamp } from './formatInZone'
import { resolveTimezone } from './zones'

type Zone = string | null | undefined

const DATE = { year: 'numeric', month: 'short', day: 'numeric' } as const
const TIME = { hour: 'numeric', minute: '2-digit' } as const

export const isCalendarDate = (value: unknown): value is string =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value)

function show(value: unknown, zone: Zone, format: Intl.DateTimeFormatOptions, language?: string): string {
  const text = value instanceof Date ? value.toJSON() : value
  if (!text) return NO_VALUE
  // A calendar date is the same day everywhere.
  return readTimestamp(text) ? formatInZone(text, isCalendarDate(text) ? 'UTC' : zone, format, language) : String(text)
}

/** "Mar 10, 2026": a calendar date as it is, a timestamp's day in a zone (by default the user's). */
export const formatDate = (value: unknown, zone?: Zone, format: Intl.DateTimeFormatOptions = DATE, language?: string) =>
  show(value, zone, format, language)

/** "Mar 10, 2026, 9:30 AM" */
export const formatDateTime = (value: unknown, zone?: Zone, language?: string) =>
  show(value, zone, isCalendarDate(value) ? DATE : { ...DATE, ...TIME }, language)

/** "9:30 AM", of a timestamp or of a wall-clock "HH:mm". */
export const formatTime = (value: unknown, zone?: Zone) =>
  /^\d\d:\d\d(:\d\d)?$/.test(String(value)) ? show(`2000-01-01T${value}`, 'UTC', TIME) : show(value, zone, TIME)

// Making a formatter costs far more than using one.
const dayFormats = new Map<string, Intl.DateTimeFormat>()

function dayFormat(timeZone: string): Intl.DateTimeFormat {
  const known = dayFormats.get(timeZone)
  if (known) return known
  const made = new Intl.DateTimeFormat('en-US', { timeZone, year: 'numeric', month: '2-digit', day: '2-digit' })
  dayFormats.set(timeZone, made)
  return made
}

/** "yyyy-MM-dd" of the day on which a moment falls in a zone. */
export function dayIn(moment: Date | number, zone?: Zone): string {
  const [month, day, year] = dayFormat(resolveTimezone(zone)).format(moment).split('/')
  return `${year}-${month}-${day}`
}

export const todayIn = (zone?: Zone) => dayIn(Date.now(), zone)

/** Moves a calendar date by whole days. */
export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * 86_400_000).toISOString().slice(0, 10)

export const daysBetween = (from: string, to: string) => Math.round((Date.parse(to) - Date.parse(from)) / 86_400_000)
