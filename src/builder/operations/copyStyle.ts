import { errorStatus, isOutcomeUnknown } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { isSame, merged } from '@/core/merge/merged'
import { changedFields } from '@/core/ui/form/changedFields'
import { type EditedPage, ensureSectionIds } from '@/public_site/shared/sitePages'
import { listDraftPages } from '@/website/shared/listDraftPages'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { readyPage } from '../draft/pageChanges'
import { withKeysOf } from '../draft/sectionKeys'
import { applyPageStyleToAllPages, type PageStore } from '../presets/copyPageStyle'
import { ownPageStyle, withPageStyle } from '../presets/pageLook'
import type { PresetPageStyle } from '../presets/presetRecords'
import type { BuilderState, Outcome, RestyledPage } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { changedPages, draftOf, storedPage } from '../state/selectors'
import { listedWith, withEditedPage, withUnpublishedChanges } from '../state/transitions'
import { failedOutcome, runOperation } from './runOperation'
import { catchUpWithPage, sendPage, storePage } from './storing'

export interface CopiedStyle {
  outcome: Outcome
  /** The pages that looked different before. */
  restyled: RestyledPage[]
}

function unlessDeleted(failure: unknown) {
  if (errorStatus(failure) !== 404) throw failure
}

/** What was edited since stays. Of a look, these are single colours and the like, also on a page that had none before. */
function withFormerLook(page: EditedPage, { before, after }: RestyledPage): EditedPage {
  const restored = merged(after, page, before)
  const [present, given, former] = [page, after, before].map(ownPageStyle)
  if (!present || !given || isSame(present, given) || isSame(present, former)) return restored
  return withPageStyle(restored, { ...former, ...changedFields(given, present) })
}

/**
 * Gives pages their former look. What was edited since stays. That may have been in another tab, so a look that is saved is
 * read again first, and its former one saved in its place; one that is not leaves nothing behind. An open page with unsaved
 * edits is saved with these. After a failure it may be done again.
 */
export function takeBackLooks(builder: Builder, pages: readonly RestyledPage[], restoreChrome?: () => Promise<void>) {
  const { takenBack, notTakenBack } = builder.texts.style

  async function restorePage(restyled: RestyledPage) {
    const { id } = restyled.after
    const isSaved = !changedPages(builder.get()).some((page) => page.id === id)
    if (id !== undefined && isSaved) await catchUpWithPage(builder, id)
    builder.set((state) => withEditedPage(state, id, (page) => withFormerLook(page, restyled)))
    if (id !== undefined && (isSaved || builder.get().closedDrafts.has(id))) await storePage(builder, id)
  }
  async function restore(): Promise<Outcome> {
    // Else the next save would copy the look again.
    builder.set({ applyToAllPages: false })
    await restoreChrome?.()
    for (const restyled of pages) await restorePage(restyled).catch(unlessDeleted)
    return { message: takenBack }
  }
  const failed = (failure: unknown): Outcome => ({
    error: notTakenBack,
    ...failedOutcome(failure, notTakenBack),
    takeBack: () => takeBackLooks(builder, pages, restoreChrome),
    staysOnOffer: true,
  })
  return runOperation(builder, () => restore().catch(failed), notTakenBack)
}

/** Gives a look to every page but the open one. A step of an operation; it never rejects. */
export async function copyStyleToOtherPages(builder: Builder, style: PresetPageStyle | null): Promise<CopiedStyle> {
  const restyled: RestyledPage[] = []
  const pages: PageStore = {
    list: () => listDraftPages(builder.companyId),
    async read(id) {
      const page = await bodyOf(websiteBuilderApi.getPage(builder.companyId, id))
      return page && readyPage(page)
    },
    async update(_id, page, before) {
      const sent = ensureSectionIds(page)
      const after = await sendPage(builder, sent).catch((failure) => {
        // It may have its new look all the same.
        if (isOutcomeUnknown(failure)) restyled.push({ before, after: readyPage(sent) })
        throw failure
      })
      if (!isSame(before.content, after.content)) restyled.push({ before, after })
      return after
    },
  }
  const openId = draftOf(builder.get()).id
  const { stored, ...outcome } = await applyPageStyleToAllPages(style, openId, pages, builder.texts.style)

  function withStyledPage(state: BuilderState, styled: (typeof stored)[number]): BuilderState {
    const page = withKeysOf(storedPage(state, styled.id), readyPage(styled))
    const listed = withUnpublishedChanges({ ...state, pages: listedWith(state.pages, page) })
    const hasDraft = page.id !== undefined && state.closedDrafts.has(page.id)
    return hasDraft ? withEditedPage(listed, page.id, (draft) => withPageStyle(draft, style ?? {})) : listed
  }
  builder.set((state) => stored.reduce(withStyledPage, state))
  const savedLook = ownPageStyle(storedPage(builder.get(), draftOf(builder.get()).id))
  if (!isSame(savedLook, style)) builder.set(({ triedOn }) => ({ triedOn: [...restyled, ...triedOn] }))
  const offer = restyled.length > 0 && { takeBack: () => takeBackLooks(builder, restyled), staysOnOffer: true }
  return { outcome: { ...outcome, ...offer }, restyled }
}
