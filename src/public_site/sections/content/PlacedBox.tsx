import Box, { type BoxProps } from '@mui/material/Box'
import type { CSSProperties } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'

export interface Place {
  x: number
  y: number
}

interface Props extends Omit<BoxProps, 'style'> {
  /** How far from its place in the page the box lies, in px. */
  place: Place
}

/** A box that was moved away from its place; on small screens it stays within the width of the page. */
export const PlacedBox = ({ place: { x, y }, sx, ...box }: Props) => (
  <Box
    {...box}
    style={{ '--x': `${x}px`, '--y': `${y}px` } as CSSProperties}
    sx={mergeSx(
      {
        transform: {
          xs: 'translate(clamp(0px, var(--x), 100cqi - 100%), var(--y))',
          md: 'translate(var(--x), var(--y))',
        },
      },
      sx,
    )}
  />
)
