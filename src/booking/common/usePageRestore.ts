import { useEffect, useEffectEvent } from 'react'

/** Back from a payment page or a bank's, the browser may show this very page again, as it was left. */
export function usePageRestore(onRestored: () => void) {
  const restore = useEffectEvent(onRestored)
  useEffect(() => {
    const listen = ({ persisted }: PageTransitionEvent) => persisted && restore()
    window.addEventListener('pageshow', listen)
    return () => window.removeEventListener('pageshow', listen)
  }, [])
}
