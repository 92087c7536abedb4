import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/** Buttons side by side; on a phone they stack at full width. */
export const ButtonRow = ({ centered, children }: { centered?: boolean; children: ReactNode }) => (
  <Box
    sx={{
      display: 'flex',
      flexDirection: { xs: 'column', sm: 'row' },
      flexWrap: 'wrap',
      justifyContent: centered ? 'center' : 'flex-start',
      gap: 1.5,
      width: { xs: '100%', sm: 'auto' },
    }}
  >
    {children}
  </Box>
)
