/*
 * Creates an account and then leads to the sign-in page. The page waits for the session check
 * first and redirects anybody who has a home page already. The form below collects the
 * registration and hands it over with a possible problem; the action here sends it. On success the
 * action sets the sign-in path, which both marks the form as done and tells the delayed departure
 * where to go.
 */
import { useState } from 'react'
import { Navigate } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { appendQueryParams } from '@/core/session/landing'
import { localStore } from '@/core/storage'
import { AuthLayout } from './account_page/AuthLayout'
import { RegistrationForm } from './RegistrationForm'
import { type Registration, registrationRequest, registrationRole } from './registration'
import { SessionCheckNotice } from './SessionCheckNotice'
import { accountApi } from './shared/accountApi'
import { useLeaveLater } from './useLeaveLater'
import { useSessionCheck } from './useSessionCheck'
import { useSignInSite } from './useSignInSite'

const CHECKING = {
  eyebrow: 'Workspace onboarding',
  title: 'Create your account',
  subtitle: 'Checking your session...',
  heroTitle: 'Launch a polished booking and operations experience from day one.',
  heroSubtitle: 'Create a secure account for client access, staffing, scheduling, and growth inside one platform.',
}
const FORM = {
  eyebrow: 'Tenant-aware registration',
  title: 'Create your account',
  subtitle: 'Set up your Korvanta workspace and launch scheduling, payroll, and booking from one panel.',
  heroTitle: 'Build a business workspace clients actually trust.',
  heroSubtitle:
    'From premium booking flows to operational control, Korvanta keeps the customer experience and the back office connected.',
}
/**
 * Has the same five keys as FORM and takes its place entirely instead of being spread over it.
 */
const FOR_CLIENTS = {
  eyebrow: 'Client account',
  title: 'Create your account',
  subtitle: 'Book, move and pay for your visits.',
  heroTitle: 'Your visits, packages and payments in one place.',
  heroSubtitle: 'Book again, move a visit or find a receipt, whenever it suits you.',
}

export function RegisterPage({ slugOverride }: { slugOverride?: string }) {
  const { site, isVisitor } = useSignInSite(slugOverride)
  const session = useSessionCheck()
  // Empty means that no account has been made yet. A failed request never reaches the line that
  // fills it, so the form stays usable.
  const [signInPath, setSignInPath] = useState('')
  const signUp = useAction({
    once: true,
    async mutationFn({ registration, problem }: { registration: Registration; problem: string }) {
      // Throwing before the request shows the problem like any other failure and sends nothing.
      if (problem) throw new UserError(problem)
      const { message } = await accountApi.register(registrationRequest(registration, site))
      // Only somebody who registers as a client joins the site. With site "sunrise-studio", a
      // customer gets "/login?site=sunrise-studio", while for an owner joinedSite is empty.
      const joinedSite = registrationRole(registration.role) === 'client' ? site : ''
      // Skipped for an empty value, so an owner's registration does not overwrite a site stored
      // earlier.
      if (joinedSite) localStore.set('site', joinedSite)
      setSignInPath(appendQueryParams('/login', { site: joinedSite }))
      return message || 'Your account is ready. You can sign in now.'
    },
  })
  // Called above the early returns to keep the order of hooks fixed; it gets an empty path until
  // the account exists.
  useLeaveLater(signInPath, 1500)

  if (session.home) return <Navigate replace to={session.home} />
  if (session.isChecking)
    return (
      <AuthLayout {...CHECKING}>
        <SessionCheckNotice />
      </AuthLayout>
    )
  // The form learns the site only when the visitor came from it, whereas the action above works
  // with site itself and lets the role decide.
  return (
    <AuthLayout {...(isVisitor ? FOR_CLIENTS : FORM)}>
      <RegistrationForm
        site={isVisitor ? site : ''}
        submission={signUp}
        isDone={signInPath !== ''}
        onSubmit={(registration, problem) => signUp.run({ registration, problem })}
      />
    </AuthLayout>
  )
}
