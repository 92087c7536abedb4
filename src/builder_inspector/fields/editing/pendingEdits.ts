import { useCallback, useEffect, useRef } from 'react'

/** The delay of a field that commits only when it is left. */
export const UNTIL_LEFT = Number.POSITIVE_INFINITY

const waitingFields = new Set<() => void>()

/** Commits, before it returns, every text that waits for its delay. For the moment before a save, a publish or an undo. */
export function flushPendingEdits() {
  for (const flush of [...waitingFields]) flush()
}

/**
 * Holds back one commit until typing pauses. It is never cancelled, only replaced by a newer one, and runs at the latest
 * when the field goes away.
 */
export function useDelayedCommit(delayMs: number) {
  const waiting = useRef<{ commit: () => void; timer: number | undefined }>(null)

  const flush = useCallback(function flush() {
    const due = waiting.current
    waiting.current = null
    waitingFields.delete(flush)
    window.clearTimeout(due?.timer)
    due?.commit()
  }, [])

  useEffect(() => flush, [flush])

  function schedule(commit: () => void) {
    if (delayMs === 0) return commit()
    window.clearTimeout(waiting.current?.timer)
    waiting.current = { commit, timer: delayMs === UNTIL_LEFT ? undefined : window.setTimeout(flush, delayMs) }
    waitingFields.add(flush)
  }

  return { schedule, flush }
}
