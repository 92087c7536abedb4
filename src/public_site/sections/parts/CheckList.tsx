/*
 * Draws plain lines as a `ul` whose bullets are replaced by tick icons that screen readers skip.
 * The pricing cards hand their features to it and adjust its spacing, color and packing through
 * `sx`.
 */
import Check from '@mui/icons-material/Check'
import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { buttonGround } from './pageLook'

interface Props {
  lines: string[]
  className?: string
  sx?: SxProps<Theme>
}

/** What is included, one tick a line; nothing for an empty list. */
export function CheckList({ lines, className, sx }: Props) {
  // Callers can pass the features unchecked: a plan without any leaves no empty `ul` with a margin
  // behind.
  if (!lines.length) return null
  return (
    <Box
      component="ul"
      className={className}
      sx={mergeSx({ display: 'grid', gap: 1, m: 0, p: 0, listStyle: 'none', textAlign: 'start' }, sx)}
    >
      {lines.map((line, index) => (
        <Box component="li" key={index} sx={{ display: 'flex', gap: 1, minWidth: 0 }}>
          <Check aria-hidden sx={{ flex: 'none', mt: '2px', fontSize: 18, color: buttonGround }} />
          <Typography variant="body2">{line}</Typography>
        </Box>
      ))}
    </Box>
  )
}
