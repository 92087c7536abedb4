/*
 * Wraps children in a `section` element; an `id` lets links within the page jump to it.
 */
import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'

interface Props {
  id?: string | undefined
  sx?: SxProps<Theme>
  children?: ReactNode
}

export const SectionElement = ({ id, sx = {}, children }: Props) => (
  <Box component="section" id={id} sx={sx}>
    {children}
  </Box>
)
