/*
 * Lets the user choose a file and uploads it for one existing asset. The choice itself starts the
 * upload; there is no separate submit. `useDocumentUpload` gets `onUploaded` and provides the
 * running state and the failure shown here, while closing is tied to the success of the single
 * run.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { FileDrop } from '@/core/files/FileDrop'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { DocumentLimits } from '../admin/overview'
import type { TrainingAsset } from '../content/asset'
import { Note } from '../content/Note'
import { UPLOAD_FAILURE, useDocumentUpload } from './useDocumentUpload'

interface Props {
  asset: TrainingAsset
  limits: DocumentLimits
  onUploaded: () => void
  onClose: () => void
}

export function DocumentUploadDialog({ asset, limits, onUploaded, onClose }: Props) {
  const upload = useDocumentUpload(asset, onUploaded)

  // Close is disabled while the upload runs. The drop area hands over a list of which only the
  // first file is used, and a failed upload leaves the dialog open for another choice.
  return (
    <DetailDialog
      maxWidth="xs"
      title="Upload training document"
      onClose={onClose}
      notice={<FailureAlert of={upload} fallback={UPLOAD_FAILURE} />}
      actions={
        <Button disabled={upload.isRunning} onClick={onClose}>
          Close
        </Button>
      }
    >
      <Typography variant="body2">
        Upload a private/internal document for {asset.title}. {limits.text}
      </Typography>
      <Note>
        Documents are stored privately and downloaded through Korvanta access controls.
        {asset.has_file && ' Those who have read the document as it was are not told of the new one.'}
      </Note>
      <FileDrop
        label={upload.isRunning ? 'Uploading...' : 'Choose file'}
        hint={upload.isRunning && 'Uploading document...'}
        accept={limits.accept}
        progress={upload.isRunning}
        onFiles={([file]) => upload.run(file, { onSuccess: onClose })}
      />
    </DetailDialog>
  )
}
