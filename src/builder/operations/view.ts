import { visibleSections } from '../draft/sectionChanges'
import { keyOf, type SectionKey } from '../draft/sectionKeys'
import type { BuilderState, EditorMode } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf } from '../state/selectors'

export function showCards(builder: Builder, cards: BuilderState['openCards']) {
  builder.set(({ openCards }) => ({ openCards: { ...openCards, ...cards } }))
}

export function selectSection(builder: Builder, selectedKey: SectionKey | null) {
  builder.set({ selectedKey })
  if (selectedKey !== null && builder.get().editorMode === 'advanced') showCards(builder, { inspector: true })
}

/** In simple mode the selected section's editor floats, and would lie over the side panel's cards. */
export function closeFloatingEditor(builder: Builder) {
  if (builder.get().editorMode === 'simple') selectSection(builder, null)
}

/** Simple mode has nothing to show without a selection, so it begins with the first section. */
export function setEditorMode(builder: Builder, editorMode: EditorMode) {
  const [first] = editorMode === 'simple' ? visibleSections(draftOf(builder.get())) : []
  builder.set({ editorMode })
  showCards(builder, { inspector: false })
  selectSection(builder, builder.get().selectedKey ?? (first ? keyOf(first) : null))
}
