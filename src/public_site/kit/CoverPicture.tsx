import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props {
  /** A safe address. */
  src: string
  alt?: string
  className?: string
  sx?: SxProps<Theme>
}

/** A picture as wide as its place, which loads when it comes near; nothing without an address. */
export const CoverPicture = ({ src, alt = '', className, sx }: Props) =>
  src && (
    <Box
      component="img"
      className={className}
      src={src}
      alt={alt}
      loading="lazy"
      sx={mergeSx({ display: 'block', width: '100%', objectFit: 'cover' }, sx)}
    />
  )
