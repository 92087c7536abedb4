import { useLayoutEffect } from 'react'

/** The finished page's global rules. Those that the living page needs too have lost their name by now. */
const ITS_STYLES = 'style[data-emotion^="css-global "]'

/** Stands beside the screen: the page that the build wrote gives way in the very frame in which the living one is there. */
export function TakeOver() {
  useLayoutEffect(() => {
    document.getElementById('prerendered')?.remove()
    for (const style of document.querySelectorAll(ITS_STYLES)) style.remove()
  }, [])
  return null
}
