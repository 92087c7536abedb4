/*
 * Draws one photo session as a card: a thumbnail button, a title with lines, chips, a note and the
 * caller's buttons. The session's primary photo stands for the whole in the name, place, timing,
 * note and archived mark, while size and the three counts are taken from the session. The card
 * holds no data of its own and reports a click on the thumbnail through a callback.
 */
import PhotoOutlined from '@mui/icons-material/PhotoOutlined'
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { safeMediaUrl } from '@/core/safety/links'
import { Chips } from '@/core/ui/Chips'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import type { PhotoSession } from './photoSessions'
import { formatPhotoSize, photoTimingChip, sessionStateChip } from './photoTexts'

interface Props {
  session: PhotoSession
  /**
   * Goes through safeMediaUrl before use. When that gives nothing, src is undefined and the Avatar
   * shows its child icon instead of a picture.
   */
  previewUrl?: string
  title: string
  /** Under the title; empty ones are left out. */
  lines: readonly (string | undefined)[]
  /**
   * The archived chip needs both this and an archived primary photo, so a page can leave the mark
   * out.
   */
  showsArchived?: boolean
  onOpen: () => void
  actions: ReactNode
  /** Alerts about the session. */
  children?: ReactNode
}

/**
 * Keeps the thumbnail from shrinking beside long text. ButtonBase removes the browser's focus
 * outline, so without this one keyboard users would lose the visible focus.
 */
const thumbnailSx = { flex: 'none', borderRadius: 1, '&.Mui-focusVisible': { outline: '2px solid', outlineOffset: 2 } }
const pictureSx = { width: 108, height: 108, bgcolor: 'action.selected', color: 'text.secondary' }
/**
 * Placed against the ButtonBase, which is positioned relatively, so the badge sits in the
 * picture's lower corner at the inline end.
 */
const countSx = {
  position: 'absolute',
  insetInlineEnd: 6,
  bottom: 6,
  px: 1,
  borderRadius: 3,
  typography: 'caption',
  color: '#fff',
  bgcolor: 'grey.900',
}
/**
 * The clamp works through these properties together: without the box display, the vertical
 * orientation or the hidden overflow, a long note would not be cut to two lines.
 */
const twoLinesSx = { display: '-webkit-box', WebkitBoxOrient: 'vertical', WebkitLineClamp: 2, overflow: 'hidden' }

/** One session in a gallery; the page gives it its words and buttons. */
export function PhotoSessionCard(props: Props) {
  // The text of a line is also its React key, so the non-empty lines of one card must differ from
  // each other.
  const { session, previewUrl, title, lines, showsArchived, onOpen, actions, children } = props
  const { primary, photos, totalSize, readyCount, waitingCount, blockedCount } = session
  const businessZone = useBusinessZone()
  // False for a single photo, which drops the badge, the count chip and the readiness line at
  // once. With 3 photos it is "3 photos", and the button is named "Open" plus the file name and
  // that count.
  const count = photos.length > 1 && `${photos.length} photos`
  // Optional: without a label there is no place chip, even if the photo has a position. With a
  // label, has_location decides between "success" and "default".
  const place = primary.location
  const name = primary.file_name || 'Field photo'
  return (
    <Card component="article" variant="outlined" sx={{ display: 'flex', flexDirection: 'column', gap: 1.25, p: 2 }}>
      <Box sx={{ display: 'flex', alignItems: 'flex-start', gap: 1.5 }}>
        <ButtonBase aria-label={`Open ${count ? `${name}, ${count}` : name}`} onClick={onOpen} sx={thumbnailSx}>
          <Avatar
            component="span"
            variant="rounded"
            alt={name}
            src={safeMediaUrl(previewUrl) || undefined}
            sx={pictureSx}
          >
            <PhotoOutlined fontSize="large" />
          </Avatar>
          {count && (
            <Box component="span" sx={countSx}>
              {count}
            </Box>
          )}
        </ButtonBase>
        <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
          <Heading variant="subtitle1">{title}</Heading>
          {lines.map((line) => line && <Muted key={line}>{line}</Muted>)}
        </Box>
      </Box>
      <Chips
        chips={[
          sessionStateChip(session),
          place?.label ? { label: place.label, color: place.has_location ? 'success' : 'default' } : null,
          photoTimingChip(primary, businessZone),
          count ? { label: count, color: 'info' } : null,
          totalSize > 0 && { label: formatPhotoSize(totalSize) },
          showsArchived && primary.is_archived && { label: 'Archived' },
        ]}
      />
      {count && (
        <Muted variant="caption">{`${readyCount} ready · ${waitingCount} in security check · ${blockedCount} blocked`}</Muted>
      )}
      {primary.note && (
        <Typography variant="body2" sx={twoLinesSx}>
          {primary.note}
        </Typography>
      )}
      {children}
      <Row justify="end" sx={{ mt: 'auto' }}>
        {actions}
      </Row>
    </Card>
  )
}
