import { useEffect, useState } from 'react'
import type { ApiError } from '@/core/http/apiClient'
import { readCart } from '../basket/cartStore'
import { type CheckoutConfirmation, submitCheckout, submitErrorText } from './submitCheckout'
import { takenLines } from './takenTimes'

export interface CheckoutProblem {
  text: string
  /** The appointments whose time somebody else has taken. */
  takenIds: string[]
  /** It answers the client's pressing of the button. */
  isAnswer: boolean
}

const SESSION_ENDED =
  'Your session has ended, and nothing was booked or charged. Please log in again, or continue as a guest.'

type Submit = Parameters<typeof submitCheckout>[0]

/** One submit at a time, and what came of it. */
export function useCheckoutSubmit(onSessionEnded: () => void) {
  const [isSubmitting, setIsSubmitting] = useState(false)
  const [problem, setProblem] = useState<CheckoutProblem | null>(null)
  const [confirmation, setConfirmation] = useState<CheckoutConfirmation | null>(null)

  useEffect(() => {
    // Back from the payment page, the browser may show this very page again, as it was left.
    const wake = ({ persisted }: PageTransitionEvent) => persisted && setIsSubmitting(false)
    window.addEventListener('pageshow', wake)
    return () => window.removeEventListener('pageshow', wake)
  }, [])

  const explain = (text: string, { takenIds = [], isAnswer = true }: Partial<CheckoutProblem> = {}) =>
    setProblem({ text, takenIds, isAnswer })

  async function submit(request: Submit): Promise<CheckoutConfirmation | null> {
    setProblem(null)
    setIsSubmitting(true)
    try {
      const booked = await submitCheckout(request)
      if (!booked) return null
      setConfirmation(booked)
      setIsSubmitting(false)
      return booked
    } catch (failure) {
      const isRefused = (failure as ApiError).response?.status === 401
      if (isRefused) onSessionEnded()
      explain(isRefused ? SESSION_ENDED : submitErrorText(request.way, failure), {
        takenIds: takenLines(failure, readCart(request.slug)),
      })
      setIsSubmitting(false)
      return null
    }
  }

  return { isSubmitting, problem, explain, dismiss: () => setProblem(null), confirmation, submit }
}
