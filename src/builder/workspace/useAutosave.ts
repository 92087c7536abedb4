import { useEffect } from 'react'
import { autosave } from '../operations/saving'
import { draftOf } from '../state/selectors'
import { useBuilder } from '../state/useBuilder'

const PAUSE_MS = 1200

/**
 * While the switch is on, saves the open page when the manager pauses, and when the builder closes. For platform staff it is on
 * from the start, and saves header, footer and theme too.
 */
export function useAutosave() {
  const builder = useBuilder()

  useEffect(() => {
    let timer: number | undefined
    let last = builder.get()
    const unsubscribe = builder.subscribe(() => {
      const state = builder.get()
      const hasChanged = draftOf(state) !== draftOf(last) || state.chrome !== last.chrome || !last.autosaveEnabled
      last = state
      if (!state.autosaveEnabled || !hasChanged) return
      window.clearTimeout(timer)
      timer = window.setTimeout(() => autosave(builder), PAUSE_MS)
    })
    return () => {
      unsubscribe()
      window.clearTimeout(timer)
      void autosave(builder)
    }
  }, [builder])
}
