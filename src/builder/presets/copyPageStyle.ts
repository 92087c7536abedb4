import { errorMessage } from '@/core/http/errorMessage'
import { builderMessages } from '@/core/i18n/resources/en/manager.visualBuilder.messages'
import { type EditedPage, normalizePage } from '@/public_site/shared/sitePages'
import { withPageStyle } from './pageLook'
import type { PresetPageStyle } from './presetRecords'

type PageId = NonNullable<EditedPage['id']>

/** The builder's own way to the pages, so that a copy waits in line with its other saves. Each gives the answer's body. */
export interface PageStore {
  list(): Promise<unknown>
  read(id: PageId): Promise<unknown>
  update(id: PageId, page: EditedPage, former: EditedPage): Promise<unknown>
}

interface CopyOutcome {
  /** The pages that got the style, as they were stored; after a failure, those before it. */
  stored: EditedPage[]
  message?: string
  error?: string
}

/** Gives the look to every page but the open one, a page at a time, and stops at the first failure. Never rejects. */
export async function applyPageStyleToAllPages(
  style: PresetPageStyle | null,
  openPageId: PageId | undefined,
  pages: PageStore,
  texts = builderMessages.english.style,
): Promise<CopyOutcome> {
  const stored: EditedPage[] = []
  if (!style) return { stored, error: texts.nothingToApply }
  try {
    const listed = await pages.list()
    if (!Array.isArray(listed)) return { stored, error: texts.notAppliedToAll }
    for (const entry of listed) {
      const { id } = normalizePage(entry)
      if (id === undefined || String(id) === String(openPageId)) continue
      const page = (await pages.read(id)) || entry
      // A list may carry only the outline of a page; stored like that, the page would lose its sections.
      if (page === entry && !entry.content) return { stored, error: texts.notAppliedToAll }
      const former = normalizePage(page)
      const sent = withPageStyle(former, style)
      stored.push(normalizePage((await pages.update(id, sent, former)) || sent))
    }
    return { stored, message: texts.appliedToAll }
  } catch (failure) {
    return { stored, error: errorMessage(failure, texts.notAppliedToAll) }
  }
}
