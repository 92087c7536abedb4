/*
 * The root component holds the session token, the theme name and the query client, and wraps the
 * routes in the providers that depend on them. A change of session comes in through watchSessions,
 * which renews the token or records a lost session; a change of theme comes in through
 * ThemeNameContext and is stored for the next visit. The order of nesting matters: the routes, the
 * notifications and the sign-out notice all need the router, the query client and the theme around
 * them.
 */
import CssBaseline from '@mui/material/CssBaseline'
import { type Theme, ThemeProvider } from '@mui/material/styles'
import { type QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { Suspense, useEffect, useMemo, useState } from 'react'
import { BrowserRouter } from 'react-router'
import { classifyHost } from '@/core/hosts/hosts'
import { createQueryClient } from '@/core/http/queryClient'
import { useIsRightToLeft } from '@/core/i18n/currentLanguage'
import { Mirrored } from '@/core/i18n/Mirrored'
import { isNativeShell } from '@/core/platform/nativeShell'
import { type PageSession, watchSessions } from '@/core/session/pageSession'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { ThemeNameContext } from '@/core/theme/ThemeNameContext'
import { themesByName } from '@/core/theme/themes'
import { Notifications } from '@/core/ui/Notifications'
import { optionalPart } from '@/core/ui/optionalPart'
import { AppRoutes } from './AppRoutes'
import { TelemetryPinger } from './TelemetryPinger'

const SignedOutElsewhere = optionalPart(async () => (await import('@/core/ui/SignedOutElsewhere')).SignedOutElsewhere)

interface Props {
  awaitsScreen?: boolean
  /** One that holds the first view's data already. */
  queryClient?: QueryClient
}

/** The root: the session token, the chosen theme, and everything that each screen takes for granted. */
export function App({ awaitsScreen = false, queryClient: given }: Props) {
  const [token, setToken] = useState(sessionToken)
  // Stays undefined until a session is lost; only then is the code of the notice needed.
  const [lostSession, setLostSession] = useState<PageSession>()
  // Created once and kept for the life of the app. A client passed in later is ignored, as
  // swapping it would throw away the cache.
  const [queryClient] = useState(() => given ?? createQueryClient())
  const [themeName, setThemeName] = useState(() => localStore.get('theme') || 'cool')
  // Keeps the same object until the name changes; otherwise each render of the root would
  // re-render everyone who reads the context.
  const themeChoice = useMemo(() => ({ themeName, setThemeName }), [themeName])
  const theme = useTheme(themeName)
  // The token is read again from storage rather than taken from the event, so the state matches
  // what is stored.
  useEffect(() => watchSessions(() => setToken(sessionToken()), setLostSession), [])
  useEffect(markNativeShell, [])

  // The void matters: React would take a returned value for a cleanup function.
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
              <Suspense>{lostSession && <SignedOutElsewhere session={lostSession} />}</Suspense>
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
    // Only the object's own keys count, so a stored name such as "toString" is not mistaken for a
    // theme. Unknown names and custom hosts both end up with cool.
    const isKnown = classifyHost() !== 'custom' && Object.hasOwn(names, themeName)
    const theme = names[isKnown ? themeName : 'cool'] as Theme
    // A copy is returned because the themes are shared; setting the direction on the original
    // would also flip it for later left-to-right use.
    return rightToLeft ? { ...theme, direction: 'rtl' } : theme
  }, [themeName, rightToLeft])
}

/**
 * Marks the body for as long as the app is mounted in the native shell, and undoes it on unmount.
 * On the web it returns nothing, so there is nothing to clean up.
 */
function markNativeShell() {
  if (!isNativeShell()) return
  document.body.dataset.runtime = 'native'
  return () => {
    delete document.body.dataset.runtime
  }
}
