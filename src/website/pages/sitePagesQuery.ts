import { queryOptions } from '@tanstack/react-query'
import { bodyOf } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'

export async function listSitePages(companyId: number): Promise<EditedPage[]> {
  const body = await bodyOf(websiteBuilderApi.listPages(companyId))
  const pages = isRecord(body) ? body.items : body || []
  // An answer that cannot be read must not pass for a site without pages.
  if (!Array.isArray(pages)) throw new Error('The list of pages could not be read.')
  return pages.map((page) => normalizePage(page))
}

/** The pages of the draft, in the back end's order. */
export const sitePagesQuery = (companyId: number) =>
  queryOptions({ queryKey: ['website', companyId, 'pages'], queryFn: () => listSitePages(companyId) })

export const inMenuOrder = (pages: readonly EditedPage[]) => pages.toSorted((a, b) => a.sort_order - b.sort_order)

type Named = Partial<Record<'menu_title' | 'title' | 'slug', string | null>>

/** What a tab or a button calls the page at this place of a list. */
export const pageTabLabel = (page: Named, index: number) =>
  page.menu_title || page.title || page.slug || `Page ${index + 1}`

export const pageName = (page: Named) => page.title || page.menu_title || page.slug || 'Page'
