import Box from '@mui/material/Box'
import { formatTime } from '@/core/dates/formatDate'
import { type PublicAvailabilitySlot, seatsLeftLabel } from './slotRules'
import { TimeButton } from './TimeButton'

interface Props {
  /** Those that can be booked. */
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
      const { start_time = '' } = slot
      return (
        <TimeButton
          key={start_time}
          isChosen={start_time === chosen}
          fullWidth={isList}
          disabled={isOwn(slot)}
          onClick={() => onChoose(start_time)}
        >
          <bdi>
            {formatTime(start_time)}
            {seatsLeftLabel(slot)}
            {isOwn(slot) && ' • booked'}
          </bdi>
        </TimeButton>
      )
    })}
  </Box>
)
