import { useEffect } from 'react'
import { useLocation, useSearchParams } from 'react-router'
import { tabMap } from '@/core/tabMap'
import { randomKey } from '../checkout/sending/idempotencyKey'

const returned = tabMap<string, string>('checkout_return')

/**
 * The payment page's session that the address names. It opens the order to whoever finds it in the browser's history, so it
 * moves from there into the tab, where signing out forgets it.
 */
export function useReturnedSession(): string {
  const { state } = useLocation()
  const [query, setQuery] = useSearchParams()
  const named = query.get('session_id') || query.get('sid') || ''

  // biome-ignore lint/correctness/useExhaustiveDependencies: each session is taken out once
  useEffect(() => {
    const returnId = randomKey()
    if (named) returned.set(returnId, named)
    if (!returned.get(returnId)) return
    for (const name of ['session_id', 'sid']) query.delete(name)
    setQuery(query, { replace: true, state: { returnId } })
  }, [named])
  return named || returned.get(state?.returnId) || ''
}
