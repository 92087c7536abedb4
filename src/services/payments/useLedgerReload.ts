import { useQueryClient } from '@tanstack/react-query'
import { UserError } from '@/core/http/errorMessage'
import { readIntoList } from '../shared/managerBookingsApi'
import { isStripeOnboardingIncomplete } from '../shared/stripeConnectApi'
import { stripeConnectStatusQuery } from '../shared/stripeConnectStatus'
import { transactionsQuery } from './paymentsApi'

/** The `onSettled` of a charge or a refund. It runs after failures too: the money may have moved all the same. */
export function useLedgerReload(bookingId: number) {
  const queryClient = useQueryClient()
  return async (_answer: unknown, error: unknown) => {
    if (error instanceof UserError) return
    if (isStripeOnboardingIncomplete(error))
      return void queryClient.invalidateQueries({ queryKey: stripeConnectStatusQuery.queryKey })
    // Awaited, so that nothing more is sent against the old totals.
    await queryClient.invalidateQueries({ queryKey: transactionsQuery(bookingId).queryKey })
    readIntoList(queryClient, bookingId).catch(() => {})
  }
}
