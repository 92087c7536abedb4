import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

/** What else a visitor may want, below a thin rule at the end of a form. */
export const ClosingLine = ({ question, children }: { question: string; children: ReactNode }) => (
  <Stack
    direction="row"
    sx={{
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: 1,
      mt: 2.5,
      pt: 2,
      borderTop: 1,
      borderColor: 'divider',
    }}
  >
    <Typography variant="body2">{question}</Typography>
    {children}
  </Stack>
)
