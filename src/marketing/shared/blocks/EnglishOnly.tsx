import { CacheProvider } from '@emotion/react'
import { ThemeProvider, useTheme } from '@mui/material/styles'
import { type ReactNode, useMemo } from 'react'
import { plainCache } from '@/core/i18n/Mirrored'

/** Around a page, or a part of one, that is never translated: it stays left to right in every language. */
export function EnglishOnly({ children }: { children: ReactNode }) {
  const theme = useTheme()
  const leftToRight = useMemo(
    () => (theme.direction === 'rtl' ? { ...theme, direction: 'ltr' as const } : theme),
    [theme],
  )
  return (
    <CacheProvider value={plainCache}>
      <ThemeProvider theme={leftToRight}>
        <div lang="en" dir="ltr" style={{ textAlign: 'left' }}>
          {children}
        </div>
      </ThemeProvider>
    </CacheProvider>
  )
}
