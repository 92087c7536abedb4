import { useState } from 'react'

/** Filters with a search text that is sent on Enter, or with the next other filter. */
export function useListFilters<Filters extends { search: string }>(initial: Filters) {
  const [sent, setSent] = useState(initial)
  const [typed, setTyped] = useState('')
  return {
    sent,
    typed,
    type(text: string) {
      setTyped(text)
      // Else the list would stay narrowed by a search that is no longer to be seen.
      if (!text) setSent((before) => ({ ...before, search: '' }))
    },
    apply: (changes?: Partial<Filters> | { search: string }) => setSent({ ...sent, search: typed, ...changes }),
  }
}

export type SearchFilter = Pick<ReturnType<typeof useListFilters>, 'sent' | 'typed' | 'type'> & {
  apply: (changes?: { search: string }) => void
}
