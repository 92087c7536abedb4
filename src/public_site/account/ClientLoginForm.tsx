/*
 * Logs a client in from a dialog, with a second dialog for a forgotten password beside it.
 * Submitting sends the credentials first; if the answer announces a code, the code field takes the
 * place of the inputs and the same button then verifies it. A token from either step is passed to
 * the caller and the dialog closes.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import { useState } from 'react'
import { resolveTimezone } from '@/core/dates/zones'
import { PasswordField } from '@/sign_in/shared/PasswordField'
import { TextInput } from '@/sign_in/shared/TextInput'
import { ClientDialog } from './ClientDialog'
import { ClientForgotPasswordForm } from './ClientForgotPasswordForm'
import { ClientTimezone } from './ClientTimezone'
import { CodeFields } from './CodeFields'
import { useClientAccount } from './useClientAccount'
import { useFields } from './useFields'

interface Props {
  open: boolean
  onClose: () => void
  onLoginSuccess: (token: string) => void
  companySlug: string
  isCheckout?: boolean
}

export function ClientLoginForm({ open, onClose, onLoginSuccess, companySlug, isCheckout }: Props) {
  // The code lives among the fields so that set('code') can feed the code input; the login request
  // picks out its own values and does not send it.
  const { values, set, field } = useFields(() => ({ email: '', password: '', timezone: resolveTimezone(), code: '' }))
  // The reset dialog opens without closing this one, and it receives the email typed here as its
  // starting value.
  const [isForgotten, setIsForgotten] = useState(false)
  const account = useClientAccount(companySlug, (token) => {
    // The caller gets the token before the dialog is told to close; neither happens after a failed
    // attempt, so the error stays in view.
    onLoginSuccess(token)
    onClose()
  })
  const { isBusy, codeSentTo } = account
  // Used when the answer holds neither a token nor a message. Undefined, unlike null, lets the
  // default 'Login failed.' of login take effect.
  const withoutToken = isCheckout ? 'Login flow for this role not supported here.' : undefined
  return (
    <>
      <ClientDialog
        open={open}
        onClose={onClose}
        title="Client Login"
        isPlain={isCheckout}
        onSubmit={() => void (codeSentTo ? account.verify(values.code) : account.login(values, withoutToken))}
        actions={
          <>
            <Button onClick={onClose} disabled={isBusy}>
              Cancel
            </Button>
            <Button type="submit" variant="contained" disabled={isBusy}>
              {isBusy ? 'Logging in...' : 'Login'}
            </Button>
          </>
        }
      >
        {account.error && <Alert severity="error">{account.error}</Alert>}
        {codeSentTo ? (
          <CodeFields account={account} code={values.code} onChange={set('code')} />
        ) : (
          <>
            <TextInput label="Email" type="email" required autoComplete="email" {...field('email')} />
            <PasswordField label="Password" required {...field('password')} />
            <ClientTimezone value={values.timezone} onChange={set('timezone')} />
            <Link component="button" type="button" sx={{ alignSelf: 'start' }} onClick={() => setIsForgotten(true)}>
              Forgot password?
            </Link>
          </>
        )}
      </ClientDialog>
      <ClientForgotPasswordForm
        open={isForgotten}
        onClose={() => setIsForgotten(false)}
        companySlug={companySlug}
        isPlain={isCheckout}
        knownEmail={values.email}
      />
    </>
  )
}
