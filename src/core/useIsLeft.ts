import { useEffect, useRef } from 'react'

/** Whether the screen has been left, so that what comes now would be heard by nobody there. */
export function useIsLeft() {
  const isLeft = useRef(false)
  useEffect(() => {
    isLeft.current = false
    return () => {
      isLeft.current = true
    }
  }, [])
  return isLeft
}
