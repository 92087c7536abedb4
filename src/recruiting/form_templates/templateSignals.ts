// How a saved template becomes known to the invitation composer, in this browser tab and in the others.

import useEventCallback from '@mui/utils/useEventCallback'
import { useEffect } from 'react'
import { localStore } from '@/core/storage'

const CREATED = 'candidate-template-created'
const UPDATED = 'candidate-templates-updated'
const UPDATED_AT = 'candidate_form_templates_updated'

interface CreatedTemplate {
  id: number | null
  professionKey: string
}

/**
 * Reaches listeners in this tab only; other tabs hear just of the update.
 */
export function announceTemplateCreated(detail: CreatedTemplate) {
  window.dispatchEvent(new CustomEvent(CREATED, { detail }))
}

export function announceTemplatesUpdated() {
  // Browsers send a storage event to other tabs only, and only when the value changes, hence the
  // time as value. The window event below serves this tab.
  localStore.set(UPDATED_AT, String(Date.now()))
  window.dispatchEvent(new Event(UPDATED))
}

export function useTemplateSignals(onUpdated: () => void, onCreated: (template: Partial<CreatedTemplate>) => void) {
  // Gives a function that stays the same across renders but calls the newest callback, so the
  // listeners need not be attached again on every render.
  const updated = useEventCallback(onUpdated)
  const created = useEventCallback((event: Event) => onCreated((event as CustomEvent).detail ?? {}))
  useEffect(() => {
    const stored = ({ key }: StorageEvent) => key === UPDATED_AT && updated()
    window.addEventListener(UPDATED, updated)
    window.addEventListener(CREATED, created)
    window.addEventListener('storage', stored)
    return () => {
      window.removeEventListener(UPDATED, updated)
      window.removeEventListener(CREATED, created)
      window.removeEventListener('storage', stored)
    }
  }, [updated, created])
}
