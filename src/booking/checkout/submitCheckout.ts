import { readEmbedState, withEmbedQuery } from '@/core/hosts/embed'
import type { ApiError } from '@/core/http/apiClient'
import { browser } from '@/core/platform/browser'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { isServiceLine } from '../basket/cartLine'
import { removeBought } from '../basket/cartStore'
import { buildCheckoutPayload, type CheckoutOrder } from './checkoutPayload'
import { type BookingConflict, bookDirectly, bookingErrorText, conflictText, type ServiceResult } from './directBooking'
import { earlierSentSession, forgetStartedCheckout, startStripeCheckout } from './hostedCheckout'
import type { SubmitWay } from './submission'

/** Appointments that were made without a payment page. */
export interface CheckoutConfirmation {
  customer: { name: string; email: string }
  serviceResults: ServiceResult[]
}

interface Submit extends Omit<CheckoutOrder, 'mode'> {
  slug: string
  way: SubmitWay
  total: number
}

/** The page on which a hosted checkout ends, for one whose way back was lost. */
function returnPage(slug: string, sessionId: string): string {
  const query = new URLSearchParams({ session_id: sessionId }).toString()
  return `${siteAddress(slug).basePath}/checkout/return?${withEmbedQuery(query, readEmbedState(window.location.search))}`
}

/**
 * Submits a basket that `submitRefusal` lets pass. Gives the confirmation of what was booked, or null when the browser is
 * on its way to another page: the checkout then stays busy. Rejects with an error for `submitErrorText`.
 */
export async function submitCheckout(submit: Submit): Promise<CheckoutConfirmation | null> {
  const { slug, way, lines, client, tipsOffered, total } = submit
  const request = way === 'book' ? null : buildCheckoutPayload({ ...submit, mode: way })
  const sentSession = await earlierSentSession(slug)
  if (sentSession) {
    browser.open(returnPage(slug, sentSession))
    return null
  }
  if (request) {
    await startStripeCheckout(slug, request)
    return null
  }
  const services = lines.filter(isServiceLine)
  const serviceResults = await bookDirectly(slug, { lines: services, client, tipsOffered, total })
  removeBought(slug, ({ id }) => services.some((booked) => booked.id === id))
  forgetStartedCheckout()
  window.dispatchEvent(new Event('booking:changed'))
  return { customer: { name: client.name, email: client.email }, serviceResults }
}

const NOT_STARTED =
  'Unable to start Stripe Checkout. Nothing was charged, and your basket is unchanged. Please try again.'

/** A failed submit in the client's words. */
export function submitErrorText(way: SubmitWay, error: unknown): string {
  if (way === 'book') return bookingErrorText(error)
  const { response, request, message } = error as ApiError
  const conflict = response?.data as BookingConflict | undefined
  if (conflict?.conflicts?.length) return conflictText(conflict)
  const said = response?.data?.message || response?.data?.error
  if (said) return said
  // What the HTTP client says of a failure is nothing for clients.
  const isTechnical = Boolean(request)
  return isTechnical || !message ? NOT_STARTED : message
}
