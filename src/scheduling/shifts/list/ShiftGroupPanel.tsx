/*
 * Draws one employee's shifts as a table inside a foldable section. The rows arrive already
 * narrowed by the search, so the count in the title and the header checkbox cover just what is
 * listed here. Which shifts are ticked is kept by the caller: the header checkbox and the table
 * both read `selected` and report through `onSelect`. Edit and Delete likewise only hand the row's
 * shift upwards, where the dialogs are opened.
 */
import Box from '@mui/material/Box'
import { memo, useMemo } from 'react'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { EmployeeAvatar } from '@/manager/shared/EmployeeAvatar'
import { type PlacedShift, timesOf } from '../../calendar/placedShift'
import { ShiftStatusChip } from '../../calendar/ShiftStatusChip'
import { type DecoratedShift, entryLocalDate } from '../../common/decorateShift'
import type { EditorTarget } from '../useShiftEditor'
import { ShiftsCheckbox } from './ShiftsCheckbox'
import { type ShiftGroup, shiftIdsOf } from './shiftGroups'

interface Props {
  group: ShiftGroup
  selected: ReadonlySet<number>
  /**
   * Takes the whole next selection, not the change to it.
   */
  onSelect: (selected: Set<number>) => void
  onEdit: (target: EditorTarget) => void
  onDelete: (shift: DecoratedShift) => void
}

/**
 * Cuts a long note to one line; the cell's `title` still holds the full text.
 */
const noteSx = { maxWidth: 260, overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' }

/**
 * Sets the menus and checkboxes of different rows apart for a screen reader.
 */
const whenOf = (row: PlacedShift) => `${entryLocalDate(row.shift)} ${timesOf(row)}`

/** One employee's shifts, folded under their name. */
export const ShiftGroupPanel = memo(function ShiftGroupPanel({ group, selected, onSelect, onEdit, onDelete }: Props) {
  const { employeeId, name, rows } = group
  // The columns stay the same object while both callbacks do, so the caller should pass stable
  // functions.
  const columns = useMemo<Column<PlacedShift>[]>(
    () => [
      { label: 'Date', noWrap: true, cell: ({ shift }) => entryLocalDate(shift) },
      { label: 'Time', noWrap: true, cell: (row) => timesOf(row) },
      { label: 'Status', cell: ({ shift }) => <ShiftStatusChip status={shift.status} /> },
      {
        label: 'Note',
        // Without a note the `&&` yields the empty value itself, and React draws nothing.
        cell: ({ shift: { note } }) =>
          note && (
            <Box title={note} sx={noteSx}>
              {note}
            </Box>
          ),
      },
      {
        label: 'Actions',
        isAction: true,
        cell: (row) => (
          <RowMenu
            label={`Row actions for ${whenOf(row)}`}
            actions={[
              { label: 'Edit', onClick: () => onEdit({ shift: row.shift }) },
              { label: 'Delete', isDangerous: true, onClick: () => onDelete(row.shift) },
            ]}
          />
        ),
      },
    ],
    [onEdit, onDelete],
  )
  // Shifts without an employee form a group whose id is null, for which the avatar is given 0.
  return (
    <FoldedSection
      title={
        <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: 1.25 }}>
          <EmployeeAvatar size={26} employee={{ id: employeeId ?? 0, name }} />
          {name}
          <StatusChip label={`${rows.length} shifts`} />
        </Box>
      }
      actions={
        <ShiftsCheckbox
          name={`Select all shifts of ${name}`}
          ids={shiftIdsOf([group])}
          selected={selected}
          onChange={onSelect}
        />
      }
    >
      <DataTable
        label={`Shifts of ${name}`}
        columns={columns}
        rows={rows}
        rowKey={({ shift }) => shift.id}
        emptyText="No shifts match your filters."
        selection={{ selected, onChange: onSelect, label: (row) => `Select ${whenOf(row)}` }}
      />
    </FoldedSection>
  )
})
