import { queryOptions } from '@tanstack/react-query'
import type { WebsiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill } from '@/core/i18n/useTexts'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'
import { listDraftPages } from '../shared/listDraftPages'

export const listSitePages = async (companyId: number): Promise<EditedPage[]> =>
  (await listDraftPages(companyId)).map((page) => normalizePage(page))

/** The pages of the draft, in the back end's order. */
export const sitePagesQuery = (companyId: number) =>
  queryOptions({ queryKey: ['website', companyId, 'pages'], queryFn: () => listSitePages(companyId) })

export const inMenuOrder = (pages: readonly EditedPage[]) => pages.toSorted((a, b) => a.sort_order - b.sort_order)

type Texts = WebsiteToolTexts['pages']
type Named = Partial<Record<'menu_title' | 'title' | 'slug', string | null>>

/** What a tab or a button calls the page at this place of a list. */
export const pageTabLabel = (page: Named, index: number, { numbered }: Texts) =>
  page.menu_title || page.title || page.slug || fill(numbered, { number: index + 1 })

export const pageName = (page: Named, { unnamed }: Texts) => page.title || page.menu_title || page.slug || unnamed
