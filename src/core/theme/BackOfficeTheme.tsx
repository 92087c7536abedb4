import Box from '@mui/material/Box'
import { createTheme, type Theme, ThemeProvider, useTheme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { plainCache } from '../i18n/Mirrored'
import { backOfficeOptions } from './backOfficeOptions'
import { keepSheetsShort } from './keepSheetsShort'

// From here on only: a site's visitors have small pages, and load nothing for it.
keepSheetsShort(plainCache)

const themes = new WeakMap<Theme, Theme>()

function backOfficeTheme(outer: Theme): Theme {
  const theme = themes.get(outer) ?? createTheme(outer, backOfficeOptions(outer))
  themes.set(outer, theme)
  return theme
}

/** The typeface stays that of the page: a tenant's site may stand inside. */
const plainText = ({ typography: { body1 } }: Theme) => ({ fontSize: body1.fontSize, lineHeight: body1.lineHeight })

/** The chosen palette, denser and calmer, for screens that are looked at for hours: fields are small by default. */
export const BackOfficeTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={backOfficeTheme(useTheme())}>
    <Box sx={plainText}>{children}</Box>
  </ThemeProvider>
)
