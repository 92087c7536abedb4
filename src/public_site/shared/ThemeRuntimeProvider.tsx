import { CacheProvider } from '@emotion/react'
import CssBaseline from '@mui/material/CssBaseline'
import GlobalStyles from '@mui/material/GlobalStyles'
import { ThemeProvider } from '@mui/material/styles'
import { type ReactNode, useEffect, useLayoutEffect, useMemo } from 'react'
import { useEmbedParams } from '@/core/hosts/embed'
import { plainCache } from '@/core/i18n/Mirrored'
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

/** A site is arranged as its owner has arranged it, whatever language its reader has chosen for the platform. */
function runLeftToRight() {
  const roots = [document.documentElement, document.body]
  const [{ dir }] = roots as [HTMLElement]
  for (const root of roots) root.dir = 'ltr'
  return () => {
    for (const root of roots) root.dir = dir
  }
}

/** Draws its content, and the page's question, in a tenant's own theme, and publishes that theme as CSS custom properties. */
export function ThemeRuntimeProvider({ overrides, pageStyle, children }: Props) {
  const text = JSON.stringify(withPageGround(withEmbedColor(overrides, useEmbedParams()), pageStyle))
  const theme = useMemo(() => createSiteTheme(JSON.parse(text)), [text])
  const rules = useMemo(() => siteThemeRules(theme), [theme])
  useEffect(() => dressQuestions(theme), [theme])
  useLayoutEffect(runLeftToRight, [])
  return (
    <CacheProvider value={plainCache}>
      <ThemeProvider theme={theme}>
        <CssBaseline />
        <GlobalStyles styles={rules} />
        {children}
      </ThemeProvider>
    </CacheProvider>
  )
}
