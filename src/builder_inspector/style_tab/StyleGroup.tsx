/*
 * Gives the groups of style controls their common frame, a heading over the controls and a line
 * below, and defines the props through which a group reads values, asks what to show and writes.
 */
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Heading } from '@/core/ui/layout/Heading'
import type { Values } from '../schemas/sectionSchema'

/**
 * `write` takes the name first and returns the writer, so `write('brightness')` can be passed
 * directly as an `onChange`.
 */
export interface StyleGroupProps {
  props: Values
  /** Whether a prop has a control. */
  shows: (name: string) => boolean
  /** The writer of one prop. */
  write: (name: string) => (value: unknown) => void
}

export const StyleGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <Stack spacing={2} useFlexGap sx={{ pb: 2, borderBottom: 1, borderColor: 'divider' }}>
    <Heading variant="subtitle2">{title}</Heading>
    {children}
  </Stack>
)
