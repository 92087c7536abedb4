/*
 * Chooses the title, description, image and address that a shared link should show, and writes
 * them both as Open Graph tags and as readable rows.
 */
import { htmlToPlainText } from '@/public_site/shared/richText'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { escapeHtml, htmlPage } from '../core/html'
import { preview } from '../public_site/publicReads'
import type { StoredPage } from '../public_site/sites'

/** What a crawler that runs no scripts is given of a live site's home page: its sharing tags, also for people to read. */
export function sharingPage(name: string, { settings, pages }: { settings: SiteSettings; pages: StoredPage[] }) {
  const seo = settings.seo ?? {}
  const home = pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  const { hero } = preview(pages)
  const ownDescription = home?.og_description || seo.ogDescription || home?.seo_description || seo.metaDescription
  // An empty string falls through like a missing value; the page's own sharing texts come first,
  // and the title ends at the company's name.
  const tags = {
    title: home?.og_title || seo.ogTitle || home?.seo_title || seo.metaTitle || settings.site_title || name,
    description: ownDescription || htmlToPlainText(hero.subheading),
    image: home?.og_image_url || seo.ogImage || hero.image,
    url: seo.canonicalUrl,
  }
  // Tags without a value are left out.
  const filled = Object.entries(tags).flatMap(([key, value]) => (value ? [[key, escapeHtml(String(value))]] : []))
  const head = filled.map(([key, value]) => `<meta property="og:${key}" content="${value}">`).join('')
  const rows = filled.map(([key, value]) => `<p><small>og:${key}</small><br>${value}</p>`).join('')
  const page = htmlPage(tags.title, `<h1>Sharing preview</h1><article>${rows}</article>`)
  // A function inserts the tags as they are; in a plain replacement string, "$&" within a title
  // would be expanded.
  return page.replace('</head>', () => `${head}</head>`)
}
