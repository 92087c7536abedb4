import { useEffect, useRef } from 'react'
import { useLocation, useNavigationType } from 'react-router'
import { decodeText } from '@/core/decodeText'
import { focus } from '@/core/ui/lostFocus'

/** One path may hold several pages, which the query tells apart. */
function pageIn(search: string): string {
  const query = new URLSearchParams(search)
  return `${query.get('view')} ${query.get('tab')}`
}

/**
 * A new page begins at its top, or at the section that the address names; going back keeps the browser's place. It stands
 * beside the screen, so that it acts when the screen is there.
 */
export function ScrollOnNavigation() {
  const { pathname, search, hash } = useLocation()
  const page = pageIn(search)
  const navigation = useNavigationType()
  const shownPath = useRef(pathname)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page on the same path begins at its top too.
  useEffect(() => {
    // A screen that writes its filters into the address is still the same page.
    const isRewrite = navigation === 'REPLACE' && pathname === shownPath.current
    shownPath.current = pathname
    if (hash) document.getElementById(decodeText(hash.slice(1)))?.scrollIntoView()
    else if (navigation !== 'POP' && !isRewrite) window.scrollTo(0, 0)
  }, [pathname, page, hash, navigation])

  return null
}

const isFocusLost = () => !document.activeElement || document.activeElement === document.body

/** Begins to read at the page's title when the link that led here is gone with its page; the title may still be loading. */
export function FocusOnNavigation() {
  const { key } = useLocation()
  const shown = useRef(key)

  useEffect(() => {
    if (shown.current === key) return
    shown.current = key
    const take = () => {
      const title = document.querySelector<HTMLElement>('.main-content h1')
      if (title && isFocusLost()) focus(title)
      return title || !isFocusLost()
    }
    if (take()) return
    const watch = new MutationObserver(() => take() && watch.disconnect())
    watch.observe(document.body, { childList: true, subtree: true })
    return () => watch.disconnect()
  }, [key])

  return null
}
