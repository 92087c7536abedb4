/*
 * Stacks controls under a caption and marks them as one group, which assistive technology
 * announces by that caption.
 */
import Stack from '@mui/material/Stack'
import { type ReactNode, useId } from 'react'
import { FieldCaption } from './FieldCaption'

interface Props {
  label: string
  isFramed?: boolean
  children: ReactNode
}

export const framed = { p: 1.5, border: 1, borderColor: 'divider', borderRadius: 1 } as const

/** Controls that edit one value together, under its name. */
export function FieldGroup({ label, isFramed = false, children }: Props) {
  // Unique for each instance, so several groups on a page can each point to their own caption.
  const captionId = useId()
  return (
    <Stack role="group" aria-labelledby={captionId} spacing={2} useFlexGap sx={isFramed ? framed : {}}>
      <FieldCaption id={captionId}>{label}</FieldCaption>
      {children}
    </Stack>
  )
}
