/*
 * Loads the time entries and roster under the current filters and keeps the set of ticked ids
 * beside them. Until the query succeeds, callers see empty lists; ticks are reconciled with the
 * entries after each successful load.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { keptFresh } from '@/core/http/keptFresh'
import { paramsOf, unlessAll } from '../filters/timeFilters'
import { useTimeFilters } from '../filters/useTimeFilters'
import { type TimeEntryList, timeEntriesQuery } from '../shared/timeEntriesApi'
import type { TimeEntry } from '../shared/timeEntry'
import { workedEntries } from './entryFigures'

export type EntryIds = ReadonlySet<TimeEntry['id']>

/**
 * One shared object, so that entries keeps its identity between renders without data and the memo
 * below is not recomputed.
 */
const NOTHING: TimeEntryList = { time_entries: [], roster: [] }

/** What the tabs of time tracking share: the filters, the entries and roster under them, and the ticked entries. */
export function useTimeEntries() {
  const queryClient = useQueryClient()
  const filters = useTimeFilters()
  const [status, setStatus] = useState('all')
  const options = timeEntriesQuery({ status: unlessAll(status), ...paramsOf(filters.value) })
  const query = useQuery({ ...options, ...keptFresh })
  // Nothing is decided from a list that could not be confirmed.
  const isLoaded = query.isSuccess
  const { time_entries: entries, roster } = isLoaded ? query.data : NOTHING

  const [selectedIds, select] = useState<EntryIds>(new Set())
  const selected = useMemo(() => workedEntries(entries).filter(({ id }) => selectedIds.has(id)), [entries, selectedIds])
  // Ticks whose entries are gone are dropped during render: 3 ids with 2 entries left become 2,
  // and the next pass finds 2 < 2 false and stops. Without isLoaded, a failed reload would empty
  // the selection.
  if (isLoaded && selected.length < selectedIds.size) select(new Set(selected.map(({ id }) => id)))

  function dropEntry(id: TimeEntry['id']) {
    // Removes the entry from the cached list under the current filters alone. Passing the old
    // updatedAt keeps the list's age, so this edit does not count as a fresh fetch.
    queryClient.setQueryData(
      options.queryKey,
      (list) => list && { ...list, time_entries: list.time_entries.filter((entry) => entry.id !== id) },
      { updatedAt: query.dataUpdatedAt },
    )
  }

  return {
    filters,
    status,
    setStatus,
    query,
    isLoaded,
    entries,
    roster,
    selectedIds,
    selected,
    select,
    dropEntry,
  }
}

export type TimeEntriesState = ReturnType<typeof useTimeEntries>
