// How the timestamps of time entries and roster rows are shown, and turned into form values.
import { formatInZone, readTimestamp } from '@/core/dates/formatInZone'
import { statedTimestamp } from '@/core/dates/statedTime'
import { resolveTimezone } from '@/core/dates/zones'
import { NO_VALUE } from '@/core/format'
import type { TimeEntry } from './timeEntry'

type MaybeText = string | null | undefined

/** The reading of a zone's clock, which is the viewer's without one, as if it were UTC; undefined for what is no timestamp. */
function onClock(timestamp: string, zone: MaybeText): string | undefined {
  const local = statedTimestamp(timestamp, resolveTimezone(zone)) ?? statedTimestamp(timestamp, resolveTimezone())
  return local ? `${local.slice(0, 19)}Z` : undefined
}

/** A formatter that takes the timestamp and its record's `timezone`, without which it uses the viewer's. */
const formatterOf =
  (format: Intl.DateTimeFormatOptions) =>
  (timestamp: MaybeText, zone?: MaybeText): string => {
    if (!timestamp) return NO_VALUE
    const local = onClock(timestamp, zone)
    return local ? formatInZone(local, 'UTC', format) : timestamp
  }

const DAY = { month: 'short', day: 'numeric' } as const
const TIME = { hour: '2-digit', minute: '2-digit' } as const
const SHORT = { ...DAY, ...TIME, hourCycle: 'h23' } as const

/** "Mar 5, 2025, 09:03:07 PM" */
export const formatPunchTime = formatterOf({ ...DAY, ...TIME, year: 'numeric', second: '2-digit' })

/** "Mar 5, 2025, 21:03" */
export const formatDatedPunchTime = formatterOf({ ...SHORT, year: 'numeric' })

/** "Mar 5, 21:03" */
export const formatShortPunchTime = formatterOf(SHORT)

/** "09:03 PM" */
export const formatRosterTime = formatterOf(TIME)

/** "09:03:07 PM" */
export const formatRefreshTime = formatterOf({ ...TIME, second: '2-digit' })

export function scheduledWindowLabel({ scheduled_start, scheduled_end, timezone }: Partial<TimeEntry>): string {
  if (!scheduled_start && !scheduled_end) return 'Scheduled only'
  return `Scheduled: ${formatPunchTime(scheduled_start, timezone)} - ${formatPunchTime(scheduled_end, timezone)}`
}

/**
 * What a correction form is filled with, as "yyyy-MM-ddTHH:mm" on the entry's clock: the timestamp, else some hours
 * after the clock-in, else now.
 */
export function toEntryLocalInput(entry: Partial<TimeEntry>, timestamp?: MaybeText, hoursToAdd = 0): string {
  const known = [timestamp, entry.clock_in].find((text) => text && readTimestamp(text))
  const later = known && known !== timestamp ? hoursToAdd : 0
  const local = onClock(known ?? new Date().toISOString(), entry.timezone) ?? ''
  return new Date(Date.parse(local) + later * 3_600_000).toISOString().slice(0, 16)
}

export function splitLocalInput(value: string): { date: string; time: string } {
  const [date = '', time] = value.split('T')
  return time === undefined ? { date: '', time: '' } : { date, time: time.slice(0, 5) }
}
