/*
 * Draws one toggle button per slot, labelled with its start and end, and reports a click to the
 * parent, which owns the selection.
 */
import Button from '@mui/material/Button'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type InterviewSlot, slotTimes } from './interviewSlot'

interface Props {
  slots: InterviewSlot[]
  /**
   * The zone of the list, and the one the labels are shown in. A slot with its own zone is
   * converted: 09:30 in Vancouver reads 12:30 for Toronto.
   */
  timezone: string
  /** Between a slot's start and its end. */
  separator: string
  minWidth: number
  /**
   * Compared strictly with each slot's id, so "7" does not mark slot 7.
   */
  selectedSlotId?: InterviewSlot['id']
  disabled?: boolean
  onSelect: (slot: InterviewSlot) => void
}

/** The slots of one day, to choose one. */
export const SlotButtons = ({ slots, timezone, separator, minWidth, selectedSlotId, disabled, onSelect }: Props) => (
  <AutoGrid keepEmpty min={minWidth} sx={{ gap: 1 }}>
    {slots.map((slot) => (
      <Button
        key={slot.id}
        dir="ltr"
        variant={slot.id === selectedSlotId ? 'contained' : 'outlined'}
        aria-pressed={slot.id === selectedSlotId}
        disabled={disabled}
        onClick={() => onSelect(slot)}
        sx={{ minHeight: 44, px: 1, fontVariantNumeric: 'tabular-nums' }}
      >
        {slotTimes(slot, timezone).join(separator)}
      </Button>
    ))}
  </AutoGrid>
)
