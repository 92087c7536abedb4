import { errorMessage } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import type { PageBody } from './pageForm'

interface PageSave {
  /** Absent for a new page. */
  id?: EditedPage['id']
  body: PageBody
}

/** Creates or updates a page of the draft, and resolves to the page as it is stored. */
export function usePageSave(
  companyId: number,
  messages: { pageCreated: string; pageSaved: string },
  onSaved?: (page: EditedPage) => void,
) {
  return useAction({
    async mutationFn({ id, body }: PageSave): Promise<EditedPage> {
      const answer = await bodyOf(
        id === undefined
          ? websiteBuilderApi.createPage(companyId, body)
          : websiteBuilderApi.updatePage(companyId, id, body),
      )
      return normalizePage({ id, ...(answer || body) })
    },
    // The settings say whether the draft now differs from the live site.
    invalidates: [websiteSettingsQuery(companyId)],
    successText: (_page, { id }) => (id === undefined ? messages.pageCreated : messages.pageSaved),
    onSuccess: (page) => onSaved?.(page),
  })
}

/** The screen's own words, then the back end's reason, without which a taken slug could not be mended. */
export const withReason = (text: string, error: unknown) => `${text} ${errorMessage(error, '')}`.trim()

export const replacePage = (pages: readonly EditedPage[], saved: EditedPage) =>
  pages.map((page) => (page.id === saved.id ? saved : page))
