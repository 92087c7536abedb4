import { queryOptions, useQuery } from '@tanstack/react-query'
import type { ApiError } from '@/core/http/apiClient'
import { readStripeConnectStatus, type StripeConnectStatus, stripeConnectStatusDefaults } from './stripeConnect'
import { isStripeOnboardingIncomplete, stripeConnectApi } from './stripeConnectApi'

async function readAccount(): Promise<{ status: StripeConnectStatus; refusal?: ApiError }> {
  try {
    return { status: readStripeConnectStatus(await stripeConnectApi.getStatus()) }
  } catch (error) {
    // This refusal is an answer too: there is no usable account.
    if (isStripeOnboardingIncomplete(error)) return { status: stripeConnectStatusDefaults, refusal: error as ApiError }
    throw error
  }
}

export const stripeConnectStatusQuery = queryOptions({
  queryKey: ['stripe-connect-status'],
  queryFn: readAccount,
  // A panel that opens inside the hub shares the hub's reading.
  staleTime: Number.POSITIVE_INFINITY,
})

/** The state of the tenant's card-payment account. A failed read leaves the last one standing. */
export function useStripeConnectStatus() {
  const { data, error, isFetching, refetch } = useQuery(stripeConnectStatusQuery)
  const status = data?.status ?? stripeConnectStatusDefaults
  return {
    status,
    /** False until the back end has answered once: `status` is then only the defaults, and no news for the user. */
    isKnown: data !== undefined,
    loading: isFetching,
    error: error ?? data?.refusal ?? null,
    refresh: async () => void (await refetch()),
    chargesReady: status.charges_enabled,
    needsOnboarding: data !== undefined && !status.charges_enabled,
  }
}
