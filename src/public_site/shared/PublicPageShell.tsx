import Alert from '@mui/material/Alert'
import Container from '@mui/material/Container'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useMemo } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame } from '@/core/hosts/embed'
import { classifyHost } from '@/core/hosts/hosts'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { framedPageStyle } from '../chrome/framedPageStyle'
import { cachedShell } from '../chrome/shellCache'
import { useEditGuard } from '../chrome/useEditGuard'
import { isOffLine, siteShellQuery, useRememberedSite } from './knownSite'
import { PublicSiteContext } from './PublicSiteContext'
import { PublicSiteLayout } from './PublicSiteLayout'
import { siteCompany, siteNavOverrides, sitePages, siteThemeOverrides } from './siteReaders'
import { SiteSlugContext } from './siteSlug'
import { ThemeRuntimeProvider } from './ThemeRuntimeProvider'
import { useHeroPreload } from './useHeroPreload'

interface Props {
  children: ReactNode
  /** The page that the menu marks and whose look the page takes: "__services", "__reviews" or a page's slug. */
  activeKey?: string
  slugOverride?: string | null
  /** The page is about what a client already has, and opens while the site is off line, too. */
  opensOffLine?: boolean
}

/** Draws a page that the site's owner did not write inside the tenant's site. */
export function PublicPageShell({ children, activeKey, slugOverride, opensOffLine = false }: Props) {
  const named = useTenantSlug(slugOverride)
  const { search } = useLocation()
  const cached = useMemo(() => cachedShell(named), [named])
  const load = useQuery({
    ...siteShellQuery(named),
    enabled: Boolean(named) && !(cached && isInsideFrame(search)),
  })
  const site = load.data ?? cached
  // A custom domain belongs to one tenant, whatever an address on it says.
  const slug = (classifyHost() === 'custom' && siteCompany(site)?.slug) || named
  useEditGuard(slug)
  useHeroPreload(site?.preview?.hero?.image)
  useRememberedSite(slug, site, load.error)

  const pages = sitePages(site)
  const look = framedPageStyle(pages, siteNavOverrides(site), activeKey)

  let content = children
  if (!slug) content = <Alert severity="warning">Missing company slug.</Alert>
  else if (load.isLoading) content = <LoadingPage />
  else if (load.isError && !(opensOffLine && isOffLine(load.error)))
    content = <FailureAlert of={load} fallback="Failed to load site." onRetry={load.refetch} />
  const hasFrame = slug && (site || !load.isLoading)

  return (
    <SiteSlugContext value={slug}>
      <ThemeRuntimeProvider overrides={siteThemeOverrides(site)} pageStyle={look.style}>
        <PublicSiteContext value={{ site, pages }}>
          {hasFrame ? (
            <PublicSiteLayout site={site} slug={slug} pages={pages} activeKey={activeKey} look={look}>
              {content}
            </PublicSiteLayout>
          ) : (
            <Container maxWidth="md" sx={{ py: 6 }}>
              {content}
            </Container>
          )}
        </PublicSiteContext>
      </ThemeRuntimeProvider>
    </SiteSlugContext>
  )
}
