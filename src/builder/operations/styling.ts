/*
 * Puts a preset look on the open page and on the header, footer, theme and menu around it, and can
 * copy the page's style to the other pages. The drafts from before and after the preset are kept,
 * so that the outcome can offer to take the look back. Copying is an operation of its own kind
 * that makes the builder busy, while restyling the open page alone only edits the drafts.
 */
import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import { fill } from '@/core/i18n/useTexts'
import { merged } from '@/core/merge/merged'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { Chrome } from '../draft/chrome'
import type { PresetOutcome, StyleTexts } from '../presets/applyPresets'
import { ownPageStyle } from '../presets/pageLook'
import type { Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { changedChromeParts, draftOf } from '../state/selectors'
import { type CopiedStyle, copyStyleToOtherPages, takeBackLooks } from './copyStyle'
import { editChrome, editDraft } from './editing'
import { runOperation } from './runOperation'
import { catchUpWithBranding, catchUpWithNavStyle, checkedChrome, storeChrome } from './storing'
import { showCards } from './view'

interface Draft {
  page: EditedPage
  chrome: Chrome
}

export function applyPageStyleToAllPages(builder: Builder) {
  const copy = () => copyStyleToOtherPages(builder, ownPageStyle(draftOf(builder.get())))
  return runOperation(builder, async () => (await copy()).outcome, '')
}

/** Applies one of the functions of `presets/applyPresets` to the open page and to what stands around it. */
export async function restyle(
  builder: Builder,
  apply: (draft: Draft, texts: StyleTexts) => PresetOutcome<Draft>,
  { applyToAll = false } = {},
) {
  const texts = builder.texts.style
  flushPendingEdits()
  // Taken after the flush, so that taking the look back does not also lose what was just typed.
  const before = { page: draftOf(builder.get()), chrome: builder.get().chrome }
  const { draft, ...outcome } = apply(before, texts)
  editDraft(builder, () => draft.page)
  editChrome(builder, () => draft.chrome)
  // Without a message there is nothing to copy or take back, even with `applyToAll`.
  if (!outcome.message) return builder.set({ outcome })
  if (draft.chrome !== before.chrome) showCards(builder, { branding: true })

  async function restoreChrome() {
    // Read before the merge below, which itself makes the chrome differ from what is saved. Only a
    // look with nothing left unsaved has to be stored again once undone.
    const isSaved = !changedChromeParts(builder.get()).length
    if (isSaved) {
      await catchUpWithBranding(builder, builder.get().chrome)
      await catchUpWithNavStyle(builder)
    }
    // A three-way merge with the preset's result as its base. If the preset changed the header and
    // the footer was edited later, the old header returns and the footer edit stays.
    editChrome(builder, (chrome) => merged(draft.chrome, chrome, before.chrome))
    if (isSaved) await storeChrome(builder, checkedChrome(builder))
  }
  function told(copied?: CopiedStyle): Outcome {
    const isChromeChanged = draft.chrome.header !== before.chrome.header
    const failure = copied?.outcome.error ? copied.outcome : undefined
    if (!isChromeChanged && !copied?.restyled.length) return failure ?? outcome
    const message = fill(isChromeChanged ? texts.alsoChrome : texts.alsoPages, { done: outcome.message })
    // When copying restyled three pages and then failed, the error is shown, yet taking back
    // covers four: those three and the open one.
    return {
      ...(failure ?? { message }),
      takeBack() {
        const pages = [{ before: before.page, after: draft.page }, ...(copied?.restyled ?? [])]
        void takeBackLooks(builder, pages, restoreChrome)
      },
      staysOnOffer: true,
    }
  }
  if (!applyToAll) return builder.set({ outcome: told() })
  const copy = () => copyStyleToOtherPages(builder, ownPageStyle(draft.page))
  await runOperation(builder, async () => told(await copy()), '')
}
