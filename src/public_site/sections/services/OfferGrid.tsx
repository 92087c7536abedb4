import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

interface Props {
  /** Room between the cards in spacing units. */
  gap: { xs: number; md: number }
  children: ReactNode
}

const share = (columns: number) => `calc((100% - ${columns - 1} * var(--offer-gap)) / ${columns})`

/** Cards in one, two or three columns; what is left for the last row stands in its middle. */
export const OfferGrid = ({ gap, children }: Props) => (
  <Box
    sx={{
      '--offer-gap': { xs: `${gap.xs * 8}px`, md: `${gap.md * 8}px` },
      display: 'flex',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: 'var(--offer-gap)',
      '& > *': { width: { xs: '100%', sm: share(2), md: share(3) } },
    }}
  >
    {children}
  </Box>
)
