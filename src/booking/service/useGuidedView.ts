import { useEffect, useRef } from 'react'
import { useAttention } from '../shared/slot_picker/useAttention'

const SETTLE_MS = 600
const FOCUS_MS = 250
const CONTROL = 'button:enabled, a[href], input, select, textarea, [tabindex]:not([tabindex^="-"])'

/**
 * Leads through a tall dialog: whenever another time is chosen, those who offer it come into view and take the keyboard.
 * Where the dialog shows none of them, nothing moves.
 */
export function useGuidedView(timeKey: string | undefined) {
  const times = useRef<HTMLElement>(null)
  const providers = useRef<HTMLElement>(null)
  const movedAt = useRef(Number.NEGATIVE_INFINITY)
  const focusing = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { watched, ask, isElsewhere } = useAttention()

  function bringIntoView(section: HTMLElement | null) {
    if (!section) return
    movedAt.current = performance.now()
    section.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  }
  function leadToProviders() {
    if (isElsewhere()) return
    bringIntoView(providers.current)
    clearTimeout(focusing.current)
    focusing.current = setTimeout(() => {
      if (isElsewhere()) return
      const first = providers.current?.querySelector<HTMLElement>(CONTROL)
      const target = first ?? providers.current
      target?.focus({ preventScroll: true })
    }, FOCUS_MS)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another time is what asks for it
  useEffect(() => {
    if (timeKey) leadToProviders()
    return () => clearTimeout(focusing.current)
  }, [timeKey])

  return {
    times,
    providers,
    watched,
    /** The visitor has chosen a day or a time, and wants to be led on. */
    ask,
    showProviders() {
      ask()
      leadToProviders()
    },
    showTimes: () => bringIntoView(times.current),
    /** A click that was meant for something else may hit the backdrop while the dialog moves. */
    isMoving: () => performance.now() - movedAt.current < SETTLE_MS,
  }
}
