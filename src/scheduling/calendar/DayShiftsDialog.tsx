/*
 * Lists one day's shifts in a paged table inside a dialog and lets the user open one of them. The
 * rows are all the day's shifts and not just the drawn ones, so those that the grid had no room
 * for can be reached here. Choosing a name closes the list and hands the placed shift to the
 * caller.
 */
import Link from '@mui/material/Link'
import { formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import type { DecoratedShift } from '../common/decorateShift'
import type { CalendarDay } from './fitToView'
import { type PlacedShift, timesOf } from './placedShift'
import { ShiftStatusChip } from './ShiftStatusChip'

interface Props {
  day: CalendarDay
  nameOf: (shift: DecoratedShift) => string
  onOpen: (placed: PlacedShift) => void
  onClose: () => void
}

/** Every shift of a day that is too full for the grid. */
export function DayShiftsDialog({ day, nameOf, onOpen, onClose }: Props) {
  function open(placed: PlacedShift) {
    onClose()
    onOpen(placed)
  }
  // The time column sorts by a start such as "2026-03-02T09:00", in which the later moment is also
  // the greater text.
  const columns: Column<PlacedShift>[] = [
    {
      label: 'Employee',
      sortBy: ({ shift }) => nameOf(shift),
      cell: (placed) => (
        <Link component="button" onClick={() => open(placed)} sx={{ textAlign: 'start' }}>
          {nameOf(placed.shift)}
        </Link>
      ),
    },
    { label: 'Time', noWrap: true, sortBy: ({ start }) => start, cell: (placed) => timesOf(placed) },
    { label: 'Status', cell: ({ shift }) => <ShiftStatusChip status={shift.status} /> },
  ]
  return (
    <DetailDialog title={formatDate(day.date)} subtitle={countOf(day.shifts.length, 'shift')} onClose={onClose}>
      <DataTable
        noCards
        label="Shifts of the day"
        columns={columns}
        rows={day.shifts}
        rowKey={({ shift }) => shift.id}
        pageSize={10}
        emptyText="No shifts for this day."
      />
    </DetailDialog>
  )
}
