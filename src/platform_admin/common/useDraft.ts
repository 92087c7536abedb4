import { useState } from 'react'
import { tabMap } from '@/core/tabMap'

const drafts = tabMap<string, string>('support_drafts')

export const unsentDraft = (key: string) => drafts.get(key)?.trim() ?? ''

/** What was typed and not sent: a look at another page must not cost it. The key names its writer and what it is about. */
export function useDraft(key: string, isSent: (text: string) => boolean) {
  const [draft, setDraft] = useState(() => {
    const kept = drafts.get(key) ?? ''
    if (!isSent(kept.trim())) return kept
    // Its writer had left before the answer came.
    drafts.set(key, '')
    return ''
  })

  function write(text: string) {
    drafts.set(key, text)
    setDraft(text)
  }

  return [draft, write] as const
}
