import { errorStatus } from '@/core/http/errorMessage'

// Where the candidate's pages look for the words of a failure, in order; see `errorMessage`.

/** The careers pages and the portal. */
export const portalFailure = ['error', 'displayMessage', 'transport'] as const

/** Saving, uploading and booking. */
export const errorOrTransport = ['error', 'transport'] as const

export const errorMessageOrTransport = ['error', 'message', 'transport'] as const

/** A link that is used up, expired or made up stays so, however often it is tried. */
export const isWorthRetrying = (error: unknown) => ![400, 401, 403, 404, 410].includes(errorStatus(error) ?? 0)
