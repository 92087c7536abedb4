/*
 * Draws a loaded site around the page that the address asks for. The settings a manager is working
 * on flow, next to the published website, into the choice of the page, the chrome and the theme,
 * so that unpublished changes show in place. The chosen page then yields either an override, drawn
 * by a built-in page, or sections, drawn as the owner's own page. The manager's bar hands changed
 * settings back to the same state, which renders all of this again, and asks for the content anew
 * after publishing.
 */
import Box from '@mui/material/Box'
import { lazy, Suspense } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame } from '@/core/hosts/embed'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { startsWithHero } from '../chrome/headerLook'
import { SiteFrame } from '../chrome/SiteFrame'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { pageStyleCssVars } from '../shared/pageStyle'
import type { SiteAddress } from '../shared/siteAddress'
import { pageLayout } from '../shared/sitePages'
import { siteCompany, siteThemeOverrides } from '../shared/siteReaders'
import type { PublicSiteShell } from '../shared/siteRecords'
import { ThemeRuntimeProvider } from '../shared/ThemeRuntimeProvider'
import { PageLook } from './PageLook'
import type { PublicWebsite } from './publicWebsite'
import type { RenderOverride } from './renderPlan'
import { SiteHead } from './SiteHead'
import { SitePageBody } from './SitePageBody'
import { canEditSite } from './siteEditor'
import { useManagerSettings } from './useManagerSettings'
import { useShownPage } from './useShownPage'
import type { useSiteContent } from './useSiteContent'

/**
 * These three load when they are first rendered, so a visitor who never meets the bar or a
 * built-in page does not download them.
 */
const BuiltInPage = lazy(async () => ({ default: (await import('./BuiltInPage')).BuiltInPage }))
const SiteReviewPrompt = lazy(async () => ({ default: (await import('./SiteReviewPrompt')).SiteReviewPrompt }))
const ManagerBar = lazy(async () => ({ default: (await import('./ManagerBar')).ManagerBar }))
/**
 * The bar, its placeholder and the frame share this height, so that the page does not jump when
 * the bar arrives.
 */
const BAR_HEIGHT = 64

interface Props {
  address: SiteAddress
  /**
   * The website is narrowed to one that exists; the caller has to test for null before it renders
   * this component.
   */
  content: ReturnType<typeof useSiteContent> & { website: PublicWebsite }
  onEdit: () => void
}

/** The site with the page that the address asks for, in the site's own frame and theme. */
export function ShownSite({ address, content, onEdit }: Props) {
  const { website, pages } = content
  const company = siteCompany(website)
  const { siteSlug, homeHref } = address
  const isFramed = isInsideFrame(useLocation().search)
  const isManager = canEditSite(company)
  // The hook is called for visitors too, since hooks may not be conditional; `isManager` tells it
  // whom it serves.
  const { settings, setSettings } = useManagerSettings(company?.id, isManager)
  const working = settings as PublicSiteShell | null
  const shown = useShownPage({ address, website, settings, pages })
  const { page, sections, override, style } = shown
  const chrome = useSiteChrome({
    site: website,
    slug: siteSlug,
    managerSettings: working,
    pages,
    activeKey: page.slug,
    pageVars: pageStyleCssVars(style),
    pageBackground: style?.backgroundColor ?? undefined,
  })
  // For anyone but a manager this is `false`, which React draws as nothing, and the frame gets a
  // bar height of 0 to match.
  const bar = isManager && (
    <Suspense fallback={<Box sx={{ height: BAR_HEIGHT }} />}>
      <ManagerBar
        company={company}
        settings={settings}
        onSettings={setSettings}
        onPublished={content.reload}
        onEdit={onEdit}
        servicesHref={shown.hasServicesPage ? shown.servicesHref : undefined}
        height={BAR_HEIGHT}
      />
    </Suspense>
  )

  // The hero test is skipped under an override, because the page's sections are not drawn then.
  // The review prompt has a Suspense without a fallback, so nothing shows in its place while it
  // loads, and inside a frame it is left out.
  return (
    <ThemeRuntimeProvider overrides={siteThemeOverrides(working, website)} pageStyle={style}>
      <SiteHead website={website} settings={settings} shown={shown} chrome={chrome} />
      <PageLook style={style} navStyle={chrome.navStyle} />
      <SiteFrame
        chrome={chrome}
        hasHero={!override && startsWithHero(sections, pageLayout(page))}
        isBare={isFramed}
        bar={bar}
        barHeight={isManager ? BAR_HEIGHT : 0}
      >
        <Box component="main" sx={{ flex: 1 }}>
          <Suspense fallback={<LoadingPage />}>
            {override ? (
              <BuiltInPage override={override} page={page} pages={pages} siteSlug={siteSlug} homeHref={homeHref} />
            ) : (
              <SitePageBody
                shown={shown}
                title={page.is_homepage ? chrome.title : page.title}
                siteSlug={siteSlug}
                content={content}
              />
            )}
          </Suspense>
        </Box>
      </SiteFrame>
      <Suspense>{!isFramed && asksForReview(page.slug, override) && <SiteReviewPrompt siteSlug={siteSlug} />}</Suspense>
    </ThemeRuntimeProvider>
  )
}

/** Nobody is interrupted while buying, looking after a booking, or reading the reviews. */
const asksForReview = (page: string, override: RenderOverride | null) =>
  override?.type !== 'basket' && !['reviews', 'my-bookings'].includes(page.toLowerCase())
