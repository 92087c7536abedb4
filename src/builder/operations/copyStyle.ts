import { bodyOf } from '@/core/http/requestParts'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { readyPage } from '../draft/pageChanges'
import { withKeysOf } from '../draft/sectionKeys'
import { applyPageStyleToAllPages } from '../presets/copyPageStyle'
import { withPageStyle } from '../presets/pageLook'
import type { PresetPageStyle } from '../presets/presetRecords'
import type { BuilderState, Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf, storedPage } from '../state/selectors'
import { listedWith, withEditedPage, withUnpublishedChanges } from '../state/transitions'
import { listPages } from './loadSite'
import { sendPage } from './storing'

/** Gives a look to every page but the open one. A step of an operation; it never rejects. */
export async function copyStyleToOtherPages(builder: Builder, style: PresetPageStyle | null): Promise<Outcome> {
  const { stored, ...outcome } = await applyPageStyleToAllPages(style, draftOf(builder.get()).id, {
    list: () => listPages(builder.companyId),
    read: (id) => bodyOf(websiteBuilderApi.getPage(builder.companyId, id)),
    update: (_id, page) => sendPage(builder, page),
  })

  function withStyledPage(state: BuilderState, styled: (typeof stored)[number]): BuilderState {
    const page = withKeysOf(storedPage(state, styled.id), readyPage(styled))
    const listed = withUnpublishedChanges({ ...state, pages: listedWith(state.pages, page) })
    const hasDraft = page.id !== undefined && state.closedDrafts.has(page.id)
    return hasDraft ? withEditedPage(listed, page.id, (draft) => withPageStyle(draft, style ?? {})) : listed
  }
  builder.set((state) => stored.reduce(withStyledPage, state))
  return outcome
}
