/*
 * Turns a roster row into short label-and-color chips for status, break, planned break and
 * timezone. Parts that do not apply stay in the array as falsy values, so whoever draws the list
 * has to skip them.
 */
import type { RosterEntry } from '../shared/timeEntry'
import { type EntryChip, timeEntryStatusColor } from '../shared/timeEntryChips'

/**
 * Number.isFinite converts nothing: "12", null and NaN fail, while 0 passes, so a break just begun
 * reads "On break · 0m".
 */
const isMinutes = (value: unknown): value is number => Number.isFinite(value)

export const onBreakLabel = ({ break_elapsed_minutes: elapsed }: RosterEntry) =>
  isMinutes(elapsed) ? `On break · ${elapsed}m` : 'On break'

/** A running break against the one that is required. */
export function rosterBreakChip(row: RosterEntry): EntryChip {
  const { break_elapsed_minutes: elapsed, break_required_minutes: required } = row
  if (!row.break_in_progress) return { label: 'On shift', color: 'default' }
  const label = onBreakLabel(row)
  if (!isMinutes(elapsed) || !isMinutes(required)) return { label, color: 'warning' }
  // With 30 required, 30 elapsed still warns as "On break · 30m / 30m"; 31 turns to error as "On
  // break · 31m (over)".
  if (elapsed > required) return { label: `${label} (over)`, color: 'error' }
  return { label: `${label} / ${required}m`, color: 'warning' }
}

export function rosterChips(row: RosterEntry) {
  const { status, timezone, break_slot: slot } = row
  return [
    status && { label: status, color: timeEntryStatusColor(status) },
    rosterBreakChip(row),
    slot?.start && slot.end && { label: `Break planned ${slot.start}–${slot.end}`, color: 'info' as const },
    timezone && { label: timezone },
  ]
}
