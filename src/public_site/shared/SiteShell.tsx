import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import { queryOptions, useQuery } from '@tanstack/react-query'
import type { CSSProperties, MouseEvent, ReactNode } from 'react'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { isBuiltIn, pageNamer } from '../chrome/builtInPages'
import type { ChromeEditing } from '../chrome/chromeEditing'
import { headerOverlap, startsWithHero } from '../chrome/headerLook'
import { SiteFooter } from '../chrome/SiteFooter'
import { SiteHeader } from '../chrome/SiteHeader'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { siteNavOverrides, sitePages, siteThemeOverrides } from './siteReaders'
import type { PublicSiteShell } from './siteRecords'
import { SiteSlugContext } from './siteSlug'
import { ThemeRuntimeProvider } from './ThemeRuntimeProvider'

interface Props extends ChromeEditing {
  slug: string
  /** The page that the menu marks: its slug, or a key such as "__basket". */
  activeKey?: string
  children?: ReactNode
  /** Shown instead of loading the site. */
  initialSite?: PublicSiteShell | null
  disableFetch?: boolean
  wrapChildrenInContainer?: boolean
  hideHeader?: boolean
  hideFooter?: boolean
}

export const siteShellQuery = (slug: string) =>
  queryOptions({
    queryKey: ['site-shell', slug],
    queryFn: () => publicSiteApi.getWebsiteShell<PublicSiteShell | null>(slug),
  })

/** A tenant's header, menu, footer and theme around a page of the application, or around the website builder's canvas. */
export function SiteShell({ slug, initialSite, disableFetch = false, ...frame }: Props) {
  const load = useQuery({ ...siteShellQuery(slug), enabled: !initialSite && !disableFetch })
  const site = initialSite ?? load.data
  if (site) return <ShownSite {...frame} site={site} slug={slug} />
  if (load.isLoading) return <LoadingPage label="Loading theme…" />
  return (
    <Container maxWidth="sm" sx={{ py: 8, textAlign: 'center' }}>
      {load.isError ? (
        <FailureAlert error={load.isError} fallback="Failed to load site" onRetry={load.refetch} />
      ) : (
        <Typography>No site data.</Typography>
      )}
    </Container>
  )
}

interface ShownProps extends Omit<Props, 'initialSite' | 'disableFetch'> {
  site: PublicSiteShell
}

function ShownSite({ site, slug, activeKey, children, wrapChildrenInContainer = true, ...rest }: ShownProps) {
  const { hideHeader, hideFooter, ...callbacks } = rest
  const editing = Object.values(callbacks).some(Boolean) ? callbacks : undefined
  const chrome = useSiteChrome({ site, slug, activeKey, asStranger: Boolean(editing) })
  const hasHero = startsWithHero(pageSections(site, activeKey))
  const overlap = { '--site-header-overlap': `${headerOverlap(chrome.header, hasHero)}px` } as CSSProperties

  return (
    <SiteSlugContext value={slug}>
      <ThemeRuntimeProvider overrides={siteThemeOverrides(site)}>
        <Box
          style={overlap}
          onClickCapture={editing && stayInBuilder}
          sx={{ display: 'flex', flexDirection: 'column', minHeight: '100vh' }}
        >
          {!hideHeader && <SiteHeader chrome={chrome} hasHero={hasHero} editing={editing} />}
          <Box component="main" sx={{ flex: 1 }}>
            {wrapChildrenInContainer ? <Container sx={{ py: { xs: 3, md: 5 } }}>{children}</Container> : children}
          </Box>
          {!hideFooter && <SiteFooter chrome={chrome} editing={editing} />}
        </Box>
      </ThemeRuntimeProvider>
    </SiteSlugContext>
  )
}

/** A link of the frame would leave the website builder, and what is not saved there. */
function stayInBuilder(event: MouseEvent) {
  if ((event.target as Element).closest('header a, footer a')) event.preventDefault()
}

/** The page that is drawn inside: one that the site's owner wrote, not one that every site has. */
function pageSections(site: PublicSiteShell, activeKey = '') {
  const pages = sitePages(site)
  const name = pageNamer(siteNavOverrides(site), pages)(activeKey)
  return isBuiltIn(name) ? [] : pages.find(({ slug }) => slug === activeKey)?.content?.sections
}
