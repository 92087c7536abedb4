import type { ApiError, ApiErrorBody } from './apiClient'

/** A failure that the page itself found, with words for the user: throw it from a query or an action. */
export class UserError extends Error {
  get displayMessage() {
    return this.message
  }
}

type Source = 'displayMessage' | 'transport' | (keyof ApiErrorBody & string)

/**
 * The back end's own words about a failure, else the given text. `sources` names where to look, in order: fields of the
 * answer's body, "displayMessage", or "transport" for the HTTP client's own message.
 */
export function errorMessage(
  error: unknown,
  fallback: string,
  sources: readonly Source[] = ['displayMessage', 'error'],
): string {
  if (error instanceof UserError) return error.message
  const { displayMessage, message, response } = (error ?? {}) as Partial<ApiError>
  const words: Record<string, unknown> = { ...response?.data, displayMessage, transport: message }
  const said = sources.map((source) => words[source]).find((text) => typeof text === 'string' && text)
  return (said as string | undefined) ?? fallback
}

/** The HTTP status of a failure; undefined when no answer came. */
export const errorStatus = (error: unknown) => (error as Partial<ApiError> | null | undefined)?.response?.status

/** The body of a failure's answer; empty when there is none, or none with fields. */
export function errorBody(error: unknown): ApiErrorBody {
  const body = (error as Partial<ApiError> | null | undefined)?.response?.data
  return typeof body === 'object' && body ? body : {}
}

/** The request may have been carried out: no answer came, or a gateway's or a web page in place of the back end's. */
export function isOutcomeUnknown(error: unknown): boolean {
  const { request, response } = (error ?? {}) as Partial<ApiError>
  return Boolean(request) && (!response || response.status < 300 || [502, 503, 504].includes(response.status))
}
