/*
 * Shows stored videos as tiles through MediaGrid, with a large player in the lightbox and an
 * optional link button below. Screen width, motion preference and connection together decide
 * whether tiles play by themselves. Where they do not, a tile gets either a play sign, when it
 * opens large, or the browser's controls, when it does not.
 */
import PlayArrow from '@mui/icons-material/PlayArrow'
import Box from '@mui/material/Box'
import { useTheme } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'
import { isRecord } from '@/core/isRecord'
import { safeMediaUrl } from '@/core/safety/links'
import { GivenText } from '../../kit/GivenText'
import { LinkButton } from '../../kit/LinkButton'
import { buildImageCdnUrl } from '../../kit/pictures'
import { usePrefersReducedMotion } from '../../kit/usePrefersReducedMotion'
import { htmlToPlainText } from '../../shared/richText'
import { largeMedia } from '../parts/LargePicture'
import { MediaGrid, type MediaSectionSettings } from './MediaGrid'

interface Props extends MediaSectionSettings {
  videos?: unknown
  ctaText?: unknown
  ctaLink?: unknown
}

/**
 * Brings the accepted spellings to one shape. The first filled name wins, in the order written,
 * and a bare entry is treated as the video's address.
 */
function readVideo(entry: unknown) {
  const { video, url, src, assetKey, videoUrl, poster, posterUrl, posterAssetKey, caption } = isRecord(entry)
    ? entry
    : { video: entry }
  return {
    source: safeMediaUrl(video || url || src || assetKey || videoUrl),
    poster: poster || posterUrl || posterAssetKey,
    caption,
  }
}

/** Whether the visitor's connection is slow, or paid for by the megabyte. */
function mustSaveData(): boolean {
  // Some browsers have no connection object, hence the optional type; such visitors are not held
  // to be saving data.
  const { connection } = navigator as { connection?: { saveData?: boolean; effectiveType?: string } }
  // The pattern fits both '2g' and 'slow-2g' but not '3g' or '4g'.
  return Boolean(connection?.saveData) || /2g$/.test(connection?.effectiveType ?? '')
}

/**
 * An empty address becomes undefined, so React leaves the poster attribute out.
 */
const posterOf = (poster: unknown, w: number) => buildImageCdnUrl(poster, { w, fit: 'crop' }) || undefined

export function VideoGallerySection({ videos, ctaText, ctaLink, ...settings }: Props) {
  // From the theme's sm width up; narrower screens wait for a click.
  const isWide = useMediaQuery(useTheme().breakpoints.up('sm'))
  const isCalm = usePrefersReducedMotion()
  // One objection is enough to stop all tiles from starting alone.
  const startsAlone = isWide && !isCalm && !mustSaveData()
  // Only a real array is read; anything else gives no tiles.
  const films = (Array.isArray(videos) ? videos : []).map(readVideo)

  // Tiles are muted because browsers commonly block autoplay with sound. Links in a caption are
  // raised with z-index 1, or the button's overlay from MediaGrid would take their clicks. The
  // large player is keyed by its source, so moving to another video builds a new element that
  // starts afresh, and it stops arrow keys from reaching the lightbox, where they would change the
  // video instead of seeking or setting the volume.
  return (
    <MediaGrid
      settings={settings}
      entries={films.filter(({ source }) => source)}
      nameOf={({ caption }, position) => `Play video ${position}${caption ? `: ${htmlToPlainText(caption)}` : ''}`}
      drawTile={({ source, poster }, ratio, opensLarge) => (
        <Box sx={{ position: 'relative', aspectRatio: ratio ?? '16 / 9', bgcolor: '#0f172a' }}>
          <Box
            component="video"
            src={source}
            poster={posterOf(poster, 900)}
            autoPlay={startsAlone}
            // Where nothing else would start it, the visitor can.
            controls={!startsAlone && !opensLarge}
            muted
            loop
            playsInline
            preload="metadata"
            sx={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
          />
          {opensLarge && !startsAlone && (
            <PlayArrow
              sx={{
                position: 'absolute',
                inset: 0,
                m: 'auto',
                width: 56,
                height: 56,
                p: 1.25,
                borderRadius: '50%',
                color: '#fff',
                bgcolor: 'rgba(15,23,42,0.6)',
              }}
            />
          )}
        </Box>
      )}
      drawCaption={({ caption }) =>
        Boolean(caption) && (
          <Box sx={{ px: 1.5, py: 1, bgcolor: 'rgba(15,23,42,0.06)', '& a': { position: 'relative', zIndex: 1 } }}>
            <GivenText variant="subtitle2" component="p">
              {caption}
            </GivenText>
          </Box>
        )
      }
      drawLarge={({ source, poster }) => (
        <Box
          key={source}
          component="video"
          src={source}
          poster={posterOf(poster, 1400)}
          autoPlay
          controls
          playsInline
          // The player's own keys; in the lightbox the arrows lead to the next video.
          onKeyDown={(event) => event.key.startsWith('Arrow') && event.stopPropagation()}
          sx={largeMedia}
        />
      )}
    >
      {htmlToPlainText(ctaText) && (
        <Box sx={{ mt: 3, textAlign: 'center' }}>
          <LinkButton text={ctaText} link={ctaLink} variant="contained" />
        </Box>
      )}
    </MediaGrid>
  )
}
