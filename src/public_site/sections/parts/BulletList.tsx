import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props {
  texts: string[]
  /** The round mark before each text: its width in px and the middle of the first line. */
  marker: { size: number; top: string; color: string; opacity?: number }
  sx?: SxProps<Theme>
}

/** Short points, one below the other; nothing without any. */
export function BulletList({ texts, marker, sx }: Props) {
  if (texts.length === 0) return null
  const { size, top, color, opacity } = marker
  return (
    <Box
      component="ul"
      sx={mergeSx(
        { listStyle: 'none', m: 0, p: 0, display: 'grid', gap: 1, textAlign: 'left' },
        {
          '& li': { position: 'relative', pl: 2 },
          '& li::before': {
            content: '""',
            position: 'absolute',
            left: 0,
            top: `calc(${top} - ${size / 2}px)`,
            width: size,
            height: size,
            borderRadius: '50%',
            bgcolor: color,
            opacity,
          },
        },
        sx,
      )}
    >
      {texts.map((text, index) => (
        <li key={index}>{text}</li>
      ))}
    </Box>
  )
}
