/*
 * Reads and saves settings at one path, `/settings`, whose answers `apiClient` also searches for
 * the tenant's currency.
 */
import { type ApiRequestOptions, apiClient } from '../apiClient'
import { bodyOf } from '../requestParts'

export const companySettingsApi = {
  get: <T = unknown>(options?: ApiRequestOptions) => bodyOf(apiClient.get<T>('/settings', options)),
  update: <T = unknown>(payload: unknown = {}, options?: ApiRequestOptions) =>
    bodyOf(apiClient.post<T>('/settings', payload, options)),
}
