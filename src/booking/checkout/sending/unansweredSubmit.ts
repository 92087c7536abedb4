import { errorStatus, isOutcomeUnknown } from '@/core/http/errorMessage'
import type { CartLine } from '../../basket/cartLine'
import { visitStore } from '../../basket/visitStore'
import { type BasketNote, basketNotes } from '../basketNotes'
import type { CheckoutSessionRequest } from './checkoutPayload'
import { type DirectBooking, UnnamedBooking } from './directBooking'

/** A booking, or a request for a payment page, with all that is needed to send it again. Its id is its idempotency key. */
export type Submit = BasketNote &
  ({ booking: DirectBooking; session?: undefined } | { session: CheckoutSessionRequest; booking?: undefined })

const OWN = 'checkout_submit'
const unanswered = basketNotes<Submit>('checkout_unanswered')

/**
 * The submit of this tab, or of a copy of its basket, of which nobody knows yet what has come; else a booking that the client
 * has sent from a tab that is gone.
 */
export const unansweredSubmit = (slug: string, lines: CartLine[], email: string): Submit | undefined =>
  unanswered.about(slug, lines, visitStore.get(OWN))[0] ??
  unanswered.ofClient(slug, lines, email).find(({ booking }) => booking)

/** Nobody knows whether the request was carried out: a back end may also break when its work is done. */
export const isAnswerLost = (error: unknown): boolean =>
  error instanceof UnnamedBooking || isOutcomeUnknown(error) || (errorStatus(error) ?? 0) >= 500

/** These turn a request away at the door, and so tell nothing of an earlier one with the same key. */
const TURNED_AWAY = [401, 408, 429]

/** Sends a submit, for the first time or again. It stays noted, over reloads and for other tabs, until it is answered. */
export async function sendNoted<T>(submit: Submit, send: () => Promise<T>): Promise<T> {
  const isRepeat = isUnanswered(submit)
  if (!isRepeat) unanswered.add(submit)
  visitStore.set(OWN, submit.id)
  try {
    const answer = await send()
    forgetSubmit(submit)
    return answer
  } catch (error) {
    const staysOpen = isAnswerLost(error) || (isRepeat && TURNED_AWAY.includes(errorStatus(error) ?? 0))
    if (!staysOpen) forgetSubmit(submit)
    throw error
  }
}

export const isUnanswered = ({ slug, id }: Submit): boolean => unanswered.about(slug, [], id).length > 0

export function forgetSubmit(submit: Submit) {
  unanswered.remove(({ id }) => id === submit.id)
  visitStore.remove(OWN)
}
