// How the timestamps of time entries and roster rows are shown, and turned into form values.
import { DateTime } from 'luxon'
import { readTimestamp } from '@/core/dates/formatInZone'
import { statedTimestamp } from '@/core/dates/statedTime'
import { resolveTimezone } from '@/core/dates/zones'
import { NO_VALUE } from '@/core/format'
import type { TimeEntry } from './timeEntry'

type MaybeText = string | null | undefined

/** The timestamp on the clock of a zone, which is the viewer's without one. */
function onClock(timestamp: string, zone: MaybeText): DateTime {
  const local = statedTimestamp(timestamp, resolveTimezone(zone)) ?? statedTimestamp(timestamp, resolveTimezone())
  return DateTime.fromISO(local ?? '', { setZone: true })
}

/** A formatter that takes the timestamp and its record's `timezone`, without which it uses the viewer's. */
const formatterOf =
  (pattern: string) =>
  (timestamp: MaybeText, zone?: MaybeText): string => {
    if (!timestamp) return NO_VALUE
    const local = onClock(timestamp, zone)
    return local.isValid ? local.toFormat(pattern) : timestamp
  }

/** "Mar 5, 2025, 09:03:07 PM" */
export const formatPunchTime = formatterOf('MMM d, yyyy, hh:mm:ss a')

/** "Mar 5, 2025 21:03" */
export const formatDatedPunchTime = formatterOf('LLL d, yyyy HH:mm')

/** "Mar 5, 21:03" */
export const formatShortPunchTime = formatterOf('LLL d, HH:mm')

/** "09:03 PM" */
export const formatRosterTime = formatterOf('hh:mm a')

/** "09:03:07 PM" */
export const formatRefreshTime = formatterOf('hh:mm:ss a')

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
  const local = onClock(known ?? new Date().toISOString(), entry.timezone).plus({ hours: later })
  return local.toISO()?.slice(0, 16) ?? ''
}

export function splitLocalInput(value: string): { date: string; time: string } {
  const [date = '', time] = value.split('T')
  return time === undefined ? { date: '', time: '' } : { date, time: time.slice(0, 5) }
}
