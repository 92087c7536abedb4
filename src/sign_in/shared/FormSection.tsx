import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

/** Fields under a small heading, which phones leave out. */
export const FormSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <Stack sx={{ gap: 2 }}>
    <Typography variant="overline" sx={{ display: { xs: 'none', sm: 'block' }, mb: -1 }}>
      {title}
    </Typography>
    {children}
  </Stack>
)
