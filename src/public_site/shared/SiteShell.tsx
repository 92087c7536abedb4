import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame } from '@/core/hosts/embed'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { SiteFrame } from '../chrome/SiteFrame'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { isOffLine, siteShellQuery } from './knownSite'
import type { PageStyle } from './pageStyle'
import { siteThemeOverrides } from './siteReaders'
import type { PublicSiteShell } from './siteRecords'
import { SiteSlugContext } from './siteSlug'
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
  /** The page does not belong to the site, whose look it only wears, and opens while that is off line, too. */
  opensOffLine?: boolean
  /** The site's theme alone, as it is also inside another website, which has a header and footer of its own. */
  isBare?: boolean
}

/** A tenant's header, menu, footer and theme around a page of the application. */
export function SiteShell({ slug, initialSite, opensOffLine = false, ...page }: Props) {
  const load = useQuery({ ...siteShellQuery(slug), enabled: !initialSite })
  const site = initialSite ?? load.data ?? (opensOffLine && isOffLine(load.error) ? {} : null)
  if (site) return <ShownSite {...page} site={site} slug={slug} />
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

interface ShownProps extends Omit<Props, 'initialSite' | 'opensOffLine'> {
  site: PublicSiteShell
}

function ShownSite({ site, slug, activeKey, children, pageStyle, isBare }: ShownProps) {
  const chrome = useSiteChrome({ site, slug, activeKey })
  const isFramed = isInsideFrame(useLocation().search)
  return (
    <SiteSlugContext value={slug}>
      <ThemeRuntimeProvider overrides={siteThemeOverrides(site)} pageStyle={pageStyle}>
        <SiteFrame chrome={chrome} isBare={isBare || isFramed}>
          <Box component="main" sx={{ flex: 1 }}>
            {children}
          </Box>
        </SiteFrame>
      </ThemeRuntimeProvider>
    </SiteSlugContext>
  )
}
