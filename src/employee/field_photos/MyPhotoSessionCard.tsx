/*
 * Draws one upload session with its open and delete buttons and, below them, why it cannot be
 * opened. The parent owns the opening action and shares it among the cards, so this card picks out
 * the state that belongs to its own session.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { PhotoSessionCard } from '@/time/shared/photos/PhotoSessionCard'
import { isPhotoBlocked, isPhotoReady, type PhotoSession } from '@/time/shared/photos/photoSessions'
import { formatPhotoTime, formatShiftWindow } from '@/time/shared/photos/photoTexts'
import { BLOCKED_TEXT, type useMyPhotos } from './useMyPhotos'

interface Props {
  session: PhotoSession
  previewUrl?: string
  opening: ReturnType<typeof useMyPhotos>['opening']
  onDelete: () => void
}

export function MyPhotoSessionCard({ session, previewUrl, opening, onDelete }: Props) {
  const { primary, photos } = session
  // The action remembers the session it last ran with. Without this comparison, one card's spinner
  // or error would appear on every card.
  const isOwnOpening = opening.variables?.key === session.key
  const isBusy = isOwnOpening && opening.isPending
  const failure = isOwnOpening && opening.error
  // The status note is shown for a session of one photo and gives way to a failure, which would
  // otherwise say much the same twice. With several photos, the state of the primary one does not
  // speak for the others.
  const isBlocked = isPhotoBlocked(primary)
  const open = () => opening.run(session)
  return (
    <PhotoSessionCard
      session={session}
      previewUrl={previewUrl}
      title={formatShiftWindow(primary)}
      lines={[`Latest upload ${formatPhotoTime(primary.created_at)}`]}
      onOpen={open}
      actions={
        <>
          <Button variant="outlined" loading={isBusy} onClick={open}>
            Open
          </Button>
          <Button color="error" disabled={isBusy} onClick={onDelete}>
            {photos.length > 1 ? 'Delete session' : 'Delete'}
          </Button>
        </>
      }
    >
      <FailureAlert error={failure} fallback="Unable to open this photo." onClose={opening.reset} />
      {!failure && photos.length === 1 && !isPhotoReady(primary) && (
        <Alert variant="outlined" severity={isBlocked ? 'error' : 'info'}>
          {isBlocked ? BLOCKED_TEXT : 'Security check in progress.'}
        </Alert>
      )}
    </PhotoSessionCard>
  )
}
