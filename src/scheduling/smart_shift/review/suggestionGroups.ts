import { DateTime } from 'luxon'
import { addDays, isCalendarDate } from '@/core/dates/formatDate'
import type { ShiftSuggestion } from '../../shared/smartShiftRecords'
import type { NameOf } from '../notices'
import { suggestionWeekKey, suggestionWeekLabel } from '../planningRange'

export type Grouping = 'week' | 'day' | 'employee'

export const hasSuggestionConflicts = ({ conflicts }: ShiftSuggestion) =>
  Array.isArray(conflicts) && conflicts.length > 0

function formatSuggestionTime(date: string, time: string, zone?: string) {
  const moment = DateTime.fromISO(`${date}T${time}`, { zone: zone || 'UTC' })
  return moment.isValid ? moment.toFormat('ccc, LLL d • HH:mm ZZZZ') : `${date} ${time}`
}

/** An end that is not after the start lies on the next day. */
export function suggestionSpan({ date, start_time, end_time, timezone }: ShiftSuggestion) {
  const lastDay = end_time <= start_time && isCalendarDate(date) ? addDays(date, 1) : date
  return `${formatSuggestionTime(date, start_time, timezone)} - ${formatSuggestionTime(lastDay, end_time, timezone)}`
}

const GROUPINGS: Record<Grouping, (suggestion: ShiftSuggestion, nameOf: NameOf) => [key: string, label: string]> = {
  week: ({ date }) => [suggestionWeekKey(date), suggestionWeekLabel(suggestionWeekKey(date))],
  day: ({ date }) => [
    date || 'unknown',
    isCalendarDate(date) ? DateTime.fromISO(date).toFormat('ccc, LLL d') : date || 'unknown',
  ],
  employee: ({ recruiter_id }, nameOf) => [String(recruiter_id ?? 'unknown'), nameOf(recruiter_id, 'Employee #')],
}

/** In the order of their keys as text; inside a group the given order stays. */
export function groupSuggestions(suggestions: ShiftSuggestion[], grouping: Grouping, nameOf: NameOf) {
  const groups = new Map<string, { key: string; label: string; items: ShiftSuggestion[] }>()
  for (const suggestion of suggestions) {
    const [key, label] = GROUPINGS[grouping](suggestion, nameOf)
    groups.set(key, { key, label, items: [...(groups.get(key)?.items ?? []), suggestion] })
  }
  return [...groups.values()].sort((a, b) => a.key.localeCompare(b.key))
}
