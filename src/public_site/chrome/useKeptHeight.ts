import { useLayoutEffect, useRef } from 'react'

/**
 * For an element whose content shrinks while `isShrunk`: it keeps the height that it had before, so that the page below
 * does not jump, which would scroll it back and forth between the two states.
 */
export function useKeptHeight(isShrunk: boolean) {
  const element = useRef<HTMLElement>(null)
  const fullHeight = useRef(0)

  useLayoutEffect(() => {
    const { current } = element
    if (!current) return
    if (isShrunk) {
      current.style.height = `${fullHeight.current}px`
      return () => void current.style.removeProperty('height')
    }
    const observer = new ResizeObserver(() => {
      fullHeight.current = current.offsetHeight
    })
    observer.observe(current)
    return () => observer.disconnect()
  }, [isShrunk])

  return element
}
