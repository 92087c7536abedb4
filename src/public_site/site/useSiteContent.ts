import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useMemo } from 'react'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { errorStatus } from '@/core/http/errorMessage'
import { policyTitles } from '../shared/policyTitles'
import type { SiteAddress } from '../shared/siteAddress'
import type { SitePage } from '../shared/siteRecords'
import { homePageOf, selectedPageSlug, selectPublicPage, siteStyle } from './pageSelection'
import { hasSections, type PublicWebsite, websitePages, withPage } from './publicWebsite'

type PageAnswer = { page?: SitePage | null } & Partial<SitePage>

function fetchSite({ siteSlug, isCustomDomain }: SiteAddress): Promise<PublicWebsite | null> {
  const bySlug = () => publicSiteApi.getBySlug<PublicWebsite | null>(siteSlug)
  return isCustomDomain ? publicSiteApi.getByHost<PublicWebsite | null>().catch(bySlug) : bySlug()
}

async function fetchPage({ siteSlug, isCustomDomain }: SiteAddress, slug: string): Promise<SitePage | null> {
  const bySlug = () => publicSiteApi.getPage<PageAnswer | null>(siteSlug, slug)
  const answer = await (isCustomDomain ? publicSiteApi.getPageByHost<PageAnswer | null>(slug).catch(bySlug) : bySlug())
  const page = answer?.page ?? answer
  return page?.slug ? (page as SitePage) : null
}

/** The page of this name, or the one that stands in for it. */
async function findPage(address: SiteAddress, slug: string, pages: SitePage[]): Promise<SitePage | null> {
  if (Object.hasOwn(policyTitles, slug)) {
    const own = await fetchPage(address, slug).catch(ignoreMissing)
    return own ?? (await import('./policyPages')).buildPolicyPage(slug, siteStyle(pages))
  }
  const home = homePageOf(pages)
  // An address that names no page shows the home page, whose content may not have come either.
  if (!home || hasSections(home) || selectPublicPage(pages, slug) !== home) return fetchPage(address, slug)
  const named = home.slug.toLowerCase() === slug ? null : await fetchPage(address, slug).catch(ignoreMissing)
  return named ?? fetchPage(address, home.slug)
}

const isMissing = (failure: unknown) => errorStatus(failure) === 404

function ignoreMissing(failure: unknown): null {
  if (isMissing(failure)) return null
  throw failure
}

/** The tenant's website, and the content of the page that is asked for when the website came without it. */
export function useSiteContent(address: SiteAddress, pageName: string) {
  const { siteSlug, isCustomDomain } = address
  const site = useQuery({
    queryKey: ['public-website', siteSlug, isCustomDomain],
    queryFn: () => fetchSite(address),
    enabled: Boolean(siteSlug),
  })
  const listed = useMemo(() => (site.data ? websitePages(site.data) : []), [site.data])

  const slug = selectedPageSlug(listed, pageName)?.toLowerCase() ?? ''
  const isOutline = !hasSections(listed.find((page) => page.slug.toLowerCase() === slug))
  const ofThisLoad = ['public-page', siteSlug, isCustomDomain, site.dataUpdatedAt]
  const content = useQuery({
    queryKey: [...ofThisLoad, slug],
    queryFn: () => findPage(address, slug, listed),
    enabled: Boolean(site.data && siteSlug && slug) && isOutline,
    // A page is fetched once for each time that the site is loaded.
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    retryOnMount: true,
  })

  const queries = useQueryClient()
  const fetched = queries.getQueriesData<SitePage | null>({ queryKey: ofThisLoad }).map(([, page]) => page)
  const key = fetched.map((page) => page?.slug).join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key changes whenever another page has been fetched
  const pages = useMemo(() => fetched.reduce<SitePage[]>(withPage, listed), [listed, key])

  return {
    website: site.data ?? null,
    error: site.error,
    isLoading: site.isLoading,
    reload: site.refetch,
    pages,
    /** The page's own content is on its way, or did not come. */
    isPageLoading: content.isLoading,
    pageError: isMissing(content.error) ? null : content.error,
    reloadPage: content.refetch,
  }
}
