import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import type { PageBody } from './pageForm'

interface PageSave {
  /** The page as it was; absent for a new one. */
  before?: EditedPage
  body: PageBody
}

/** Creates or updates a page of the draft, and resolves to the page as it is stored. */
export function usePageSave(
  companyId: number,
  messages: { pageCreated: string; pageSaved: string; seenAfterPublish: string },
  onSaved?: (page: EditedPage) => void,
) {
  return useAction({
    async mutationFn({ before, body }: PageSave): Promise<EditedPage> {
      const id = before?.id
      const answer = await bodyOf(
        id === undefined
          ? websiteBuilderApi.createPage(companyId, body)
          : websiteBuilderApi.updatePage(companyId, id, body),
      )
      return normalizePage({ id, ...(answer || body) })
    },
    async findDone({ before, body }) {
      if (before) return false
      const pages = listIn<SitePage>(await bodyOf(websiteBuilderApi.listPages(companyId)), 'items')
      const made = pages.find(({ slug, title }) => slug === body.slug && title === body.title)
      return made && normalizePage(made)
    },
    // The settings say whether the draft now differs from the live site.
    invalidates: [websiteSettingsQuery(companyId)],
    successText({ published }, { before }) {
      const text = before ? messages.pageSaved : messages.pageCreated
      const isChanged = Boolean(published) !== Boolean(before?.published)
      return isChanged ? `${text} ${messages.seenAfterPublish}` : text
    },
    onSuccess: (page) => onSaved?.(page),
  })
}

export const replacePage = (pages: readonly EditedPage[], saved: EditedPage) =>
  pages.map((page) => (page.id === saved.id ? saved : page))
