/*
 * Shows a picture at up to 2000 px wide from the image CDN, with shared media styles that callers
 * can extend through `sx`.
 */
import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { buildImageCdnUrl } from '../../kit/pictures'

export interface Picture {
  image: unknown
  alt: string
}

export const largeMedia = {
  display: 'block',
  maxWidth: '100%',
  maxHeight: '80vh',
  borderRadius: 3,
  border: '1px solid rgba(255,255,255,0.15)',
  background: '#111827',
} as const

interface Props {
  /**
   * May be undefined; the address and `alt` are then built from undefined instead of throwing.
   */
  picture: Picture | undefined
  sx?: SxProps<Theme>
}

/** One picture of a section as its lightbox shows it. */
export const LargePicture = ({ picture, sx }: Props) => (
  <Box
    component="img"
    src={buildImageCdnUrl(picture?.image, { w: 2000, fit: 'max' })}
    alt={picture?.alt}
    sx={mergeSx(largeMedia, sx)}
  />
)
