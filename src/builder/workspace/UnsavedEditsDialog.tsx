/*
 * Asks what to do with unsaved edits for as long as the builder's state holds a function that
 * takes the answer. The buttons pass it 'stay', 'discard' or 'save', and dismissing the dialog
 * counts as 'stay'. Nothing is saved or dropped here; that is left to whoever receives the answer.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { useBuilderState } from '../state/useBuilder'

/** The question of `mayDropEdits`. */
export function UnsavedEditsDialog() {
  const texts = useTexts(builderTexts).unsaved
  const answer = useBuilderState((state) => state.answerQuestion)
  if (!answer) return null
  return (
    <DetailDialog
      title={texts.title}
      maxWidth="xs"
      onClose={() => answer('stay')}
      actions={
        <>
          <Button onClick={() => answer('stay')}>{texts.keepEditing}</Button>
          <Button color="error" onClick={() => answer('discard')}>
            {texts.discard}
          </Button>
          <Button variant="contained" onClick={() => answer('save')}>
            {texts.save}
          </Button>
        </>
      }
    >
      <Typography>{texts.question}</Typography>
    </DetailDialog>
  )
}
