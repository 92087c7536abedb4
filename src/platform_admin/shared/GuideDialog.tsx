/*
 * Shows a text in a dialog with its own line breaks kept, and offers the same string for copying.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { CopyButton } from '@/core/ui/CopyButton'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'

interface Props {
  open: boolean
  /**
   * Called by the Close button and also passed on to `DetailDialog`. The owner holds the open
   * state, so it must set `open` to false here.
   */
  onClose: () => void
  title: string
  /**
   * Without it the dialog shows an empty body, and the copy button is given an empty string.
   */
  content?: string
}

/** A long plain text, to read or to take along. */
export const GuideDialog = ({ content = '', ...dialog }: Props) => (
  <DetailDialog
    {...dialog}
    maxWidth="md"
    actions={
      <>
        <CopyButton text={content} label="Copy guide" failureText="" size="medium" variant="text" />
        <Button variant="contained" onClick={dialog.onClose}>
          Close
        </Button>
      </>
    }
  >
    <Typography variant="body2" sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere', lineHeight: 1.65 }}>
      {content}
    </Typography>
  </DetailDialog>
)
