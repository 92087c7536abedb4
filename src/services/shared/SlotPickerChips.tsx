/*
 * Draws the slots of a day as pill buttons and reports the start time of the one pressed. It keeps
 * no choice of its own: the highlight moves only when the parent passes the new time back as
 * `chosen`.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { isGroupSlotFull, type PublicAvailabilitySlot, seatsLeftLabel } from './slotRules'

/**
 * Each variable is the fallback of the one before it: calendar accent, then button background,
 * then primary colour.
 */
const ACCENT = 'var(--page-calendar-accent, var(--page-btn-bg, var(--korv-primary)))'
/**
 * Hover is named too, since the outlined button's own hover style would otherwise take the
 * background away.
 */
const chosenSx = {
  '&, &:hover': {
    backgroundColor: ACCENT,
    borderColor: ACCENT,
    color: 'var(--page-calendar-accent-contrast, var(--page-btn-color, #fff))',
  },
}

interface Props {
  slots: PublicAvailabilitySlot[]
  chosen: string
  /** Whether the client has booked this time already. */
  isOwn: (slot: PublicAvailabilitySlot) => boolean
  onChoose: (startTime: string) => void
  /** One time a row, as in a sheet. */
  isList?: boolean
}

/** The start times of a day, to choose one. */
export const SlotPickerChips = ({ slots, chosen, isOwn, onChoose, isList = false }: Props) => (
  <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1 }}>
    {slots.map((slot) => {
      // The start time is key, label and choice in one, so two slots of a day must not share it.
      const { start_time = '' } = slot
      const isChosen = start_time === chosen
      return (
        <Button
          key={start_time}
          fullWidth={isList}
          variant="outlined"
          color="inherit"
          disabled={isOwn(slot) || isGroupSlotFull(slot)}
          aria-pressed={isChosen}
          onClick={() => onChoose(start_time)}
          sx={{ borderRadius: 999, minWidth: 84, ...(isChosen && chosenSx) }}
        >
          <bdi>
            {start_time}
            {seatsLeftLabel(slot)}
            {isOwn(slot) && ' • booked'}
          </bdi>
        </Button>
      )
    })}
  </Box>
)
