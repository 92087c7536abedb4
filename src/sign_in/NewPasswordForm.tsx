/*
 * Sets a new password in three situations: with a reset token, with a temporary password, or for
 * somebody signed in who wants a change. The mode decides which fields appear, which API call is
 * made and where the page goes afterwards. Submitting runs save, which first asks problem for a
 * reason to refuse and only then calls the server. Refusals and server errors both end up in the
 * saving action, whose outcome is shown above the form.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import { useEffect, useState } from 'react'
import { Link as RouterLink } from 'react-router'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { appendQueryParams } from '@/core/session/landing'
import { sessionToken } from '@/core/session/storedSession'
import type { ResetMode } from './resetMode'
import { SESSION_NEEDED } from './SessionNeeded'
import { AccountForm } from './shared/AccountForm'
import { accountApi } from './shared/accountApi'
import { ClosingLine } from './shared/ClosingLine'
import { FormSection } from './shared/FormSection'
import { ActionOutcome } from './shared/Outcome'
import { PasswordField } from './shared/PasswordField'
import { forgetTemporaryPassword, temporaryPassword } from './temporaryPassword'
import { useLeaveLater } from './useLeaveLater'

/**
 * The empty note for change is falsy, so no notice is drawn in that mode.
 */
const NOTES = {
  temporary: 'You are using a temporary password. Please set a new password to continue.',
  token: 'Set a new password to finish your reset.',
  change: '',
}

export function NewPasswordForm({ mode }: { mode: ResetMode }) {
  const isTemporary = mode.kind === 'temporary'
  // The function itself is passed, so React calls it for the initial state only. The field starts
  // with the remembered temporary password, and the effect below then drops the remembered copy.
  // The state has its own value by then, because effects run after the first render.
  const [current, setCurrent] = useState(temporaryPassword)
  useEffect(forgetTemporaryPassword, [])
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const saving = useAction({ mutationFn: save, once: true })
  // A reset by token carries its account type along as the role, both here and in the link at the
  // foot of the form.
  const signIn = mode.kind === 'token' ? appendQueryParams('/login', { role: mode.type }) : '/login'
  // Only a plain change goes on to the dashboard. Temporary and token modes both lead to the
  // sign-in page.
  const nextPage = mode.kind === 'change' ? '/dashboard' : signIn
  // The path stays empty until the save has succeeded. The submit button is also disabled from
  // then on, so the form is not sent again while the page waits to leave.
  useLeaveLater(saving.isSuccess ? nextPage : '', 2000)

  // Returns the first reason to refuse, or an empty string when there is none. Typing "a" and then
  // "b" passes the check for empty fields and stops at "Passwords do not match." The session is
  // looked at last, and not at all in token mode, where the token takes its place.
  function problem(): string {
    if (isTemporary && !current) return 'Current (temporary) password is required.'
    if (!password || !confirmation) return 'Please enter and confirm your new password.'
    if (password !== confirmation) return 'Passwords do not match.'
    // The user may have signed out in another tab.
    return mode.kind === 'token' || sessionToken() ? '' : SESSION_NEEDED
  }
  // A refusal is thrown rather than returned, so that it reaches the user the same way as a failed
  // request and no call is made.
  async function save() {
    const refusal = problem()
    if (refusal) throw new UserError(refusal)
    // The current password is sent only in temporary mode. A plain change passes undefined,
    // whatever the state holds.
    const { message } =
      mode.kind === 'token'
        ? await accountApi.resetPassword(mode.token, password, mode.type)
        : await accountApi.changePassword(password, isTemporary ? current : undefined)
    // An empty message from the server is replaced too, not just a missing one.
    return message || 'Password updated successfully.'
  }

  return (
    <>
      {NOTES[mode.kind] && (
        <Alert severity="info" role="note">
          {NOTES[mode.kind]}
        </Alert>
      )}
      <ActionOutcome of={saving} fallback="Password change failed." />
      {mode.kind === 'token' && errorStatus(saving.error) && (
        <Link component={RouterLink} to="/forgot-password">
          Ask for a new reset link
        </Link>
      )}
      <AccountForm onSubmit={() => saving.run()}>
        <FormSection title="Password security">
          {isTemporary && (
            <PasswordField
              label="Current Temporary Password"
              required
              value={current}
              onChange={(event) => setCurrent(event.target.value)}
            />
          )}
          <PasswordField
            label="New Password"
            required
            autoComplete="new-password"
            value={password}
            onChange={(event) => setPassword(event.target.value)}
          />
          <PasswordField
            label="Confirm New Password"
            required
            autoComplete="new-password"
            value={confirmation}
            onChange={(event) => setConfirmation(event.target.value)}
          />
          <Button type="submit" variant="contained" disabled={saving.isPending || saving.isSuccess}>
            {submitLabel(isTemporary, saving.isPending)}
          </Button>
        </FormSection>
        <ClosingLine question="Need a different account action?">
          <Link component={RouterLink} to={signIn}>
            Back to sign in
          </Link>
        </ClosingLine>
      </AccountForm>
    </>
  )
}

/**
 * Being busy is checked first, so the label changes while the request runs. Modes token and change
 * share the "Reset" wording: idle gives "Reset Password", busy gives "Resetting password...".
 */
function submitLabel(isTemporary: boolean, isBusy: boolean) {
  if (isBusy) return isTemporary ? 'Saving password...' : 'Resetting password...'
  return isTemporary ? 'Set Password' : 'Reset Password'
}
