import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { isBuiltIn, pageNamer } from '../chrome/builtInPages'
import { startsWithHero } from '../chrome/headerLook'
import { SiteFrame } from '../chrome/SiteFrame'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { isOffLine, siteShellQuery } from './knownSite'
import type { PageStyle } from './pageStyle'
import { pageLayout } from './sitePages'
import { siteNavOverrides, sitePages, siteThemeOverrides } from './siteReaders'
import type { PublicSiteShell } from './siteRecords'
import { SiteSlugContext } from './siteSlug'
import { withPageGround } from './siteTheme'
import { ThemeRuntimeProvider } from './ThemeRuntimeProvider'

interface Props {
  slug: string
  /** The page that the menu marks: its slug, or a key such as "__basket". */
  activeKey?: string
  children?: ReactNode
  /** The look of the page, for which its controls are drawn. */
  pageStyle?: PageStyle | null
  /** Shown instead of loading the site. */
  initialSite?: PublicSiteShell | null
  disableFetch?: boolean
  /** The page does not belong to the site, whose look it only wears, and opens while that is off line, too. */
  opensOffLine?: boolean
  wrapChildrenInContainer?: boolean
  hideHeader?: boolean
  hideFooter?: boolean
}

/** A tenant's header, menu, footer and theme around a page of the application. */
export function SiteShell({ slug, initialSite, disableFetch = false, opensOffLine = false, ...frame }: Props) {
  const load = useQuery({ ...siteShellQuery(slug), enabled: !initialSite && !disableFetch })
  const site = initialSite ?? load.data ?? (opensOffLine && isOffLine(load.error) ? {} : null)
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

interface ShownProps extends Omit<Props, 'initialSite' | 'disableFetch' | 'opensOffLine'> {
  site: PublicSiteShell
}

function ShownSite({
  site,
  slug,
  activeKey,
  children,
  pageStyle,
  wrapChildrenInContainer = true,
  ...hidden
}: ShownProps) {
  const chrome = useSiteChrome({ site, slug, activeKey })
  return (
    <SiteSlugContext value={slug}>
      <ThemeRuntimeProvider overrides={withPageGround(siteThemeOverrides(site) ?? {}, pageStyle)}>
        <SiteFrame {...hidden} chrome={chrome} hasHero={opensWithHero(site, activeKey)} minHeight="100vh">
          <Box component="main" sx={{ flex: 1 }}>
            {wrapChildrenInContainer ? <Container sx={{ py: { xs: 3, md: 5 } }}>{children}</Container> : children}
          </Box>
        </SiteFrame>
      </ThemeRuntimeProvider>
    </SiteSlugContext>
  )
}

/** Whether the page that is drawn inside does: one that the site's owner wrote, not one that every site has. */
function opensWithHero(site: PublicSiteShell, activeKey = '') {
  const pages = sitePages(site)
  const name = pageNamer(siteNavOverrides(site), pages)(activeKey)
  const page = isBuiltIn(name) ? undefined : pages.find(({ slug }) => slug === activeKey)
  return page ? startsWithHero(page.content?.sections, pageLayout(page)) : false
}
