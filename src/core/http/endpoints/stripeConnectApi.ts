import { type ApiError, type ApiRequestOptions, apiClient } from '../apiClient'
import { bodyOf } from '../requestParts'

const post =
  (path: string) =>
  <T = unknown>(payload: unknown = {}, options?: ApiRequestOptions) =>
    bodyOf(apiClient.post<T>(path, payload, options))

/** The tenant's own account with the payment provider. */
export const stripeConnectApi = {
  getStatus: <T = unknown>(options?: ApiRequestOptions) => bodyOf(apiClient.get<T>('/connect/status', options)),
  startOnboarding: post('/connect/start'),
  refreshOnboardingLink: post('/connect/refresh-link'),
  reset: post('/connect/reset'),
  dashboardLogin: post('/connect/dashboard-login'),
}

/** True when the request failed only because the tenant has not finished the provider's onboarding. */
export function isStripeOnboardingIncomplete(error: unknown): boolean {
  const { stripeOnboardingIncomplete, code, response } = (error ?? {}) as Partial<ApiError>
  return Boolean(stripeOnboardingIncomplete) || code === 'STRIPE_ONBOARDING_INCOMPLETE' || response?.status === 412
}
