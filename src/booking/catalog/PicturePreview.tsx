import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import type { Picture } from './ServiceCard'

/** A picture of the catalog, enlarged. */
export const PicturePreview = ({ picture, onClose }: { picture: Picture; onClose: () => void }) => (
  <Dialog open onClose={onClose} aria-labelledby="picture-preview" slotProps={{ paper: { sx: { maxWidth: 560 } } }}>
    <DialogTitle id="picture-preview">{picture.alt || 'Image preview'}</DialogTitle>
    <DialogContent sx={{ display: 'flex', justifyContent: 'center' }}>
      <Box
        component="img"
        src={picture.src}
        alt={picture.alt}
        sx={{ maxWidth: '100%', maxHeight: '70vh', objectFit: 'contain', borderRadius: 2 }}
      />
    </DialogContent>
    <DialogActions>
      <Button onClick={onClose}>Close</Button>
    </DialogActions>
  </Dialog>
)
