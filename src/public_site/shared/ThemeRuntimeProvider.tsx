import CssBaseline from '@mui/material/CssBaseline'
import GlobalStyles from '@mui/material/GlobalStyles'
import { ThemeProvider, useTheme } from '@mui/material/styles'
import { type ReactNode, useEffect, useMemo } from 'react'
import { useEmbedParams } from '@/core/hosts/embed'
import { dressQuestions } from '@/core/ui/ask'
import type { ThemeOverrides } from './siteRecords'
import { createSiteTheme, siteThemeRules, withEmbedColor } from './siteTheme'

/** An equal text for equal overrides; none for overrides that cannot be written down. */
function textOf(overrides?: ThemeOverrides | null): string {
  try {
    return JSON.stringify(overrides ?? {})
  } catch {
    return '{}'
  }
}

/** Draws its content, and the page's question, in a tenant's own theme, and publishes that theme as CSS custom properties. */
export function ThemeRuntimeProvider({
  overrides,
  children,
}: {
  overrides?: ThemeOverrides | null
  children: ReactNode
}) {
  const { direction } = useTheme()
  const text = textOf(withEmbedColor(overrides, useEmbedParams()))
  const theme = useMemo(() => createSiteTheme(JSON.parse(text), direction), [text, direction])
  const rules = useMemo(() => siteThemeRules(theme), [theme])
  useEffect(() => dressQuestions(theme), [theme])
  return (
    <ThemeProvider theme={theme}>
      <CssBaseline />
      <GlobalStyles styles={rules} />
      {children}
    </ThemeProvider>
  )
}
