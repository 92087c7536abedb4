import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { CheckpointFields, NO_LABELS } from '../shared/CheckpointFields'
import { CheckpointList } from '../shared/CheckpointList'
import { checkpointsApi, checkpointsQuery, RESTORE_ADVICE, restoredPages } from '../shared/checkpointsApi'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import type { SiteCheckpoint } from '../shared/websiteRecords'
import { useMergeSettings } from '../shared/websiteSettingsQuery'
import type { EditedSite } from './useEditedSite'

export function CheckpointsCard({ site }: { site: EditedSite }) {
  const { companyId, checkpoints, isLocked } = site
  const [labels, setLabels] = useState(NO_LABELS)
  const [toRestore, setToRestore] = useState<SiteCheckpoint>()
  const [toDelete, setToDelete] = useState<SiteCheckpoint>()
  const saving = useAction({
    mutationFn: () => checkpointsApi.create(companyId, labels),
    invalidates: [checkpointsQuery(companyId)],
    successText: 'Checkpoint saved.',
    onSuccess: () => setLabels(NO_LABELS),
  })

  const buttonsOf = (checkpoint: SiteCheckpoint) => (
    <>
      <Button size="small" variant="contained" disabled={isLocked} onClick={() => setToRestore(checkpoint)}>
        Restore
      </Button>
      <Button size="small" variant="outlined" color="error" disabled={isLocked} onClick={() => setToDelete(checkpoint)}>
        Delete
      </Button>
    </>
  )

  return (
    <SectionCard
      title="Checkpoints"
      description="Save a rollback point before major edits: none is saved by itself. The latest 20 are kept."
    >
      <CheckpointFields value={labels} onChange={setLabels} />
      <FailureAlert of={saving} fallback="Failed to save checkpoint." />
      <Row>
        <Button variant="contained" disabled={isLocked} onClick={() => saving.run()}>
          Save checkpoint
        </Button>
        <Button disabled={isLocked} onClick={() => checkpoints.refetch()}>
          Refresh
        </Button>
      </Row>
      <Box sx={{ display: 'grid', gridAutoRows: 'max-content', gap: 1, maxHeight: 480, overflowY: 'auto' }}>
        <CheckpointList query={checkpoints} actions={buttonsOf} />
      </Box>
      {toRestore && <RestoreDialog site={site} checkpoint={toRestore} onClose={() => setToRestore(undefined)} />}
      {toDelete && <DeleteDialog site={site} checkpoint={toDelete} onClose={() => setToDelete(undefined)} />}
    </SectionCard>
  )
}

interface DialogProps {
  site: EditedSite
  checkpoint: SiteCheckpoint
  onClose: () => void
}

const quotedName = ({ name }: SiteCheckpoint) => `"${name || 'Checkpoint'}"`
const DRAFT_ONLY = { publish_now: false, restore_live_state: false }

function RestoreDialog({ site, checkpoint, onClose }: DialogProps) {
  const { companyId, reload } = site
  const merge = useMergeSettings(companyId)
  return (
    <ConfirmAction
      title={`Restore checkpoint ${quotedName(checkpoint)}?`}
      confirmLabel="Restore"
      action={{
        mutationFn: () => bodyOf(websiteBuilderApi.restoreCheckpoint(companyId, checkpoint.id, DRAFT_ONLY)),
        successText: (answer) => `Checkpoint restored (${restoredPages(answer)}).`,
        onSuccess(answer) {
          merge(answer?.draft)
          // Not awaited: a read that fails is a failed load, and the restore has still happened.
          void reload()
        },
      }}
      failureText="Failed to restore checkpoint."
      onClose={onClose}
    >
      This replaces current draft pages. {RESTORE_ADVICE}
    </ConfirmAction>
  )
}

const DeleteDialog = ({ site: { companyId }, checkpoint, onClose }: DialogProps) => (
  <ConfirmAction
    title={`Delete checkpoint ${quotedName(checkpoint)}?`}
    confirmLabel="Delete"
    isDangerous
    action={{
      mutationFn: () => websiteBuilderApi.deleteCheckpoint(companyId, checkpoint.id),
      invalidates: [checkpointsQuery(companyId)],
      successText: 'Checkpoint deleted.',
    }}
    failureText="Failed to delete checkpoint."
    onClose={onClose}
  />
)
