import Container from '@mui/material/Container'
import type { SxProps, Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { normalizeSectionMaxWidth } from './sectionWidth'

interface Props {
  /** The section's `maxWidth` as it is stored. */
  maxWidth?: unknown
  sx?: SxProps<Theme>
  children: ReactNode
}

/** Centres a section's content within its width. Where the page's frame has gutters already, it adds none. */
export const SectionContainer = ({ maxWidth, sx, children }: Props) => (
  <Container
    disableGutters
    maxWidth={normalizeSectionMaxWidth(maxWidth)}
    sx={mergeSx({ px: { xs: 'var(--frame-gutter, 16px)', sm: 'var(--frame-gutter, 24px)' } }, sx)}
  >
    {children}
  </Container>
)
