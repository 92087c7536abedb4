import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { sessionStore } from '@/core/storage'
import type { CartLine } from '../basket/cartLine'
import { readCart } from '../basket/cartStore'
import { type CheckoutSessionStatus, isCheckoutDone, isCheckoutSent } from '../checkout/sending/checkoutSession'
import { finishHostedCheckout, hostedCheckoutApi, linesPaidOn } from '../checkout/sending/hostedCheckout'
import { paymentClass } from '../common/paymentStatus'
import type { VisitMoney } from '../common/visitMoney'

const RETRIES = 4
const WAIT_MS = 1500
const BOUGHT = 'checkout_bought'

/** The payment page has not told yet that the client's part is done. */
class NotConfirmed extends Error {
  constructor(readonly session: CheckoutSessionStatus | null) {
    super('The payment is not confirmed yet.')
  }
}

interface Return {
  slug: string
  /** Empty when the client does not come from the payment page. */
  sessionId: string
  /** The address names the session; otherwise the order that it made may know a better one. */
  isNamed: boolean
}

async function confirmedSession({ slug, sessionId, isNamed }: Return): Promise<CheckoutSessionStatus> {
  const named = await hostedCheckoutApi.status(slug, sessionId)
  const own = named?.product_order?.stripe_session_id
  const session = own && own !== sessionId && !isNamed ? await hostedCheckoutApi.status(slug, own) : named
  if (!isCheckoutDone(session)) throw new NotConfirmed(session)
  return session
}

/** What was taken along to the payment page. Once paid it leaves the basket; a reload still knows it. */
function boughtLines(slug: string, sessionId: string): Pick<CheckoutReturn, 'bought' | 'isReopened'> {
  const isBought = ({ checkout_session }: CartLine) => Boolean(sessionId) && checkout_session === sessionId
  const own = readCart(slug).filter(isBought)
  // The basket may have been changed since.
  const noted = linesPaidOn(slug, sessionId)
  const lines = noted.length ? noted : own
  if (lines.length) sessionStore.set(BOUGHT, JSON.stringify(lines))
  const bought = lines.length ? lines : (sessionStore.getJson<CartLine[]>(BOUGHT) ?? []).filter(isBought)
  return { bought, isReopened: !own.length }
}

export interface CheckoutReturn {
  state: 'none' | 'waiting' | 'confirmed' | 'unconfirmed'
  session: CheckoutSessionStatus | null
  /** Why it could not be confirmed, when somebody told. */
  error: unknown
  /** The money may be on its way, and must not be asked for again. */
  isSent: boolean
  bought: CartLine[]
  /** It does not come straight from the payment page: its appointments may have been moved or cancelled since. */
  isReopened?: boolean
  retry: () => void
}

/** What the payment page has just confirmed may not have reached the booking yet. */
export const withCheckout = (visit: VisitMoney, { state, session }: CheckoutReturn): VisitMoney =>
  state !== 'confirmed' || visit.amount_paid || visit.amount_refunded || paymentClass(visit.payment_status)
    ? visit
    : { ...visit, payment_status: session?.payment_status || 'paid', amount_due: null }

/**
 * Asks for a purchase until it is known to be made, for some seconds; what was paid then leaves the basket. So does what is
 * still being paid, which may take days: it must not stand in the way of the next purchase.
 */
export function useCheckoutReturn({ slug, sessionId, isNamed }: Return): CheckoutReturn {
  const [taken] = useState(() => boughtLines(slug, sessionId))
  const poll = useQuery({
    queryKey: ['checkout-return', slug, sessionId],
    queryFn: () => confirmedSession({ slug, sessionId, isNamed }),
    enabled: Boolean(slug && sessionId),
    retry: RETRIES,
    retryDelay: (earlier) => WAIT_MS * (earlier + 1),
  })
  const isConfirmed = Boolean(poll.data)
  const reason = poll.failureReason
  const session = poll.data ?? (reason instanceof NotConfirmed ? reason.session : null)
  const isSent = isCheckoutSent(session)
  const open = poll.fetchStatus !== 'idle' ? 'waiting' : poll.isError ? 'unconfirmed' : 'none'
  const isOver = isConfirmed || (open === 'unconfirmed' && isSent)
  useEffect(() => {
    if (isOver) finishHostedCheckout(slug, sessionId)
  }, [isOver, slug, sessionId])

  return {
    state: isConfirmed ? 'confirmed' : open,
    session,
    error: reason instanceof NotConfirmed ? null : reason,
    isSent,
    ...taken,
    retry: () => void poll.refetch(),
  }
}
