/*
 * Shows a map in a framed card, or the words "Map unavailable" when the settings give no usable
 * address. The settings are of unknown type, so each passes through a helper or a fallback before
 * it reaches the markup. shownMap settles the address first, and its null is what switches the
 * card from the frame to the notice.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { cssLength, cssValue } from '@/core/safety/css'
import { EmbeddedFrame } from '../../kit/EmbeddedFrame'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { bodyColor } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'
import { mapAddress, mapOfPlace } from './mapAddress'

interface Props {
  provider?: unknown
  query?: unknown
  embedUrl?: unknown
  height?: unknown
  borderRadius?: unknown
  title?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
}

/** A complete address wins over a place to look for. */
function shownMap({ provider, query, embedUrl }: Props): string | null {
  // Once embedUrl is filled in, it decides alone: with { query: 'Main St', embedUrl: '48 Harbour
  // Lane' } mapAddress returns null and the notice appears, without falling back to the query.
  if (embedUrl) return mapAddress(embedUrl)
  // An empty or missing provider counts as Google, and case is ignored. With another name the
  // query is not used.
  const isKnown = !provider || String(provider).toLowerCase() === 'google'
  return isKnown ? mapOfPlace(query) : null
}

export function MapEmbedSection(props: Props) {
  const { query, height, borderRadius, title, titleAlign, maxWidth } = props
  const address = shownMap(props)
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} align={textAlign(titleAlign)} />
      <Box
        sx={{
          // A number is in the theme's units, as in the stored records.
          borderRadius: typeof borderRadius === 'number' ? borderRadius : (cssValue(borderRadius) ?? '16px'),
          overflow: 'hidden',
          boxShadow: 'var(--page-card-shadow, 0 10px 30px rgba(15,23,42,0.12))',
          border: '1px solid rgba(148,163,184,0.35)',
          background: 'var(--page-card-bg, rgba(255,255,255,0.92))',
        }}
      >
        {address ? (
          <EmbeddedFrame src={address} title={String(query || 'Map')} sx={{ height: cssLength(height) ?? '320px' }} />
        ) : (
          <Typography sx={{ px: 3, py: 8, textAlign: 'center', color: bodyColor }}>Map unavailable</Typography>
        )}
      </Box>
    </SectionContainer>
  )
}
