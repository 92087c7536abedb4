/*
 * Asks before a checkpoint is deleted or restored, then runs the chosen operation and waits for
 * it. Success is reported through onDone and closes the dialog; failure leaves it open with the
 * error from the builder's outcome, so the user can try again or cancel.
 */
import Alert from '@mui/material/Alert'
import DialogContentText from '@mui/material/DialogContentText'
import { useState } from 'react'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import type { SiteCheckpoint } from '@/website/shared/websiteRecords'
import { useBuilder, useIsBusy } from '../state/useBuilder'
import { deleteCheckpoint, restoreCheckpoint } from './checkpointOperations'

export interface CheckpointQuestion {
  checkpoint: SiteCheckpoint
  /**
   * Also the key for the question and the label of the confirm button, so a new action needs texts
   * under both.
   */
  action: 'delete' | 'restore' | 'restoreAndPublish'
}

interface Props extends CheckpointQuestion {
  onDone: () => void
  onClose: () => void
}

export function CheckpointConfirmDialog({ checkpoint, action, onDone, onClose }: Props) {
  const builder = useBuilder()
  const busy = useIsBusy()
  const [error, setError] = useState<string>()
  const texts = useTexts(checkpointTexts)
  const { title, text } = texts.questions[action]

  async function confirm() {
    // Both restoring actions share one operation; the last argument is true only for
    // 'restoreAndPublish'.
    const isDone = await (action === 'delete'
      ? deleteCheckpoint(builder, checkpoint)
      : restoreCheckpoint(builder, checkpoint, action === 'restoreAndPublish'))
    // Read from the builder after the wait, as the outcome belongs to the operation just finished.
    // The message is hidden while a new attempt is running.
    if (!isDone) return setError(builder.get().outcome.error)
    // Runs only on success; cancelling calls onClose alone.
    onDone()
    onClose()
  }

  return (
    <ConfirmDialog
      open
      title={title}
      confirmLabel={texts[action]}
      isDangerous={action === 'delete'}
      isBusy={busy}
      onConfirm={confirm}
      onClose={onClose}
    >
      <DialogContentText>{fill(text, { name: checkpoint.name || texts.unnamed })}</DialogContentText>
      {action !== 'delete' && <DialogContentText>{texts.questions.advice}</DialogContentText>}
      {error && !busy && (
        <Alert severity="error" sx={{ mt: 2 }}>
          {error}
        </Alert>
      )}
    </ConfirmDialog>
  )
}
