/*
 * Works out the title, description, address and image with which search results and shared links
 * will show a page, falling back field by field from the page to the site.
 */
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSeoSettings } from '@/public_site/shared/websiteSettings'
import { canonicalPreviewUrl } from '../state/siteAddresses'

/** How a page will be listed and shared: in its own words, else in the site's. */
export function seoPreview(
  page: EditedPage,
  site: SiteSeoSettings,
  siteSlug: string,
  { noDescription }: { noDescription: string },
) {
  const baseUrl = site.canonicalUrl || site.slugBaseUrl || ''
  // `||` lets an empty string fall through as well. With no title set on page or site, the slug
  // `about-us` gives "about us".
  const title = page.seo_title || page.title || site.metaTitle || page.slug.replaceAll('-', ' ') || siteSlug
  const description = page.seo_description || site.metaDescription || noDescription
  return {
    hasAddress: Boolean(baseUrl),
    search: { title, description, url: canonicalPreviewUrl(page, baseUrl) },
    social: {
      title: page.og_title || title,
      description: page.og_description || page.seo_description || site.ogDescription || description,
      image: page.og_image_url || site.ogImage || '',
    },
  }
}
