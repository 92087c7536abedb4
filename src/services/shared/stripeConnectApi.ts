import { type ApiError, apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { ConnectLinkAnswer, StripeConnectAnswer } from './stripeConnect'

const askLink = (path: string) => () => bodyOf(apiClient.post<ConnectLinkAnswer | null>(path, {}))

/** The tenant's own account with the payment provider. */
export const stripeConnectApi = {
  getStatus: () => bodyOf(apiClient.get<StripeConnectAnswer | null>('/connect/status')),
  startOnboarding: askLink('/connect/start'),
  refreshOnboardingLink: askLink('/connect/refresh-link'),
  dashboardLogin: askLink('/connect/dashboard-login'),
  reset: async () => void (await apiClient.post('/connect/reset', {})),
}

/** True when the request failed only because the tenant has not finished the provider's onboarding. */
export function isStripeOnboardingIncomplete(error: unknown): boolean {
  const { stripeOnboardingIncomplete, code, response } = (error ?? {}) as Partial<ApiError>
  return Boolean(stripeOnboardingIncomplete) || code === 'STRIPE_ONBOARDING_INCOMPLETE' || response?.status === 412
}
