import { errorStatus } from '@/core/http/errorMessage'

/** A link that is used up, expired or made up stays so, however often it is tried. */
export const isWorthRetrying = (error: unknown) => ![400, 401, 403, 404, 410].includes(errorStatus(error) ?? 0)
