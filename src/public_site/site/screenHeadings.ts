import { labPageMeta } from '../shared/sitePages'
import type { SitePage } from '../shared/siteRecords'

type Meta = Record<string, unknown>

/** Records name the same heading in several ways. */
const firstOf = (meta: Meta, ...names: string[]) =>
  names.map((name) => (typeof meta[name] === 'string' ? meta[name].trim() : '')).find(Boolean) ?? ''

/** What stands above the services: the owner's words, else "Available" and the page's name in the plural. */
export function servicesHeading(page: SitePage): string {
  const meta = labPageMeta(page)
  const written = firstOf(meta, 'servicesHeading', 'services_heading', 'servicesTitle', 'services_title')
  const name = page.menu_title || page.title
  if (written || !name) return written
  return `Available ${name}${/s$|available/i.test(name) ? '' : 's'}`
}

export function productsHeadings(page: SitePage) {
  const meta = labPageMeta(page)
  const written = firstOf(meta, 'productsHeading', 'products_heading', 'productsTitle', 'products_title')
  return {
    heading: written || page.menu_title || page.title || '',
    subheading: firstOf(meta, 'productsSubheading', 'products_subheading', 'productsSubtitle', 'products_subtitle'),
  }
}
