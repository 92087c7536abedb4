import { useLayoutEffect, useState } from 'react'

interface Suppression {
  source?: unknown
  hidden?: unknown
}

/** Whether some screen wants the chat assistant out of its way. Several may, each under a name of its own. */
export function useSuppression(): boolean {
  const [sources, setSources] = useState<ReadonlySet<string>>(new Set())

  // Before the effects of the screens, which may speak up as soon as they appear.
  useLayoutEffect(() => {
    function listen(event: Event) {
      const { source, hidden } = ((event as CustomEvent).detail ?? {}) as Suppression
      const name = String(source || 'global')
      setSources((known) => new Set([...[...known].filter((other) => other !== name), ...(hidden ? [name] : [])]))
    }
    window.addEventListener('korvanta:chatbot-suppression', listen)
    return () => window.removeEventListener('korvanta:chatbot-suppression', listen)
  }, [])

  return sources.size > 0
}
