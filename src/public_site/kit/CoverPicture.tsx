import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'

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
      sx={[{ display: 'block', width: '100%', objectFit: 'cover' }, ...(Array.isArray(sx) ? sx : [sx])]}
    />
  )
