import { useMemo } from 'react'
import { JsonLd } from '@/core/ui/JsonLd'
import { SeoHead } from '@/core/ui/SeoHead'
import type { SiteChrome } from '../chrome/useSiteChrome'
import { useHeroPreload } from '../shared/useHeroPreload'
import type { SiteSettings } from '../shared/websiteSettings'
import { pageMetadata } from './pageMetadata'
import { type PublicWebsite, siteSeo } from './publicWebsite'
import type { ShownPage } from './useShownPage'

interface Props {
  website: PublicWebsite
  /** What the site's manager is working on. */
  settings: SiteSettings | null
  shown: ShownPage
  chrome: SiteChrome
}

/** The page's title, and what search engines and shared links tell of it. */
export function SiteHead({ website, settings, shown, chrome }: Props) {
  const { page, sections, override } = shown
  const heroImage = website.preview?.hero?.image
  const { head, structuredData } = useStable(
    pageMetadata({
      page,
      sections,
      heroImage,
      post: override?.post ?? null,
      seo: siteSeo(settings, website),
      siteTitle: chrome.title,
      logo: chrome.logo,
      address: chrome.address,
      origin: window.location.origin,
    }),
  )
  useHeroPreload(page.is_homepage ? heroImage : null)
  return (
    <>
      <SeoHead {...head} />
      <JsonLd data={structuredData} />
    </>
  )
}

/** The same object for as long as it says the same, so that the document's head is not written anew. */
function useStable<T>(value: T): T {
  const text = JSON.stringify(value)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text stands for the value
  return useMemo(() => value, [text])
}
