/*
 * Lists the visits it is given in a modal dialog and reports the clicked one through onPick. It
 * keeps no state and does not close itself: the parent opens it by mounting it and must unmount it
 * after onPick or onClose.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogTitle from '@mui/material/DialogTitle'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemText from '@mui/material/ListItemText'
import Typography from '@mui/material/Typography'
import type { ReviewableVisit } from './reviews'

interface Props {
  /**
   * May be empty; the dialog then shows a notice and the Close button. The appointment_id is the
   * React key of a row, so it must be unique within the list.
   */
  visits: ReviewableVisit[]
  /**
   * Receives the whole visit, so the parent can show it without looking it up again.
   */
  onPick: (visit: ReviewableVisit) => void
  onClose: () => void
}

export const VisitPicker = ({ visits, onPick, onClose }: Props) => (
  <Dialog open onClose={onClose} maxWidth="xs" fullWidth aria-labelledby="visit-picker">
    <DialogTitle id="visit-picker">Pick a recent visit</DialogTitle>
    {visits.length === 0 && <Typography sx={{ px: 3 }}>No eligible appointments.</Typography>}
    <List sx={{ maxHeight: 360, overflowY: 'auto' }}>
      {visits.map((visit) => (
        <ListItem key={visit.appointment_id} disablePadding>
          <ListItemButton onClick={() => onPick(visit)} sx={{ px: 3 }}>
            <ListItemText
              primary={[visit.service, visit.provider].filter(Boolean).join(' — ')}
              secondary={visit.date}
            />
          </ListItemButton>
        </ListItem>
      ))}
    </List>
    <DialogActions>
      <Button onClick={onClose}>Close</Button>
    </DialogActions>
  </Dialog>
)
