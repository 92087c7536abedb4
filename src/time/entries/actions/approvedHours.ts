import type { QueryClient } from '@tanstack/react-query'
import { formatHours } from '@/core/format'
import { allTimeEntryQueries, type TimeEntryList } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { sumHours } from '../entryFigures'

/** What an approval has made of the clocked hours, as the reloaded list tells it; empty when it left them as they were. */
export function approvedHoursNote(client: QueryClient, clocked: readonly TimeEntry[]): string {
  const lists = client.getQueriesData<TimeEntryList>({ queryKey: [...allTimeEntryQueries.queryKey, 'list'] })
  const listed = new Map(lists.flatMap(([, list]) => (list?.time_entries ?? []).map((entry) => [entry.id, entry])))
  const pairs = clocked.flatMap((before) => {
    const after = listed.get(before.id)
    return after?.status === 'approved' ? [{ before, after }] : []
  })
  const before = formatHours(sumHours(pairs.map((pair) => pair.before)))
  const after = formatHours(sumHours(pairs.map((pair) => pair.after)))
  if (before === after) return ''
  return ` Payroll counts ${after} for ${before} clocked: your clock-in policy takes off missing breaks and rounds.`
}
