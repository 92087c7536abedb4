import { useQuery, useQueryClient } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import { useAction } from '@/core/http/useAction'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { useTexts } from '@/core/i18n/useTexts'
import { notify } from '@/core/ui/notify'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'
import { listSitePages, sitePagesQuery } from '../pages/sitePagesQuery'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'

interface PageList {
  pages: EditedPage[]
  /** They are the public site's, since the draft's could not be listed. */
  isReadOnly: boolean
}

async function loadPageList(companyId: number, slug: string): Promise<PageList> {
  try {
    return { pages: await listSitePages(companyId), isReadOnly: false }
  } catch (error) {
    if (!slug) throw error
    console.warn('[website-manager] falling back to public site pages for slug', slug)
    const { data: site } = await websiteBuilderApi.publicBySlug(slug).catch((failure) => {
      console.warn('[website-manager] unable to load pages via public slug fallback')
      throw failure
    })
    return { pages: listIn(site, 'pages').map((page) => normalizePage(page)), isReadOnly: true }
  }
}

/** The manager's list of pages, which falls back to a snapshot of the public site at `slug`. */
export function usePageList(companyId: number, slug: string) {
  const { messages } = useTexts(websiteManagerTexts)
  const queryClient = useQueryClient()
  const queryKey = [...sitePagesQuery(companyId).queryKey, 'or public']

  const query = useQuery({
    queryKey,
    async queryFn() {
      const list = await loadPageList(companyId, slug)
      if (list.isReadOnly) notify(messages.publicSnapshot, { variant: 'info' })
      return list
    },
  })
  const refreshing = useAction({
    mutationFn: () => loadPageList(companyId, slug),
    onSuccess: (list) => queryClient.setQueryData(queryKey, list),
    successText: ({ isReadOnly }) => (isReadOnly ? messages.pagesRefreshedPublic : messages.pagesRefreshed),
  })

  /** Tells the list of a save. A list that never loaded is asked for again: one page must not pass for all. */
  function change(update: (pages: EditedPage[]) => EditedPage[]) {
    const list = queryClient.setQueryData<PageList>(queryKey, (held) => held && { ...held, pages: update(held.pages) })
    if (!list) void query.refetch()
  }

  return { query, refreshing, change }
}
