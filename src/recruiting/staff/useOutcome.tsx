import { useState } from 'react'
import { errorMessage, type FailureWords } from '@/core/http/errorMessage'
import { type PageNotice, RevealedAlert } from '../portal/RevealedAlert'

interface Texts {
  success?: string
  failure: string | ((error: unknown) => string)
  words?: FailureWords
}

/** One message area for several actions: starting one clears what the one before said. */
export function useOutcome() {
  const [outcome, setOutcome] = useState<PageNotice | null>(null)
  const clear = () => setOutcome(null)
  const succeed = (text: string) => setOutcome({ severity: 'success', text })
  const fail = (text: string) => setOutcome({ severity: 'error', text })

  /**
   * The options with which a `useAction` reports here. Without a `success` text it succeeds in silence; the `failure` text
   * is for a back end without words, unless it is "fixed".
   */
  const reporting = (texts: Texts) => ({
    onMutate: clear,
    onSuccess: () => void (texts.success && succeed(texts.success)),
    onError(error: unknown) {
      const fallback = typeof texts.failure === 'string' ? texts.failure : texts.failure(error)
      setOutcome({ severity: 'error', text: errorMessage(error, fallback, texts.words), error })
    },
  })

  return { outcome, clear, succeed, fail, reporting }
}

export type Outcomes = ReturnType<typeof useOutcome>

export const OutcomeAlert = ({ outcome }: Pick<Outcomes, 'outcome'>) => <RevealedAlert notice={outcome} />
