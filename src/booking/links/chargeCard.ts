import type { CardForm, PaymentAnswer } from '@/core/platform/payments'
import { isMade, isPaid, type PreparedPayment, readPayment, returnAddress, startedPayment } from './startedPayment'

const UNCLEAR =
  'We could not hear whether your card was charged. Please try again: your card will not be charged a second time.'

interface Options {
  page: string
  /** What to say of a form that is not filled in, when the provider has no words for it. */
  incomplete: string
}

/** Charges the card and gives the payment; fails with words for the client when it was not charged. */
export async function chargeCard(form: CardForm, prepared: PreparedPayment, { page, incomplete }: Options) {
  const check = await form.check()
  if (check.error) throw new Error(check.error.message || incomplete)

  startedPayment.remember(page, prepared)
  const { paymentIntent, error } = await form
    .charge(returnAddress(prepared))
    .catch((failure: Error): PaymentAnswer => ({ error: failure }))
  // An error may come after the charge: an answer that got lost, or a payment that another window has made.
  const payment = paymentIntent ?? error?.payment_intent ?? (await readPayment(prepared).catch(() => undefined))
  if (payment && isPaid(payment)) return payment

  const isLost = error && (!error.type || error.type.startsWith('api_'))
  if (!payment || isLost) throw new Error(UNCLEAR)
  if (!error || isMade(payment)) throw new Error(`Payment status: ${payment.status || 'unknown'}`)
  startedPayment.forget(page)
  throw new Error(error.message || 'Payment confirmation failed.')
}
