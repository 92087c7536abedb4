/*
 * Shows the page for setting a password, in the mode that resetMode reads from the address. A
 * token is enough to get the form; the other modes need a session and otherwise show how to obtain
 * one. The mode also picks the texts around the form.
 */
import { useState } from 'react'
import { useLocation, useParams, useSearchParams } from 'react-router'
import { sessionToken } from '@/core/session/storedSession'
import { AuthLayout } from './account_page/AuthLayout'
import { BackToWebsite } from './account_page/BackToWebsite'
import { NewPasswordForm } from './NewPasswordForm'
import { resetMode } from './resetMode'
import { SessionNeeded } from './SessionNeeded'

const subtitle = 'Use a strong password to secure your account access.'
/**
 * Keyed by mode.kind, so each kind of mode needs an entry here.
 */
const TEXTS = {
  temporary: {
    eyebrow: 'Password refresh',
    title: 'Set new password',
    subtitle,
    heroTitle: 'Replace temporary access with a permanent password.',
    heroSubtitle: 'Korvanta keeps first-time security updates clear so you can finish setup and return to operations.',
  },
  token: {
    eyebrow: 'Secure reset',
    title: 'Set new password',
    subtitle,
    heroTitle: 'Finish your password reset and get back into your workspace.',
    heroSubtitle: 'Korvanta keeps password recovery fast so bookings, staffing, and client access stay on track.',
  },
  change: {
    eyebrow: 'Password settings',
    title: 'Reset your password',
    subtitle,
    heroTitle: 'Update your password without breaking your workflow.',
    heroSubtitle: 'Korvanta keeps account protection simple while your scheduling and business operations keep moving.',
  },
}

/**
 * Replaces only the two hero texts, and only for a token link whose type is "client"; the others
 * still come from TEXTS.token.
 */
const FOR_CLIENTS = {
  heroTitle: 'Choose a new password and get back to your bookings.',
  heroSubtitle: 'Your visits, packages and payments are where you left them.',
}

export function ResetPasswordPage() {
  const { pathname } = useLocation()
  const { token } = useParams()
  const [query] = useSearchParams()
  const mode = resetMode(pathname, query, token)
  // Remembered from the first render, so the form does not vanish in the middle of typing if the
  // session ends. The form looks at the session again when it saves.
  const [hadSession] = useState(() => Boolean(sessionToken()))
  // The pathname as key makes React build a fresh form when the path changes, so typed passwords
  // do not carry over. A change in the query alone keeps the form.
  return (
    <AuthLayout {...TEXTS[mode.kind]} {...(mode.kind === 'token' && query.get('type') === 'client' && FOR_CLIENTS)}>
      {mode.kind === 'token' || hadSession ? <NewPasswordForm key={pathname} mode={mode} /> : <SessionNeeded />}
      <BackToWebsite />
    </AuthLayout>
  )
}
