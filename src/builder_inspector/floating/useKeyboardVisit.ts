import { type KeyboardEvent, type RefObject, useEffect, useRef } from 'react'

/** Takes the focus into a panel that a section's own button opened by key, and back to that button on Escape. */
export function useKeyboardVisit(panel: RefObject<HTMLElement | null>, onClose: () => void) {
  const opener = useRef<HTMLElement>(null)

  useEffect(() => {
    const pressed = document.activeElement
    if (!(pressed instanceof HTMLElement) || !pressed.matches('[aria-pressed]:focus-visible')) return
    opener.current = pressed
    panel.current?.focus()
  }, [panel])

  return ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') return
    onClose()
    opener.current?.focus()
  }
}
