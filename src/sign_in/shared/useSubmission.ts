import { useState } from 'react'
import { accountErrorMessage } from './loginErrorMessage'

interface Submission {
  error: string
  success: string
  isBusy: boolean
}

/** One request of an account form: whether it is under way, and what the form then says. */
export function useSubmission(fallback: string) {
  const [state, setState] = useState<Submission>({ error: '', success: '', isBusy: false })
  const settle = (outcome: Partial<Submission>) => setState({ error: '', success: '', isBusy: false, ...outcome })

  /** Sends unless the form has a problem of its own; `send` gives the text for the user. */
  async function submit(problem: string, send: () => Promise<string>) {
    if (state.isBusy) return
    if (problem) return settle({ error: problem })
    settle({ isBusy: true })
    try {
      settle({ success: await send() })
    } catch (failure) {
      settle({ error: accountErrorMessage(failure, fallback) })
    }
  }
  return { ...state, submit }
}
