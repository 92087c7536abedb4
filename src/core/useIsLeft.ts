import { useLayoutEffect, useRef } from 'react'

/**
 * Whether the screen has been left, so that what comes now would be heard by nobody there. Already while the next one loads: the
 * old one is hidden until then, which ends layout effects alone.
 */
export function useIsLeft() {
  const isLeft = useRef(false)
  useLayoutEffect(() => {
    isLeft.current = false
    return () => {
      isLeft.current = true
    }
  }, [])
  return isLeft
}
