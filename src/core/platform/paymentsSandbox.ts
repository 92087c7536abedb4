/*
 * Plays a card payment without a real provider: it draws a small form, accepts a fixed set of test
 * cards and lets the back end decide the outcome. The form's state is the list of inputs, which is
 * empty until the form is mounted; checking and charging read the digits from it at that moment.
 * What goes to the server is the kind of card, not the typed number. Confirming and reading share
 * one request helper, which turns failures into answers of the provider's shape instead of
 * rejecting.
 */
import type { Appearance } from '@stripe/stripe-js'
import { type ApiError, apiClient } from '../http/apiClient'
import { browser } from './browser'
import type { CardPayment, CardPayments, PaymentAnswer } from './paymentsLibrary'

/** The only cards that the stand-in takes: nobody should type a real one here. */
const TEST_CARDS = [
  { kind: 'accepted', number: '4242 4242 4242 4242', label: 'Accepted' },
  { kind: 'refused', number: '4000 0000 0000 0002', label: 'Refused' },
  { kind: 'confirmed_elsewhere', number: '4000 0000 0000 3220', label: 'Asks your bank' },
]

/**
 * In the order in which the sample buttons fill them and `check` reads them; the first must stay
 * the card number.
 */
const FIELDS = [
  { label: 'Card number', placeholder: '1234 1234 1234 1234', column: '1 / -1' },
  { label: 'Expiration date', placeholder: 'MM / YY', column: 'auto' },
  { label: 'Security code', placeholder: 'CVC', column: 'auto' },
]

/**
 * Sets the text before the caller adds children, because setting `textContent` later would remove
 * them.
 */
function addTo<K extends keyof HTMLElementTagNameMap>(parent: Element, tag: K, style: string, text = '') {
  const element = parent.appendChild(document.createElement(tag))
  element.style.cssText = style
  element.textContent = text
  return element
}

/** Draws the form and gives its fields. */
function draw(box: HTMLElement, { variables = {} }: Appearance): HTMLInputElement[] {
  const { colorText = '#172033', colorBackground = '#fff' } = variables
  const border = `1px solid color-mix(in srgb, ${colorText} 50%, transparent)`
  const form = addTo(box, 'div', `display:grid;grid-template-columns:1fr 1fr;gap:14px;color:${colorText}`)
  const inputs = FIELDS.map(({ label, placeholder, column }) => {
    // The input goes inside its label, which names it without an id. `remove` relies on this
    // nesting.
    const field = addTo(form, 'label', `display:grid;gap:6px;font-size:14px;grid-column:${column}`, label)
    const look = 'width:100%;box-sizing:border-box;padding:12px;font:inherit;font-size:16px;border-radius:8px'
    const input = addTo(field, 'input', `${look};color:${colorText};background:${colorBackground};border:${border}`)
    return Object.assign(input, { placeholder, inputMode: 'numeric', autocomplete: 'off', dir: 'ltr' })
  })
  const samples = addTo(form, 'div', 'grid-column:1/-1;display:flex;flex-wrap:wrap;gap:8px;font-size:13px')
  addTo(samples, 'span', 'flex-basis:100%', 'Sandbox: no real card, no real money. Fill in a test card:')
  for (const { number, label } of TEST_CARDS) {
    const look = 'font:inherit;padding:6px 12px;border-radius:99px;cursor:pointer;background:none'
    const button = addTo(samples, 'button', `${look};color:${colorText};border:${border}`, label)
    // A button submits a surrounding form unless its type says otherwise.
    button.type = 'button'
    button.onclick = () => {
      // The values go by position: number, expiry, code.
      for (const [index, value] of [number, '12 / 40', '123'].entries())
        (inputs[index] as HTMLInputElement).value = value
    }
  }
  return inputs
}

/**
 * Resolves for failures too, so callers look at `error` and need no `catch`. The `url` is present
 * when the payment has to go on at another page.
 */
async function ask(path: string, body: object): Promise<PaymentAnswer & { url?: string }> {
  try {
    const { data } = await apiClient.post<CardPayment & { url?: string }>(path, body, { noAuth: true })
    return { paymentIntent: data, url: data.url }
  } catch (failure) {
    const { response } = failure as ApiError
    const { error, payment } = response?.data ?? {}
    // A status below 500, say 402, means that the request was refused. A server error, or no
    // response at all, counts as the provider's trouble.
    const type = response && response.status < 500 ? 'invalid_request_error' : 'api_error'
    const message = error || 'We could not reach the payment provider. Please check your connection.'
    return { error: { type, message, payment_intent: payment as CardPayment | undefined } }
  }
}

/**
 * Makes spacing irrelevant: '12 / 40' becomes '1240'.
 */
const digits = (text = '') => text.replace(/\D/g, '')

/** Stands in for the payment provider's library: the sandbox keeps the payments and plays the bank. */
export const sandboxPayments: CardPayments = {
  openForm(secret, appearance) {
    let inputs: HTMLInputElement[] = []
    const typed = () => inputs.map(({ value }) => digits(value))
    // Undefined for a number that is not in the list, and before the form is mounted.
    const card = () => TEST_CARDS.find(({ number }) => digits(number) === typed()[0])?.kind
    return {
      mount(box, onReady) {
        inputs = draw(box, appearance)
        // Reports after `mount` has returned, as a form that loads would, and not in the middle of
        // the call.
        queueMicrotask(onReady)
      },
      // From the input up to its label, then to the grid that `draw` added; the caller's box
      // stays.
      remove: () => inputs[0]?.parentElement?.parentElement?.remove(),
      async check() {
        const [number, expiry, code] = typed()
        // An unknown number is named first, even if the other fields are empty. An empty number
        // falls through to the message about incomplete details.
        if (number && !card()) return { error: { message: 'This is a sandbox. Please use one of its test cards.' } }
        return number && expiry && code ? {} : { error: { message: 'Your card details are incomplete.' } }
      },
      async charge(return_url) {
        const answer = await ask('/card-payments/confirm', { secret, card: card(), return_url })
        if (!answer.url) return answer
        browser.open(answer.url)
        // The page is being left, so the promise stays open; settling it would let the caller show
        // a result too early.
        return new Promise(() => undefined)
      },
    }
  },
  read: (secret) => ask('/card-payments/read', { secret }),
}
