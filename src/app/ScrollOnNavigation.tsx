import { useEffect, useRef } from 'react'
import { useLocation, useNavigationType } from 'react-router'
import { decodeText } from '@/core/decodeText'
import { announce } from '@/core/ui/announce'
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
  const { pathname, search, hash, state } = useLocation()
  const page = pageIn(search)
  const navigation = useNavigationType()
  const shownPath = useRef(pathname)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page on the same path begins at its top too.
  useEffect(() => {
    // A screen that writes its filters into the address is still the same page.
    const isRewrite = navigation === 'REPLACE' && pathname === shownPath.current
    shownPath.current = pathname
    if (hash) document.getElementById(decodeText(hash.slice(1)))?.scrollIntoView()
    else if (navigation !== 'POP' && !isRewrite && !state?.isOverPage) window.scrollTo(0, 0)
  }, [pathname, page, hash, navigation])

  return null
}

const TITLE_WITHIN_MS = 10_000

const isFocusLost = () => !document.activeElement || document.activeElement === document.body

/** A page that describes itself, as a site's do, has a name already. */
function nameTab(title = '') {
  if (document.head.querySelector('link[rel="canonical"]')) return
  document.title = title ? `${title} — Korvanta` : 'Korvanta'
}

/**
 * Begins to read at the page's title when the link that led here is gone with its page; else the link keeps the focus, and
 * a screen reader hears the title. It may still be loading. The platform's own pages have it in the browser's tab, too.
 */
export function FocusOnNavigation({ namesTab }: { namesTab: boolean }) {
  const { key, pathname, search } = useLocation()
  const page = pathname + pageIn(search)
  const shown = useRef({ key, page })

  useEffect(() => {
    const isFirst = shown.current.key === key
    const isNewPage = shown.current.page !== page
    shown.current = { key, page }
    const take = () => {
      const title = document.querySelector<HTMLElement>('.main-content h1:not(.stand-in)')
      if (namesTab) nameTab(title?.textContent)
      if (isFirst) return title
      if (title && isFocusLost()) focus(title)
      else if (title && isNewPage) announce(title.textContent)
      return title || !(isNewPage || isFocusLost())
    }
    if (take()) return
    const watch = new MutationObserver(() => take() && watch.disconnect())
    watch.observe(document.body, { childList: true, subtree: true })
    const stop = () => watch.disconnect()
    // Some pages have no title.
    const timer = setTimeout(stop, TITLE_WITHIN_MS)
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [key, page, namesTab])

  return null
}
