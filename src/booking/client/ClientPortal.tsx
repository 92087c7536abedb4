/*
 * Checks who is signed in before drawing anything private, then shows one account screen at a time
 * under a row of tabs. The tab index ties the parts together: it picks the label, the screen and
 * the ids that link tab and panel. Signing out is also a tab, but it has no screen and so never
 * becomes the selected one.
 */
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { lazy, Suspense, useState } from 'react'
import { Navigate, useLocation } from 'react-router'
import { browser } from '@/core/platform/browser'
import { clearSession, sessionToken } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { SeoHead } from '@/core/ui/SeoHead'
import { clientPortalHashTabs, clientPortalTabLabels } from '@/public_site/shared/portalFormat'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { AccountLinks } from './AccountLinks'
import { ClientOverviewTab } from './ClientOverviewTab'
import { useIsClient } from './clientRole'
import { clientLoginLink, useClientSlug } from './clientSite'

/**
 * React's lazy expects a module with a default export, so the named export is wrapped as one. The
 * code is fetched when the tab is first shown, while Suspense draws the loading page.
 */
const ClientBookingsTab = lazy(async () => ({
  default: (await import('./bookings/ClientBookingsTab')).ClientBookingsTab,
}))
const ClientPackagesTab = lazy(async () => ({ default: (await import('./ClientPackagesTab')).ClientPackagesTab }))
const ClientNotificationsTab = lazy(async () => ({
  default: (await import('./account/ClientNotificationsTab')).ClientNotificationsTab,
}))
const ClientProfileTab = lazy(async () => ({
  default: (await import('./account/ClientProfileTab')).ClientProfileTab,
}))

/** By the places of their labels; the last label signs out. */
const screens = [ClientOverviewTab, ClientBookingsTab, ClientPackagesTab, ClientNotificationsTab, ClientProfileTab]

/** The home of a tenant's signed-in client. Anybody else is sent to the sign-in page. */
export function ClientPortal({ slugOverride }: { slugOverride?: string }) {
  const slug = useClientSlug(slugOverride)
  const { pathname, search, hash } = useLocation()
  // The answer has three states: undefined means not known yet, so it must be tested before the
  // plain falsy check, or a client would be redirected while the check is still running.
  const { isClient, error, retry } = useIsClient(sessionToken())
  if (error) return <FailureAlert error={error} fallback="We could not check who is signed in." onRetry={retry} />
  if (isClient === undefined) return <LoadingPage />
  // The full current address goes along, query and hash included, and replace keeps this page out
  // of the browser history.
  if (!isClient) return <Navigate replace to={clientLoginLink(slug, pathname + search + hash)} />
  // The key remounts the tabs when the slug changes, so the selected tab starts afresh.
  return <PortalTabs key={slug} slug={slug} />
}

function PortalTabs({ slug }: { slug: string }) {
  const { hash } = useLocation()
  // The hash is read once, at mount. An unknown or missing hash gives tab 0, and later hash
  // changes do not move the selection.
  const [selected, setSelected] = useState(() => clientPortalHashTabs[hash.toLowerCase()] ?? 0)
  const signOut = useSignOut(slug)
  // There are five screens, at indexes 0 to 4. Choosing index 5 fails the length test in onChange
  // and signs out, leaving the selection as it was.
  const Screen = screens[selected] ?? ClientOverviewTab

  return (
    <Box sx={{ display: 'grid', gap: 3, py: { xs: 2, md: 3 } }}>
      <SeoHead title={clientPortalTabLabels[selected]} robots="noindex" />
      <Card sx={({ palette }) => ({ borderBottom: `1px solid var(--page-border-color, ${palette.divider})` })}>
        <Tabs
          value={selected}
          onChange={(_event, next) => (next < screens.length ? setSelected(next) : signOut())}
          variant="scrollable"
          scrollButtons="auto"
          allowScrollButtonsMobile
          aria-label="Your account"
          sx={{ '& .MuiTabs-list': { width: 'max-content', mx: 'auto' } }}
        >
          {clientPortalTabLabels.map((label, index) => (
            <Tab
              key={label}
              label={label}
              id={`portal-tab-${index}`}
              aria-controls={index === selected ? 'portal-panel' : undefined}
            />
          ))}
        </Tabs>
      </Card>
      <Box role="tabpanel" id="portal-panel" aria-labelledby={`portal-tab-${selected}`} sx={{ minWidth: 0 }}>
        <Suspense fallback={<LoadingPage />}>
          <Screen slug={slug} />
        </Suspense>
      </Box>
      <AccountLinks slug={slug} isInPortal />
    </Box>
  )
}

/** Ends the session and loads a page that asks to sign in again, so that nothing private is left in this one. */
function useSignOut(slug: string) {
  const { search } = useLocation()
  return () => {
    // The session must go before the new page opens, or that page would still find it.
    clearSession()
    const page = 'my-bookings'
    // With slug "acme" and page=my-bookings in the query, this opens
    // /dashboard?site=acme&page=my-bookings. An empty slug spreads nothing, so site is left out.
    if (new URLSearchParams(search).get('page') === page)
      browser.open(`/dashboard?${new URLSearchParams({ ...(slug && { site: slug }), page })}`)
    else if (slug) browser.open(`${siteAddress(slug).homeHref}?page=${page}`)
    else browser.open('/login')
  }
}
