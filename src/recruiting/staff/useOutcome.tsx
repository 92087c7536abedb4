import { useState } from 'react'
import { type PageNotice, RevealedAlert } from '../portal/RevealedAlert'

/** One message area for several actions: starting one clears what the one before said. */
export function useOutcome() {
  const [outcome, setOutcome] = useState<PageNotice | null>(null)
  const clear = () => setOutcome(null)
  const succeed = (text: string) => setOutcome({ severity: 'success', text })
  const fail = (text: string) => setOutcome({ severity: 'error', text })

  /** The options with which a `useAction` reports here. Without a `success` text it succeeds in silence. */
  const reporting = (texts: { success?: string; failure: string | ((error: unknown) => string) }) => ({
    onMutate: clear,
    onSuccess: () => void (texts.success && succeed(texts.success)),
    onError: (error: unknown) => fail(typeof texts.failure === 'string' ? texts.failure : texts.failure(error)),
  })

  return { outcome, clear, succeed, fail, reporting }
}

export type Outcomes = ReturnType<typeof useOutcome>

export const OutcomeAlert = ({ outcome }: Pick<Outcomes, 'outcome'>) => <RevealedAlert notice={outcome} />
