import Box from '@mui/material/Box'
import type { Breakpoint } from '@mui/material/styles'
import type { ReactNode } from 'react'

interface Props {
  /** Cards in a row from each breakpoint on; one on a phone. */
  columns?: Partial<Record<Breakpoint, number>>
  children: ReactNode
}

const GAP = 24

/** Cards of equal height in rows; those of a last row that is not full stand in its middle. */
export function CardGrid({ columns = { sm: 2, md: 3 }, children }: Props) {
  const perRow = Object.entries({ xs: 1, ...columns })
  const width = Object.fromEntries(
    perRow.map(([breakpoint, count]) => [breakpoint, `calc((100% - ${GAP * (count - 1)}px) / ${count} - 0.1px)`]),
  )
  return (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: `${GAP}px`, '& > *': { width } }}>
      {children}
    </Box>
  )
}
