import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import type { ReactNode } from 'react'

/** Says what the page is waiting for. */
export const Waiting = ({ children }: { children: ReactNode }) => (
  <Box role="status" sx={{ display: 'grid', justifyItems: 'center', gap: 2, py: 8 }}>
    <CircularProgress aria-hidden />
    {children}
  </Box>
)
