import type { ApiError } from '@/core/http/apiClient'

const text = (value: unknown) => (typeof value === 'string' ? value : '')

const DISABLED: Record<string, string> = {
  USER_DISABLED: 'This user account is disabled.',
  TENANT_DISABLED: 'This tenant account is disabled.',
}

/** Why a sign-in failed, in words for the user. */
export function loginErrorMessage(error: unknown, fallback: string): string {
  const body = (error as ApiError | undefined)?.response?.data || {}
  const code = text(body.code) || text(body.error_code) || text(body.error)
  return DISABLED[code] || text(body.message) || text(body.error) || fallback
}

/** Why a registration or a new password was refused. */
export function accountErrorMessage(error: unknown, fallback: string): string {
  const body = (error as ApiError | undefined)?.response?.data || {}
  if (body.error !== 'account_exists') return text(body.error) || fallback
  return (
    text(body.message) ||
    'You already have an account on the Korvanta platform used by this business. Please log in to continue, or use Forgot password.'
  )
}
