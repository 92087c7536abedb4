import Refresh from '@mui/icons-material/Refresh'
import SaveOutlined from '@mui/icons-material/SaveOutlined'
import VisibilityOutlined from '@mui/icons-material/VisibilityOutlined'
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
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

const SAVE_HINT =
  'Creates a restore point for this website draft: pages, section content, SEO/page settings, and website draft settings.'

export function CheckpointsPanel() {
  const builder = useBuilder()
  const checkpoints = useQuery(checkpointsQuery(builder.companyId))
  const [labels, setLabels] = useState(NO_LABELS)
  const [question, setQuestion] = useState<CheckpointQuestion | null>(null)
  const [previewed, setPreviewed] = useState<SiteCheckpoint | null>(null)

  async function save() {
    if (await createCheckpoint(builder, labels)) setLabels(NO_LABELS)
    // Also after a failure: it may only be the answer that was lost.
    void checkpoints.refetch()
  }

  const actions = (checkpoint: SiteCheckpoint) => (
    <>
      <OperationButton run={() => setPreviewed(checkpoint)} startIcon={<VisibilityOutlined />}>
        Preview
      </OperationButton>
      <OperationButton run={() => setQuestion({ checkpoint, action: 'restore' })} variant="contained">
        Restore
      </OperationButton>
      <OperationButton run={() => setQuestion({ checkpoint, action: 'restoreAndPublish' })} color="success">
        Restore & Publish
      </OperationButton>
      <OperationButton run={() => setQuestion({ checkpoint, action: 'delete' })} color="error">
        Delete
      </OperationButton>
    </>
  )

  return (
    <>
      <CheckpointFields value={labels} onChange={setLabels} />
      <Row>
        <OperationButton run={save} hint={SAVE_HINT} variant="contained" startIcon={<SaveOutlined />}>
          Save checkpoint
        </OperationButton>
        <OperationButton run={() => checkpoints.refetch()} startIcon={<Refresh />}>
          Refresh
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
