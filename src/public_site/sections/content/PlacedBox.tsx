import Box, { type BoxProps } from '@mui/material/Box'
import { useTheme } from '@mui/material/styles'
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

/** Which way "further along the line" leads: -1 where pages are mirrored for languages written right to left. */
export const useLineSide = () => (useTheme().direction === 'rtl' ? -1 : 1)

/** A box that was moved away from its place; on small screens it stays within the width of the page. */
export const PlacedBox = ({ place: { x, y }, sx, ...box }: Props) => (
  <Box
    {...box}
    style={{ '--x': `${x}px`, '--y': `${y}px`, '--side': useLineSide() } as CSSProperties}
    sx={mergeSx(
      {
        transform: {
          xs: 'translate(calc(clamp(0px, var(--x), 100cqi - 100%) * var(--side)), var(--y))',
          md: 'translate(calc(var(--x) * var(--side)), var(--y))',
        },
      },
      sx,
    )}
  />
)
