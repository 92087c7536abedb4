import Alert from '@mui/material/Alert'
import Container from '@mui/material/Container'
import { useQuery } from '@tanstack/react-query'
import { type CSSProperties, type ReactNode, useMemo } from 'react'
import { useLocation, useParams } from 'react-router'
import { isInsideFrame, useEmbedParams } from '@/core/hosts/embed'
import { classifyHost } from '@/core/hosts/hosts'
import { localStore } from '@/core/storage'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { framedPageStyle } from '../chrome/framedPageStyle'
import { cachedShell } from '../chrome/shellCache'
import { useEditGuard } from '../chrome/useEditGuard'
import { isOffLine, siteShellQuery, useRememberedSite } from './knownSite'
import { PublicSiteContext } from './PublicSiteContext'
import { PublicSiteLayout } from './PublicSiteLayout'
import { siteCompany, siteNavOverrides, siteNavStyle, sitePages, siteThemeOverrides } from './siteReaders'
import { SiteSlugContext } from './siteSlug'
import { withEmbedColor, withPageGround } from './siteTheme'
import { ThemeRuntimeProvider } from './ThemeRuntimeProvider'
import { useHeroPreload } from './useHeroPreload'

interface Props {
  children: ReactNode
  /** The page that the menu marks and whose look the page takes: "__services", "__reviews" or a page's slug. */
  activeKey?: string
  slugOverride?: string | null
  /** The page is about what a client already has, and opens while the site is off line, too. */
  opensOffLine?: boolean
  /** Take the place of what the site's own pages say. */
  pageStyleOverride?: CSSProperties
  pageCssVars?: Record<string, unknown>
}

/** Whose page this is: as the caller, the path, the query or the last visit says. */
function useTenantSlug(slugOverride?: string | null): string {
  const { slug } = useParams()
  const site = new URLSearchParams(useLocation().search).get('site')
  const named = [slugOverride, slug, site].find((value) => value?.trim()) ?? localStore.get('site')
  return named?.trim() ?? ''
}

/** Draws a page that the site's owner did not write inside the tenant's site. */
export function PublicPageShell({ children, activeKey = '', slugOverride, opensOffLine = false, ...own }: Props) {
  const named = useTenantSlug(slugOverride)
  const { search } = useLocation()
  const embed = useEmbedParams()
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
  const navCfg = siteNavOverrides(site)
  const themeOverrides = withEmbedColor(siteThemeOverrides(site), embed)
  const style = framedPageStyle(pages, navCfg, activeKey)
  const shared = { site, slug: slug || null, pages, navCfg, navStyle: siteNavStyle(site), themeOverrides }

  let content = children
  if (!slug) content = <Alert severity="warning">Missing company slug.</Alert>
  else if (load.isLoading) content = <LoadingPage />
  else if (load.isError && !(opensOffLine && isOffLine(load.error)))
    content = <FailureAlert of={load} fallback="Failed to load site." onRetry={load.refetch} />
  const isKnown = slug && (site || !load.isLoading)

  return (
    <SiteSlugContext value={slug}>
      <ThemeRuntimeProvider overrides={withPageGround(themeOverrides, style.style)}>
        <PublicSiteContext value={shared}>
          {isKnown ? (
            <PublicSiteLayout
              activeKey={activeKey || undefined}
              pageStyleOverride={own.pageStyleOverride ?? style.background}
              pageCssVars={own.pageCssVars ?? style.vars}
            >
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
