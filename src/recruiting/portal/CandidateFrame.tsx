import Box from '@mui/material/Box'
import GlobalStyles from '@mui/material/GlobalStyles'
import { useQuery } from '@tanstack/react-query'
import { lazy, type ReactNode, Suspense } from 'react'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { isOffLine, siteShellQuery, useRememberedSite } from '@/public_site/shared/knownSite'
import { SiteShell } from '@/public_site/shared/SiteShell'

/** Only a page without a tenant's look needs it. */
const BackOfficeTheme = lazy(async () => ({
  default: (await import('@/core/theme/BackOfficeTheme')).BackOfficeTheme,
}))

interface Props {
  /** Empty when no tenant is known. */
  slug: string
  /** What the site's menu marks. */
  activeKey?: string
  children: ReactNode
}

/** More specific than the platform's palette, whose ground, dark perhaps, would otherwise show around the cards. */
const siteGround = {
  'html body': { background: 'var(--korv-bg)', color: 'var(--korv-text)', fontFamily: 'var(--korv-font)' },
}

/**
 * A candidate's page inside the tenant's site. Without a tenant, or when its site cannot be loaded, the page stands alone.
 * Another slug draws the page anew, so its queries belong above this frame.
 */
export function CandidateFrame({ slug, activeKey, children }: Props) {
  const site = useQuery({ ...siteShellQuery(slug), enabled: Boolean(slug) })
  // A business without a website hires too.
  useRememberedSite(slug, site.data ?? isOffLine(site.error), site.error)
  if (site.isLoading) return <LoadingPage />

  if (!site.data)
    return (
      <Suspense fallback={<LoadingPage />}>
        <BackOfficeTheme>
          <main>{children}</main>
        </BackOfficeTheme>
      </Suspense>
    )
  return (
    <SiteShell slug={slug} activeKey={activeKey} initialSite={site.data}>
      <GlobalStyles styles={siteGround} />
      <Box sx={{ minHeight: '100dvh' }}>{children}</Box>
    </SiteShell>
  )
}
