import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { browser } from '@/core/platform/browser'
import { notify } from '@/core/ui/notify'
import type { CartLine } from '../../basket/cartLine'
import { lineName, markBought, readCart, removeBought, updateCart } from '../../basket/cartStore'
import { visitStore } from '../../basket/visitStore'
import { openInWholeWindow } from '../../common/wholeWindow'
import { publicPath } from '../../shared/publicPath'
import { type BasketNote, basketNotes } from '../basketNotes'
import type { CheckoutSessionRequest } from './checkoutPayload'
import {
  type CheckoutSessionAnswer,
  type CheckoutSessionResult,
  type CheckoutSessionStatus,
  isCheckoutSent,
  isCheckoutUnpaid,
  readCheckoutSession,
} from './checkoutSession'
import { idempotencyHeader, randomKey } from './idempotencyKey'

const SESSION = 'checkout_stripe_session_id'
const PENDING = 'checkout_pending_checkout_id'
const ORDER = 'checkout_product_order_id'
const OWN_PAGE = 'checkout_payment_page'

/** The checkout that this tab has started and not yet finished; empty texts when there is none. */
export const startedCheckout = (): Omit<CheckoutSessionResult, 'url'> => ({
  sessionId: visitStore.get(SESSION) ?? '',
  pendingCheckoutId: visitStore.get(PENDING) ?? '',
  productOrderId: visitStore.get(ORDER) ?? '',
})

export const forgetStartedCheckout = () => visitStore.remove(SESSION, PENDING, ORDER, OWN_PAGE)

/** The session of this tab's last payment page. The site's other pages forget a started checkout, but its page stays open. */
const ownPage = () => startedCheckout().sessionId || visitStore.get(OWN_PAGE)

/** A payment page on which lines of a basket can be paid, or have been. Its id is its session's. */
interface PaymentPage extends BasketNote {
  pendingCheckoutId: string
  isDeposit?: boolean
}

const paymentPages = basketNotes<PaymentPage>('checkout_payment_pages')

/** Marks those lines of this tab's basket that went along to the page. */
function markTakenAlong({ slug, id, lines: taken, isDeposit }: PaymentPage) {
  const names = taken.map(lineName)
  updateCart(slug, (lines) =>
    lines.map((line) =>
      names.includes(lineName(line)) ? { ...line, checkout_session: id, is_deposit: isDeposit } : line,
    ),
  )
}

function rememberStartedCheckout({ slug, lines, request }: PageRequest, session: CheckoutSessionResult) {
  const { sessionId, pendingCheckoutId, productOrderId } = session
  forgetStartedCheckout()
  visitStore.set(SESSION, sessionId)
  visitStore.set(OWN_PAGE, sessionId)
  if (pendingCheckoutId) visitStore.set(PENDING, pendingCheckoutId)
  if (productOrderId) visitStore.set(ORDER, productOrderId)
  const isDeposit = request.policy.mode === 'deposit'
  const page = { id: sessionId, slug, lines, email: request.client_email, pendingCheckoutId, isDeposit }
  paymentPages.add(page)
  markTakenAlong(page)
}

/**
 * Call it when a hosted checkout is known to be paid, as often as you like. What was paid leaves the basket; what this
 * tab has added since stays, and so does the basket of a tab that only opened the link.
 */
export function finishHostedCheckout(slug: string, sessionId: string) {
  if (!sessionId) return
  removeBought(
    slug,
    readCart(slug).filter(({ checkout_session }) => checkout_session === sessionId),
  )
  // The tab that went to the payment page may be another one, and may have lost its way back.
  for (const { lines } of paymentPages.about(slug, [], sessionId)) markBought(lines)
  paymentPages.remove(({ id }) => id === sessionId)
  if (ownPage() === sessionId) forgetStartedCheckout()
}

type PendingCheckoutRelease = {
  released?: boolean
  status?: string
  pendingCheckoutId?: string
  error?: unknown
}

export const hostedCheckoutApi = {
  create: async (slug: string, request: CheckoutSessionRequest, key = randomKey()) =>
    bodyOf(
      apiClient.post<CheckoutSessionAnswer>(
        publicPath(slug, 'checkout', 'session'),
        request,
        noCompanyHeaderConfig({ headers: idempotencyHeader(key) }),
      ),
    ),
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
export async function releasePendingCheckout(
  slug: string,
  pendingCheckoutId = startedCheckout().pendingCheckoutId,
): Promise<PendingCheckoutRelease> {
  if (!pendingCheckoutId) return { released: false, status: 'missing_id' }
  if (!slug) return { released: false, status: 'missing_slug', pendingCheckoutId }
  try {
    const answer = await hostedCheckoutApi.release(slug, pendingCheckoutId)
    if (answer?.released !== false && startedCheckout().pendingCheckoutId === pendingCheckoutId) forgetStartedCheckout()
    if (answer?.released)
      paymentPages.remove((page) => page.slug === slug && page.pendingCheckoutId === pendingCheckoutId)
    return { ...answer, pendingCheckoutId }
  } catch (error) {
    return { released: false, status: 'error', error, pendingCheckoutId }
  }
}

/** The payment pages that this tab has opened before, or that another has opened for the same lines. */
export function earlierPaymentPages(slug: string, lines: CartLine[]): PaymentPage[] {
  const started = startedCheckout()
  const noted = paymentPages.about(slug, lines, ownPage())
  // The site's other pages forget a started checkout; the lines that went along still name it.
  const id = started.sessionId || lines.find(({ checkout_session }) => checkout_session)?.checkout_session
  if (!id || noted.some((page) => page.id === id)) return noted
  return [...noted, { id, slug, lines: [], pendingCheckoutId: started.pendingCheckoutId }]
}

/**
 * The session of a payment whose end its client has not seen, as the tab was closed on the way back: they would pay for the
 * same a second time. A page that is still open stays so.
 */
export async function unseenPayment(slug: string, lines: CartLine[], email: string): Promise<string | undefined> {
  for (const { id } of paymentPages.ofClient(slug, lines, email))
    if (isCheckoutSent(await hostedCheckoutApi.status(slug, id).catch(() => null))) return id
  return undefined
}

/** What went along to a payment page, for a tab that did not send it. */
export const linesPaidOn = (slug: string, sessionId: string): CartLine[] =>
  paymentPages
    .about(slug, [], sessionId)
    .flatMap(({ lines, isDeposit }) =>
      lines.map((line) => ({ ...line, checkout_session: sessionId, is_deposit: isDeposit })),
    )

const UNKNOWN_PAYMENT =
  'We could not find out whether your earlier payment went through, so nothing more was charged. Please try again in a moment.'
const OPEN_ELSEWHERE =
  'A payment page for this basket is still open in another tab. Please pay there, or try again in a moment.'

/**
 * Clears the way for a new purchase by releasing an earlier payment page. "sent" when that turns out to have been paid, or
 * to be just being paid: nothing may be charged or booked again. Rejects unless it is known to be one or the other.
 */
export async function closePaymentPage(page: PaymentPage): Promise<'closed' | 'sent'> {
  const { slug, id } = page
  const isOwn = readCart(slug).some(({ checkout_session }) => checkout_session === id) || ownPage() === id
  const sent = () => {
    markTakenAlong(page)
    return 'sent' as const
  }
  const release = await releasePendingCheckout(slug, page.pendingCheckoutId)
  if (release.released) return 'closed'
  if (isCheckoutSent({ status: release.status })) return sent()

  const isForgotten = errorStatus(release.error) === 404
  const session = await hostedCheckoutApi.status(slug, id).catch((error) => {
    // A checkout that the back end knows at neither address is none.
    if (isForgotten && errorStatus(error) === 404) return { paid: false }
    throw new UserError(UNKNOWN_PAYMENT)
  })
  if (isCheckoutSent(session)) return sent()
  if (!isCheckoutUnpaid(session)) throw new UserError(UNKNOWN_PAYMENT)
  if (!isOwn && release.error && !isForgotten) throw new UserError(OPEN_ELSEWHERE)
  return 'closed'
}

const LEFT_UNPAID = 'You left before the payment page came, so nothing was booked or charged. Your basket is unchanged.'

/** Whether the checkout has been left. */
export type IsLeft = Readonly<{ current: boolean }>

interface PageRequest {
  slug: string
  lines: CartLine[]
  request: CheckoutSessionRequest
  key: string
}

/** Asks for a hosted payment page, and remembers it for the way back. */
export async function createPaymentPage(page: PageRequest): Promise<CheckoutSessionResult> {
  const { slug, request, key } = page
  if (!slug) throw new UserError('Unable to determine company.')
  const session = readCheckoutSession(await hostedCheckoutApi.create(slug, request, key))
  if (!session.url || !session.sessionId) throw new UserError('Stripe Checkout URL unavailable. No charge was made.')
  rememberStartedCheckout(page, session)
  return session
}

/**
 * Asks for a hosted payment page and sends the browser there, unless the client has gone on elsewhere meanwhile. The page stays
 * busy: it is being left.
 */
export async function startStripeCheckout(page: PageRequest, isLeft: IsLeft): Promise<CheckoutSessionResult> {
  const session = await createPaymentPage(page)
  if (isLeft.current) notify(LEFT_UNPAID, { variant: 'info' })
  else if (!openInWholeWindow(session.url)) browser.open(session.url)
  return session
}
