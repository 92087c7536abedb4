// A payment link: an invoice on the provider's hosted page, for an amount that the staff name.

import { localizedMoney } from '@/core/i18n/localizedMoney'
import type { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill } from '@/core/i18n/useTexts'
import type { ManagerBooking } from '../shared/managerBooking'

export interface ManualPayment {
  id: number
  /** In major units; older records have only the cents. */
  amount?: number | null
  amount_cents?: number | null
  refunded_cents?: number | null
  currency?: string | null
  reason?: string | null
  description?: string | null
  appointment_id?: number | string | null
  client_email?: string | null
  client_name?: string | null
  client?: { full_name?: string | null; name?: string | null; email?: string | null } | null
  status?: string | null
  created_at?: string | null
  checkout_url?: string | null
  hosted_invoice_url?: string | null
}

/** Either an existing client, or a new one by e-mail. */
export interface Recipient {
  client_id?: number
  client_email?: string
  client_name?: string
}

export interface PaymentLinkRequest extends Recipient {
  amount_cents: number
  currency: string
  appointment_id?: number | string
  reason?: string
  description?: string
}

export interface CreatedLink {
  invoiceId?: number
  /** Empty when the answer named no page. */
  url: string
}

export const invoiceAmount = ({ amount, amount_cents }: ManualPayment) => Number(amount) || (amount_cents ?? 0) / 100

export const invoiceCurrency = ({ currency }: ManualPayment) => currency?.toUpperCase() || 'CAD'

const hasStatus =
  (...wanted: string[]) =>
  ({ status }: ManualPayment) =>
    wanted.includes(status?.toLowerCase() ?? '')

export const isRefundableInvoice = hasStatus('paid', 'partial_refund')

/** What another desk has refunded of an invoice since it was shown; null when nothing. */
export function refundedSince(
  shown: ManualPayment,
  stored: readonly ManualPayment[],
  { refund: texts }: typeof paymentLinkTexts.english,
) {
  const latest = stored.find(({ id }) => id === shown.id) ?? shown
  const [before, now] = [shown, latest].map(({ refunded_cents }) => refunded_cents ?? 0)
  if (now === before && latest.status === shown.status) return null
  const [refunded, all] = [(now ?? 0) / 100, invoiceAmount(latest)].map((sum) =>
    localizedMoney(sum, invoiceCurrency(latest)),
  )
  const client = latest.client_name || latest.client_email
  return { text: fill(texts.changed, { id: shown.id, client, refunded, all }), confirmLabel: texts.more }
}

/** The client can pay it, whatever becomes of the booking. What asks for the visit's price ends by itself with that debt. */
export const staysOpenFor = (invoice: ManualPayment, booking: { id: number }) =>
  hasStatus('open', 'pending')(invoice) &&
  ['no_show', 'custom'].includes(invoice.reason ?? '') &&
  String(invoice.appointment_id) === String(booking.id)

export function countInvoices(invoices: readonly ManualPayment[]) {
  const paid = invoices.filter(hasStatus('paid')).length
  const refunded = invoices.filter(hasStatus('refunded', 'partial_refund', 'void')).length
  return { paid, refunded, pending: invoices.length - paid - refunded }
}

export function recipientOf({ client }: ManagerBooking): Recipient | null {
  if (client?.id) return { client_id: client.id }
  const client_email = client?.email?.trim()
  return client_email ? { client_email, client_name: client?.full_name || undefined } : null
}
