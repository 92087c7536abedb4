// Sums and counts over the loaded entries.
import type { DateRange } from '@/core/dates/dateRange'
import { canSelectEntry, entryHours, isLeaveEntry, isMissingPunch, leaveEntryHours } from '../common/timeEntryRules'
import type { RosterEntry, TimeEntry } from '../shared/timeEntry'

/** Hours that cannot be read count as none. */
export const sumHours = (entries: readonly TimeEntry[], hoursOf: (entry: TimeEntry) => number = entryHours) =>
  entries
    .map((entry) => hoursOf(entry))
    .filter(Number.isFinite)
    .reduce((total, hours) => total + hours, 0)

/** Neither leave nor merely scheduled. */
export const workedEntries = (entries: readonly TimeEntry[]) => entries.filter(canSelectEntry)

export const withStatus = (entries: readonly TimeEntry[], wanted: string) =>
  entries.filter(({ status }) => status === wanted)

export const countOnBreak = (roster: readonly RosterEntry[]) => roster.filter((row) => row.break_in_progress).length

/**
 * Leave is summed by its own rule, not by the default entryHours.
 */
export const timeOffHours = (entries: readonly TimeEntry[]) => sumHours(entries.filter(isLeaveEntry), leaveEntryHours)

export function entryCounters(entries: readonly TimeEntry[], { from, to }: DateRange) {
  // Without the Boolean check, an empty range would pass for one day, as '' === '', and no dated
  // entry would match it.
  const isOneDay = Boolean(from) && from === to
  // Only the hours are narrowed to the day; the other figures cover all entries given. For May 6,
  // a shift of 4 hours on May 5 adds nothing to hours, but 6 hours of leave on May 5 still count
  // as timeOff.
  return {
    pending: withStatus(workedEntries(entries), 'completed').length,
    missingPunches: entries.filter(isMissingPunch).length,
    hours: sumHours(isOneDay ? entries.filter(({ date }) => date === from) : entries),
    timeOff: timeOffHours(entries),
  }
}
