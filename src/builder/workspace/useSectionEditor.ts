/*
 * Gathers from the builder's state what an editor needs to show one section, and gives it a way to
 * write changes back. Both the reading and the writing go by the section's key.
 */
import { useCallback } from 'react'
import type { SectionEditorProps } from '@/builder_inspector/shared/sectionEditor'
import { labPageSections } from '@/public_site/shared/sitePages'
import { keyOf, type SectionKey, sectionOf } from '../draft/sectionKeys'
import { editSection } from '../operations/editing'
import { draftOf, shownPageStyle } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'

/** What an editor of one section of the open page takes; null when there is no such section. */
export function useSectionEditor(key: SectionKey | null): SectionEditorProps | null {
  const builder = useBuilder()
  const section = useBuilderState((state) => sectionOf(draftOf(state), key))
  const pageStyle = useBuilderState(shownPageStyle)
  const themeRadius = useBuilderState(({ chrome }) => chrome.theme_overrides?.shape?.borderRadius)
  const layout = useBuilderState((state) => draftOf(state).layout)
  // Leaves out sections without an id, and the edited one, whose own id must not count as taken.
  const otherSectionIds = useBuilderState((state) =>
    labPageSections(draftOf(state)).flatMap((other) => (other.id && keyOf(other) !== key ? [other.id] : [])),
  )
  // Stays the same function while builder and key do. Without a key it writes nothing.
  const onChange = useCallback<SectionEditorProps['onChange']>(
    (change) => key !== null && editSection(builder, key, change),
    [builder, key],
  )
  // A key that no longer matches a section gives null as well.
  return section ? { section, onChange, otherSectionIds, pageStyle, themeRadius, layout } : null
}
