import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/**
 * The ground of a table without pages. A card's gradient and shadow would be painted anew at every step of scrolling, and
 * they grow with the table.
 */
export const LongTable = ({ children }: { children: ReactNode }) => (
  <Box sx={{ px: { xs: 1, sm: 2 }, borderRadius: 2, border: 1, borderColor: 'divider', bgcolor: 'background.paper' }}>
    {children}
  </Box>
)
