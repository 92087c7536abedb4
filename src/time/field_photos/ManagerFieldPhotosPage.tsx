/*
 * Lays out the manager's photo page: storage card, filters and a gallery of sessions, with the
 * viewer and the delete question on top when needed. usePhotoBrowser supplies the list, the
 * preview links and the filters, and the children change them through its functions. The page
 * itself keeps just two things: which photo is being viewed and which one is about to be deleted.
 */
import PhotoCameraOutlined from '@mui/icons-material/PhotoCameraOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { EmptyState } from '@/core/ui/EmptyState'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import type { FieldPhoto } from '../shared/fieldPhotos'
import { PhotoGallery } from '../shared/photos/PhotoGallery'
import { FieldPhotoSessionCard } from './FieldPhotoSessionCard'
import { FieldPhotoViewer } from './FieldPhotoViewer'
import { deleteFieldPhoto } from './managerPhotosApi'
import { PhotoFilterBar } from './PhotoFilterBar'
import { PhotoStorageCard } from './PhotoStorageCard'
import { fieldPhotoGuideSections } from './photoGuide'
import { usePhotoBrowser } from './usePhotoBrowser'

export function ManagerFieldPhotosPage() {
  // One browser object feeds the filter bar, the gallery and the dialogs, so a second call of the
  // hook in a child would not be a way to reach this page's state.
  const browser = usePhotoBrowser()
  const { list, links, filters } = browser
  // Keys are kept here, not objects, so the viewer reads the photo from the current list. Stepping
  // changes photoId alone and stays within the session. If a reload removes the session's key, the
  // rows fall back to the photos of the whole list, and the viewer draws nothing when the photo is
  // not there either.
  const [viewed, setViewed] = useState<{ sessionKey: string; photoId: number } | null>(null)
  // Unlike the viewer's state, this holds the photo itself, so the question keeps its id even if
  // the list reloads beneath it. A card passes its session's primary photo, so confirming deletes
  // that one and not the whole session.
  const [toDelete, setToDelete] = useState<FieldPhoto | null>(null)

  return (
    <WorkspacePageHero
      title="Field Photos"
      subtitle="Review shift-linked proof-of-work photos from your team."
      fullWidth
      disableContentCard
      headerActions={
        <HelpButton
          label="Guide"
          variant="outlined"
          title="Field Photos guide"
          sections={fieldPhotoGuideSections}
          closeText="Close guide"
        />
      }
    >
      <Stack spacing={2}>
        {filters.shiftId && (
          <Alert
            severity="info"
            action={
              <Button color="inherit" size="small" onClick={browser.clearShift}>
                Clear
              </Button>
            }
          >
            {`Showing photos for shift #${filters.shiftId}.`}
          </Alert>
        )}
        <PhotoStorageCard list={list} />
        <SectionCard>
          <PhotoFilterBar browser={browser} />
        </SectionCard>
        <PhotoGallery
          list={list}
          onPageChange={browser.setPage}
          empty={<EmptyState icon={<PhotoCameraOutlined />}>No field photos yet.</EmptyState>}
        >
          {(session) => (
            <FieldPhotoSessionCard
              key={session.key}
              session={session}
              previewUrl={links.get(session.primary.id)}
              onOpen={() => setViewed({ sessionKey: session.key, photoId: session.primary.id })}
              onDelete={() => setToDelete(session.primary)}
            />
          )}
        </PhotoGallery>
      </Stack>
      {viewed && (
        <FieldPhotoViewer
          rows={list.sessions.find(({ key }) => key === viewed.sessionKey)?.photos ?? list.photos}
          selectedId={viewed.photoId}
          links={links}
          onSelect={(photoId) => setViewed({ ...viewed, photoId })}
          onClose={() => setViewed(null)}
        />
      )}
      {toDelete && (
        <ConfirmAction
          title="Delete photo"
          isDangerous
          failureText="Unable to delete photo."
          action={{
            // Success goes back to the first page, which also reloads the list without the deleted
            // photo. On failure the question stays open with failureText, and the manager can
            // confirm again.
            mutationFn: () => deleteFieldPhoto(toDelete.id),
            successText: 'Photo deleted.',
            onSuccess: browser.loadFirstPage,
          }}
          onClose={() => setToDelete(null)}
        >
          Delete this field photo? This removes the row and stored image.
        </ConfirmAction>
      )}
    </WorkspacePageHero>
  )
}
