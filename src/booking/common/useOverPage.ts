import { useEffect, useRef } from 'react'
import { useLocation, useNavigate } from 'react-router'

/** What opens over a page has an entry of its own in the browser's history: Back closes it, and stays on the page. */
export function useOverPage<Shown>(name: string) {
  const location = useLocation()
  const navigate = useNavigate()
  const { [name]: shown, isOverPage, ...state } = location.state ?? {}
  const isClosing = useRef(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the step back has been made
  useEffect(() => {
    isClosing.current = false
  }, [location.key])
  /** Without a step back, which would only go back in a frame that is shown: its own entries lie above this one. */
  const closeInPlace = () => navigate(location, { replace: true, state })
  return {
    shown: shown as Shown | undefined,
    open(next: Shown) {
      // A second tap may come before what the first has opened.
      const replace = Boolean(window.history.state?.usr?.[name])
      navigate(location, { replace, state: { ...state, isOverPage: true, [name]: next } })
    },
    close() {
      // A second tap must not step back off the page. It closes for sure: where another site embeds this page, the first
      // may have gone back in that site's own menu.
      if (isClosing.current) closeInPlace()
      else navigate(-1)
      isClosing.current = true
    },
    closeInPlace,
  }
}
