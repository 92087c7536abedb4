/*
 * Shows the employee's uploaded photos as a paged gallery of sessions, with a viewer and a
 * deletion dialog on top. Paging, preview links and the viewed photo come from useMyPhotos; the
 * page itself keeps just the photos waiting for a confirmed deletion. A session card hands over
 * its whole session for deletion, the viewer a single photo, and both end in the same dialog.
 */
import PhotoCameraOutlined from '@mui/icons-material/PhotoCameraOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { Link } from 'react-router'
import { EmptyState } from '@/core/ui/EmptyState'
import { Muted } from '@/core/ui/Muted'
import type { FieldPhoto } from '@/time/shared/fieldPhotos'
import { PhotoGallery } from '@/time/shared/photos/PhotoGallery'
import { PhotoViewer } from '@/time/shared/photos/PhotoViewer'
import { EmployeePage } from '../shared/EmployeePage'
import { DeletePhotosDialog } from './DeletePhotosDialog'
import { MyPhotoSessionCard } from './MyPhotoSessionCard'
import { getMyPhotoUrl } from './myPhotosApi'
import { useMyPhotos } from './useMyPhotos'

const uploadHint = (
  <Alert
    severity="info"
    variant="outlined"
    role="note"
    action={
      <Button component={Link} to="/recruiter/my-time" size="small" sx={{ whiteSpace: 'nowrap' }}>
        Open My Time
      </Button>
    }
  >
    Upload photos from your shift cards in My Time.
  </Alert>
)

const noPhotos = (
  <EmptyState icon={<PhotoCameraOutlined />} title="No field photos uploaded yet.">
    Use Upload Photos from an eligible shift in My Time.
  </EmptyState>
)

export function FieldPhotosPage() {
  // The opening action is shared by the cards, so each card has to find out whether it is the one
  // being opened.
  const { list, setPage, links, opening, viewed, viewedRows, view } = useMyPhotos()
  // Null means that no dialog is open. While photos are set, the viewer's onSelect does nothing,
  // so the photo on view cannot change behind the question about it.
  const [toDelete, setToDelete] = useState<readonly FieldPhoto[] | null>(null)
  // Also runs after a successful deletion, since the viewer may be showing the deleted photo. For
  // a deletion started from a card, no viewer is open and it changes nothing. Closing the dialog
  // is a separate matter, left to its own onClose.
  const closeViewer = () => view(null)

  return (
    <EmployeePage tab="field-photos" title="Field Photos" subtitle="Your shift-linked proof-of-work photos.">
      <Stack spacing={2} sx={{ maxWidth: 1480, mx: 'auto' }}>
        {uploadHint}
        <PhotoGallery list={list} empty={noPhotos} onPageChange={setPage}>
          {(session) => (
            <MyPhotoSessionCard
              key={session.key}
              session={session}
              previewUrl={links.get(session.primary.id)}
              opening={opening}
              onDelete={() => setToDelete(session.photos)}
            />
          )}
        </PhotoGallery>
      </Stack>
      {viewed && (
        <PhotoViewer
          photo={viewed}
          rows={viewedRows}
          previewUrl={links.get(viewed.id)}
          heading="Korvanta"
          getUrl={getMyPhotoUrl}
          onSelect={(id) => toDelete || view(id)}
          onClose={closeViewer}
          actions={
            <Button color="error" onClick={() => setToDelete([viewed])}>
              Delete
            </Button>
          }
          locations={
            <div>
              <Muted variant="caption">Photo location</Muted>
              <Typography variant="body2">{viewed.location?.label || 'Location not available'}</Typography>
            </div>
          }
        />
      )}
      {toDelete && <DeletePhotosDialog photos={toDelete} onDeleted={closeViewer} onClose={() => setToDelete(null)} />}
    </EmployeePage>
  )
}
