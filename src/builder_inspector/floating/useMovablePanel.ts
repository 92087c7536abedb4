import { type KeyboardEvent, type PointerEvent, useEffect, useRef } from 'react'
import { keepInWindow, type PanelOffset } from './keepInWindow'

const KEY_STEP = 16
const ARROWS = new Map([
  ['ArrowLeft', { x: -KEY_STEP, y: 0 }],
  ['ArrowRight', { x: KEY_STEP, y: 0 }],
  ['ArrowUp', { x: 0, y: -KEY_STEP }],
  ['ArrowDown', { x: 0, y: KEY_STEP }],
])

/** Moves a panel by its handle, with a pointer or the arrow keys, and keeps it inside the window. */
export function useMovablePanel(offset: PanelOffset, onOffsetChange: (offset: PanelOffset) => void) {
  const panel = useRef<HTMLDivElement>(null)
  /** Where the pointer would be if the panel lay at its resting place. */
  const grip = useRef<PanelOffset>(null)

  useEffect(() => {
    const element = panel.current
    if (!element) return
    function check() {
      const box = element?.getBoundingClientRect()
      const kept = box?.width ? keepInWindow(offset, box, window.innerWidth, window.innerHeight) : offset
      if (kept !== offset) onOffsetChange(kept)
    }
    // An observer also reports once at its start, which checks each new offset.
    const observer = new ResizeObserver(check)
    observer.observe(element)
    window.addEventListener('resize', check)
    return () => {
      observer.disconnect()
      window.removeEventListener('resize', check)
    }
  }, [offset, onOffsetChange])

  const handle = {
    onPointerDown({ currentTarget, pointerId, clientX, clientY }: PointerEvent) {
      currentTarget.setPointerCapture(pointerId)
      grip.current = { x: clientX - offset.x, y: clientY - offset.y }
    },
    onPointerMove({ clientX, clientY }: PointerEvent) {
      if (grip.current) onOffsetChange({ x: clientX - grip.current.x, y: clientY - grip.current.y })
    },
    onLostPointerCapture() {
      grip.current = null
    },
    onKeyDown(event: KeyboardEvent) {
      const step = ARROWS.get(event.key)
      if (!step) return
      event.preventDefault()
      onOffsetChange({ x: offset.x + step.x, y: offset.y + step.y })
    },
  }

  return { panel, handle }
}
