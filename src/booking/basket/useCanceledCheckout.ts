import { useEffect, useEffectEvent, useRef } from 'react'
import { useSearchParams } from 'react-router'
import { releasePendingCheckout } from '../checkout/sending/hostedCheckout'

/** Welcomes a visitor who has given up on the payment page: what that had reserved is released. */
export function useCanceledCheckout(slug: string, tell: (text: string) => void) {
  const [query, setQuery] = useSearchParams()
  const isCanceled = query.get('canceled') === '1'
  const isHandled = useRef(false)

  const release = useEffectEvent(async () => {
    // At once: when the answer comes, the checkout may be open again, and its entry must stay.
    setQuery(
      (present) => {
        present.delete('canceled')
        return present
      },
      { replace: true },
    )
    const { released, status } = await releasePendingCheckout(slug)
    if (released) tell('Checkout cancelled. Your items are still in the basket.')
    else if (status === 'missing_id') tell('Checkout session already cleared.')
    else tell('We attempted to release your pending checkout. Please try again if the problem persists.')
  })
  useEffect(() => {
    if (!isCanceled || !slug || isHandled.current) return
    isHandled.current = true
    void release()
  }, [isCanceled, slug])
}
