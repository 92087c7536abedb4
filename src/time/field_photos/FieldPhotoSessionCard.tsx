/*
 * Draws the card of one photo session, with buttons to open the shift, download, archive or
 * restore, and delete. Session, preview and opening pass straight through to the shared card.
 * Archiving runs here and then invalidates the photo queries, so the new state arrives with the
 * reloaded list. Deleting is handed to the caller, which can ask first.
 */
import ArchiveOutlined from '@mui/icons-material/ArchiveOutlined'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Download from '@mui/icons-material/Download'
import EventOutlined from '@mui/icons-material/EventOutlined'
import UnarchiveOutlined from '@mui/icons-material/UnarchiveOutlined'
import Alert from '@mui/material/Alert'
import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { IconAction } from '@/core/ui/IconAction'
import { type FieldPhoto, getFieldPhotoUrl } from '../shared/fieldPhotos'
import { PhotoSessionCard } from '../shared/photos/PhotoSessionCard'
import type { PhotoSession } from '../shared/photos/photoSessions'
import { formatPhotoTime, formatShiftWindow } from '../shared/photos/photoTexts'
import { usePhotoDownload } from '../shared/photos/usePhotoDownload'
import { allPhotoQueries } from '../shared/photos/usePhotoList'
import { setPhotoArchived } from './managerPhotosApi'
import { BLOCKED_ADVICE } from './photoGuide'

interface Props {
  session: PhotoSession
  previewUrl?: string
  onOpen: () => void
  onDelete: () => void
}

/**
 * Shift 7 on 2026-05-06 gives "/manager/dashboard?view=team&shift_id=7&shift_date=2026-05-06". An
 * id or date that is missing is left out, so a photo without either still opens the team view.
 */
function shiftPathOf({ related_shift_log_id, related_shift_id, shift }: FieldPhoto) {
  const query = new URLSearchParams({ view: 'team' })
  // The shift log's id wins over the shift's, and the nested shift is the last resort. With ||, a
  // 0 or an empty id is passed over as well.
  const shiftId = related_shift_log_id || related_shift_id || shift?.id
  if (shiftId) query.set('shift_id', String(shiftId))
  if (shift?.date) query.set('shift_date', shift.date)
  return `/manager/dashboard?${query}`
}

/** Its buttons act on the cover photo alone. */
export function FieldPhotoSessionCard({ onDelete, ...card }: Props) {
  // onDelete is taken out of the props above, so that spreading card does not hand it to the
  // shared card.
  const { primary: cover, photos, waitingCount, blockedCount } = card.session
  const navigate = useNavigate()
  const download = usePhotoDownload(getFieldPhotoUrl)
  const archiving = useAction({
    // The argument is the state wanted, not a toggle: the button passes the opposite of
    // is_archived as drawn, so repeating the same request asks for the same result.
    mutationFn: (archived: boolean) => setPhotoArchived(cover.id, archived),
    invalidates: [allPhotoQueries],
    // The text follows the value that was requested, since the cover itself may already have been
    // reloaded in its new state.
    successText: (_answer, archived) => (archived ? 'Photo archived.' : 'Photo restored.'),
  })
  const hasSeveral = photos.length > 1
  // With several photos the label names its target, as in "Archive first photo"; a session of one
  // has plain "Archive". The page's tests find the buttons by these labels.
  const labelOf = (verb: string) => (hasSeveral ? `${verb} first photo` : verb)

  return (
    <PhotoSessionCard
      {...card}
      showsArchived
      title={cover.uploaded_by || 'Employee photo'}
      lines={[
        formatShiftWindow(cover),
        cover.department?.name,
        `${hasSeveral ? 'Latest upload' : 'Uploaded'} ${formatPhotoTime(cover.created_at)}`,
      ]}
      actions={
        <>
          <IconAction label="Open shift" onClick={() => navigate(shiftPathOf(cover))}>
            <EventOutlined />
          </IconAction>
          <IconAction label="Download" {...download.buttonFor(cover)}>
            <Download />
          </IconAction>
          <IconAction
            label={labelOf(cover.is_archived ? 'Restore' : 'Archive')}
            loading={archiving.isPending}
            onClick={() => archiving.run(!cover.is_archived)}
          >
            {cover.is_archived ? <UnarchiveOutlined /> : <ArchiveOutlined />}
          </IconAction>
          <IconAction label={labelOf('Delete')} color="error" onClick={onDelete}>
            <DeleteOutlined />
          </IconAction>
        </>
      }
    >
      {waitingCount > 0 && <Alert severity="info">Uploaded. Security check in progress.</Alert>}
      {blockedCount > 0 && <Alert severity="error">{BLOCKED_ADVICE}</Alert>}
      {download.failure}
      <FailureAlert of={archiving} fallback="Unable to update photo." />
    </PhotoSessionCard>
  )
}
