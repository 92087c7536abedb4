/*
 * Turns suggestions into readable time spans and sorts them into labelled groups. A grouping is a
 * pair of functions: one gives the key that decides membership, the other the heading shown for
 * it. `groupSuggestions` picks the pair, collects the items in one pass and orders the groups at
 * the end. A new grouping needs a new member of the union and an entry in the table, which the
 * `Record` type enforces.
 */
import { DateTime } from 'luxon'
import { addDays, isCalendarDate } from '@/core/dates/formatDate'
import { shortDay } from '../../shared/slot_calendar/slotDay'
import type { ShiftSuggestion } from '../../shared/smartShiftRecords'
import type { NameOf } from '../notices'
import { suggestionWeekKey, suggestionWeekLabel } from '../planningRange'

export type Grouping = 'week' | 'day' | 'employee'

/**
 * Conflicts that are absent or not a list count as none, like an empty list.
 */
export const hasSuggestionConflicts = ({ conflicts }: ShiftSuggestion) =>
  Array.isArray(conflicts) && conflicts.length > 0

/**
 * Reads date and time as wall-clock time in the given zone, or in UTC without one. What Luxon
 * cannot parse is shown as the raw text, since formatting it would print "Invalid DateTime".
 */
function formatSuggestionTime(date: string, time: string, zone?: string) {
  const moment = DateTime.fromISO(`${date}T${time}`, { zone: zone || 'UTC' })
  return moment.isValid ? `${shortDay(date)} • ${moment.toFormat('HH:mm ZZZZ')}` : `${date} ${time}`
}

/** An end that is not after the start lies on the next day. */
export function suggestionSpan({ date, start_time, end_time, timezone }: ShiftSuggestion) {
  // The times are compared as text, which is right for zero-padded 24-hour values: "06:00" sorts
  // before "22:00", so that end moves to the next day, and equal times move it too. A date that is
  // no calendar date is left alone, as no day can be added to it.
  const lastDay = end_time <= start_time && isCalendarDate(date) ? addDays(date, 1) : date
  return `${formatSuggestionTime(date, start_time, timezone)} - ${formatSuggestionTime(lastDay, end_time, timezone)}`
}

interface GroupingRule {
  keyOf: (suggestion: ShiftSuggestion) => string
  /** Asked only of a group's first suggestion. */
  labelOf: (suggestion: ShiftSuggestion, nameOf: NameOf) => string
}

const GROUPINGS: Record<Grouping, GroupingRule> = {
  week: {
    keyOf: ({ date }) => suggestionWeekKey(date),
    // Made from the key and not from the date itself, so the label is the same whichever
    // suggestion of the week comes first.
    labelOf: ({ date }) => suggestionWeekLabel(suggestionWeekKey(date)),
  },
  day: {
    keyOf: ({ date }) => date || 'unknown',
    labelOf: ({ date }) => (isCalendarDate(date) ? shortDay(date) : date || 'unknown'),
  },
  employee: {
    // Suggestions with no employee id share the one group "unknown".
    keyOf: ({ recruiter_id }) => String(recruiter_id ?? 'unknown'),
    labelOf: ({ recruiter_id }, nameOf) => nameOf(recruiter_id, 'Employee #'),
  },
}

/** In the order of their keys as text; inside a group the given order stays. */
export function groupSuggestions(suggestions: ShiftSuggestion[], grouping: Grouping, nameOf: NameOf) {
  const { keyOf, labelOf } = GROUPINGS[grouping]
  const groups = new Map<string, { key: string; label: string; items: ShiftSuggestion[] }>()
  for (const suggestion of suggestions) {
    const key = keyOf(suggestion)
    // The label is worked out when a key first turns up; later suggestions with that key join the
    // group already in the map.
    const group = groups.get(key) ?? { key, label: labelOf(suggestion, nameOf), items: [] }
    group.items.push(suggestion)
    groups.set(key, group)
  }
  // Employee ids are compared as text as well, so "10" comes before "9".
  return [...groups.values()].sort((a, b) => a.key.localeCompare(b.key))
}
