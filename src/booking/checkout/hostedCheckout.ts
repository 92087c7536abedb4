import { type ApiError, apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { browser } from '@/core/platform/browser'
import type { CartLine } from '../basket/cartLine'
import { readCart, removeBought, updateCart } from '../basket/cartStore'
import { visitStore } from '../basket/visitStore'
import { publicPath } from '../shared/publicPath'
import { openInWholeWindow } from '../shared/wholeWindow'
import type { CheckoutSessionRequest } from './checkoutPayload'
import {
  type CheckoutSessionAnswer,
  type CheckoutSessionResult,
  type CheckoutSessionStatus,
  isCheckoutSent,
  readCheckoutSession,
} from './checkoutSession'
import { isAnswerLost, sendOnce } from './idempotencyKey'

const SESSION = 'checkout_stripe_session_id'
const PENDING = 'checkout_pending_checkout_id'
const ORDER = 'checkout_product_order_id'

/** The checkout that this tab has started and not yet finished; empty texts when there is none. */
export const startedCheckout = (): Omit<CheckoutSessionResult, 'url'> => ({
  sessionId: visitStore.get(SESSION) ?? '',
  pendingCheckoutId: visitStore.get(PENDING) ?? '',
  productOrderId: visitStore.get(ORDER) ?? '',
})

export const forgetStartedCheckout = () => visitStore.remove(SESSION, PENDING, ORDER)

function rememberStartedCheckout(
  slug: string,
  { sessionId, pendingCheckoutId, productOrderId }: CheckoutSessionResult,
) {
  forgetStartedCheckout()
  visitStore.set(SESSION, sessionId)
  if (pendingCheckoutId) visitStore.set(PENDING, pendingCheckoutId)
  if (productOrderId) visitStore.set(ORDER, productOrderId)
  updateCart(slug, (lines) => lines.map((line) => ({ ...line, checkout_session: sessionId })))
}

/**
 * Call it when a hosted checkout is known to be paid, as often as you like. What was paid leaves the basket; what this
 * tab has added since stays, and so does the basket of a tab that only opened the link.
 */
export function finishHostedCheckout(slug: string, sessionId: string) {
  if (!sessionId) return
  removeBought(slug, ({ checkout_session }) => checkout_session === sessionId)
  if (startedCheckout().sessionId === sessionId) forgetStartedCheckout()
}

export type PendingCheckoutRelease = {
  released?: boolean
  status?: string
  pendingCheckoutId?: string
  error?: unknown
}

export const hostedCheckoutApi = {
  create: (slug: string, request: CheckoutSessionRequest) => {
    const path = publicPath(slug, 'checkout', 'session')
    return sendOnce([path, request], (headers) =>
      bodyOf(apiClient.post<CheckoutSessionAnswer>(path, request, noCompanyHeaderConfig({ headers }))),
    )
  },
  status: (slug: string, sessionId: string) =>
    bodyOf(apiClient.get<CheckoutSessionStatus>(publicPath(slug, 'checkout-session', sessionId))),
  release: (slug: string, pendingCheckoutId: string) =>
    bodyOf(
      apiClient.post<PendingCheckoutRelease>(
        publicPath(slug, 'checkout', 'cancel'),
        { pending_checkout_id: pendingCheckoutId, reason: 'user_cancelled' },
        noCompanyHeaderConfig(),
      ),
    ),
}

/** Gives up what a started checkout holds at the back end. Never rejects; what could not be released stays known. */
export async function releasePendingCheckout(slug: string): Promise<PendingCheckoutRelease> {
  const { pendingCheckoutId } = startedCheckout()
  if (!pendingCheckoutId) return { released: false, status: 'missing_id' }
  if (!slug) return { released: false, status: 'missing_slug', pendingCheckoutId }
  try {
    const answer = await hostedCheckoutApi.release(slug, pendingCheckoutId)
    if (answer?.released !== false && startedCheckout().pendingCheckoutId === pendingCheckoutId) forgetStartedCheckout()
    return { ...answer, pendingCheckoutId }
  } catch (error) {
    return { released: false, status: 'error', error: error as ApiError, pendingCheckoutId }
  }
}

/**
 * Clears the way for a new purchase: an earlier checkout of this tab is released. When it turns out to have been paid, or
 * to be just being paid (the way back from the payment page was lost), its session id is given, and nothing may be charged
 * or booked again.
 */
export async function earlierSentSession(slug: string): Promise<string> {
  // The site's other pages forget a started checkout; the lines that went along still name it.
  const sessionId = startedCheckout().sessionId || readCart(slug).find(isOnTheWay)?.checkout_session
  if (!sessionId) return ''
  const { released } = await releasePendingCheckout(slug)
  if (released) return ''
  try {
    return isCheckoutSent(await hostedCheckoutApi.status(slug, sessionId)) ? sessionId : ''
  } catch (error) {
    if (isAnswerLost(error)) throw new Error(UNKNOWN_PAYMENT)
    return ''
  }
}

const isOnTheWay = ({ checkout_session }: CartLine) => Boolean(checkout_session)

const UNKNOWN_PAYMENT =
  'We could not find out whether your earlier payment went through, so nothing more was charged. Please try again in a moment.'

/** Asks for a hosted payment page and sends the browser there. The page stays busy: it is being left. */
export async function startStripeCheckout(
  slug: string,
  request: CheckoutSessionRequest,
): Promise<CheckoutSessionResult> {
  if (!slug) throw new Error('Unable to determine company.')
  const session = readCheckoutSession(await hostedCheckoutApi.create(slug, request))
  if (!session.url || !session.sessionId) throw new Error('Stripe Checkout URL unavailable. No charge was made.')
  rememberStartedCheckout(slug, session)
  if (!openInWholeWindow(session.url)) browser.open(session.url)
  return session
}
