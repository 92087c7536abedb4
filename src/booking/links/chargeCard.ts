import type { CardForm, CardPayment, PaymentAnswer } from '@/core/platform/payments'
import { sharedCharge } from './sharedCharge'
import {
  awaitPayment,
  isMade,
  isPaid,
  type PreparedPayment,
  readPayment,
  returnAddress,
  startedPayment,
} from './startedPayment'

const UNCLEAR =
  'We could not hear whether your card was charged. Please try again: your card will not be charged a second time.'

const ELSEWHERE =
  'This link is being paid in another window. Please finish the payment there: nothing was charged here.'
const UNCLEAR_ELSEWHERE =
  'We could not find out whether this link was paid in another window, so nothing was charged here. Please try again.'

/** How long a bank's page is taken to be open, and how long before a page opened a charge may be of the same debt. */
const PATIENCE_MS = 30 * 60_000

interface Options {
  page: string
  /** When the page learned that there is something to pay; what was recorded before is known to the back end. */
  openedAt: number
  /** What to say of a form that is not filled in, when the provider has no words for it. */
  incomplete: string
  /** Fails, in words for the client, when the amount on the screen is no longer what is to be paid. */
  confirmDue?: () => Promise<void>
}

/** The payment that another tab has made for the same link, if any; fails while one may still come. */
async function paidElsewhere(own: PreparedPayment, { page, openedAt }: Options): Promise<CardPayment | undefined> {
  const other = sharedCharge.read(page)
  if (!other || other.at < openedAt - PATIENCE_MS) return undefined
  if (other.paid) return other.at >= openedAt ? other.paid : undefined
  if (other.started.secret === own.secret) return undefined

  const payment = await awaitPayment(other.started).catch(() => Promise.reject(new Error(UNCLEAR_ELSEWHERE)))
  if (isPaid(payment)) return payment
  const isAtBank = payment?.status === 'requires_action' && other.at > Date.now() - PATIENCE_MS
  if (isMade(payment) || isAtBank) throw new Error(ELSEWHERE)
  // The other tab may have begun anew in the meantime.
  const latest = sharedCharge.read(page)
  if (latest && latest.at !== other.at) throw new Error(ELSEWHERE)
  return undefined
}

/** A link's payment; `isEarlier` when another tab had made it, and this one has charged nothing. */
export type MadePayment = CardPayment & { isEarlier?: boolean }

/** Charges the card and gives the payment; fails with words for the client when it was not charged. */
export async function chargeCard(form: CardForm, prepared: PreparedPayment, options: Options): Promise<MadePayment> {
  const check = await form.check()
  if (check.error) throw new Error(check.error.message || options.incomplete)
  return sharedCharge.inTurn(options.page, () => chargeUnlessPaid(form, prepared, options))
}

async function chargeUnlessPaid(form: CardForm, prepared: PreparedPayment, options: Options): Promise<MadePayment> {
  const { page, confirmDue } = options
  const earlier = await paidElsewhere(prepared, options)
  if (earlier) return { ...earlier, isEarlier: true }
  await confirmDue?.()

  sharedCharge.begin(page, startedPayment.remember(page, prepared))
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
  sharedCharge.giveUp(page, prepared.secret)
  throw new Error(error.message || 'Payment confirmation failed.')
}
