/*
 * Asks for an email address in a dialog and requests a reset mail for it at one tenant. An empty
 * address and a failed request both surface through the same action outcome above the field, as
 * does the success message.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { accountApi } from '@/sign_in/shared/accountApi'
import { ActionOutcome } from '@/sign_in/shared/Outcome'
import { TextInput } from '@/sign_in/shared/TextInput'
import { ClientDialog } from './ClientDialog'

interface Props {
  open: boolean
  onClose: () => void
  companySlug: string
  isPlain?: boolean
  /** What was typed before the password was missed. */
  knownEmail?: string
}

export function ClientForgotPasswordForm({ open, onClose, companySlug, isPlain, knownEmail = '' }: Props) {
  // Null means the field is untouched, which differs from a field the client has emptied.
  const [typed, setTyped] = useState<string | null>(null)
  const email = typed ?? knownEmail
  const request = useAction({
    isRepeatable: true,
    async mutationFn() {
      // Throwing inside the action stops before the request and shows the text where request
      // failures appear.
      if (!email.trim()) throw new UserError('Email is required.')
      const { message } = await accountApi.forgotPassword(email, companySlug)
      return message || 'Reset email sent.'
    },
  })
  const isBusy = request.isPending
  return (
    <ClientDialog
      open={open}
      onClose={onClose}
      title="Reset Password"
      isPlain={isPlain}
      onSubmit={() => request.run()}
      actions={
        <>
          <Button onClick={onClose} disabled={isBusy}>
            Close
          </Button>
          <Button type="submit" variant="contained" disabled={isBusy}>
            {isBusy ? 'Sending...' : 'Send reset email'}
          </Button>
        </>
      }
    >
      <ActionOutcome of={request} fallback="Request failed." />
      <TextInput
        label="Email"
        type="email"
        required
        autoComplete="email"
        value={email}
        onChange={(event) => setTyped(event.target.value)}
      />
    </ClientDialog>
  )
}
