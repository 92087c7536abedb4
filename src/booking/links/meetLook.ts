import type { PageStyle } from '@/public_site/shared/pageStyle'
import { sitePages } from '@/public_site/shared/siteReaders'
import type { PublicSiteShell } from '@/public_site/shared/siteRecords'
import { sitePageStyle } from '../catalog/servicesPageLook'

const RELATED = ['meet', 'meet-artist', 'meet-with-artist', 'services-classic', 'services', 'jobs', 'careers']

/** The look of the meeting page: that of the site's most similar page, else of its home page, else of the whole site. */
export function meetPageStyle(site: PublicSiteShell | null | undefined, pageKey: string): PageStyle | null {
  const pages = sitePages(site)
  const similar = pages.filter(({ slug }) => [pageKey, ...RELATED].includes(slug.toLowerCase()))
  const home = pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  const { meta } = (site ?? {}) as { meta?: { pageStyle?: Record<string, unknown> } | null }
  const ofSite = { slug: '', page_style: meta?.pageStyle }
  return [...similar, home, ofSite].map(sitePageStyle).find(Boolean) ?? null
}
