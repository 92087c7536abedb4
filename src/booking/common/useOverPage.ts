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
  return {
    shown: shown as Shown | undefined,
    open(next: Shown) {
      // A second tap may come before what the first has opened.
      const replace = Boolean(window.history.state?.usr?.[name])
      navigate(location, { replace, state: { ...state, isOverPage: true, [name]: next } })
    },
    close() {
      // A second tap would be a second step back, off the page.
      if (!isClosing.current) navigate(-1)
      isClosing.current = true
    },
    /** For what holds a frame: its own entries lie above this one, and a step back would only go back in there. */
    closeFrame: () => navigate(location, { replace: true, state }),
  }
}
