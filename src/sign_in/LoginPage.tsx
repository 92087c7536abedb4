/*
 * Decides what the sign-in address shows: a redirect, the session check notice, the form for a
 * device that was handed over, or the sign-in form itself. The returns run in that order, so a
 * known home page wins over everything else and the ordinary form comes last. Within that form,
 * signIn.step selects both the page texts and whether the code or the credentials are asked for.
 * The sign-in hook and the device form both receive setToken.
 */
import { useState } from 'react'
import { Navigate } from 'react-router'
import { sessionPutAway } from '@/core/session/handedOver'
import { AuthLayout } from './account_page/AuthLayout'
import { BackToWebsite } from './account_page/BackToWebsite'
import { CodeForm } from './CodeForm'
import { CredentialsForm } from './CredentialsForm'
import { DeviceCodeForm } from './DeviceCodeForm'
import { SessionCheckNotice } from './SessionCheckNotice'
import { Outcome } from './shared/Outcome'
import { useSessionCheck } from './useSessionCheck'
import { useSignIn } from './useSignIn'
import { useSignInSite } from './useSignInSite'

interface Props {
  setToken: (token: string) => void
  /** The tenant that the route table already knows. */
  slugOverride?: string
}

/**
 * The keys credentials and code must match the values of signIn.step, which is used as the index
 * below; checking is picked by name.
 */
const TEXTS = {
  checking: {
    eyebrow: 'Client, team, and owner access',
    title: 'Welcome back',
    subtitle: 'Checking your session...',
    heroTitle: 'Run bookings, staffing, payroll, and client access from one secure workspace.',
    heroSubtitle: 'Sign in to continue where scheduling, customer experience, and operations stay aligned.',
  },
  credentials: {
    eyebrow: 'Secure sign in',
    title: 'Welcome back',
    subtitle: 'Sign in to manage bookings, staffing, payroll, and operations from one workspace.',
    heroTitle: 'Scheduling that feels premium. Operations that stay disciplined.',
    heroSubtitle:
      'Korvanta keeps client access, bookings, and business workflows connected inside one secure workspace.',
  },
  code: {
    eyebrow: 'Secure verification',
    title: 'Verify your sign in',
    subtitle: 'Enter the one-time passcode we emailed you to complete secure access.',
    heroTitle: 'Protected access for bookings, staffing, payroll, and operations.',
    heroSubtitle: 'One-time verification keeps your workspace protected without adding friction to the sign-in flow.',
  },
}

/**
 * Holds no eyebrow or title, so the ones from TEXTS.credentials stay when this is spread over
 * them.
 */
const FOR_CLIENTS = {
  subtitle: 'Sign in to see and change your bookings.',
  heroTitle: 'Your visits, packages and payments in one place.',
  heroSubtitle: 'Book again, move a visit or find a receipt, whenever it suits you.',
}

export function LoginPage({ setToken, slugOverride }: Props) {
  // All hooks stand above the first return, because React needs them called in the same order on
  // every render.
  const { site, isVisitor } = useSignInSite(slugOverride)
  // The session check is handed a way to empty the token, which is done by setting it to an empty
  // string.
  const session = useSessionCheck(() => setToken(''))
  const signIn = useSignIn(site, isVisitor, setToken)
  // Read once, when the page mounts. After that only the link back to ordinary sign-in on the
  // device form changes it, so a session put away later does not swap the form.
  const [isHandedOver, setIsHandedOver] = useState(() => sessionPutAway() !== null)

  // With replace, the sign-in page leaves no history entry, so the Back button does not return to
  // it.
  if (session.home) return <Navigate replace to={session.home} />
  if (session.isChecking)
    return (
      <AuthLayout {...TEXTS.checking}>
        <SessionCheckNotice />
      </AuthLayout>
    )
  if (isHandedOver)
    return (
      <AuthLayout title="Back to the desk" subtitle="A client was paying on this device. Staff go on with its code.">
        <DeviceCodeForm setToken={setToken} onSignIn={() => setIsHandedOver(false)} />
      </AuthLayout>
    )
  // True only while a customer is entering credentials. At the code step this is false, spreading
  // false adds nothing, and the texts of TEXTS.code stay whole.
  const isForClients = signIn.step === 'credentials' && signIn.credentials.role === 'customer'
  return (
    <AuthLayout {...TEXTS[signIn.step]} {...(isForClients && FOR_CLIENTS)}>
      <Outcome error={signIn.error} success={signIn.info} />
      {signIn.step === 'code' ? (
        <CodeForm signIn={signIn} />
      ) : (
        <CredentialsForm signIn={signIn} site={isVisitor ? site : ''} />
      )}
      <BackToWebsite />
    </AuthLayout>
  )
}
