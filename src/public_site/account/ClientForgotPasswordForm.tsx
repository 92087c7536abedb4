import Button from '@mui/material/Button'
import { useState } from 'react'
import { accountApi } from '@/sign_in/shared/accountApi'
import { Outcome } from '@/sign_in/shared/Outcome'
import { TextInput } from '@/sign_in/shared/TextInput'
import { useSubmission } from '@/sign_in/shared/useSubmission'
import { ClientDialog } from './ClientDialog'

interface Props {
  open: boolean
  onClose: () => void
  companySlug: string
  isPlain?: boolean
}

export function ClientForgotPasswordForm({ open, onClose, companySlug, isPlain }: Props) {
  const [email, setEmail] = useState('')
  const { submit, isBusy, ...outcome } = useSubmission('Request failed.')
  return (
    <ClientDialog
      open={open}
      onClose={onClose}
      title="Reset Password"
      isPlain={isPlain}
      onSubmit={() =>
        void submit(email.trim() ? '' : 'Email is required.', async () => {
          const { message } = await accountApi.forgotPassword(email, companySlug)
          return message || 'Reset email sent.'
        })
      }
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
      <Outcome {...outcome} />
      <TextInput
        label="Email"
        type="email"
        required
        autoComplete="email"
        value={email}
        onChange={(event) => setEmail(event.target.value)}
      />
    </ClientDialog>
  )
}
