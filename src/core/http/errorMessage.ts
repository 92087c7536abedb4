import type { ApiError } from './apiClient'

/** The back end's own words about a failure, else the given text. */
export function errorMessage(error: unknown, fallback: string): string {
  const { displayMessage, response } = (error ?? {}) as Partial<ApiError>
  const said = displayMessage || response?.data?.error
  return typeof said === 'string' && said ? said : fallback
}
