/*
 * Talks to the server about manual payments and normalizes what it answers. `createPaymentLink`
 * reduces several answer shapes to an id and a url, and `announceLink` words the outcome by
 * whether that url is empty. The two query definitions carry their keys, so components that use
 * one share its cache entry.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { isSafeLink } from '@/core/safety/links'
import { notify } from '@/core/ui/notify'
import type { CreatedLink, ManualPayment, PaymentLinkRequest } from './manualPayment'

const PATH = '/api/manager/manual-payments'

/**
 * The invoice may come nested under `invoice` or be the answer itself, hence the partial fields at
 * the top level.
 */
type CreationAnswer = Partial<ManualPayment> & { invoice?: ManualPayment | null; payment_url?: string | null }

export interface InvoiceClient {
  id: number
  first_name?: string | null
  last_name?: string | null
  full_name?: string | null
  name?: string | null
  email?: string | null
}

export async function createPaymentLink(request: PaymentLinkRequest): Promise<CreatedLink> {
  const answer = await bodyOf(apiClient.post<CreationAnswer | null>(PATH, request))
  const invoice = answer?.invoice ?? answer
  const url = answer?.checkout_url || answer?.payment_url || invoice?.hosted_invoice_url
  // A link that fails the check becomes an empty string while the id is kept, so the caller still
  // knows that an invoice exists.
  return { invoiceId: invoice?.id, url: isSafeLink(url) ? url : '' }
}

/**
 * A creation without a usable link did not fail, so it is announced as a warning rather than an
 * error.
 */
export const announceLink = ({ url }: CreatedLink, successText: string, noLinkText: string) =>
  url ? notify(successText, { variant: 'success' }) : notify(noLinkText, { variant: 'warning' })

/** Without an amount it refunds in full. */
export const refundManualPayment = (id: number, amount_cents?: number) =>
  bodyOf(apiClient.post<{ message?: string } | null>(`${PATH}/${pathSegment(id)}/refund`, { amount_cents }))

export const manualPaymentsQuery = queryOptions({
  queryKey: ['manual-payments'],
  // The status counts are taken from this one list, so they cover no more than the request
  // returns.
  queryFn: async () => listIn<ManualPayment>((await apiClient.get(PATH, { params: { limit: 1000 } })).data, 'items'),
})

export const invoiceClientsQuery = queryOptions({
  queryKey: ['invoice-clients'],
  queryFn: async () => listIn<InvoiceClient>((await apiClient.get('/api/manager/clients')).data, 'items'),
})
