import { UserError } from '@/core/http/errorMessage'
import { toCents } from '@/core/money/cents'
import { withoutHash } from '../payments/paymentRows'
import type { PaymentLinkRequest, Recipient } from './manualPayment'
import type { InvoiceClient } from './paymentLinksApi'

export const REASONS = {
  deposit: 'Deposit',
  balance: 'Remaining balance',
  no_show: 'No-show / cancellation fee',
  custom: 'Custom',
}

export interface InvoiceForm {
  clientType: 'existing' | 'new'
  clientId: number | null
  email: string
  name: string
  amount: number | null
  currency: string
  reason: keyof typeof REASONS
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

export function clientLabel({ id, first_name, last_name, full_name, name, email }: InvoiceClient): string {
  const known = first_name && last_name ? `${first_name} ${last_name}` : full_name || name
  return `${known?.trim() || email || `Client #${id}`}${email ? ` (${email})` : ''}`
}

/** What was typed for the other type of client is kept in the form, but never sent. */
function recipientOf({ clientType, clientId, email, name }: InvoiceForm): Recipient {
  if (clientType === 'existing' && clientId) return { client_id: clientId }
  if (clientType === 'existing' || !email.trim()) throw new UserError('Client email is required for new clients.')
  return { client_email: email.trim(), client_name: name.trim() || undefined }
}

/** Throws a `UserError` for a form that cannot be sent. */
export function invoiceRequest(form: InvoiceForm): PaymentLinkRequest {
  if (Number.isNaN(form.amount)) throw new UserError('Amount must be a number.')
  if (toCents(form.amount) <= 0) throw new UserError('Enter a valid amount.')
  return {
    amount_cents: toCents(form.amount),
    currency: form.currency,
    reason: form.reason,
    description: form.description || undefined,
    appointment_id: withoutHash(form.booking) || undefined,
    ...recipientOf(form),
  }
}

/** Only an empty field refunds in full: a slip of the finger must not. */
export function refundCents(amount: number | null): number | undefined {
  if (amount === null) return undefined
  if (toCents(amount) <= 0) throw new UserError('Enter a valid amount.')
  return toCents(amount)
}
