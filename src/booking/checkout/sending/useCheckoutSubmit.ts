import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorStatus } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import { useIsLeft } from '@/core/useIsLeft'
import { readCart } from '../../basket/cartStore'
import { usePageRestore } from '../../common/usePageRestore'
import { checkoutSettingsKey } from '../checkoutSettings'
import { requireShownPrices } from '../presentPrices'
import type { SubmitWay } from './submission'
import { type CheckoutConfirmation, type Purchase, resendBooking, submitCheckout } from './submitCheckout'
import { BOOKING_UNHEARD, submitErrorText } from './submitErrorText'
import { takenLines } from './takenTimes'
import { type Submit, unansweredSubmit } from './unansweredSubmit'

export interface CheckoutProblem {
  text: string
  /** The appointments whose time somebody else has taken. */
  takenIds: string[]
  /** It answers the client's pressing of the button. */
  isAnswer: boolean
  severity: 'error' | 'info'
}

const SESSION_ENDED =
  'Your session has ended, and nothing was booked or charged. Please log in again, or continue as a guest.'
const LOG_IN_TO_COMPLETE =
  'We could not hear whether your earlier booking was made. Please log in to complete it: it will not be made twice.'

interface Attempt {
  way: SubmitWay
  send: () => Promise<CheckoutConfirmation | null>
}

interface Listeners {
  onBooked: (confirmation: CheckoutConfirmation) => void
  onSessionEnded: () => void
}

function unansweredBooking(slug: string, email: string): Submit | undefined {
  const submit = unansweredSubmit(slug, readCart(slug), email)
  return submit?.booking && submit
}

/** One submit at a time, and what came of it. */
export function useCheckoutSubmit(slug: string, email: string, { onBooked, onSessionEnded }: Listeners) {
  const queries = useQueryClient()
  const [problem, setProblem] = useState<CheckoutProblem | null>(null)
  const explain = (text: string, more: Partial<CheckoutProblem> = {}) =>
    setProblem({ text, takenIds: [], isAnswer: true, severity: 'error', ...more })

  function failureText(way: SubmitWay, failure: unknown): string {
    // Whatever went wrong this time, the booking may have been made the time before.
    if (unansweredBooking(slug, email)) return errorStatus(failure) === 401 ? LOG_IN_TO_COMPLETE : BOOKING_UNHEARD
    return errorStatus(failure) === 401 ? SESSION_ENDED : submitErrorText(way, failure)
  }

  const isLeft = useIsLeft()
  const action = useAction({
    mutationFn: ({ send }: Attempt) => send(),
    once: true,
    // Its idempotency key stays the same until it is answered.
    isRepeatable: true,
    successText: (booked) =>
      booked && isLeft.current
        ? `Order confirmed. We sent a confirmation to ${booked.customer.email || 'your inbox'}.`
        : '',
    onError(failure, { way }) {
      if (errorStatus(failure) === 401) onSessionEnded()
      // The business may take payments in another way by now: the button then offers that.
      void queries.invalidateQueries({ queryKey: checkoutSettingsKey(slug) })
      // Credits may have been spent elsewhere.
      void queries.invalidateQueries({ queryKey: ['client-packages'] })
      const text = failureText(way, failure)
      if (isLeft.current) notify(text, { variant: 'error' })
      explain(text, { takenIds: takenLines(failure, readCart(slug)) })
    },
  })
  const confirmation = action.data ?? null
  usePageRestore(() => confirmation || action.reset())

  function attempt(next: Attempt) {
    if (action.run(next, { onSuccess: (booked) => booked && onBooked(booked) })) setProblem(null)
  }

  return {
    /** Also while the browser leaves for the payment page. */
    isSubmitting: action.isPending || (action.isSuccess && !confirmation),
    /** A booking that was sent, here or from a copy of this tab, and of which nothing has been heard. */
    unanswered: unansweredBooking(slug, email),
    problem,
    explain,
    dismiss: () => setProblem(null),
    confirmation,
    submit: (purchase: Purchase) =>
      attempt({
        way: purchase.way,
        async send() {
          // What may have been sent already is repeated as it was.
          if (!unansweredSubmit(slug, purchase.lines, email)) await requireShownPrices(slug, purchase.currency)
          return submitCheckout(purchase, isLeft)
        },
      }),
    resend: (earlier: Submit) => attempt({ way: 'book', send: () => resendBooking(earlier) }),
  }
}
