import { readEmbedState, withEmbedQuery } from '@/core/hosts/embed'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { browser } from '@/core/platform/browser'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { isServiceLine } from '../../basket/cartLine'
import { lineName, removeBought, wasBought } from '../../basket/cartStore'
import { buildCheckoutPayload, type CheckoutOrder } from './checkoutPayload'
import { bookDirectly, type DirectBooking, directBookingRequest, type ServiceResult } from './directBooking'
import {
  closePaymentPage,
  createPaymentPage,
  earlierPaymentPages,
  forgetStartedCheckout,
  type IsLeft,
  startStripeCheckout,
  unseenPayment,
} from './hostedCheckout'
import { randomKey } from './idempotencyKey'
import type { SubmitWay } from './submission'
import { forgetSubmit, isUnanswered, type Submit, sendNoted, unansweredSubmit } from './unansweredSubmit'

/** Appointments that were made without a payment page. */
export interface CheckoutConfirmation {
  customer: { name: string; email: string }
  serviceResults: ServiceResult[]
  /** What is left to be paid at the desk. */
  total: number
}

export interface Purchase extends Omit<CheckoutOrder, 'mode'> {
  slug: string
  way: SubmitWay
  total: number
}

/** Leads to the page on which a hosted checkout ends, for one whose way back was lost. */
function openReturnPage(slug: string, sessionId: string): null {
  const query = new URLSearchParams({ session_id: sessionId }).toString()
  const embed = readEmbedState(window.location.search)
  browser.open(`${siteAddress(slug).basePath}/checkout/return?${withEmbedQuery(query, embed)}`)
  return null
}

function newSubmit(purchase: Purchase): Submit {
  const { slug, way, lines, client, tipsOffered, total } = purchase
  const note = { id: randomKey(), slug, lines, email: client.email }
  if (way !== 'book') return { ...note, session: buildCheckoutPayload({ ...purchase, mode: way }) }
  const { name, email } = client
  return { ...note, booking: { lines: lines.filter(isServiceLine), client: { name, email }, tipsOffered, total } }
}

const requestText = ({ booking, session }: Submit) => JSON.stringify(booking ? directBookingRequest(booking) : session)

async function book({ slug, id }: Submit, booking: DirectBooking): Promise<CheckoutConfirmation> {
  const serviceResults = await bookDirectly(slug, booking, id)
  removeBought(slug, booking.lines)
  forgetStartedCheckout()
  window.dispatchEvent(new Event('booking:changed'))
  return { customer: booking.client, serviceResults, total: booking.total }
}

const send = (submit: Submit, askForPage: typeof createPaymentPage) =>
  sendNoted(submit, async () => {
    if (submit.booking) return book(submit, submit.booking)
    await askForPage({ slug: submit.slug, lines: submit.lines, request: submit.session, key: submit.id })
    return null
  })

/**
 * Finds out what has come of a submit that the client has changed since, by sending it again under its key. A booking then
 * stands; a payment page is only noted, to be released like any earlier one; a refusal leaves the way free.
 */
async function resolve(earlier: Submit): Promise<CheckoutConfirmation | null> {
  try {
    return await send(earlier, createPaymentPage)
  } catch (error) {
    // A request that breaks the back end must not stand in the way for ever, where it cannot have booked or charged.
    if (earlier.session && errorStatus(error) === 500) forgetSubmit(earlier)
    if (isUnanswered(earlier)) throw error
    return null
  }
}

/**
 * Sends a submit when nothing earlier stands in its way any more. Other tabs may act during any wait, so everything is looked
 * at anew after each, but for the payment pages that are `closed`, and the client's payments once they are known.
 */
async function sendAfterEarlier(
  next: Submit,
  email: string,
  askForPage: typeof createPaymentPage,
  closed: string[] = [],
  isUnpaid = false,
): Promise<CheckoutConfirmation | null> {
  const { slug, lines } = next
  if (lines.some((line) => line.added_at && wasBought(lineName(line))))
    throw new UserError('This has just been bought in another tab, so nothing more was booked or charged.')

  const earlier = unansweredSubmit(slug, lines, email)
  if (earlier && requestText(earlier) === requestText(next)) return send(earlier, askForPage)
  if (earlier) return (await resolve(earlier)) ?? sendAfterEarlier(next, email, askForPage, closed, isUnpaid)

  const page = earlierPaymentPages(slug, lines).find(({ id }) => !closed.includes(id))
  if (page) {
    const isSent = (await closePaymentPage(page)) === 'sent'
    return isSent
      ? openReturnPage(slug, page.id)
      : sendAfterEarlier(next, email, askForPage, [...closed, page.id], isUnpaid)
  }

  if (isUnpaid) return send(next, askForPage)
  const unseen = await unseenPayment(slug, lines, email)
  return unseen ? openReturnPage(slug, unseen) : sendAfterEarlier(next, email, askForPage, closed, true)
}

/**
 * Submits a basket that `submitRefusal` lets pass. Gives the confirmation of what was booked, or null when the browser is
 * on its way to another page: the checkout then stays busy. Rejects with an error for `submitErrorText`.
 */
export const submitCheckout = async (
  purchase: Purchase,
  isLeft: IsLeft = { current: false },
): Promise<CheckoutConfirmation | null> =>
  sendAfterEarlier(newSubmit(purchase), purchase.client.email, (page) => startStripeCheckout(page, isLeft))

/** Sends a booking again whose answer did not come, whatever has become of the basket since. */
export const resendBooking = (earlier: Submit) => send(earlier, createPaymentPage)
