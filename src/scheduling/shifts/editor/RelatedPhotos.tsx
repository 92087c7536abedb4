/*
 * Previews the photos linked to a shift and links to the full list. One query fetches the list,
 * and each thumbnail then asks for its own image address. The section is drawn at once and fills
 * in as answers arrive: a failed list shows an alert with a retry, while a picture without an
 * address shows an icon.
 */
import PhotoOutlined from '@mui/icons-material/PhotoOutlined'
import Avatar from '@mui/material/Avatar'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Tooltip from '@mui/material/Tooltip'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { formatInZone } from '@/core/dates/formatInZone'
import { countOf } from '@/core/format'
import { safeMediaUrl } from '@/core/safety/links'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type FieldPhoto, fieldPhotoUrlQuery, type ShiftPhotos, shiftPhotosQuery } from '@/time/shared/fieldPhotos'

/**
 * Limits the thumbnails and with them the address queries; the caption still gives the full count.
 */
const MOST_SHOWN = 5
const LATEST_FORMAT = { month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit' } as const
const thumbnailSx = { width: 64, height: 64, bgcolor: 'action.selected', color: 'text.secondary' }

/**
 * Takes the first item for the latest, so it relies on a list that starts with the newest photo.
 * Without an item or its created_at the date part is left out.
 */
function captionOf({ count, items: [latest] }: ShiftPhotos) {
  const linked = `${countOf(count, 'photo')} linked to this shift`
  return latest?.created_at ? `${linked} · latest ${formatInZone(latest.created_at, null, LATEST_FORMAT)}` : linked
}

function Thumbnail({ photo }: { photo: FieldPhoto }) {
  // A photo that is not ready for download is not asked for; the Avatar then gets no src and falls
  // back to its icon.
  const address = useQuery({ ...fieldPhotoUrlQuery(photo.id), enabled: Boolean(photo.is_download_ready) })
  const name = photo.file_name || 'Field photo'
  return (
    <Tooltip describeChild title={photo.security_status_label || 'Field photo'}>
      <Avatar variant="rounded" alt={name} src={safeMediaUrl(address.data) || undefined} sx={thumbnailSx}>
        <PhotoOutlined titleAccess={name} />
      </Avatar>
    </Tooltip>
  )
}

/** The first photos that were taken on a shift. */
export function RelatedPhotos({ shiftId }: { shiftId: number }) {
  // data is undefined until the first answer, so the text for an empty list needs a loaded list of
  // length 0 and does not appear while loading or after a first load that failed.
  const { data, error, isLoading, refetch } = useQuery(shiftPhotosQuery(shiftId))
  return (
    <Section
      title="Related Photos"
      description={isLoading ? 'Loading photos...' : data && captionOf(data)}
      actions={
        <Button size="small" component={Link} to={`/manager/field-photos?shift_id=${shiftId}`}>
          View all photos
        </Button>
      }
    >
      <FailureAlert error={error} fallback="Failed to load photos." onRetry={refetch} />
      <Row>
        {isLoading && (
          <>
            <CircularProgress aria-hidden size={16} />
            <Muted>Checking linked photos...</Muted>
          </>
        )}
        {data?.items.length === 0 && <Muted>No photos have been uploaded for this shift yet.</Muted>}
        {data?.items.slice(0, MOST_SHOWN).map((photo) => (
          <Thumbnail key={photo.id} photo={photo} />
        ))}
      </Row>
    </Section>
  )
}
