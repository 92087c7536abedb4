import { type RefObject, useEffect, useState } from 'react'

const SOMETHING_TO_SEE = 'img, picture, video, iframe, svg, input, [aria-busy=true]'

/** Whether a renderer has put nothing to see into an element. It may draw later, when its code or its data come. */
export function useDrawsNothing(content: RefObject<HTMLElement | null>): boolean {
  const [isEmpty, setIsEmpty] = useState(false)
  useEffect(() => {
    const element = content.current
    if (!element) return
    const check = () => setIsEmpty(!element.querySelector(SOMETHING_TO_SEE) && !element.textContent.trim())
    const observer = new MutationObserver(check)
    observer.observe(element, { childList: true, subtree: true, characterData: true, attributeFilter: ['aria-busy'] })
    check()
    return () => observer.disconnect()
  }, [content])
  return isEmpty
}
