import { useEffect, useRef } from 'react'
import { useLocation, useNavigationType } from 'react-router'
import { decodeText } from '@/core/decodeText'

/**
 * A new page begins at its top, or at the section that the address names; going back keeps the browser's place. It stands
 * beside the screen, so that it acts when the screen is there.
 */
export function ScrollOnNavigation() {
  const { pathname, hash } = useLocation()
  const navigation = useNavigationType()
  const shownPath = useRef(pathname)

  useEffect(() => {
    // A screen that writes its filters into the address is still the same page.
    const isRewrite = navigation === 'REPLACE' && pathname === shownPath.current
    shownPath.current = pathname
    if (hash) document.getElementById(decodeText(hash.slice(1)))?.scrollIntoView()
    else if (navigation !== 'POP' && !isRewrite) window.scrollTo(0, 0)
  }, [pathname, hash, navigation])

  return null
}
