import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

const UNSEEN = {
  position: 'absolute',
  width: '1px',
  height: '1px',
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
} as const

/** A text that only screen readers say, whenever it changes. */
export const SlotPickerNotice = ({ children }: { children: ReactNode }) => (
  <Box aria-live="polite" sx={UNSEEN}>
    {children}
  </Box>
)
