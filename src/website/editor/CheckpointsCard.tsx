/*
 * Lets the manager save the site as a checkpoint, and restore or delete an earlier one. The card
 * holds the labels being typed and the checkpoint that each dialog is about; the list itself and
 * the lock come from the edited site. Saving and deleting invalidate the list of checkpoints,
 * while a restore changes the draft, so it merges the answer into the settings and reloads the
 * site.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { websiteEditorTexts } from '@/core/i18n/resources/en/management.website.editor'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { CheckpointFields, NO_LABELS } from '../shared/CheckpointFields'
import { CheckpointList } from '../shared/CheckpointList'
import { checkpointsApi, checkpointsQuery, restoredPages } from '../shared/checkpointsApi'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import type { SiteCheckpoint } from '../shared/websiteRecords'
import { useMergeSettings } from '../shared/websiteSettingsQuery'
import type { EditedSite } from './useEditedSite'

export function CheckpointsCard({ site }: { site: EditedSite }) {
  const texts = useTexts(websiteEditorTexts).checkpoints
  const common = useTexts(checkpointTexts)
  const { companyId, checkpoints, isLocked } = site
  const [labels, setLabels] = useState(NO_LABELS)
  // A checkpoint here means that its dialog is open, and undefined means closed. The dialog is
  // mounted only while it is set, so each opening starts afresh.
  const [toRestore, setToRestore] = useState<SiteCheckpoint>()
  const [toDelete, setToDelete] = useState<SiteCheckpoint>()
  const saving = useAction({
    // Sends the labels as they stand, even if none was typed. A checkpoint without a name appears
    // as "unnamed" in the titles of the dialogs.
    mutationFn: () => checkpointsApi.create(companyId, labels),
    invalidates: [checkpointsQuery(companyId)],
    successText: texts.saved,
    // Cleared only on success, so that a failed save keeps what was typed for another try.
    onSuccess: () => setLabels(NO_LABELS),
  })

  // Handed to the list, which calls for the buttons of a checkpoint. They only choose it; nothing
  // is sent until the dialog is confirmed.
  const buttonsOf = (checkpoint: SiteCheckpoint) => (
    <>
      <Button size="small" variant="contained" disabled={isLocked} onClick={() => setToRestore(checkpoint)}>
        {common.restore}
      </Button>
      <Button size="small" variant="outlined" color="error" disabled={isLocked} onClick={() => setToDelete(checkpoint)}>
        {common.delete}
      </Button>
    </>
  )

  // A failed save is shown beside the form, while a failed restore or deletion is reported by its
  // own dialog. The list scrolls within 480px, so that a long history doesn't stretch the page.
  return (
    <SectionCard title={texts.title} description={texts.description}>
      <CheckpointFields value={labels} onChange={setLabels} />
      <FailureAlert of={saving} fallback={texts.saveFailed} />
      <Row>
        <Button variant="contained" disabled={isLocked} onClick={() => saving.run()}>
          {common.save}
        </Button>
        <Button disabled={isLocked} onClick={() => checkpoints.refetch()}>
          {common.refresh}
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

/**
 * Goes with each restore from this card and asks for neither publishing nor a return of the live
 * state. The dialog's text speaks of the draft alone, so the two have to change together.
 */
const DRAFT_ONLY = { publish_now: false, restore_live_state: false }

/**
 * Asks first, then restores. The title falls back on the text for unnamed checkpoints when the
 * name is missing or empty.
 */
function RestoreDialog({ site, checkpoint, onClose }: DialogProps) {
  const texts = useTexts(websiteEditorTexts).checkpoints
  const common = useTexts(checkpointTexts)
  const { companyId, reload } = site
  const merge = useMergeSettings(companyId)
  return (
    <ConfirmAction
      title={fill(texts.restoreQuestion, { name: checkpoint.name || common.unnamed })}
      confirmLabel={common.restore}
      action={{
        mutationFn: () => bodyOf(websiteBuilderApi.restoreCheckpoint(companyId, checkpoint.id, DRAFT_ONLY)),
        // The message is built from the restore's own answer, so it doesn't depend on the reload.
        successText: (answer) => fill(texts.restored, { pages: restoredPages(answer, common) }),
        onSuccess(answer) {
          // Puts the restored draft into the settings straight away, ahead of the reload. The
          // answer may be empty, hence the `?.`.
          merge(answer?.draft)
          // Not awaited: a read that fails is a failed load, and the restore has still happened.
          void reload()
        },
      }}
      failureText={texts.restoreFailed}
      onClose={onClose}
    >
      {texts.replacesDraft} {common.questions.advice}
    </ConfirmAction>
  )
}

/**
 * Marked as dangerous, unlike the restore, and it needs only the company from the site: a deletion
 * leaves the draft alone, so there is nothing to merge or reload.
 */
function DeleteDialog({ site: { companyId }, checkpoint, onClose }: DialogProps) {
  const texts = useTexts(websiteEditorTexts).checkpoints
  const common = useTexts(checkpointTexts)
  return (
    <ConfirmAction
      title={fill(texts.deleteQuestion, { name: checkpoint.name || common.unnamed })}
      isDangerous
      action={{
        mutationFn: () => websiteBuilderApi.deleteCheckpoint(companyId, checkpoint.id),
        invalidates: [checkpointsQuery(companyId)],
        successText: texts.deleted,
      }}
      failureText={texts.deleteFailed}
      onClose={onClose}
    />
  )
}
