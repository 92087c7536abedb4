/*
 * Leads a visitor from the password, through an e-mailed code if one is asked for, to the page
 * where they belong. Each request runs through one shared action, which clears the old messages
 * first and puts a failure into words. A token may come with the login answer or with the verified
 * code, and both ways end in `enter`, which stores the session before it looks up the company and
 * chooses the next page.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useNavigate, useSearchParams } from 'react-router'
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { isAppMode, isNativeShell } from '@/core/platform/nativeShell'
import { safeNextPath } from '@/core/session/landing'
import { loginRoleOption, startRole } from '@/core/session/roles'
import { signInReason } from '@/core/session/signInReason'
import { closeSignInTab } from '@/core/session/signInTab'
import { storeSession } from '@/core/session/storedSession'
import { currentUserQuery } from '@/core/session/useCurrentUser'
import { localStore } from '@/core/storage'
import { resolveLoginCompanyId } from './resolveLoginCompanyId'
import { accountApi, type SignInAnswer } from './shared/accountApi'
import { loginErrorMessage } from './shared/loginErrorMessage'
import { signInLanding } from './signInLanding'
import { handOverTemporaryPassword } from './temporaryPassword'
import { useCooldown } from './useCooldown'

interface Credentials {
  email: string
  password: string
  role: string
  timezone: string
  rememberDevice: boolean
}

/** One request of the sign-in, and what to say when it fails without words. */
interface Attempt {
  fallback: string
  send: () => Promise<unknown>
}

const NOT_STORED =
  'Your browser does not let this site store data, so you cannot stay signed in. Allow it, then try again.'

const zoneAtStart = resolveTimezone()
const emptyCredentials = { email: '', password: '', timezone: zoneAtStart, rememberDevice: false }

/** The two steps of signing in: the password, then the code that comes by e-mail. */
export function useSignIn(site: string, isVisitor: boolean, setToken: (token: string) => void) {
  const navigate = useNavigate()
  const queries = useQueryClient()
  const [query] = useSearchParams()
  // The initial role is worked out once, and a role in the address goes before the stored one.
  const [credentials, setCredentials] = useState<Credentials>(() => ({
    ...emptyCredentials,
    role: startRole(isVisitor, query.get('role') || localStore.get('role')),
  }))
  const [step, setStep] = useState<'credentials' | 'code'>('credentials')
  // Remembered from the login answer until the code is verified, because the answer to the code
  // does not say it again.
  const [mustChangePassword, setMustChangePassword] = useState(false)
  const [error, setError] = useState(() => signInReason(query))
  const [info, setInfo] = useState('')
  const [hasEntered, setHasEntered] = useState(false)
  const [cooldown, startCooldown] = useCooldown(45)

  const { email, password } = credentials
  // The form holds the option's own value; requests, the stored session and the landing page all
  // use the API's name for it.
  const role = loginRoleOption(credentials.role).apiValue
  // The first zone that is known wins: the chosen one, then the detected one, then UTC. An emptied
  // field therefore still sends a usable zone.
  const timezone = [credentials.timezone, zoneAtStart].find(isKnownTimezone) ?? 'UTC'

  const request = useAction({
    isRepeatable: true,
    mutationFn({ send }: Attempt) {
      setError('')
      setInfo('')
      return send()
    },
    // A failed resend would otherwise leave "Sending a new code..." standing next to the error.
    onError(failure, { fallback }) {
      setInfo('')
      setError(loginErrorMessage(failure, fallback))
    },
  })
  // The form stays disabled until the next page has taken over.
  const isBusy = request.isPending || hasEntered
  // After a successful entry this sends nothing and gives false, even if the form is submitted
  // once more.
  const attempt = (fallback: string, send: Attempt['send']) => !hasEntered && request.run({ fallback, send })

  async function enter({ access_token: token, company_id }: SignInAnswer, isTemporary: boolean) {
    // Throwing here fails the whole attempt, so nothing is stored and the user stays on the page
    // with an error.
    if (!token) throw new Error('The answer carries no token')
    if (!storeSession({ token, role, timezone, site })) throw new UserError(NOT_STORED)
    // What the tab keeps may have been read for another account.
    queries.removeQueries({ type: 'inactive' })
    setToken(token)
    const companyId = await resolveLoginCompanyId(company_id, site)
    setHasEntered(true)
    if (isTemporary) {
      // Has to come before the navigation, since the next page reads the password from memory and
      // not from its address.
      handOverTemporaryPassword({ email, currentPassword: password })
      return void navigate('/reset-password/temp')
    }
    // When the tab is closed for good, there is no page to open here.
    if (closeSignInTab()) return
    const isApp = isNativeShell() || isAppMode()
    const next = safeNextPath(query.get('next'))
    // The user matters only for judging `next`, so they are not fetched without one. A failure
    // here does not undo the sign-in; the landing page is then chosen without knowing them.
    const user = next ? await queries.fetchQuery(currentUserQuery()).catch(() => undefined) : undefined
    // In the app the sign-in page is replaced in the history, so going back does not return to it.
    navigate(signInLanding({ role, next, user, companyId, site, isApp }), { replace: isApp })
  }

  return {
    credentials,
    // Merges into the latest state, so two changes made before a render are both kept.
    change: (changes: Partial<Credentials>) => setCredentials((current) => ({ ...current, ...changes })),
    step,
    error,
    info,
    isBusy,
    cooldown,

    submitCredentials: () =>
      attempt('Login failed.', async () => {
        const answer = await accountApi.login({
          email,
          password,
          role,
          timezone,
          remember_device: credentials.rememberDevice,
          company_slug: (role === 'client' && site) || undefined,
        })
        const isTemporary = answer.force_password_change === true
        // A token at this point means that no code is needed, and the code step is skipped.
        if (answer.access_token) return enter(answer, isTemporary)
        setMustChangePassword(isTemporary)
        setInfo(answer.message || 'Check your email for the OTP.')
        setStep('code')
        // Login has just led to a code, so the wait of 45 seconds for another one begins here.
        startCooldown()
      }),

    submitCode: (code: string) =>
      attempt('OTP verification failed.', async () =>
        enter(await accountApi.verifyCode(email, code), mustChangePassword),
      ),

    // The wait starts anew only after success, so a failed resend can be tried again at once.
    // `cooldown` is not checked here; the caller has to hold the button back.
    resendCode: () =>
      attempt('Unable to resend the code right now.', async () => {
        setInfo('Sending a new code...')
        await accountApi.resendCode(email)
        setInfo('We just sent a new code. It may take a moment to arrive.')
        startCooldown()
      }),
  }
}
