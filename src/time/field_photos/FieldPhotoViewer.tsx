/*
 * Shows one photo of a given list in the shared viewer, adding its note, a blocked warning and up
 * to three locations. The caller owns the selection: it passes the id in and hears of changes
 * through onSelect and onClose. The preview comes from the links map, while getFieldPhotoUrl is
 * handed over for the viewer to use itself.
 */
import MapOutlined from '@mui/icons-material/MapOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type FieldPhoto, getFieldPhotoUrl, type PhotoLocation } from '../shared/fieldPhotos'
import { PhotoViewer } from '../shared/photos/PhotoViewer'
import { isPhotoBlocked } from '../shared/photos/photoSessions'
import { formatPhotoTime } from '../shared/photos/photoTexts'
import type { PreviewLinks } from '../shared/photos/usePreviewLinks'
import { BLOCKED_ADVICE } from './photoGuide'

/**
 * Accuracy is compared with null and undefined, not tested for truth, so an exact 0 still shows as
 * "±0m"; 12.6 is rounded to "±13m". The map button appears only if isSafeLink accepts the address.
 */
function PhotoLocationLink({ title, location }: { title: string; location?: PhotoLocation | null }) {
  // No location draws nothing, title included. A location that exists without a label is still
  // drawn, as "Location not available".
  if (!location) return null
  const { label, accuracy_m, captured_at, maps_url } = location
  return (
    <div>
      <Muted variant="caption">{title}</Muted>
      <Row sx={{ rowGap: 0 }}>
        <Typography variant="body2">{label || 'Location not available'}</Typography>
        {accuracy_m !== null && accuracy_m !== undefined && <Muted>{`±${Math.round(accuracy_m)}m`}</Muted>}
        {captured_at && <Muted>{formatPhotoTime(captured_at)}</Muted>}
        {isSafeLink(maps_url) && (
          <Button size="small" startIcon={<MapOutlined />} {...inNewTab(maps_url)}>
            Map
          </Button>
        )}
      </Row>
    </div>
  )
}

/**
 * selectedId should be the id of one of the rows, as the photo is looked up there.
 */
interface Props {
  rows: readonly FieldPhoto[]
  selectedId: number
  links: PreviewLinks
  onSelect: (photoId: number) => void
  onClose: () => void
}

export function FieldPhotoViewer({ selectedId, links, ...viewer }: Props) {
  // Looked up on each render, so a reloaded row shows its new note or state at once.
  const photo = viewer.rows.find(({ id }) => id === selectedId)
  // A photo that has left the rows, for instance after a reload, closes the view without calling
  // onClose; the caller's selection stays set.
  if (!photo) return null
  return (
    <PhotoViewer
      {...viewer}
      photo={photo}
      previewUrl={links.get(photo.id)}
      heading={photo.uploaded_by || 'Employee photo'}
      getUrl={getFieldPhotoUrl}
      remarks={
        <>
          {photo.note && <Typography variant="body2">{photo.note}</Typography>}
          {isPhotoBlocked(photo) && (
            <Alert severity="error" variant="outlined">
              {BLOCKED_ADVICE}
            </Alert>
          )}
        </>
      }
      locations={
        <>
          <PhotoLocationLink title="Photo location" location={photo.location} />
          <PhotoLocationLink title="Clock-in location" location={photo.shift_location?.clock_in} />
          <PhotoLocationLink title="Clock-out location" location={photo.shift_location?.clock_out} />
        </>
      }
    />
  )
}
