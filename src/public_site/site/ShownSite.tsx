import Box from '@mui/material/Box'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { type CSSProperties, lazy, Suspense, useMemo } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame, useEmbedParams } from '@/core/hosts/embed'
import { JsonLd } from '@/core/ui/JsonLd'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { SeoHead } from '@/core/ui/SeoHead'
import { headerOverlap, startsWithHero } from '../chrome/headerLook'
import { SiteFooter } from '../chrome/SiteFooter'
import { SiteHeader } from '../chrome/SiteHeader'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { pageStyleCssVars } from '../shared/pageStyle'
import { SiteNavStyleInjector } from '../shared/SiteNavStyleInjector'
import type { SiteAddress } from '../shared/siteAddress'
import { pageLayout } from '../shared/sitePages'
import { siteCompany, siteThemeOverrides } from '../shared/siteReaders'
import type { PublicSiteShell } from '../shared/siteRecords'
import { withEmbedColor, withPageGround } from '../shared/siteTheme'
import { ThemeRuntimeProvider } from '../shared/ThemeRuntimeProvider'
import { useHeroPreload } from '../shared/useHeroPreload'
import { PageLook } from './PageLook'
import { pageMetadata } from './pageMetadata'
import { type PublicWebsite, siteFavicon, siteSeo } from './publicWebsite'
import type { RenderOverride } from './renderPlan'
import { SitePageBody } from './SitePageBody'
import { canEditSite } from './siteEditor'
import { useFavicon } from './useFavicon'
import { useManagerSettings } from './useManagerSettings'
import { useShownPage } from './useShownPage'
import type { useSiteContent } from './useSiteContent'

const BuiltInPage = lazy(async () => ({ default: (await import('./BuiltInPage')).BuiltInPage }))
const SiteReviewPrompt = lazy(async () => ({ default: (await import('./SiteReviewPrompt')).SiteReviewPrompt }))
const ManagerBar = lazy(async () => ({ default: (await import('./ManagerBar')).ManagerBar }))
const BAR_HEIGHT = 64

interface Props {
  address: SiteAddress
  content: ReturnType<typeof useSiteContent> & { website: PublicWebsite }
  onEdit: () => void
}

/** The site with the page that the address asks for, in the site's own frame and theme. */
export function ShownSite({ address, content, onEdit }: Props) {
  const { website, pages } = content
  const company = siteCompany(website)
  const { siteSlug, homeHref } = address
  const embed = useEmbedParams()
  const isFramed = isInsideFrame(useLocation().search)
  const isManager = canEditSite(company)
  const { settings, setSettings } = useManagerSettings(company?.id, isManager)
  const working = settings as PublicSiteShell | null
  const shown = useShownPage({ address, website, settings, pages })
  const { page, sections, override, style, servicesHref, hasServicesPage } = shown

  const hasHero = !override && startsWithHero(sections, pageLayout(page))
  const chrome = useSiteChrome({
    site: website,
    slug: siteSlug,
    managerSettings: working,
    pages,
    activeKey: page.slug,
    pageVars: pageStyleCssVars(style),
    pageBackground: style?.backgroundColor ?? undefined,
  })
  const seo = siteSeo(settings, website)
  const heroImage = website.preview?.hero?.image
  const described = {
    page,
    post: override?.post ?? null,
    seo,
    sections,
    heroImage,
    address,
    origin: window.location.origin,
  }
  const { head, structuredData } = useStable(pageMetadata({ ...described, siteTitle: chrome.title, logo: chrome.logo }))
  useHeroPreload(page.is_homepage ? heroImage : null)
  useFavicon(siteFavicon(website) || chrome.logo || '/favicon.ico')
  const overlap = { '--site-header-overlap': `${headerOverlap(chrome.header, hasHero)}px` } as CSSProperties

  return (
    <ThemeRuntimeProvider
      overrides={withPageGround(withEmbedColor(siteThemeOverrides(working, website), embed), style)}
    >
      <SeoHead {...head} />
      <JsonLd data={structuredData} />
      <PageLook style={style} navStyle={chrome.navStyle} />
      <SiteNavStyleInjector website={working ?? website} scopeSelector=".site-nav" />
      <Box style={overlap} sx={{ display: 'flex', flexDirection: 'column', minHeight: '100vh' }}>
        <Suspense fallback={<Box sx={{ height: BAR_HEIGHT }} />}>
          {isManager && (
            <ManagerBar
              company={company}
              settings={settings}
              onSettings={setSettings}
              onPublished={content.reload}
              onEdit={onEdit}
              servicesHref={hasServicesPage ? servicesHref : undefined}
              height={BAR_HEIGHT}
            />
          )}
        </Suspense>
        {!isFramed && <SiteHeader chrome={chrome} hasHero={hasHero} top={isManager ? BAR_HEIGHT : 0} />}
        <Box component="main" sx={{ flex: 1 }}>
          <Suspense fallback={<LoadingPage />}>
            {override ? (
              <BuiltInPage override={override} page={page} pages={pages} siteSlug={siteSlug} homeHref={homeHref} />
            ) : (
              <>
                {/* For pages of which no section has a title. */}
                <Box component="h1" sx={[visuallyHidden, { 'main:has(.page-scope h1) > &': { display: 'none' } }]}>
                  {page.is_homepage ? chrome.title : page.title}
                </Box>
                <SitePageBody
                  page={page}
                  sections={sections}
                  style={style}
                  siteSlug={siteSlug}
                  isLoading={content.isPageLoading && !sections.length}
                  error={!sections.length && content.pageError}
                  onRetry={content.reloadPage}
                />
              </>
            )}
          </Suspense>
        </Box>
        {!isFramed && <SiteFooter chrome={chrome} />}
        <Suspense>
          {!isFramed && asksForReview(page.slug, override) && <SiteReviewPrompt siteSlug={siteSlug} />}
        </Suspense>
      </Box>
    </ThemeRuntimeProvider>
  )
}

/** Nobody is interrupted while buying, looking after a booking, or reading the reviews. */
const asksForReview = (page: string, override: RenderOverride | null) =>
  override?.type !== 'basket' && !['reviews', 'my-bookings'].includes(page.toLowerCase())

/** The same object for as long as it says the same, so that the document's head is not written anew. */
function useStable<T>(value: T): T {
  const text = JSON.stringify(value)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text stands for the value
  return useMemo(() => value, [text])
}
