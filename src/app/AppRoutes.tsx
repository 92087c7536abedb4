/*
 * Decides what a page looks like from its host, path and embed parameters. AppRoutes first settles
 * which tenant the domain belongs to, showing nothing while that is pending and a retry page if it
 * fails. It then provides the session and the tenant's slug, and FramedScreen picks the route and
 * chooses whether header and footer surround it. Embedded pages get their colors twice, as CSS
 * variables from useEmbedColors and as a theme from EmbedTheme.
 */
import Box from '@mui/material/Box'
import CssBaseline from '@mui/material/CssBaseline'
import { ThemeProvider, useTheme } from '@mui/material/styles'
import { type ReactNode, Suspense, useEffect, useLayoutEffect, useMemo } from 'react'
import { Navigate, useLocation, useRoutes } from 'react-router'
import { type EmbedState, isHeld, useEmbedParams } from '@/core/hosts/embed'
import { classifyHost, type HostKind } from '@/core/hosts/hosts'
import { MARKETING_PATHS } from '@/core/hosts/paths'
import { isNativeShell } from '@/core/platform/nativeShell'
import { roleHomePath } from '@/core/session/roles'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { AppStateContext } from './AppStateContext'
import { Assistant } from './Assistant'
import { createEmbedTheme } from './embedTheme'
import { isProductSitePage, pageTenantSlug, showsSiteChrome } from './pageRules'
import { routeObjects } from './routeObjects'
import type { SiteKind } from './routes/routeTable'
import { ScreenBoundary } from './ScreenBoundary'
import { FocusOnNavigation, ScrollOnNavigation } from './ScrollOnNavigation'
import { SiteChromeContext } from './SiteChromeContext'
import { SiteUnavailable } from './SiteUnavailable'
import { CONTENT_ID, SkipLink } from './SkipLink'
import { SiteFooter, SiteHeader } from './siteChrome'
import { TakeOver } from './TakeOver'
import { useDomainTenant } from './useDomainTenant'

/** Kept free while the header's code arrives, so that the page does not jump. */
const HEADER_HEIGHT = 57

interface Session {
  token: string
  setToken: (token: string) => void
}

/** Finds whose site the page belongs to, then shows the screen of the path in its frame. */
export function AppRoutes({ token, setToken, awaitsScreen }: Session & { awaitsScreen?: boolean }) {
  // The host cannot change without a page load, so it is classified once.
  const host = useMemo(() => classifyHost(), [])
  const domain = useDomainTenant(host)
  const embed = useEmbedParams()
  useEmbedColors(embed)

  // A layout effect runs before the browser paints, so the boot class goes in the same frame in
  // which the page appears. It stands above the early returns because hooks must run on every
  // render, and so the class is also removed when the tenant failed to load.
  useLayoutEffect(() => {
    if (!domain.isPending) document.documentElement.classList.remove('company-boot')
  }, [domain.isPending])

  if (domain.isPending || awaitsScreen) return null
  if (domain.isFailed) return <SiteUnavailable onRetry={domain.retry} isRetrying={domain.isRetrying} />
  return (
    <EmbedTheme embed={embed}>
      <AppStateContext value={{ token, setToken, slugOverride: domain.slug }}>
        <FramedScreen host={host} isEmbed={embed.isEmbed} token={token} domainSlug={domain.slug} />
      </AppStateContext>
    </EmbedTheme>
  )
}

/**
 * Only a custom host can belong to nobody: it does so when the lookup has finished without a slug.
 * This must not be asked while the lookup is pending, or each tenant would briefly count as
 * unknown.
 */
function siteKind(host: HostKind, domainSlug: string): SiteKind {
  if (host !== 'custom') return 'platform'
  return domainSlug ? 'tenant' : 'nobody'
}

interface FrameProps {
  token: string
  host: HostKind
  domainSlug: string
  isEmbed: boolean
}

function FramedScreen({ host, domainSlug, isEmbed, token }: FrameProps) {
  const { pathname, search } = useLocation()
  const isNative = isNativeShell()
  // The route table depends on the kind of site, so the same path can lead to different screens on
  // the platform and on a tenant's domain.
  const screen = useRoutes(routeObjects(siteKind(host, domainSlug), pathname))

  // The native app has no marketing pages; a signed-in user goes to the home of their role and
  // anyone else to the login. The check comes after useRoutes so that the order of hooks stays the
  // same on each path.
  if (isNative && MARKETING_PATHS.has(pathname))
    return <Navigate replace to={sessionToken() ? roleHomePath(localStore.get('role')) : '/login'} />

  const tenantSlug = pageTenantSlug(pathname, host, domainSlug)
  // One answer for the header, the footer and the context, so that screens which ask for it agree
  // with what is drawn.
  const hasChrome = !isHeld() && showsSiteChrome({ host, pathname, search, tenantSlug, isEmbed, isNative })
  // Header, screen and footer wait for their code separately, so a slow one does not hide the
  // others. The screen's boundary is tied to the path, and the scroll and focus helpers share the
  // screen's Suspense, so they do not act on a page that is still loading.
  return (
    <SiteChromeContext value={hasChrome}>
      {!isEmbed && <SkipLink />}
      {hasChrome && (
        <Suspense fallback={<Box sx={{ height: HEADER_HEIGHT }} />}>
          <SiteHeader token={token} />
        </Suspense>
      )}
      <Box id={CONTENT_ID} className="main-content">
        <ScreenBoundary pageKey={pathname}>
          <Suspense fallback={<LoadingPage />}>
            {screen}
            <TakeOver />
            <ScrollOnNavigation />
            <FocusOnNavigation namesTab={!tenantSlug} />
          </Suspense>
        </ScreenBoundary>
      </Box>
      <Suspense>{hasChrome && <SiteFooter hasFoldedLinks={!isProductSitePage(pathname)} />}</Suspense>
      <Assistant tenantSlug={tenantSlug} isEmbed={isEmbed} />
    </SiteChromeContext>
  )
}

/**
 * The two variables are set on every page, embedded or not, and stay when the effect is cleaned
 * up; only the body class is taken off again. The effect depends on the single values, so a new
 * embed object with the same colors does nothing.
 */
function useEmbedColors({ isEmbed, primary, text }: EmbedState) {
  useEffect(() => {
    document.documentElement.style.setProperty('--korv-primary', primary)
    document.documentElement.style.setProperty('--korv-text', text)
    if (!isEmbed) return
    document.body.classList.add('embed')
    return () => document.body.classList.remove('embed')
  }, [isEmbed, primary, text])
}

function EmbedTheme({ embed, children }: { embed: EmbedState; children: ReactNode }) {
  const { isEmbed, primary, text } = embed
  // Read from the theme that App provides, so an embedded page keeps the right-to-left direction
  // when its own theme replaces that one.
  const { direction } = useTheme()
  const theme = useMemo(
    () => (isEmbed ? createEmbedTheme({ isEmbed, primary, text }, direction) : null),
    [isEmbed, primary, text, direction],
  )
  // Outside an embed the children keep the app's theme and its baseline; inside, a second
  // CssBaseline is needed to apply the new colors to the body.
  if (!theme) return children
  return (
    <ThemeProvider theme={theme}>
      <CssBaseline />
      {children}
    </ThemeProvider>
  )
}
