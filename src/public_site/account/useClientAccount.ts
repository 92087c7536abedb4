import { useState } from 'react'
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import { errorBody, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { accountApi, type SignInAnswer } from '@/sign_in/shared/accountApi'
import { accountErrorMessage, isKnownAccount } from '@/sign_in/shared/loginErrorMessage'

interface ClientCredentials {
  email: string
  password: string
  timezone: string
}

interface ClientRegistration extends ClientCredentials {
  first_name: string
  last_name: string
  phone: string
  password_confirm?: string
}

/** One request of the form, and how its failure is put into words. */
interface Attempt {
  send: () => Promise<void>
  explain: (failure: unknown) => string
}

const ACCOUNT_MADE = 'Registration succeeded but login failed.'

function registrationError(failure: unknown): string {
  const { field_errors } = errorBody(failure)
  if (isKnownAccount(failure) || !field_errors) return accountErrorMessage(failure, 'Registration failed.')
  return String(Object.values(field_errors)[0] ?? 'Registration failed.')
}

/** The picker takes any text; only a zone that exists goes out. */
const withKnownZone = <C extends ClientCredentials>(form: C): C => ({
  ...form,
  timezone: isKnownTimezone(form.timezone) ? form.timezone : resolveTimezone(),
})

/** Signs a client of one tenant in or up. `onSignedIn` gets the session token. */
export function useClientAccount(slug: string, onSignedIn: (token: string) => void) {
  const [error, setError] = useState('')
  const [isKnown, setIsKnown] = useState(false)
  /** The address to which a one-time code has gone; the form then asks for the code. */
  const [codeSentTo, setCodeSentTo] = useState('')

  const request = useAction({
    mutationFn({ send }: Attempt) {
      setError('')
      return send()
    },
    // An account is not made twice, and signing in or another code does no harm.
    isRepeatable: true,
    onError: (failure, { explain }) => setError(explain(failure)),
  })
  const attempt = (send: Attempt['send'], explain: Attempt['explain']) => request.run({ send, explain })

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
    isBusy: request.isPending,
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
          const account = {
            ...withKnownZone(registration),
            role: 'client',
            company_slug,
            agreed_to_terms: true,
          } as const
          try {
            await accountApi.register(account)
          } catch (failure) {
            if (!isOutcomeUnknown(failure)) throw failure
            // Whoever can sign in has an account, whatever became of the answer.
            return signIn(registration, ACCOUNT_MADE).catch(() => {
              throw failure
            })
          }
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
