import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import { FRAME_PERMISSIONS, safeFrameUrl } from '@/core/safety/frames'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props {
  src: unknown
  title: string
  sx?: SxProps<Theme>
}

/** A map, a video player or another page inside this one; nothing when the address may not be framed. */
export function EmbeddedFrame({ src, title, sx }: Props) {
  const address = safeFrameUrl(src)
  if (!address) return null
  return (
    <Box
      component="iframe"
      src={address}
      title={title}
      loading="lazy"
      allow={FRAME_PERMISSIONS.join('; ')}
      allowFullScreen
      sx={mergeSx({ display: 'block', width: '100%', border: 0 }, sx)}
    />
  )
}
