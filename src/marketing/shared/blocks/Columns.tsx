import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

interface Props {
  /** The shares of the width, as they stand on the page. */
  ratio?: readonly [number, number]
  /** On wide screens the second child stands first; stacked, they keep their order. */
  swapped?: boolean
  align?: 'center' | 'start' | 'stretch'
  children: ReactNode
}

/** Two children side by side from medium screens on, stacked below. */
export const Columns = ({ ratio = [1, 1], swapped, align = 'center', children }: Props) => (
  <Box
    sx={{
      display: 'grid',
      gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: ratio.map((share) => `minmax(0, ${share}fr)`).join(' ') },
      alignItems: align,
      gap: { xs: 4, md: 6, lg: 8 },
      '& > :last-child': { order: { md: swapped ? -1 : 0 } },
    }}
  >
    {children}
  </Box>
)
