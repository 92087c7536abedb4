/*
 * Lets the manager save, list, preview, restore and delete checkpoints. One query feeds the list,
 * and the list is brought up to date by refetching it, not by editing it locally. The row buttons
 * only put a checkpoint into state; the dialogs at the end of the markup appear from that state
 * and disappear when it goes back to null.
 */
import Refresh from '@mui/icons-material/Refresh'
import SaveOutlined from '@mui/icons-material/SaveOutlined'
import VisibilityOutlined from '@mui/icons-material/VisibilityOutlined'
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { CheckpointFields, NO_LABELS } from '@/website/shared/CheckpointFields'
import { CheckpointList } from '@/website/shared/CheckpointList'
import { checkpointsQuery } from '@/website/shared/checkpointsApi'
import type { SiteCheckpoint } from '@/website/shared/websiteRecords'
import { useBuilder } from '../state/useBuilder'
import { OperationButton } from '../workspace/OperationButton'
import { CheckpointConfirmDialog, type CheckpointQuestion } from './CheckpointConfirmDialog'
import { CheckpointPreviewDialog } from './CheckpointPreviewDialog'
import { createCheckpoint } from './checkpointOperations'

export function CheckpointsPanel() {
  const builder = useBuilder()
  const texts = useTexts(checkpointTexts)
  const checkpoints = useQuery(checkpointsQuery(builder.companyId))
  // The typed labels are held here and not in the fields, so that `save` can both send and reset
  // them.
  const [labels, setLabels] = useState(NO_LABELS)
  // Checkpoint and action form one value, so the dialog cannot pair one row's checkpoint with an
  // action chosen on another.
  const [question, setQuestion] = useState<CheckpointQuestion | null>(null)
  const [previewed, setPreviewed] = useState<SiteCheckpoint | null>(null)

  async function save() {
    // A falsy result keeps the typed labels, and the manager can try again without entering them
    // anew.
    if (await createCheckpoint(builder, labels)) setLabels(NO_LABELS)
    // Also after a failure: it may only be the answer that was lost.
    void checkpoints.refetch()
  }

  // No button here restores or deletes by itself. Each sets state, and the dialog which that opens
  // takes over with the checkpoint of the clicked row.
  const actions = (checkpoint: SiteCheckpoint) => (
    <>
      <OperationButton run={() => setPreviewed(checkpoint)} startIcon={<VisibilityOutlined />}>
        {texts.preview}
      </OperationButton>
      <OperationButton run={() => setQuestion({ checkpoint, action: 'restore' })} variant="contained">
        {texts.restore}
      </OperationButton>
      <OperationButton run={() => setQuestion({ checkpoint, action: 'restoreAndPublish' })} color="success">
        {texts.restoreAndPublish}
      </OperationButton>
      <OperationButton run={() => setQuestion({ checkpoint, action: 'delete' })} color="error">
        {texts.delete}
      </OperationButton>
    </>
  )

  // Both dialogs are mounted only while their state is set, so each opening starts with fresh
  // component state.
  return (
    <>
      <CheckpointFields value={labels} onChange={setLabels} />
      <Row>
        <OperationButton run={save} hint={texts.saveHint} variant="contained" startIcon={<SaveOutlined />}>
          {texts.save}
        </OperationButton>
        <OperationButton run={() => checkpoints.refetch()} startIcon={<Refresh />}>
          {texts.refresh}
        </OperationButton>
      </Row>
      <Divider />
      <CheckpointList query={checkpoints} actions={actions} />
      {question && (
        <CheckpointConfirmDialog {...question} onDone={() => checkpoints.refetch()} onClose={() => setQuestion(null)} />
      )}
      {previewed && <CheckpointPreviewDialog id={previewed.id} onClose={() => setPreviewed(null)} />}
    </>
  )
}
