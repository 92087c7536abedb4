/*
 * Shows one photo of a list in a dialog, with its details, a download button and steps to its
 * neighbours. The caller owns the selection: buttons and arrow keys just report an id, and the
 * view changes when a new photo is passed in. The preview address is for display, while
 * downloading goes through usePhotoDownload with the caller's getUrl. Remarks, extra buttons and
 * locations are slots that the caller fills.
 */
import Download from '@mui/icons-material/Download'
import PhotoOutlined from '@mui/icons-material/PhotoOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { type ReactNode, useEffect } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { Chips } from '@/core/ui/Chips'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import type { FieldPhoto } from '../fieldPhotos'
import { formatPhotoSize, formatPhotoTime, formatShiftWindow, photoSecurityChip, photoTimingChip } from './photoTexts'
import { usePhotoDownload } from './usePhotoDownload'

interface Props {
  /** The shown one, among `rows`. */
  photo: FieldPhoto
  /**
   * Sets the order for stepping and the total in the position text.
   */
  rows: readonly FieldPhoto[]
  /**
   * Used for display just when the photo is marked ready for download.
   */
  previewUrl?: string
  heading: string
  /** Asks for a fresh address to download from. */
  getUrl: (photoId: number) => Promise<string>
  onSelect: (photoId: number) => void
  onClose: () => void
  /** Above the buttons, beside "Download", and at the foot. */
  remarks?: ReactNode
  actions?: ReactNode
  locations: ReactNode
}

/**
 * The height does not depend on the picture, so the step buttons below stay in place from photo to
 * photo. "contain" fits the whole picture in without cropping.
 */
const stageSx = {
  alignItems: 'center',
  justifyContent: 'center',
  height: { xs: 280, md: 'min(60vh, 560px)' },
  borderRadius: 1,
  overflow: 'hidden',
  bgcolor: 'action.hover',
  '& img': { width: '100%', height: '100%', objectFit: 'contain' },
}

export function PhotoViewer(props: Props) {
  const { photo, rows, previewUrl, heading, getUrl, onSelect, onClose, remarks, actions, locations } = props
  // Supplies both the props of the download button and the failure message under it, so the two
  // belong to the same download.
  const download = usePhotoDownload(getUrl)
  const businessZone = useBusinessZone()
  // indexOf compares by identity, so photo must be the very object in rows, not a copy. A copy
  // would give -1: the text would read "0 of 3", and Next would lead to the first row.
  const position = rows.indexOf(photo)
  // Outside the list an index gives undefined, which disables the button and makes its arrow key
  // do nothing. For the first of 3 photos, previous is rows[-1], next is rows[1], and the text is
  // "1 of 3".
  const [previous, next] = [rows[position - 1], rows[position + 1]]
  const security = photoSecurityChip(photo)
  // Both conditions are needed: a photo that is not ready stays hidden even if a preview address
  // was passed. Otherwise the stage shows an icon with the security label, which explains the
  // absence.
  const picture = photo.is_download_ready && safeMediaUrl(previewUrl)

  // On the window: a button that turns disabled under the focus takes the focus out of the dialog.
  useEffect(() => {
    function step({ key }: KeyboardEvent) {
      if (key === 'ArrowLeft' && previous) onSelect(previous.id)
      if (key === 'ArrowRight' && next) onSelect(next.id)
      if (key === 'Escape') onClose()
    }
    window.addEventListener('keydown', step)
    // The cleanup must remove the same function that was added. Left in place, old listeners would
    // still answer with outdated neighbours, and one key press would select several times. The
    // effect runs again when a neighbour or a callback changes, so the keys act on the photo now
    // shown.
    return () => window.removeEventListener('keydown', step)
  }, [previous, next, onSelect, onClose])

  return (
    <DetailDialog title="Field Photo" maxWidth="lg" onClose={onClose}>
      <Box sx={{ display: 'grid', gap: 3, gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '2fr minmax(0, 1fr)' } }}>
        <Stack spacing={1}>
          <Stack sx={stageSx}>
            {picture ? (
              <img src={picture} alt={photo.file_name || 'Field photo'} />
            ) : (
              <>
                <PhotoOutlined sx={{ fontSize: 56, color: 'text.secondary' }} />
                <Muted>{security.label}</Muted>
              </>
            )}
          </Stack>
          <Row justify="between">
            <Button disabled={!previous} onClick={() => previous && onSelect(previous.id)}>
              Previous
            </Button>
            <Muted role="status">{`${position + 1} of ${rows.length}`}</Muted>
            <Button disabled={!next} onClick={() => next && onSelect(next.id)}>
              Next
            </Button>
          </Row>
        </Stack>
        <Stack spacing={1.25} sx={{ overflowWrap: 'anywhere' }}>
          <Chips chips={[security]} />
          <div>
            <Heading>{heading}</Heading>
            <Muted>{formatShiftWindow(photo)}</Muted>
          </div>
          <Chips chips={[photoTimingChip(photo, businessZone)]} />
          {remarks}
          <div>
            <Muted>{`Uploaded ${formatPhotoTime(photo.created_at)}`}</Muted>
            <Muted>{`${photo.file_name || photo.original_filename || 'Field photo'} · ${formatPhotoSize(photo.file_size)}`}</Muted>
          </div>
          <Row>
            <Button variant="outlined" startIcon={<Download />} {...download.buttonFor(photo)}>
              Download
            </Button>
            {actions}
          </Row>
          {download.failure}
          <Divider />
          {locations}
        </Stack>
      </Box>
    </DetailDialog>
  )
}
