import { bodyOf } from '@/core/http/requestParts'
import type { EditedPage } from '@/public_site/shared/sitePages'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { readyPage } from '../draft/pageChanges'
import { withKeysOf } from '../draft/sectionKeys'
import { applyPageStyleToAllPages } from '../presets/copyPageStyle'
import { withPageStyle } from '../presets/pageLook'
import type { PresetPageStyle } from '../presets/presetRecords'
import { mergedPage } from '../shared/mergePages'
import type { BuilderState, Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf, storedPage } from '../state/selectors'
import { listedWith, withEditedPage, withUnpublishedChanges } from '../state/transitions'
import { listPages } from './loadSite'
import { failedOutcome, runOperation } from './runOperation'
import { sendPage, storePage } from './storing'

interface RestyledPage {
  before: EditedPage
  after: EditedPage
}

const TAKE_BACK_FAILED = 'Not every page has its former look back.'

/**
 * Gives pages their former look. What was edited since stays, and the open page is saved with its other edits. After a
 * failure it may be done again.
 */
function takeBackLooks(builder: Builder, pages: readonly RestyledPage[]) {
  async function restore(): Promise<Outcome> {
    for (const { before, after } of pages) {
      builder.set((state) => withEditedPage(state, after.id, (page) => mergedPage(after, page, before)))
      if (after.id !== undefined && builder.get().closedDrafts.has(after.id)) await storePage(builder, after.id)
    }
    return { message: 'The former look is back on every page.' }
  }
  const failed = (failure: unknown): Outcome => ({
    ...failedOutcome(failure, TAKE_BACK_FAILED),
    takeBack: () => takeBackLooks(builder, pages),
  })
  return runOperation(builder, () => restore().catch(failed), TAKE_BACK_FAILED)
}

/** Gives a look to every page but the open one. A step of an operation; it never rejects. */
export async function copyStyleToOtherPages(builder: Builder, style: PresetPageStyle | null): Promise<Outcome> {
  const restyled: RestyledPage[] = []
  const { stored, ...outcome } = await applyPageStyleToAllPages(style, draftOf(builder.get()).id, {
    list: () => listPages(builder.companyId),
    async read(id) {
      const page = await bodyOf(websiteBuilderApi.getPage(builder.companyId, id))
      return page && readyPage(page)
    },
    async update(_id, page, before) {
      const after = await sendPage(builder, page)
      restyled.push({ before, after })
      return after
    },
  })

  function withStyledPage(state: BuilderState, styled: (typeof stored)[number]): BuilderState {
    const page = withKeysOf(storedPage(state, styled.id), readyPage(styled))
    const listed = withUnpublishedChanges({ ...state, pages: listedWith(state.pages, page) })
    const hasDraft = page.id !== undefined && state.closedDrafts.has(page.id)
    return hasDraft ? withEditedPage(listed, page.id, (draft) => withPageStyle(draft, style ?? {})) : listed
  }
  builder.set((state) => stored.reduce(withStyledPage, state))
  return { ...outcome, ...(restyled.length > 0 && { takeBack: () => takeBackLooks(builder, restyled) }) }
}
