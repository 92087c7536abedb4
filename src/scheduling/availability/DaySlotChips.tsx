/*
 * Shows the slots of a day as a paged list of chips, each of which opens its entry and, if it is
 * free and editing is allowed, offers to edit or delete it. The list component does the paging and
 * passes the same callbacks to each chip, which calls them with its own entry. Memoised chips and
 * a deferred page keep long days responsive.
 */
import { useTheme } from '@mui/material/styles'
import { memo, useDeferredValue } from 'react'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { SlotChip, SlotChipList } from '../shared/slot_calendar/SlotChip'
import { employeeColor } from '../shifts/events/shiftEventStyles'
import { type DayEntry, SLOT_KINDS } from './calendarEntries'
import type { DayScope } from './dayChanges'
import { chipLabel } from './entryTexts'

const CHIPS_A_PAGE = 100

/**
 * The flags hold for the whole list: one running deletion marks all chips shown. The callbacks
 * take the entry as an argument, so the chips can share them.
 */
interface ChipActions {
  canEdit: boolean
  isDeleting: boolean
  onOpen: (entry: DayEntry) => void
  onEdit: (entry: DayEntry) => void
  onDelete: (entry: DayEntry) => void
}

interface ChipProps extends ChipActions {
  entry: DayEntry
  namesEmployee: boolean
}

/**
 * The memo helps only while the parent passes the same callbacks from render to render; a fresh
 * inline function would render each chip again.
 */
const DaySlotChip = memo(function DaySlotChip({
  entry,
  namesEmployee,
  canEdit,
  isDeleting,
  onOpen,
  onEdit,
  onDelete,
}: ChipProps) {
  const label = chipLabel(entry, namesEmployee)
  // A booked slot gets neither the delete button nor the menu, whatever canEdit says, but it can
  // still be opened.
  const isEditable = canEdit && !entry.booked
  return (
    <SlotChip
      label={label}
      tone={SLOT_KINDS[entry.slotKind].tone}
      stripe={employeeColor(useTheme(), entry.recruiter_id)}
      isBooked={entry.booked}
      isDeleting={isDeleting}
      onClick={() => onOpen(entry)}
      onDelete={isEditable ? () => onDelete(entry) : undefined}
    >
      {isEditable && (
        <RowMenu
          label={`Actions for ${label}`}
          actions={[
            { label: 'Edit slot…', onClick: () => onEdit(entry) },
            { label: 'Delete slot', isDangerous: true, disabled: isDeleting, onClick: () => onDelete(entry) },
          ]}
        />
      )}
    </SlotChip>
  )
})

export const DaySlotChips = memo(function DaySlotChips({ day, ...actions }: ChipActions & { day: DayScope }) {
  const { shown: page, paging } = usePaging(day.entries, CHIPS_A_PAGE)
  // Lets the pager react at once while the chips follow, so for a moment the old page may stand
  // above the new page number.
  const shown = useDeferredValue(page)
  // Has to come after the hooks, which must run on each render. A day without entries shows no
  // pager either.
  if (!shown.length) return null
  return (
    <>
      <SlotChipList aria-label="Slots of the day">
        {shown.map((entry) => (
          <DaySlotChip key={`${entry.id} ${entry.start}`} {...actions} entry={entry} namesEmployee={!day.employeeId} />
        ))}
      </SlotChipList>
      <Pager {...paging} onPageSizeChange={undefined} />
    </>
  )
})
