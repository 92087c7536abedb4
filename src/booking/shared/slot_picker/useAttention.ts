import { useRef } from 'react'

/**
 * Whoever asks for a day or a time is led on to what comes next, once it has loaded. Not so a visitor who has meanwhile gone
 * on to something else: the key that they are about to press would hit another control.
 */
export function useAttention() {
  const asked = useRef(0)
  const touched = useRef(-1)
  const touch = () => {
    touched.current = performance.now()
  }
  return {
    /** For the element that holds everything. */
    watched: { onKeyDownCapture: touch, onPointerDownCapture: touch },
    ask() {
      asked.current = performance.now()
    },
    isElsewhere: () => touched.current > asked.current,
  }
}
