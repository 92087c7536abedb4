import { useQueryClient } from '@tanstack/react-query'
import { createOrFind } from '@/core/http/createOrFind'
import { bodyOf } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { type EditedPage, normalizePage, withFollowingMenu, withKnownIds } from '@/public_site/shared/sitePages'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { type PageBody, pageBody, pageFormValues } from './pageForm'
import { listSitePages } from './sitePagesQuery'

interface PageSave {
  /** The page as it was; absent for a new one. */
  before?: EditedPage
  body: PageBody
}

async function readPage(companyId: number, id: string | number): Promise<PageBody> {
  const page = await bodyOf(websiteBuilderApi.getPage(companyId, id))
  // An answer that cannot be read must not pass for an empty page.
  if (!page?.content) throw new Error('The page could not be read.')
  return pageBody(pageFormValues(page))
}

/** Creates or updates a page of the draft, and resolves to the page as it is stored. */
export function usePageSave(
  companyId: number,
  messages: Record<'pageCreated' | 'pageSaved' | 'seenAfterPublish' | 'goneAfterPublish', string>,
  onSaved?: (page: EditedPage) => void,
) {
  const queryClient = useQueryClient()
  return useAction({
    read: async ({ before }: PageSave) => (before?.id ? readPage(companyId, before.id) : null),
    async mutationFn({ before, body }, latest): Promise<EditedPage> {
      if (!before?.id || !latest) {
        const made = await createOrFind(
          () => bodyOf(websiteBuilderApi.createPage(companyId, body)),
          () => listSitePages(companyId),
          ({ slug, title }) => slug === body.slug && title === body.title,
        )
        return normalizePage(made || body)
      }
      // The visual builder may have given the page's sections ids since it was loaded here.
      const joined = await joinEdits(
        withKnownIds(pageBody(pageFormValues(before)), latest),
        withKnownIds(body, latest),
        latest,
      )
      const merged = withFollowingMenu(joined, latest)
      const answer = await bodyOf(websiteBuilderApi.updatePage(companyId, before.id, merged))
      return normalizePage({ id: before.id, ...(answer || merged) })
    },
    // The settings say whether the draft now differs from the live site.
    invalidates: [websiteSettingsQuery(companyId)],
    successText({ published }, { before }) {
      const text = before ? messages.pageSaved : messages.pageCreated
      if (Boolean(published) === Boolean(before?.published)) return text
      if (published) return `${text} ${messages.seenAfterPublish}`
      const isLive = queryClient.getQueryData(websiteSettingsQuery(companyId).queryKey)?.is_live
      return isLive ? `${text} ${messages.goneAfterPublish}` : text
    },
    onSuccess: (page) => onSaved?.(page),
  })
}

/** The list after a save. A new home page takes the place of the former one. */
export const replacePage = (pages: readonly EditedPage[], saved: EditedPage) =>
  pages.map((page) => {
    if (page.id === saved.id) return saved
    return saved.is_homepage ? { ...page, is_homepage: false } : page
  })
