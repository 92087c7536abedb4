/*
 * Reads, saves and submits a candidate's intake form, books a slot for it, and lists submissions.
 * The calls built on a token put it in the path and send no `X-Company-Id`, while the list goes
 * out with the usual company header unless the options say otherwise.
 */
import { type ApiRequestOptions, apiClient, noCompanyHeaderConfig } from '../apiClient'
import { bodyOf, pathSegment } from '../requestParts'

const intake = (token: string) => `/api/candidate-forms/intake/${pathSegment(token)}`

/** A candidate's intake form, where the token names the tenant, and the manager's list of what was handed in. */
export const candidateIntakeApi = {
  // Being `async` turns an error thrown while the path is built into a rejected promise, so
  // callers handle one kind of failure.
  get: async <T = unknown>(token: string, options?: ApiRequestOptions) =>
    bodyOf(apiClient.get<T>(intake(token), noCompanyHeaderConfig(options))),
  save: async <T = unknown>(token: string, answers: unknown, options?: ApiRequestOptions) =>
    bodyOf(apiClient.patch<T>(intake(token), answers, noCompanyHeaderConfig(options))),
  submit: async <T = unknown>(token: string, payload: unknown, options?: ApiRequestOptions) =>
    bodyOf(apiClient.post<T>(`${intake(token)}/submit`, payload, noCompanyHeaderConfig(options))),
  bookSlot: async <T = unknown>(token: string, payload: unknown, options?: ApiRequestOptions) =>
    bodyOf(apiClient.post<T>(`${intake(token)}/book-slot`, payload, noCompanyHeaderConfig(options))),
  // `options` is spread last, so `params` given there replace the first argument entirely.
  listSubmissions: <T = unknown>(params: Record<string, unknown> = {}, options?: ApiRequestOptions) =>
    bodyOf(apiClient.get<T>('/api/candidate-forms/submissions', { params, ...options })),
}
