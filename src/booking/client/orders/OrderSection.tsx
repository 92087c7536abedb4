/*
 * Lays out one titled part of an order: a level-three heading above whatever children it is given,
 * evenly spaced.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

export const OrderSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box component="section" sx={{ display: 'grid', gap: 1 }}>
    <Typography component="h3" variant="subtitle1" sx={{ fontWeight: 700 }}>
      {title}
    </Typography>
    {children}
  </Box>
)
