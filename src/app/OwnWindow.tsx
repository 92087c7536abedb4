import Link from '@mui/material/Link'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { isHeld } from '@/core/hosts/embed'

/** Another page could hold this one unseen under its own buttons, and the click would clock somebody in. */
export const OwnWindow = ({ children }: { children: ReactNode }) =>
  isHeld() ? (
    <Typography sx={{ position: 'fixed', inset: 0, zIndex: 'tooltip', p: 3, bgcolor: 'background.paper' }}>
      <Link href={window.location.href} target="_blank" rel="noopener">
        Open this page in a window of its own
      </Link>
    </Typography>
  ) : (
    children
  )
