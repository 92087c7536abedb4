import type { Breakpoint } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'

/** Whether the window is narrower than a breakpoint; by default, whether it is a phone's. */
export const useIsNarrow = (below: Breakpoint = 'sm') =>
  useMediaQuery((theme) => theme.breakpoints.down(below), { noSsr: true })
