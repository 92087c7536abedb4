/*
 * Takes an email address and asks the back end to mail a reset link to it. The typed address lives
 * in local state and is read on submit; the one action object then drives the button's spinner,
 * the failure alert and the success alert. The success text is worded to hold whether or not the
 * address belongs to a rep, so the page does not tell a visitor which addresses are known.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CardPage } from '@/platform_admin/shared/CardPage'
import { repAuthApi } from './repAuthApi'

export function SalesRepForgotPassword() {
  const [email, setEmail] = useState('')
  const request = useAction({ mutationFn: repAuthApi.sendResetLink })

  return (
    <CardPage title="Reset password" onSubmit={() => request.run(email)}>
      <TextField
        label="Email"
        autoComplete="username"
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <Button type="submit" variant="contained" loading={request.isPending}>
        Send reset link
      </Button>
      <FailureAlert of={request} fallback="Failed to send the reset link." />
      {request.isSuccess && <Alert severity="success">If that email exists, a reset link has been sent.</Alert>}
    </CardPage>
  )
}
