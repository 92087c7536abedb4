import Alert from '@mui/material/Alert'
import DialogContentText from '@mui/material/DialogContentText'
import { useState } from 'react'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { RESTORE_ADVICE } from '@/website/shared/checkpointsApi'
import type { SiteCheckpoint } from '@/website/shared/websiteRecords'
import { useBuilder, useIsBusy } from '../state/useBuilder'
import { deleteCheckpoint, restoreCheckpoint } from './checkpointOperations'

const questions = {
  delete: {
    title: 'Delete checkpoint',
    text: (name: string) => `Delete "${name}"? This cannot be undone.`,
    confirmLabel: 'Delete',
  },
  restoreAndPublish: {
    title: 'Restore and publish',
    text: (name: string) => `Restore "${name}" and publish immediately?`,
    confirmLabel: 'Restore & Publish',
  },
  restore: {
    title: 'Restore checkpoint',
    text: (name: string) => `Restore "${name}"? This will replace current draft pages.`,
    confirmLabel: 'Restore',
  },
}

export interface CheckpointQuestion {
  checkpoint: SiteCheckpoint
  action: keyof typeof questions
}

interface Props extends CheckpointQuestion {
  onDone: () => void
  onClose: () => void
}

export function CheckpointConfirmDialog({ checkpoint, action, onDone, onClose }: Props) {
  const builder = useBuilder()
  const busy = useIsBusy()
  const [error, setError] = useState<string>()
  const { text, ...labels } = questions[action]

  async function confirm() {
    const isDone = await (action === 'delete'
      ? deleteCheckpoint(builder, checkpoint)
      : restoreCheckpoint(builder, checkpoint, action === 'restoreAndPublish'))
    if (!isDone) return setError(builder.get().outcome.error)
    onDone()
    onClose()
  }

  return (
    <ConfirmDialog
      open
      {...labels}
      isDangerous={action === 'delete'}
      isBusy={busy}
      onConfirm={confirm}
      onClose={onClose}
    >
      <DialogContentText>{text(checkpoint.name || 'Checkpoint')}</DialogContentText>
      {action !== 'delete' && <DialogContentText>{RESTORE_ADVICE}</DialogContentText>}
      {error && !busy && (
        <Alert severity="error" sx={{ mt: 2 }}>
          {error}
        </Alert>
      )}
    </ConfirmDialog>
  )
}
