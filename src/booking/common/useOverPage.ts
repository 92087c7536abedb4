import { useLocation, useNavigate } from 'react-router'

/** What opens over a page has an entry of its own in the browser's history: Back closes it, and stays on the page. */
export function useOverPage<Shown>(name: string) {
  const location = useLocation()
  const navigate = useNavigate()
  const { [name]: shown, isOverPage, ...state } = location.state ?? {}
  return {
    shown: shown as Shown | undefined,
    open(next: Shown) {
      // A second tap may come before what the first has opened.
      const replace = Boolean(window.history.state?.usr?.[name])
      navigate(location, { replace, state: { ...state, isOverPage: true, [name]: next } })
    },
    close: () => navigate(-1),
    /** For what holds a frame: its own entries lie above this one, and a step back would only go back in there. */
    closeFrame: () => navigate(location, { replace: true, state }),
  }
}
