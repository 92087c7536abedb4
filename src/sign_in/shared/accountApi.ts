/*
 * Posts the account requests of the sign-in and registration forms and hands back the body of each
 * answer. They share one helper, which catches nothing, so a failed request reaches the caller as
 * a rejected promise. Requests made without a session pass options that keep an earlier one out;
 * changing the password passes none.
 */
import { apiClient } from '@/core/http/apiClient'
import { latinDigits } from '@/core/latinDigits'

interface LoginRequest {
  email: string
  password: string
  role: string
  timezone: string
  remember_device?: boolean
  company_slug?: string
}

export interface SignInAnswer {
  access_token?: string
  company_id?: number | string | null
}

interface LoginAnswer extends SignInAnswer {
  message?: string
  /** The password was a temporary one. */
  force_password_change?: boolean
}

export interface RegistrationRequest {
  first_name: string
  last_name: string
  email: string
  phone: string
  password: string
  password_confirm?: string
  timezone: string
  role: string
  company_slug?: string
  /**
   * The literal type makes a registration without consent a compile error.
   */
  agreed_to_terms: true
  terms_version?: string
  terms_agreed_at?: string
}

interface Said {
  message?: string
}

/** An earlier visitor's session must not speak for the one who signs in now. */
const withoutSession = { noAuth: true, noCompanyHeader: true }

/**
 * An answer without a body becomes an empty object, so callers can read `message` or
 * `access_token` without a check. `T` is only a promise to the compiler; nothing is checked at run
 * time.
 */
async function send<T>(path: string, body: object, options = {}): Promise<T> {
  const { data } = await apiClient.post<T>(path, body, options)
  return data || ({} as T)
}

export const accountApi = {
  login: (body: LoginRequest) => send<LoginAnswer>('/login', body, withoutSession),
  /** Mails show the code in groups, and it is copied so. */
  verifyCode: (email: string, code: string) =>
    send<SignInAnswer>('/verify-otp', { email, otp: latinDigits(code).replace(/\s/g, '') }, withoutSession),
  resendCode: (email: string) => send('/login/resend-otp', { email }, withoutSession),
  // The phone stands after the spread, so that its converted form replaces the typed one.
  register: (body: RegistrationRequest) =>
    send<Said>('/register', { ...body, phone: latinDigits(body.phone) }, withoutSession),
  forgotPassword: (email: string, slug: string) =>
    send<Said>('/forgot-password', { email, company_slug: slug || undefined }, withoutSession),
  /** Employees' reset links have an address of their own. */
  resetPassword: (token: string, password: string, type: string) =>
    send<Said>(
      type === 'recruiter' ? '/recruiter/reset-password' : '/reset-password',
      { token, password },
      { noAuth: true },
    ),
  // The new password comes first. Both are strings, so the compiler does not notice when they are
  // swapped.
  changePassword: (new_password: string, current_password?: string) =>
    send<Said>('/change-password', { current_password, new_password }),
}
