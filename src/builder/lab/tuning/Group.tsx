import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'

/** Some controls of the tuning panel under a small heading. */
export const Group = ({ title, caption, children }: { title: string; caption?: string; children: ReactNode }) => (
  <Stack useFlexGap spacing={1.5}>
    <Heading variant="subtitle2" sx={{ color: 'text.secondary' }}>
      {title}
    </Heading>
    {children}
    {caption && <Muted variant="caption">{caption}</Muted>}
  </Stack>
)
