import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/** The `main` of a back-office page that stands at an address of its own, outside any workspace. */
export const StandalonePage = ({ children }: { children: ReactNode }) => (
  <Box component="main" sx={{ minHeight: '80vh', maxWidth: 1500, mx: 'auto', p: { xs: 1.5, md: 3 } }}>
    {children}
  </Box>
)
