import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import type { MediaKind } from './mediaKinds'

interface Props {
  kind: MediaKind
  /** Empty for an address that may not be loaded. */
  source: string
}

const frame = { display: 'block', width: '100%', objectFit: 'cover', borderRadius: '6px' } as const

/** What an address shows, or that it shows nothing. Keyed by its source, so that a new one starts without a failure. */
export function MediaPreview({ kind, source }: Props) {
  const [hasFailed, setFailed] = useState(!source)
  const texts = useTexts(inspectorTexts).media[kind.name]
  const media = { src: source, onError: () => setFailed(true) }

  if (hasFailed)
    return (
      <Typography variant="caption" component="p" sx={{ color: 'error.main' }}>
        {texts.loadFailed}
      </Typography>
    )
  return kind.name === 'image' ? (
    <Box component="img" {...media} alt="selected" sx={{ ...frame, maxHeight: 160 }} />
  ) : (
    <Box component="video" {...media} muted loop playsInline sx={{ ...frame, maxHeight: 200, bgcolor: '#000000' }} />
  )
}

export const EmptyMediaPreview = ({ kind }: Pick<Props, 'kind'>) => (
  <Box
    sx={{
      ...frame,
      display: 'grid',
      placeItems: 'center',
      height: 120,
      fontSize: 13,
      color: 'text.secondary',
      bgcolor: 'action.hover',
    }}
  >
    {useTexts(inspectorTexts).media[kind.name].empty}
  </Box>
)
