/*
 * Asks before deleting one photo or a whole session, then runs deleteMyPhotos through
 * ConfirmAction. A success is reported through onDeleted, while the photo lists are marked stale
 * after success and failure alike.
 */
import { useQueryClient } from '@tanstack/react-query'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { FieldPhoto } from '@/time/shared/fieldPhotos'
import { allPhotoQueries } from '@/time/shared/photos/usePhotoList'
import { deleteMyPhotos } from './myPhotosApi'

interface Props {
  photos: readonly FieldPhoto[]
  onDeleted: () => void
  onClose: () => void
}

export function DeletePhotosDialog({ photos, onDeleted, onClose }: Props) {
  const queryClient = useQueryClient()
  // The number of photos picks the wording alone; the request is the same for one photo as for
  // several.
  const hasSeveral = photos.length > 1
  return (
    <ConfirmAction
      title={hasSeveral ? 'Delete session' : 'Delete photo'}
      isDangerous
      failureText="Unable to delete photo."
      action={{
        // A second attempt sends the same photos again. That works because deleteMyPhotos takes a
        // 404 as already deleted.
        mutationFn: () => deleteMyPhotos(photos),
        onSuccess: onDeleted,
        // Some may be gone even after a failure.
        onSettled: () => void queryClient.invalidateQueries(allPhotoQueries),
      }}
      onClose={onClose}
    >
      {hasSeveral
        ? `Delete all ${photos.length} photos from this upload session?`
        : 'Delete this photo? You can upload another photo from the shift card if needed.'}
    </ConfirmAction>
  )
}
