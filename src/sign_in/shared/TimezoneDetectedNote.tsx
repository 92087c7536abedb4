/*
 * Shows a zone with a button under it that asks the parent to open or close the picker; it keeps
 * no state, so its words follow `isOpen`.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { formatTimezoneLabel } from '@/core/dates/zones'

interface Props {
  /**
   * May be empty, in which case the note says UTC.
   */
  zone: string
  /** Whether the time-zone picker is open. */
  isOpen: boolean
  onToggle: () => void
}

export const TimezoneDetectedNote = ({ zone, isOpen, onToggle }: Props) => (
  <Box>
    <Alert severity="info" role="note">
      Timezone detected automatically: <strong>{formatTimezoneLabel(zone) || zone || 'UTC'}</strong>
    </Alert>
    <Button size="small" aria-expanded={isOpen} onClick={onToggle}>
      {isOpen ? 'Hide timezone change' : 'Change timezone'}
    </Button>
  </Box>
)
