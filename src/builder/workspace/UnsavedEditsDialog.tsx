import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { useBuilderState } from '../state/useBuilder'

/** The question of `mayDropEdits`. */
export function UnsavedEditsDialog() {
  const answer = useBuilderState((state) => state.answerQuestion)
  if (!answer) return null
  return (
    <DetailDialog
      title="Unsaved changes"
      maxWidth="xs"
      onClose={() => answer('stay')}
      actions={
        <>
          <Button onClick={() => answer('stay')}>Keep editing</Button>
          <Button color="error" onClick={() => answer('discard')}>
            Discard changes
          </Button>
          <Button variant="contained" onClick={() => answer('save')}>
            Save changes
          </Button>
        </>
      }
    >
      <Typography>You have changes that are not saved yet. Save them to your draft before you go on?</Typography>
    </DetailDialog>
  )
}
