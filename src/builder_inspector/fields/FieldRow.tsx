import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/** Short controls side by side, in equal columns unless `columns` says otherwise. */
export const FieldRow = ({ columns, children }: { columns?: string; children: ReactNode }) => (
  <Box
    sx={{
      display: 'grid',
      gridAutoFlow: 'column',
      gridAutoColumns: 'minmax(0, 1fr)',
      gridTemplateColumns: columns,
      gap: 1,
      alignItems: 'start',
    }}
  >
    {children}
  </Box>
)
