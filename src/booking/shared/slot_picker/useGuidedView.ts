import { type RefObject, useEffect, useRef } from 'react'

const SETTLE_MS = 600
const FOCUS_MS = 250

/**
 * Leads on to what comes next: after a day its times, and after a time those who offer it. They come into view and take the
 * keyboard, but not from a visitor who has meanwhile gone on to something else: the key that they are about to press would hit
 * another control. `day` is the one whose times are there; without it, nothing moves by itself.
 */
export function useGuidedView(day: string | false) {
  const times = useRef<HTMLElement>(null)
  const providers = useRef<HTMLElement>(null)
  const movedAt = useRef(Number.NEGATIVE_INFINITY)
  const focusing = useRef<ReturnType<typeof setTimeout>>(undefined)
  const asked = useRef(0)
  const touched = useRef(-1)
  const touch = () => {
    touched.current = performance.now()
  }
  /** The visitor has chosen a day or a time, and wants to be led on. */
  const ask = () => {
    asked.current = performance.now()
  }

  function bringIntoView(section: HTMLElement | null) {
    if (!section) return
    movedAt.current = performance.now()
    section.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  }
  function leadTo(step: RefObject<HTMLElement | null>) {
    clearTimeout(focusing.current)
    focusing.current = setTimeout(() => {
      const section = step.current
      if (!section || touched.current > asked.current) return
      bringIntoView(section)
      const control =
        section.querySelector<HTMLElement>('[aria-pressed="true"]') ??
        section.querySelector<HTMLElement>('button:enabled')
      control?.focus({ preventScroll: true })
    }, FOCUS_MS)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another day is what asks for it
  useEffect(() => {
    if (day) leadTo(times)
    return () => clearTimeout(focusing.current)
  }, [day])

  return {
    times,
    providers,
    /** For the element that holds everything. */
    watched: { onKeyDownCapture: touch, onPointerDownCapture: touch },
    ask,
    showProviders() {
      ask()
      leadTo(providers)
    },
    showTimes: () => bringIntoView(times.current),
    /** A click that was meant for something else may hit the backdrop while the dialog moves. */
    isMoving: () => performance.now() - movedAt.current < SETTLE_MS,
  }
}
