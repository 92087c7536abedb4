import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useRef } from 'react'
import { FileDrop } from '@/core/files/FileDrop'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { notify } from '@/core/ui/notify'
import type { DocumentLimits } from '../admin/overview'
import type { TrainingAsset } from '../content/asset'
import { Note } from '../content/Note'
import { afterAssetChange, libraryApi } from './libraryApi'

const FAILURE = 'Unable to upload training document.'

interface Props {
  asset: TrainingAsset
  limits: DocumentLimits
  onUploaded: () => void
  onClose: () => void
}

/** An upload may outlive this dialog: it then still reaches its own asset, and says how it ended. */
export function DocumentUploadDialog({ asset, limits, onUploaded, onClose }: Props) {
  const text = useRef<HTMLParagraphElement>(null)
  const upload = useAction({
    mutationFn: (file: File) => libraryApi.upload(asset.id, file),
    invalidates: afterAssetChange,
    successText: 'Training document uploaded. It will become available after the security check.',
    onSuccess: onUploaded,
    onError(error) {
      const isClosed = !text.current
      if (isClosed) notify(`${asset.title}: ${errorMessage(error, FAILURE)}`, { variant: 'error' })
    },
  })

  return (
    <DetailDialog
      maxWidth="xs"
      title="Upload training document"
      onClose={onClose}
      notice={<FailureAlert error={upload.error} fallback={FAILURE} />}
      actions={
        <Button disabled={upload.isPending} onClick={onClose}>
          Close
        </Button>
      }
    >
      <Typography ref={text} variant="body2">
        Upload a private/internal document for {asset.title}. {limits.text}
      </Typography>
      <Note>Documents are stored privately and downloaded through Korvanta access controls.</Note>
      <FileDrop
        label={upload.isPending ? 'Uploading...' : 'Choose file'}
        hint={upload.isPending && 'Uploading document...'}
        accept={limits.accept}
        progress={upload.isPending}
        onFiles={([file]) => upload.run(file, { onSuccess: onClose })}
      />
    </DetailDialog>
  )
}
