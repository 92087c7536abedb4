/*
 * Sends the typed address to the back end and shows the outcome above the form. A submit runs one
 * action: the text it returns is the success message, and whatever it throws is worded by
 * ActionOutcome, so the component itself keeps only the address. The site goes into both the
 * request and the link back to sign in, which keeps the tenant across the two pages.
 */
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import { useState } from 'react'
import { Link as RouterLink } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { appendQueryParams } from '@/core/session/landing'
import { AccountForm } from './AccountForm'
import { accountApi } from './accountApi'
import { ClosingLine } from './ClosingLine'
import { FormSection } from './FormSection'
import { ActionOutcome } from './Outcome'
import { TextInput } from './TextInput'

/** Asks for a reset link by e-mail; `site` is the tenant whose client asks, when there is one. */
export function ForgotPasswordForm({ site }: { site: string }) {
  const [email, setEmail] = useState('')
  const request = useAction({
    isRepeatable: true,
    async mutationFn() {
      // AccountForm turns the browser's validation off, so an empty address is caught here.
      // Throwing before the request puts the message in the same place as a failure of the back
      // end.
      if (!email) throw new UserError('Email is required')
      const { message } = await accountApi.forgotPassword(email, site)
      return message || 'Reset email sent.'
    },
  })
  // The button is disabled only while a request is pending, so another link can be asked for
  // afterwards.
  const isBusy = request.isPending
  return (
    <>
      <ActionOutcome of={request} fallback="Request failed!" />
      <AccountForm onSubmit={() => request.run()}>
        <FormSection title="Password recovery">
          <TextInput
            label="Email"
            type="email"
            autoComplete="email"
            value={email}
            onChange={(event) => setEmail(event.target.value)}
            slotProps={{ htmlInput: { inputMode: 'email', autoCapitalize: 'none' } }}
          />
          <Button type="submit" variant="contained" disabled={isBusy}>
            {isBusy ? 'Sending reset link...' : 'Send reset email'}
          </Button>
        </FormSection>
        <ClosingLine question="Remembered your password?">
          <Link component={RouterLink} to={appendQueryParams('/login', { site })}>
            Back to sign in
          </Link>
        </ClosingLine>
      </AccountForm>
    </>
  )
}
