import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { safeStyles } from '@/core/safety/css'

interface Props {
  columns: { xs: number; sm: number; md: number }
  /** As it is stored: px when it is a number, else whatever the styling library makes of it. */
  gap?: unknown
  className?: string
  children: ReactNode
}

const equalColumns = (count: number) => `repeat(${count}, minmax(0, 1fr))`

export const gapSx = (gap: unknown) => ({
  gap: '18px',
  ...safeStyles({ gap: typeof gap === 'number' ? `${gap}px` : gap }),
})

/** Cards of one height in equal columns. */
export const CardGrid = ({ columns: { xs, sm, md }, gap, className, children }: Props) => (
  <Box
    className={className}
    sx={{
      display: 'grid',
      gridTemplateColumns: { xs: equalColumns(xs), sm: equalColumns(sm), md: equalColumns(md) },
      ...gapSx(gap),
    }}
  >
    {children}
  </Box>
)
