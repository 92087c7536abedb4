import CssBaseline from '@mui/material/CssBaseline'
import { type Theme, ThemeProvider } from '@mui/material/styles'
import { QueryClientProvider } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { BrowserRouter } from 'react-router'
import { classifyHost } from '@/core/hosts/hosts'
import { createQueryClient } from '@/core/http/queryClient'
import { useIsRightToLeft } from '@/core/i18n/currentLanguage'
import { Mirrored } from '@/core/i18n/Mirrored'
import { isNativeShell } from '@/core/platform/nativeShell'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { ThemeNameContext } from '@/core/theme/ThemeNameContext'
import { themesByName } from '@/core/theme/themes'
import { Notifications } from '@/core/ui/Notifications'
import { AppRoutes } from './AppRoutes'
import { TelemetryPinger } from './TelemetryPinger'

const storedToken = () => sessionToken()

/** The root: the session token, the chosen theme, and everything that each screen takes for granted. */
export function App({ awaitsScreen = false }: { awaitsScreen?: boolean }) {
  const [token, setToken] = useState(storedToken)
  const [themeName, setThemeName] = useState(() => localStore.get('theme') || 'cool')
  const [queryClient] = useState(createQueryClient)
  const themeChoice = useMemo(() => ({ themeName, setThemeName }), [themeName])
  const theme = useTheme(themeName)
  useNativeSession(setToken)

  useEffect(() => void localStore.set('theme', themeName), [themeName])

  return (
    <ThemeNameContext value={themeChoice}>
      <Mirrored>
        <ThemeProvider theme={theme}>
          <CssBaseline />
          <QueryClientProvider client={queryClient}>
            <BrowserRouter>
              <TelemetryPinger />
              <AppRoutes token={token} setToken={setToken} awaitsScreen={awaitsScreen} />
              <Notifications />
            </BrowserRouter>
          </QueryClientProvider>
        </ThemeProvider>
      </Mirrored>
    </ThemeNameContext>
  )
}

/** A tenant's own domain never takes the colors that a visitor chose for the platform. */
function useTheme(themeName: string): Theme {
  const rightToLeft = useIsRightToLeft()
  return useMemo(() => {
    const names = themesByName as Record<string, Theme>
    const isKnown = classifyHost() !== 'custom' && Object.hasOwn(names, themeName)
    const theme = names[isKnown ? themeName : 'cool'] as Theme
    return rightToLeft ? { ...theme, direction: 'rtl' } : theme
  }, [themeName, rightToLeft])
}

/** Inside the native shell the session may change outside the page, so it is read again when the app comes back. */
function useNativeSession(setToken: (token: string) => void) {
  useEffect(() => {
    if (!isNativeShell()) return
    document.body.dataset.runtime = 'native'
    const refresh = () => setToken(storedToken())
    const refreshWhenVisible = () => document.visibilityState === 'visible' && refresh()
    window.addEventListener('focus', refresh)
    document.addEventListener('visibilitychange', refreshWhenVisible)
    return () => {
      delete document.body.dataset.runtime
      window.removeEventListener('focus', refresh)
      document.removeEventListener('visibilitychange', refreshWhenVisible)
    }
  }, [setToken])
}
