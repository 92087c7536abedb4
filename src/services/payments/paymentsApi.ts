/*
 * Sends refunds and charges to the back end, and describes the cached reads of one booking's
 * transactions and one client's saved cards. The query factories own the cache keys, so whoever
 * invalidates `transactionsQuery(id).queryKey` reaches the same entry that `bookingWithPayments`
 * reads through the query client.
 */
import { type QueryClient, queryOptions, skipToken } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { readIntoList } from '../shared/managerBookingsApi'
import { type PaymentTransaction, type RefundAnswer, requireRefund } from '../shared/paymentTransaction'
import type { ManagerChargeRequest, SavedCard } from './charge'
import type { RefundRequest } from './refundForm'

async function loadBookingTransactions(bookingId: number): Promise<PaymentTransaction[]> {
  const { data } = await apiClient.get(`/api/payments/list/${pathSegment(bookingId)}`)
  return listIn(data, 'transactions')
}

export const paymentsApi = {
  async refund(bookingId: number, refund: RefundRequest, bouncedText: string) {
    const path = `/api/payments/refund/${pathSegment(bookingId)}`
    return requireRefund(await bodyOf(apiClient.post<RefundAnswer | null>(path, refund)), bouncedText)
  },
  charge: (charge: ManagerChargeRequest) =>
    bodyOf(apiClient.post<{ message?: string } | null>('/api/manager/charge', charge)),
  async savedCards(clientId: number): Promise<SavedCard[]> {
    const { data } = await apiClient.get(`/api/manager/clients/${pathSegment(clientId)}/payment-methods`)
    return listIn(data, 'payment_methods')
  },
}

export const transactionsQuery = (bookingId: number) =>
  queryOptions({ queryKey: ['booking-transactions', bookingId], queryFn: () => loadBookingTransactions(bookingId) })

/** A booking as it is stored by now, with the payments that its dialogs show. */
export async function bookingWithPayments(client: QueryClient, bookingId: number) {
  // Both reads start at once, and a failure of either rejects the whole. `fetchQuery` may answer
  // from the cache while the entry still counts as fresh.
  const [booking, payments] = await Promise.all([
    readIntoList(client, bookingId),
    client.fetchQuery(transactionsQuery(bookingId)),
  ])
  // Without a booking the empty answer itself is returned and the payments are dropped.
  return booking && { ...booking, payments }
}

/**
 * With no client id, or 0, `skipToken` keeps the query from running, so it stays pending instead
 * of failing.
 */
export const savedCardsQuery = (clientId: number | undefined) =>
  queryOptions({
    queryKey: ['client-cards', clientId],
    queryFn: clientId ? () => paymentsApi.savedCards(clientId) : skipToken,
  })
