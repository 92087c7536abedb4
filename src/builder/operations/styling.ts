import { flushPendingEdits } from '@/builder_inspector/shared/sectionEditor'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { Chrome } from '../draft/chrome'
import type { PresetOutcome } from '../presets/applyPresets'
import { ownPageStyle } from '../presets/pageLook'
import type { Builder } from '../state/createBuilder'
import { draftOf } from '../state/selectors'
import { copyStyleToOtherPages } from './copyStyle'
import { editChrome, editDraft } from './editing'
import { runOperation } from './runOperation'
import { showCards } from './view'

interface Draft {
  page: EditedPage
  chrome: Chrome
}

export const applyPageStyleToAllPages = (builder: Builder) =>
  runOperation(builder, () => copyStyleToOtherPages(builder, ownPageStyle(draftOf(builder.get()))), '')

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
  if (!applyToAll || (await applyPageStyleToAllPages(builder))) builder.set({ outcome })
}
