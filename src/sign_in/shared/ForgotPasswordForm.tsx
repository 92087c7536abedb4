import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import { useState } from 'react'
import { Link as RouterLink } from 'react-router'
import { appendQueryParams } from '@/core/session/landing'
import { accountApi } from './accountApi'
import { ClosingLine } from './ClosingLine'
import { FormSection } from './FormSection'
import { Outcome } from './Outcome'
import { TextInput } from './TextInput'
import { useSubmission } from './useSubmission'

/** Asks for a reset link by e-mail; `site` is the tenant whose client asks, when there is one. */
export function ForgotPasswordForm({ site }: { site: string }) {
  const [email, setEmail] = useState('')
  const { submit, isBusy, ...outcome } = useSubmission('Request failed!')
  return (
    <>
      <Outcome {...outcome} />
      <form
        noValidate
        onSubmit={(event) => {
          event.preventDefault()
          void submit(email ? '' : 'Email is required', async () => {
            const { message } = await accountApi.forgotPassword(email, site)
            return message || 'Reset email sent.'
          })
        }}
      >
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
      </form>
    </>
  )
}
