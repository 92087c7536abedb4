import type { Appearance } from '@stripe/stripe-js'

export interface CardPayment {
  id: string
  /** "succeeded" once the money has moved. */
  status: string
  /** In cents. */
  amount: number
}

export interface PaymentAnswer {
  paymentIntent?: CardPayment
  /** Names the payment too, when the provider knows what has become of it. */
  error?: { type?: string; message?: string; payment_intent?: CardPayment }
}

/** The provider's own fields for a card; the page cannot read them. */
export interface CardForm {
  mount(box: HTMLElement, onReady: () => void, onFailure: (message?: string) => void): void
  remove(): void
  /** Checks what was entered; charges nothing. */
  check(): Promise<{ error?: { message?: string } }>
  /** Charges the card. Some cards need a page of their own for that, which then leads to the given address. */
  charge(returnTo: string): Promise<PaymentAnswer>
}

/** What our pages use of the payment provider's browser library, for one tenant's account. */
export interface CardPayments {
  /** The form that completes a payment, which the back end has prepared and named by its secret. */
  openForm(secret: string, appearance: Appearance): CardForm
  read(secret: string): Promise<PaymentAnswer>
}
