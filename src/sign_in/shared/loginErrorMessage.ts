/*
 * Turns the failure of an account request into a sentence for the user. For a sign-in, a disabled
 * account comes first, then a request whose outcome is unknown, and last the error's own message
 * with advice about the role. Registrations and new passwords skip these steps and differ only in
 * the fallback for an account that exists.
 */
import { errorBody, errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { LOGIN_ROLE_OPTIONS } from '@/core/session/roles'

const DISABLED = new Map([
  ['USER_DISABLED', 'This user account is disabled.'],
  ['TENANT_DISABLED', 'This tenant account is disabled.'],
])

const ACCOUNT_EXISTS =
  'You already have an account on the Korvanta platform used by this business. Please log in to continue, or use Forgot password.'

const NO_ANSWER = 'No answer came. Please check your connection and try again.'

/** Why a sign-in failed, in words for the user. Trying again does no harm. */
export function loginErrorMessage(error: unknown, fallback: string): string {
  const { code, error_code, error: word, role } = errorBody(error)
  // Only the first non-empty field is looked up, so a `code` that is not in the map hides a
  // USER_DISABLED in `error`.
  const disabled = DISABLED.get(code || error_code || word || '')
  if (disabled) return disabled
  // Without a role in the answer, or with one that is not offered, no advice is added.
  const right = LOGIN_ROLE_OPTIONS.find(({ apiValue }) => apiValue === role)
  const advice = right ? ` Choose “${right.label}” as your role.` : ''
  return isOutcomeUnknown(error) ? NO_ANSWER : errorMessage(error, fallback) + advice
}

export const isKnownAccount = (error: unknown) => errorBody(error).error === 'account_exists'

/** Why a registration or a new password was refused. */
export const accountErrorMessage = (error: unknown, fallback: string): string =>
  isKnownAccount(error) ? errorMessage(error, ACCOUNT_EXISTS) : errorMessage(error, fallback)
