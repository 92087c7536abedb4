import { getCompanyId } from '@/core/http/companyId'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { localStore } from '@/core/storage'

/** A small part of what the browser keeps for the whole application. */
const MOST_CHARACTERS = 300_000

export type SentNote<What> = What & { at: string; isUnanswered?: boolean }

/**
 * What this browser has sent, or may have, the latest first. The back end cannot tell a repeat from a new request, and does
 * not say what it was sent before.
 */
export function sentNotes<What extends object>(kind: 'campaign' | 'revenue', which: string) {
  const key = `${kind}_sent:${getCompanyId()}:${which}`
  const list = () => localStore.getJson<SentNote<What>[]>(key) ?? []

  function replace(at: string, ...note: SentNote<What>[]) {
    const notes = [...note, ...list().filter((one) => one.at !== at)]
    while (JSON.stringify(notes).length > MOST_CHARACTERS && notes.length > 1) notes.pop()
    localStore.set(key, JSON.stringify(notes))
  }

  return {
    list,
    /**
     * Leaves the note before the request, and takes it back only when that is known to have failed. `learn` gives what the
     * answer tells; null when nothing was sent.
     */
    async whileSending<Answer>(
      what: What,
      send: () => Promise<Answer>,
      learn: (answer: Answer) => What | null = () => what,
    ) {
      const at = new Date().toISOString()
      replace(at, { ...what, at, isUnanswered: true })
      try {
        const answer = await send()
        const learnt = learn(answer)
        replace(at, ...(learnt ? [{ ...learnt, at }] : []))
        return answer
      } catch (error) {
        if (!isOutcomeUnknown(error)) replace(at)
        throw error
      }
    },
  }
}
