import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

const listSx = {
  m: 0,
  p: 0,
  listStyle: 'none',
  '& > li': { py: 1.25, borderTop: 1, borderColor: 'divider' },
  '& > li:last-of-type': { pb: 0 },
}

/** Rows (`li`) inside a card, with a line above each. */
export const DividedList = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box component="ul" aria-label={label} sx={listSx}>
    {children}
  </Box>
)
