/*
 * Picks the page named by the `page` query parameter and works out the sections, style and
 * override it is drawn with. Sign-in state, default style and services link are worked out on each
 * render, outside the memo, and listed as its dependencies, so a change in one of them gives a new
 * plan. The caller must pass at least one page, because the selected page is used without a null
 * check.
 */
import { useMemo } from 'react'
import { useSearchParams } from 'react-router'
import { servicesPageSlug } from '../chrome/builtInPages'
import type { SiteAddress } from '../shared/siteAddress'
import { pageStyleFromSections } from '../shared/sitePages'
import { siteNavOverrides } from '../shared/siteReaders'
import type { PublicSiteShell, SitePage } from '../shared/siteRecords'
import type { SiteSettings } from '../shared/websiteSettings'
import { selectPublicPage } from './pageSelection'
import { defaultPageStyle, type PublicWebsite } from './publicWebsite'
import { resolvePageRender } from './renderPlan'
import { isClientSignedIn } from './siteEditor'

interface Source {
  address: SiteAddress
  website: PublicWebsite
  /** What the site's manager is working on. */
  settings: SiteSettings | null
  /** At least one page. */
  pages: SitePage[]
}

export type ShownPage = ReturnType<typeof useShownPage>

/** The page that the address asks for, as it is to be drawn. */
export function useShownPage({ address, website, settings, pages }: Source) {
  const [query] = useSearchParams()
  const name = query.get('page')?.trim() ?? ''
  const post = query.get('post')?.trim() ?? ''
  const isClient = isClientSignedIn()
  const defaultStyle = defaultPageStyle(settings, website)
  const nav = siteNavOverrides(settings as PublicSiteShell | null, website)
  const services = servicesPageSlug(nav, pages)
  const servicesHref = `${address.homeHref}?page=${encodeURIComponent(services)}`
  // Case is ignored, so a page with the slug `Services` counts as the target of `?page=services`.
  const hasServicesPage = pages.some(({ slug }) => slug.toLowerCase() === services.toLowerCase())

  return useMemo(() => {
    const page = selectPublicPage(pages, name) as SitePage
    const plan = resolvePageRender(page, { pages, address, post, isClient, servicesHref, defaultStyle })
    // The plan's style wins, then the one in the page's sections, then the site's default; only
    // null or undefined moves on to the next.
    const style = plan.styleProps ?? pageStyleFromSections(page) ?? defaultStyle
    return { page, sections: plan.sections, override: plan.renderOverride, style, servicesHref, hasServicesPage }
  }, [pages, name, address, post, isClient, servicesHref, hasServicesPage, defaultStyle])
}
