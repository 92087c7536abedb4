import { useState } from 'react'
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import type { ApiError } from '@/core/http/apiClient'
import { accountApi, type SignInAnswer } from '@/sign_in/shared/accountApi'
import { accountErrorMessage } from '@/sign_in/shared/loginErrorMessage'

export interface ClientCredentials {
  email: string
  password: string
  timezone: string
}

export interface ClientRegistration extends ClientCredentials {
  first_name: string
  last_name: string
  phone: string
  password_confirm?: string
}

const ACCOUNT_MADE = 'Registration succeeded but login failed.'

function registrationError(failure: unknown): string {
  const { error, field_errors } = (failure as ApiError).response?.data ?? {}
  if (error === 'account_exists' || !field_errors) return accountErrorMessage(failure, 'Registration failed.')
  return String(Object.values(field_errors)[0] ?? 'Registration failed.')
}

/** The picker takes any text; only a zone that exists goes out. */
const withKnownZone = <C extends ClientCredentials>(form: C): C => ({
  ...form,
  timezone: isKnownTimezone(form.timezone) ? form.timezone : resolveTimezone(),
})

const isKnownAccount = (failure: unknown) => (failure as ApiError).response?.data?.error === 'account_exists'

/** Signs a client of one tenant in or up. `onSignedIn` gets the session token. */
export function useClientAccount(slug: string, onSignedIn: (token: string) => void) {
  const [error, setError] = useState('')
  const [isBusy, setIsBusy] = useState(false)
  const [isKnown, setIsKnown] = useState(false)
  /** The address to which a one-time code has gone; the form then asks for the code. */
  const [codeSentTo, setCodeSentTo] = useState('')

  async function attempt(action: () => Promise<void>, explain: (failure: unknown) => string) {
    if (isBusy) return
    setError('')
    setIsBusy(true)
    try {
      await action()
    } catch (failure) {
      setError(explain(failure))
    }
    setIsBusy(false)
  }

  function enter({ access_token }: SignInAnswer, problem: string) {
    if (access_token) onSignedIn(access_token)
    else setError(problem)
  }

  async function signIn(form: ClientCredentials, problem: string) {
    const { email, password, timezone } = withKnownZone(form)
    const company_slug = slug || undefined
    const answer = await accountApi.login({ email, password, role: 'client', timezone, company_slug })
    if (!answer.access_token && answer.message) setCodeSentTo(email)
    else enter(answer, problem)
  }

  return {
    error,
    isBusy,
    isKnown,
    codeSentTo,
    refuse: setError,

    /** Back to the fields, for whoever typed another address than meant. */
    restart: () => {
      setError('')
      setCodeSentTo('')
    },

    login: (credentials: ClientCredentials, withoutToken = 'Login failed.') =>
      attempt(
        () => signIn(credentials, withoutToken),
        (failure) => accountErrorMessage(failure, 'Login failed.'),
      ),

    register: (registration: ClientRegistration) => {
      let isMade = false
      return attempt(
        async () => {
          const company_slug = slug || undefined
          await accountApi.register({
            ...withKnownZone(registration),
            role: 'client',
            company_slug,
            agreed_to_terms: true,
          })
          isMade = true
          await signIn(registration, ACCOUNT_MADE)
        },
        (failure) => {
          if (isKnownAccount(failure)) setIsKnown(true)
          return isMade ? ACCOUNT_MADE : registrationError(failure)
        },
      )
    },

    verify: (code: string) =>
      attempt(
        async () => enter(await accountApi.verifyCode(codeSentTo, code), 'OTP verification failed.'),
        (failure) => accountErrorMessage(failure, 'OTP verification failed.'),
      ),

    resend: () =>
      attempt(
        async () => void (await accountApi.resendCode(codeSentTo)),
        (failure) => accountErrorMessage(failure, 'Unable to resend the code right now.'),
      ),
  }
}

export type ClientAccount = ReturnType<typeof useClientAccount>
