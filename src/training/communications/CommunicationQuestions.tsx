/*
 * Holds the two confirmation dialogs for destructive work on communications: deleting one row and
 * clearing stale uploads. Both describe their request to ConfirmAction and invalidate the
 * communication queries, so the lists are fetched again afterwards. The caller decides when a
 * dialog is mounted and removes it through onClose.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { Communication } from './communication'
import { allCommunicationQueries, type CleanupCounts, communicationsApi } from './communicationsApi'

interface DeleteProps {
  row: Communication
  /**
   * Tied to the success of the request, so a refused delete leaves the caller's state as it was.
   * onClose is separate and must unmount the dialog.
   */
  onDeleted: () => void
  onClose: () => void
}

export function DeleteCommunication({ row, onDeleted, onClose }: DeleteProps) {
  const [kind, successText] =
    row.kind === 'announcement' ? ['announcement', 'Announcement deleted.'] : ['shared file', 'Shared file deleted.']
  return (
    <ConfirmAction
      title={`Delete ${kind}?`}
      isDangerous
      action={{
        // The row is captured here, so the request needs no argument from the dialog.
        mutationFn: () => communicationsApi.remove(row),
        invalidates: [allCommunicationQueries],
        successText,
        onSuccess: onDeleted,
      }}
      failureText="Unable to delete this item."
      onClose={onClose}
    >
      <DialogContentText>
        This permanently removes the selected {kind} from Communications. Archive keeps history; delete removes the row
        and cleans the uploaded file only if no other communication still references it.
      </DialogContentText>
      {row.title && <strong>{row.title}</strong>}
    </ConfirmAction>
  )
}

/**
 * Counts left out of the answer read as 0, and failures are mentioned only when there are some.
 * With 3 deleted files and 1 failure it says 3 uploads removed, 0 storage objects deleted, 1
 * storage delete failure.
 */
function cleanupText({ deleted_files = 0, deleted_storage_objects = 0, storage_delete_failures }: CleanupCounts) {
  const failures = storage_delete_failures ? `, ${storage_delete_failures} storage delete failure(s)` : ''
  return `Cleanup complete: ${deleted_files} stale upload(s) removed, ${deleted_storage_objects} storage object(s) deleted${failures}.`
}

export const CleanupStaleUploads = ({ onClose }: { onClose: () => void }) => (
  <ConfirmAction
    title="Clean up stale uploads?"
    confirmLabel="Run cleanup"
    busyLabel="Cleaning..."
    action={{
      mutationFn: communicationsApi.cleanupStaleUploads,
      invalidates: [allCommunicationQueries],
      successText: cleanupText,
    }}
    failureText="Unable to clean up stale uploads."
    onClose={onClose}
  >
    This removes uploaded files that were never attached to an announcement or shared file and are older than the
    cleanup window. Published, draft, and archived communication rows are preserved.
  </ConfirmAction>
)
