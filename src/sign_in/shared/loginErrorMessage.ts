import { errorBody, errorMessage } from '@/core/http/errorMessage'

const DISABLED = new Map([
  ['USER_DISABLED', 'This user account is disabled.'],
  ['TENANT_DISABLED', 'This tenant account is disabled.'],
])

const ACCOUNT_EXISTS =
  'You already have an account on the Korvanta platform used by this business. Please log in to continue, or use Forgot password.'

/** Why a sign-in failed, in words for the user. */
export function loginErrorMessage(error: unknown, fallback: string): string {
  const code = errorMessage(error, '', ['code', 'error_code', 'error'])
  return DISABLED.get(code) ?? errorMessage(error, fallback, ['message', 'error'])
}

export const isKnownAccount = (error: unknown) => errorBody(error).error === 'account_exists'

/** Why a registration or a new password was refused. */
export const accountErrorMessage = (error: unknown, fallback: string): string =>
  isKnownAccount(error) ? errorMessage(error, ACCOUNT_EXISTS, ['message']) : errorMessage(error, fallback, ['error'])
