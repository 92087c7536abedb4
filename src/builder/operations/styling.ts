import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { Chrome } from '../draft/chrome'
import { merged, mergedPage } from '../draft/merge'
import type { PresetOutcome } from '../presets/applyPresets'
import { ownPageStyle } from '../presets/pageLook'
import type { Builder } from '../state/createBuilder'
import { draftOf } from '../state/selectors'
import { copyStyleToOtherPages } from './copyStyle'
import { editChrome, editDraft, editPage } from './editing'
import { runOperation } from './runOperation'
import { showCards } from './view'

interface Draft {
  page: EditedPage
  chrome: Chrome
}

export const applyPageStyleToAllPages = (builder: Builder) =>
  runOperation(builder, () => copyStyleToOtherPages(builder, ownPageStyle(draftOf(builder.get()))), '')

const BEYOND_UNDO = 'Header, menu and footer have changed too, on every page. “Undo” takes back this page only.'

/** Gives page, header, menu and footer their former look. What was edited since stays. */
function takeBack(builder: Builder, before: Draft, after: Draft, hasOtherPages: boolean) {
  editPage(builder, before.page.id, (page) => mergedPage(after.page, page, before.page))
  editChrome(builder, (chrome) => merged(after.chrome, chrome, before.chrome))
  const others = 'The other pages keep the new one until you press “Apply Page Style to all pages”.'
  builder.set({ outcome: { message: `The former look is back.${hasOtherPages ? ` ${others}` : ''}` } })
}

/** Applies one of the functions of `presets/applyPresets` to the open page and to what stands around it. */
export async function restyle(
  builder: Builder,
  apply: (draft: Draft) => PresetOutcome<Draft>,
  { applyToAll = false } = {},
) {
  flushPendingEdits()
  const before = { page: draftOf(builder.get()), chrome: builder.get().chrome }
  const { draft, ...outcome } = apply(before)
  editDraft(builder, () => draft.page)
  editChrome(builder, () => draft.chrome)
  if (outcome.message && draft.chrome !== before.chrome) showCards(builder, { branding: true })
  const isBeyondUndo = draft.chrome.header !== before.chrome.header
  if (applyToAll && !(await applyPageStyleToAllPages(builder))) return
  builder.set({
    outcome: isBeyondUndo
      ? {
          message: `${outcome.message}. ${BEYOND_UNDO}`,
          takeBack: () => takeBack(builder, before, draft, applyToAll),
        }
      : outcome,
  })
}
