/*
 * Lays out the approvals view: counters, the filtered entry table with bulk actions, and the live
 * roster, which share one list state passed in from outside. Row actions arrive through a single
 * callback. It either opens an entry dialog kept in local state or hands a history request to the
 * parent. Selection also lives in the list state, so the table and the bulk bar stay in step.
 */
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { useMemo, useState } from 'react'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { canSelectEntry } from '../common/timeEntryRules'
import { RefreshButton } from '../filters/RefreshButton'
import { TimeFilterBar } from '../filters/TimeFilterBar'
import type { ShownHistory } from '../history/TimeHistoryDialog'
import type { TimeEntry } from '../shared/timeEntry'
import { BulkBar } from './actions/BulkBar'
import { EntryDialog, type EntryDialogKind, type OpenEntryDialog } from './actions/EntryDialog'
import { EntryCounters } from './EntryCounters'
import { EntryStatusSelect } from './EntryStatusSelect'
import { employeeOfEntry, entryName } from './entryEmployee'
import { LiveRoster } from './LiveRoster'
import { entryColumns } from './table/entryColumns'
import type { TimeEntriesState } from './useTimeEntries'

interface Props {
  list: TimeEntriesState
  onOpenHistory: (history: ShownHistory) => void
}

export function ApprovalsTab({ list, onOpenHistory }: Props) {
  const { filters, query, entries, roster } = list
  const { employeesById } = filters
  // Holds the entry as it was when the action was chosen; a reload of the list does not replace it
  // while the dialog is open.
  const [dialog, setDialog] = useState<OpenEntryDialog | null>(null)
  // Keeps one identity across renders yet sees the current employee map. A plain arrow function
  // would be new on each render and defeat the memo on the columns.
  const onOpen = useEventCallback((kind: EntryDialogKind | 'history', entry: TimeEntry) => {
    const { date = '', end_date } = entry
    // History needs a range of days: an entry without an end date covers its own day only, so May
    // 6 becomes May 6 to May 6.
    if (kind !== 'history') setDialog({ kind, entry })
    else onOpenHistory({ employee: employeeOfEntry(entry, employeesById), days: { from: date, to: end_date || date } })
  })
  const columns = useMemo(() => entryColumns(employeesById, roster, onOpen), [employeesById, roster, onOpen])

  return (
    <Stack spacing={2}>
      <EntryCounters entries={entries} roster={roster} range={filters.value.range} isLoaded={list.isLoaded} />
      <SectionCard
        title="Time tracking approvals"
        description="Review employee punches, approve them for payroll, or send them back with notes."
        actions={<RefreshButton query={query} />}
      >
        <TimeFilterBar
          filters={filters}
          before={<EntryStatusSelect list={list} />}
          archivedLabel="Show archived employees"
        />
        <BulkBar selected={list.selected} onSelect={list.select} />
        <DataTable
          label="Time entries"
          columns={columns}
          rows={entries}
          query={query}
          failureText="Failed to load time entries."
          emptyText="No time entries found for this filter."
          maxHeight="75vh"
          selection={{
            selected: list.selectedIds,
            onChange: list.select,
            canSelect: canSelectEntry,
            // Names the employee in the checkbox label, so that a screen reader can tell the rows
            // apart.
            label: (entry) => `Select ${entryName(entry, employeesById)}`,
          }}
        />
      </SectionCard>
      <LiveRoster list={list} />
      {dialog && <EntryDialog {...dialog} list={list} onClose={() => setDialog(null)} />}
    </Stack>
  )
}
