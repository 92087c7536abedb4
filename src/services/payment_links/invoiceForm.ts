/*
 * Holds the rules between the typed invoice form and the request sent for it. A blank form is
 * filled in by the card, then `invoiceRequest` checks the amount, converts it to cents and adds
 * the one recipient that the client type selects. `refundCents` applies the same cents rule to the
 * amount of a refund.
 */
import { UserError } from '@/core/http/errorMessage'
import type { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { withoutHash } from '../payments/paymentRows'
import type { PaymentLinkRequest, Recipient } from './manualPayment'
import type { InvoiceClient } from './paymentLinksApi'

type Texts = typeof paymentLinkTexts.english

export interface InvoiceForm {
  clientType: 'existing' | 'new'
  clientId: number | null
  email: string
  name: string
  /**
   * In major units. Null is an empty field, and NaN is refused with a message of its own.
   */
  amount: number | null
  currency: string
  reason: keyof Texts['reasons']
  booking: string
  description: string
}

export const blankInvoice = (currency: string): InvoiceForm => ({
  clientType: 'existing',
  clientId: null,
  email: '',
  name: '',
  amount: null,
  currency,
  reason: 'deposit',
  booking: '',
  description: '',
})

export function clientLabel(client: InvoiceClient, { form }: Texts): string {
  const { id, first_name, last_name, full_name, name, email } = client
  const known = first_name && last_name ? `${first_name} ${last_name}` : full_name || name
  return `${known?.trim() || email || fill(form.unnamedClient, { id })}${email ? ` (${email})` : ''}`
}

/** What was typed for the other type of client is kept in the form, but never sent. */
function recipientOf({ clientType, clientId, email, name }: InvoiceForm, { noEmail }: Texts['refusals']): Recipient {
  if (clientType === 'existing' && clientId) return { client_id: clientId }
  if (clientType === 'existing' || !email.trim()) throw new UserError(noEmail)
  // A blank name becomes undefined, which JSON leaves out of the request.
  return { client_email: email.trim(), client_name: name.trim() || undefined }
}

/** Throws a `UserError` for a form that cannot be sent. */
export function invoiceRequest(form: InvoiceForm, { refusals: texts }: Texts): PaymentLinkRequest {
  // Comes before the cents check so that NaN gets its own message instead of the one for a missing
  // amount.
  if (Number.isNaN(form.amount)) throw new UserError(texts.noNumber)
  // Compares cents, not the typed number: 0.001 is above zero but makes no whole cent.
  if (toCents(form.amount) <= 0) throw new UserError(texts.noAmount)
  return {
    amount_cents: toCents(form.amount),
    currency: form.currency,
    reason: form.reason,
    description: form.description || undefined,
    appointment_id: withoutHash(form.booking) || undefined,
    ...recipientOf(form, texts),
  }
}

/** Only an empty field refunds in full: a slip of the finger must not. */
export function refundCents(amount: number | null, { refusals }: Texts): number | undefined {
  if (amount === null) return undefined
  if (toCents(amount) <= 0) throw new UserError(refusals.noAmount)
  return toCents(amount)
}
