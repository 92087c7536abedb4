import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { Chrome } from '../draft/chrome'
import type { PresetOutcome } from '../presets/applyPresets'
import { ownPageStyle } from '../presets/pageLook'
import { merged, mergedPage } from '../shared/mergePages'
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

const CHROME_TOO = 'Header, menu and footer have changed too, on every page.'

/** Gives page, header, menu and footer their former look. What was edited since stays. */
function takeBack(builder: Builder, before: Draft, after: Draft) {
  editPage(builder, before.page.id, (page) => mergedPage(after.page, page, before.page))
  editChrome(builder, (chrome) => merged(after.chrome, chrome, before.chrome))
  builder.set({ outcome: { message: 'The former look is back.' } })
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
  if (!outcome.message) return builder.set({ outcome })
  if (draft.chrome !== before.chrome) showCards(builder, { branding: true })
  if (applyToAll && !(await applyPageStyleToAllPages(builder))) return

  const takeBackOthers = applyToAll ? builder.get().outcome.takeBack : undefined
  const isChromeChanged = draft.chrome.header !== before.chrome.header
  if (!isChromeChanged && !takeBackOthers) return builder.set({ outcome })
  builder.set({
    outcome: {
      message: `${outcome.message}. ${isChromeChanged ? `${CHROME_TOO} ` : ''}“Undo” takes back this page only.`,
      takeBack() {
        takeBack(builder, before, draft)
        takeBackOthers?.()
      },
    },
  })
}
