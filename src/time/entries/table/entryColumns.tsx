/*
 * Defines the columns of the time entries table, pairing each heading with a memoized cell. The
 * roster is indexed once per call, so that each status cell finds its break state by a lookup and
 * not by a search through the roster.
 */
import { formatDate } from '@/core/dates/formatDate'
import type { Column } from '@/core/ui/table/DataTable'
import type { EmployeesById } from '../../filters/useTimeFilters'
import { type RosterEntry, rowsByShiftId, type TimeEntry } from '../../shared/timeEntry'
import { timeEntryStatusColors } from '../../shared/timeEntryChips'
import { EntryMenu, type OpenEntry } from '../actions/EntryMenu'
import { entryName } from '../entryEmployee'
import { AnomaliesCell, ClockedCell, HoursCell, NameCell, StatusCell } from './entryCells'

/** From not clocked yet to decided. */
const STATUS_ORDER = Object.keys(timeEntryStatusColors)

/**
 * Status sorts by its place in STATUS_ORDER. A missing or unknown status gives -1, a lower value
 * than that of any listed status.
 */
export function entryColumns(
  employees: EmployeesById,
  roster: readonly RosterEntry[],
  onOpen: OpenEntry,
): Column<TimeEntry>[] {
  const clockedIn = rowsByShiftId(roster)
  return [
    { label: 'Employee', cell: (entry) => <NameCell entry={entry} employees={employees} onOpen={onOpen} /> },
    {
      label: 'Date',
      cell: (entry) => entry.date_label || <span style={{ whiteSpace: 'nowrap' }}>{formatDate(entry.date)}</span>,
    },
    { label: 'Clocked', width: '25%', cell: (entry) => <ClockedCell entry={entry} /> },
    { label: 'Hours', width: '14%', cell: (entry) => <HoursCell entry={entry} /> },
    { label: 'Anomalies', cell: (entry) => <AnomaliesCell entry={entry} /> },
    {
      label: 'Status',
      width: '15%',
      // Among thousands of rows, this is how the missing punches and the forgotten clock-outs are found.
      sortBy: ({ status }) => STATUS_ORDER.indexOf(status ?? ''),
      // The id is turned into a string for the lookup because a map keeps 7 and "7" apart. An
      // entry without a roster row gets undefined.
      cell: (entry) => <StatusCell entry={entry} clockedIn={clockedIn.get(String(entry.id))} />,
    },
    {
      label: 'Actions',
      isAction: true,
      cell: (entry) => <EntryMenu entry={entry} name={entryName(entry, employees)} onOpen={onOpen} />,
    },
  ]
}
