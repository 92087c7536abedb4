/*
 * Shows one video with a header above it. videoSource decides from the address whether it is drawn
 * as an embedded frame or as a native player, and both get the same accessible name.
 */
import Box from '@mui/material/Box'
import { safeMediaUrl } from '@/core/safety/links'
import { EmbeddedFrame } from '../../kit/EmbeddedFrame'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { videoSource } from '../../kit/videoAddress'
import { htmlToPlainText } from '../../shared/richText'
import { SectionHeader } from '../parts/SectionHeader'

interface Props {
  title?: unknown
  description?: unknown
  url?: unknown
  poster?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

export function VideoSection({ title, description, url, poster, titleAlign, maxWidth }: Props) {
  const source = videoSource(url)
  // A title that is missing or holds no readable text falls back to a plain word, so the player
  // still has a name.
  const name = htmlToPlainText(title) || 'video'
  // The union is told apart by the presence of frame. Without a file the player is still drawn,
  // with src left out, so the poster and the box remain. A frame cannot report the shape of its
  // film and keeps 16 / 9, while the native player changes to the film's own shape once that is
  // known.
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} text={description} align={textAlign(titleAlign)} />
      <Box
        sx={{ borderRadius: 3, overflow: 'hidden', bgcolor: '#0f172a', boxShadow: '0 10px 30px rgba(15,23,42,0.14)' }}
      >
        {'frame' in source ? (
          <EmbeddedFrame src={source.frame} title={name} sx={{ aspectRatio: '16 / 9' }} />
        ) : (
          <Box
            component="video"
            src={source.file || undefined}
            poster={safeMediaUrl(poster) || undefined}
            controls
            preload="metadata"
            aria-label={name}
            // The usual shape until the film tells its own.
            sx={{ display: 'block', width: '100%', height: 'auto', aspectRatio: 'auto 16 / 9' }}
          />
        )}
      </Box>
    </SectionContainer>
  )
}
