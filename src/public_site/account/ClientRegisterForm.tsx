/*
 * Registers a new client from a dialog and signs them in straight away. The input is checked
 * locally first, and the first problem found is shown in the same alert as a failure from the back
 * end. If signing in requires a code, the inputs give way to the code field and submit verifies
 * instead of registering. Links to login and to the password reset are handed to the parent, which
 * decides which dialog is open.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { resolveTimezone } from '@/core/dates/zones'
import { PasswordField } from '@/sign_in/shared/PasswordField'
import { TextInput } from '@/sign_in/shared/TextInput'
import { ClientDialog } from './ClientDialog'
import { ClientTimezone } from './ClientTimezone'
import { CodeFields } from './CodeFields'
import { AGREEMENT_MISSING, PlatformAgreement } from './PlatformAgreement'
import { useClientAccount } from './useClientAccount'
import { useFields } from './useFields'

interface Props {
  open: boolean
  onClose: () => void
  onRegisterSuccess: (token: string) => void
  onOpenLogin: () => void
  onOpenForgot: () => void
  companySlug: string
  /** Asks for the password once. */
  isCheckout?: boolean
}

/**
 * Each key must hold text before a request goes out, password_confirm included, even when its
 * input is not shown.
 */
const emptyFields = () => ({
  first_name: '',
  last_name: '',
  email: '',
  phone: '',
  password: '',
  password_confirm: '',
})

export function ClientRegisterForm({
  open,
  onClose,
  onRegisterSuccess,
  onOpenLogin,
  onOpenForgot,
  companySlug,
  isCheckout = false,
}: Props) {
  const { values: typed, field } = useFields(emptyFields)
  // The checkout has no confirm input, so the password is copied into its place: 'Secret-1' gives
  // password_confirm 'Secret-1'. Without the copy the empty value would fail the required check on
  // every submit.
  const values = isCheckout ? { ...typed, password_confirm: typed.password } : typed
  const [timezone, setTimezone] = useState(resolveTimezone)
  const [code, setCode] = useState('')
  // Starts unticked, so registration cannot go out until the client has ticked the box.
  const [hasAgreed, setHasAgreed] = useState(false)
  const account = useClientAccount(companySlug, (token) => {
    // The token goes to the parent first and the dialog closes afterwards; this also serves the
    // code step, since verify reports through the same callback.
    onRegisterSuccess(token)
    onClose()
  })
  const { isBusy, codeSentTo } = account

  // Returns the first problem as display text, or '' when the form may be sent. Empty fields come
  // before differing passwords, and the agreement comes last.
  function problem(): string {
    // Whitespace alone counts as empty, but values are sent as typed, not trimmed.
    if (Object.values(values).some((value) => !value.trim())) return 'All fields are required.'
    // The comparison is exact, so a difference in case or a trailing space is a mismatch.
    if (values.password !== values.password_confirm) return 'Passwords do not match.'
    return hasAgreed ? '' : AGREEMENT_MISSING
  }

  function submit() {
    // The checks below are skipped in the code step, as the account request has already been made
    // and its inputs are no longer shown.
    if (codeSentTo) return void account.verify(code)
    const missing = problem()
    // Refusing only sets the error text; no request starts and the typed values stay.
    if (missing) account.refuse(missing)
    else void account.register({ ...values, timezone })
  }

  return (
    <ClientDialog
      open={open}
      onClose={onClose}
      title="Client Sign Up"
      isPlain={isCheckout}
      onSubmit={submit}
      actions={
        <Stack sx={{ gap: 1, width: '100%' }}>
          <Stack direction="row" sx={{ gap: 1, justifyContent: 'end' }}>
            <Button onClick={onClose} disabled={isBusy}>
              Cancel
            </Button>
            <Button type="submit" variant="contained" disabled={isBusy}>
              {isBusy ? (isCheckout ? 'Registering...' : 'Signing up...') : 'Sign Up'}
            </Button>
          </Stack>
          <Button size="small" onClick={onOpenLogin}>
            Already have an account? Log in
          </Button>
          <Button size="small" onClick={onOpenForgot}>
            Forgot password?
          </Button>
          {account.isKnown && (
            <Typography variant="body2">
              Please log in to continue. If you don’t remember your password, use “Forgot password”.
            </Typography>
          )}
        </Stack>
      }
    >
      {account.error && <Alert severity="error">{account.error}</Alert>}
      {codeSentTo ? (
        <CodeFields account={account} code={code} onChange={setCode} />
      ) : (
        <>
          <TextInput label="First Name" required autoComplete="given-name" {...field('first_name')} />
          <TextInput label="Last Name" required autoComplete="family-name" {...field('last_name')} />
          <TextInput label="Email" type="email" required autoComplete="email" {...field('email')} />
          <TextInput label="Phone" type="tel" required autoComplete="tel" {...field('phone')} />
          <PasswordField label="Password" required autoComplete="new-password" {...field('password')} />
          {!isCheckout && (
            <PasswordField
              label="Confirm Password"
              required
              autoComplete="new-password"
              {...field('password_confirm')}
            />
          )}
          <PlatformAgreement hasAgreed={hasAgreed} onChange={setHasAgreed} />
          <ClientTimezone value={timezone} onChange={setTimezone} />
        </>
      )}
    </ClientDialog>
  )
}
