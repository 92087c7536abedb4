import type { Stripe } from '@stripe/stripe-js'
import { buildSettings } from '../settings'
import type { CardPayments } from './paymentsLibrary'

export type * from './paymentsLibrary'

const opened = new Map<string, Promise<CardPayments>>()

/** Loads the library from the provider's own address, with the first page that takes a card. */
export function openCardPayments(account: string): Promise<CardPayments> {
  const known = opened.get(account)
  if (known) return known
  const opening = load(account)
  opened.set(account, opening)
  opening.catch(() => opened.delete(account))
  return opening
}

async function load(account: string): Promise<CardPayments> {
  // Asked here and not through the settings, so that a build for the provider leaves the stand-in out.
  if (import.meta.env.VITE_PAYMENTS !== 'provider') return (await import('./paymentsSandbox')).sandboxPayments
  const { loadStripe } = await import('@stripe/stripe-js/pure')
  const library = await loadStripe(buildSettings.paymentPublishableKey, account ? { stripeAccount: account } : {})
  if (!library) throw new Error('The payment library is not available.')
  return providerPayments(library)
}

const providerPayments = (library: Stripe): CardPayments => ({
  openForm(clientSecret, appearance) {
    const elements = library.elements({ clientSecret, appearance })
    const fields = elements.create('payment')
    return {
      mount(box, onReady, onFailure) {
        fields.on('ready', onReady)
        fields.on('loaderror', ({ error }) => onFailure(error.message))
        fields.mount(box)
      },
      remove: () => fields.destroy(),
      check: () => elements.submit(),
      charge: (return_url) =>
        library.confirmPayment({ elements, confirmParams: { return_url }, redirect: 'if_required' }),
    }
  },
  read: (secret) => library.retrievePaymentIntent(secret),
})
