import CssBaseline from '@mui/material/CssBaseline'
import { ThemeProvider } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { lightThemeV2 } from '@/core/theme/lightThemeV2'

/** The alternative backdrop behind every screen; the screens themselves keep the chosen palette. */
export const BaseThemeV2 = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={lightThemeV2}>
    <CssBaseline />
    {children}
  </ThemeProvider>
)
