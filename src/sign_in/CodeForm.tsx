/*
 * Asks for the one-time code sent by email and offers to send another. Only the typed text is held
 * here, while submitting, resending, the busy state and the countdown belong to the sign-in object
 * passed in.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useId, useState } from 'react'
import { AccountForm } from './shared/AccountForm'
import { ClosingLine } from './shared/ClosingLine'
import { FormSection } from './shared/FormSection'
import { TextInput } from './shared/TextInput'
import type { useSignIn } from './useSignIn'

/**
 * Resending is blocked while the countdown is above 0 and also during a request. At 45 the button
 * reads "Resend available in 45s", and at 0 it becomes usable again.
 */
export function CodeForm({ signIn }: { signIn: ReturnType<typeof useSignIn> }) {
  const { isBusy, cooldown } = signIn
  // Handed over as typed. The form doesn't clear it after a failed attempt, so the same code can
  // be submitted again.
  const [code, setCode] = useState('')
  // Ties the hint to the input, so that screen readers announce it with the field.
  const hintId = useId()
  return (
    <AccountForm onSubmit={() => signIn.submitCode(code)}>
      <FormSection title="Secure verification">
        <Typography id={hintId}>Enter the one-time code we emailed you to continue.</Typography>
        <TextInput
          label="One-time Passcode"
          required
          autoFocus
          autoComplete="one-time-code"
          value={code}
          onChange={(event) => setCode(event.target.value)}
          slotProps={{ htmlInput: { inputMode: 'numeric', pattern: '[0-9]*', 'aria-describedby': hintId } }}
        />
        <Button type="submit" variant="contained" loading={isBusy}>
          Verify OTP
        </Button>
      </FormSection>
      <ClosingLine question="Didn't get a code?">
        <Button size="small" disabled={cooldown > 0 || isBusy} onClick={() => void signIn.resendCode()}>
          {cooldown > 0 ? `Resend available in ${cooldown}s` : 'Resend code'}
        </Button>
      </ClosingLine>
    </AccountForm>
  )
}
