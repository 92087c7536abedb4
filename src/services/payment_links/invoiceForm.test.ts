/*
 * Checks how the invoice form becomes a request, which forms are refused with which message, and
 * when a refund counts as full.
 */
import { expect, test } from 'vitest'
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { blankInvoice, type InvoiceForm, invoiceRequest, refundCents } from './invoiceForm'

const { english } = paymentLinkTexts
/**
 * Starts from a valid amount with no client chosen, so a case names only the fields it is about.
 */
const requestOf = (form: Partial<InvoiceForm>) =>
  invoiceRequest({ ...blankInvoice('CAD'), amount: 12.5, ...form }, english)

test('only the chosen type of client is sent, and a booking without its "#"', () => {
  const both = { clientId: 4, email: 'new@x.test', booking: ' #42' }
  const common = { amount_cents: 1250, currency: 'CAD', reason: 'deposit', appointment_id: '42' }
  // `toEqual` ignores keys that are undefined, so the empty description and client name need no
  // mention.
  expect(requestOf(both)).toEqual({ ...common, client_id: 4 })
  expect(requestOf({ ...both, clientType: 'new' })).toEqual({ ...common, client_email: 'new@x.test' })
})

// The first two cases lack a client as well, which pins the order: the amount is refused before
// the recipient.
test.each<[Partial<InvoiceForm>, string]>([
  [{ amount: 0.001 }, 'Enter a valid amount.'],
  [{ amount: Number.NaN }, 'Amount must be a number.'],
  [{ email: 'typed@earlier.test' }, 'Client email is required for new clients.'],
])('%j is refused', (form, message) => {
  expect(() => requestOf(form)).toThrow(message)
})

test('only an empty field refunds in full', () => {
  expect([refundCents(null, english), refundCents(12.5, english)]).toEqual([undefined, 1250])
  // Zero is refused although it is falsy like null, so a typed 0 cannot turn into a full refund.
  for (const slip of [0, -5, 0.001, Number.NaN])
    expect(() => refundCents(slip, english)).toThrow('Enter a valid amount.')
})
