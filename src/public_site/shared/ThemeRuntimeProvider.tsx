import CssBaseline from '@mui/material/CssBaseline'
import GlobalStyles from '@mui/material/GlobalStyles'
import { ThemeProvider } from '@mui/material/styles'
import { type ReactNode, useEffect, useMemo } from 'react'
import { useEmbedParams } from '@/core/hosts/embed'
import { dressQuestions } from '@/core/ui/ask'
import type { PageStyle } from './pageStyle'
import type { ThemeOverrides } from './siteRecords'
import { createSiteTheme, siteThemeRules, withEmbedColor, withPageGround } from './siteTheme'

interface Props {
  overrides?: ThemeOverrides
  /** The look of the page, for which its controls are drawn. */
  pageStyle?: PageStyle | null
  children: ReactNode
}

/** Draws its content, and the page's question, in a tenant's own theme, and publishes that theme as CSS custom properties. */
export function ThemeRuntimeProvider({ overrides, pageStyle, children }: Props) {
  const text = JSON.stringify(withPageGround(withEmbedColor(overrides, useEmbedParams()), pageStyle))
  const theme = useMemo(() => createSiteTheme(JSON.parse(text)), [text])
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
