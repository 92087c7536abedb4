import { type CardPayment, openCardPayments } from '@/core/platform/payments'
import { sessionStore } from '@/core/storage'

/** A payment that the back end has prepared: the account that takes it, and the secret that opens it. */
export interface PreparedPayment {
  account: string
  secret: string
}

/** A payment that was begun, and the moment until which it may still succeed by itself. */
export interface StartedPayment extends PreparedPayment {
  until: number
}

const CHARGE_MS = 20_000

const SECRET = 'payment_intent_client_secret'
const ACCOUNT = 'payment_account'
/** What the payment provider and we add to the address to which another page leads back. */
const ADDED = [SECRET, ACCOUNT, 'payment_intent', 'redirect_status']

const keyOf = (page: string) => `card_payment:${page}`

/**
 * The payment that a page has begun and whose end it has not seen. It outlives a reload, and the way over a bank's page,
 * so that nobody is asked to pay twice.
 */
export const startedPayment = {
  remember(page: string, { account, secret }: PreparedPayment, until = Date.now() + CHARGE_MS): StartedPayment {
    const started = { account, secret, until }
    sessionStore.set(keyOf(page), JSON.stringify(started))
    return started
  },
  forget: (page: string) => sessionStore.remove(keyOf(page)),

  find(page: string, query: URLSearchParams): StartedPayment | null {
    const secret = query.get(SECRET)
    if (!secret) return sessionStore.getJson<StartedPayment>(keyOf(page))
    // The bank has decided.
    return startedPayment.remember(page, { account: query.get(ACCOUNT) ?? '', secret }, 0)
  },
}

/** Where a bank's page leads back to. It may open in another browser, which remembers nothing. */
export function returnAddress({ account }: PreparedPayment): string {
  const address = new URL(window.location.href)
  address.searchParams.set(ACCOUNT, account)
  return address.href
}

export const isReturn = (query: URLSearchParams) => query.has(SECRET)

export function withoutReturn(query: URLSearchParams): URLSearchParams {
  const kept = new URLSearchParams(query)
  for (const name of ADDED) kept.delete(name)
  return kept
}

export const isPaid = (payment: CardPayment | null | undefined): boolean =>
  payment?.status?.toLowerCase() === 'succeeded'

/** Whether a payment has moved the money or may still do so: asking for another one would charge twice. */
export const isMade = (payment: CardPayment | undefined) => isPaid(payment) || payment?.status === 'processing'

/** What the provider knows of a payment; nothing for one that it does not know. */
export async function readPayment({ account, secret }: PreparedPayment): Promise<CardPayment | undefined> {
  const { paymentIntent, error } = await (await openCardPayments(account)).read(secret)
  // A payment that the provider does not know was never made; any other failure leaves it open.
  if (error && error.type !== 'invalid_request_error') throw new Error(error.message)
  return paymentIntent
}

/** What has become of a payment that was begun, once it can no longer succeed by itself. */
export async function awaitPayment(started: StartedPayment): Promise<CardPayment | undefined> {
  const payment = await readPayment(started)
  const mayStillSucceed = !isMade(payment) && payment?.status !== 'requires_action' && started.until > Date.now()
  if (!mayStillSucceed) return payment
  await new Promise((goOn) => setTimeout(goOn, 1500))
  return awaitPayment(started)
}

/** The payment that has been made or is on its way, if any; null while the card is still to be charged. */
export async function findMade(
  started: StartedPayment | null,
  prepared: PreparedPayment | null | undefined,
): Promise<CardPayment | null> {
  const begun = started ? await awaitPayment(started) : undefined
  if (begun && isMade(begun)) return begun
  const payment = prepared ? await readPayment(prepared) : undefined
  return payment && isMade(payment) ? payment : null
}
