/*
 * Shows the simple editor of the selected section as a floating panel, and nothing while the mode
 * is advanced or no section is found. The builder's state supplies mode and selection,
 * useSectionEditor turns the key into what the panel needs, and the panel's position lives in
 * local state that is copied to the browser's storage.
 */
import { useEffect, useState } from 'react'
import { FloatingSimpleEditorPanel, type PanelOffset } from '@/builder_inspector/shared/FloatingSimpleEditorPanel'
import { localStore } from '@/core/storage'
import { visibleSections } from '../draft/sectionChanges'
import { keyOf } from '../draft/sectionKeys'
import { selectSection } from '../operations/view'
import { EDITOR_MODE_KEY } from '../state/builderState'
import { draftOf } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { useSectionEditor } from './useSectionEditor'

const OFFSET_KEY = 'vsb_floating_inspector_offset_v1'
/**
 * Compared by identity: once this very object is set, the reset during rendering stops. A fresh
 * object with the same zeros would set state again on every render.
 */
const AT_REST: PanelOffset = { x: 0, y: 0 }

/**
 * In a window 1200 wide, a stored 5000 becomes 1200 and -5000 becomes -1200. Whatever is not a
 * finite number, a numeric string included, gives 0.
 */
function within(stored: unknown, windowSize: number): number {
  const limit = Math.max(200, windowSize)
  return Number.isFinite(stored) ? Math.min(limit, Math.max(-limit, Number(stored))) : 0
}

function storedOffset(): PanelOffset {
  const stored = localStore.getJson<Partial<PanelOffset>>(OFFSET_KEY)
  return { x: within(stored?.x, window.innerWidth), y: within(stored?.y, window.innerHeight) }
}

/** The selected section's editor in simple mode. The browser remembers the mode and where the panel was put. */
export function FloatingEditor() {
  const builder = useBuilder()
  const mode = useBuilderState((state) => state.editorMode)
  const key = useBuilderState(({ selectedKey }) => (mode === 'simple' ? selectedKey : null))
  const index = useBuilderState((state) => visibleSections(draftOf(state)).findIndex((one) => keyOf(one) === key))
  const editor = useSectionEditor(key)
  const [offset, setOffset] = useState(storedOffset)
  // A panel that was put out of the way comes back with the next switch to simple mode.
  if (mode === 'advanced' && offset !== AT_REST) setOffset(AT_REST)

  useEffect(() => void localStore.set(OFFSET_KEY, JSON.stringify(offset)), [offset])
  useEffect(() => {
    // The mode is kept under a general name and under one for this company.
    for (const name of [EDITOR_MODE_KEY, `${EDITOR_MODE_KEY}.${builder.companyId}`]) localStore.set(name, mode)
  }, [builder, mode])

  if (!editor) return null
  return (
    <FloatingSimpleEditorPanel
      key={key}
      editor={editor}
      index={index}
      offset={offset}
      onOffsetChange={setOffset}
      onClose={() => selectSection(builder, null)}
    />
  )
}
