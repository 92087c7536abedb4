import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import { queryOptions, useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { isBuiltIn, pageNamer } from '../chrome/builtInPages'
import { startsWithHero } from '../chrome/headerLook'
import { SiteFrame } from '../chrome/SiteFrame'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { siteNavOverrides, sitePages, siteThemeOverrides } from './siteReaders'
import type { PublicSiteShell } from './siteRecords'
import { SiteSlugContext } from './siteSlug'
import { ThemeRuntimeProvider } from './ThemeRuntimeProvider'

interface Props {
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

/** A tenant's header, menu, footer and theme around a page of the application. */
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

function ShownSite({ site, slug, activeKey, children, wrapChildrenInContainer = true, ...hidden }: ShownProps) {
  const chrome = useSiteChrome({ site, slug, activeKey })
  return (
    <SiteSlugContext value={slug}>
      <ThemeRuntimeProvider overrides={siteThemeOverrides(site)}>
        <SiteFrame
          {...hidden}
          chrome={chrome}
          hasHero={startsWithHero(pageSections(site, activeKey))}
          minHeight="100vh"
        >
          <Box component="main" sx={{ flex: 1 }}>
            {wrapChildrenInContainer ? <Container sx={{ py: { xs: 3, md: 5 } }}>{children}</Container> : children}
          </Box>
        </SiteFrame>
      </ThemeRuntimeProvider>
    </SiteSlugContext>
  )
}

/** The page that is drawn inside: one that the site's owner wrote, not one that every site has. */
function pageSections(site: PublicSiteShell, activeKey = '') {
  const pages = sitePages(site)
  const name = pageNamer(siteNavOverrides(site), pages)(activeKey)
  return isBuiltIn(name) ? [] : pages.find(({ slug }) => slug === activeKey)?.content?.sections
}
