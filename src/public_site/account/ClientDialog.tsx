import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import Stack from '@mui/material/Stack'
import { createTheme, type Theme, ThemeProvider } from '@mui/material/styles'
import { type ReactNode, useId } from 'react'
import { readableColor } from '../shared/siteColors'

const clientDialogBackground = '#f8fafc'

/** The dialogs are light on every site; only its accent and type come along. */
const lightTheme = ({ palette, typography, shape }: Theme) =>
  createTheme({
    shape,
    typography: { fontFamily: typography.fontFamily, button: { textTransform: 'none', fontWeight: 600 } },
    palette: {
      mode: 'light',
      primary: { main: readableColor(palette.primary.main, clientDialogBackground) },
      background: { paper: clientDialogBackground },
      text: { primary: '#1f2937' },
    },
  })

const clientDialogSx = {
  '& .MuiPaper-root': { backgroundImage: 'none' },
  '& .MuiOutlinedInput-root': { backgroundColor: '#fff' },
}

interface Props {
  open: boolean
  onClose: () => void
  title: string
  children: ReactNode
  actions: ReactNode
  onSubmit: () => void
  /** Follows the look of the page around it. */
  isPlain?: boolean
}

/** A small form of a tenant's client over the site. */
export function ClientDialog({ open, onClose, title, children, actions, onSubmit, isPlain }: Props) {
  const titleId = useId()
  const dialog = (
    <Dialog
      open={open}
      onClose={onClose}
      maxWidth="xs"
      fullWidth
      aria-labelledby={titleId}
      sx={isPlain ? undefined : clientDialogSx}
    >
      <form
        noValidate
        // The fields scroll between title and buttons, as in a dialog without a form.
        style={{ display: 'contents' }}
        onSubmit={(event) => {
          event.preventDefault()
          // A dialog may stand inside another one's form.
          event.stopPropagation()
          onSubmit()
        }}
      >
        <DialogTitle id={titleId}>{title}</DialogTitle>
        <DialogContent>
          <Stack sx={{ gap: 2, pt: 1 }}>{children}</Stack>
        </DialogContent>
        <DialogActions sx={{ px: 3, pb: 2, flexWrap: 'wrap' }}>{actions}</DialogActions>
      </form>
    </Dialog>
  )
  return isPlain ? dialog : <ThemeProvider theme={lightTheme}>{dialog}</ThemeProvider>
}
